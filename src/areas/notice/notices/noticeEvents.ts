import type { Id } from '@/lib/fields'

declare module '@/platform/events' {
  interface AppEvents {
    /** A system article has been shown in full. */
    'kobanest:system-notice-read': { id: Id }
  }
}

export const SYSTEM_NOTICE_READ = 'kobanest:system-notice-read'
