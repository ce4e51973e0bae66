// Short messages. There is no queue: a new one takes the place of whatever is up.

import { shallowRef } from 'vue'
import { normalizeVisibleText } from '@/i18n/phrases'
import { appVisible, onAppShow } from '@/platform/appState'
import { callNative, hasNative } from '@/platform/native'
import { buildNativeRichToastMessage, normalizeToastText, toastLook } from './toastText'

interface ToastOptions {
  icon?: 'success' | 'error' | 'none'
  /** Milliseconds */
  duration?: number
  position?: 'top' | 'bottom' | 'center'
  large?: boolean
  /** Keeps the user from tapping while it shows. */
  mask?: boolean
  /** The page shows it already: only screen readers get the words. */
  unseen?: boolean
}

interface ShownToast {
  message: string
  unseen: boolean
  type: 'success' | 'error' | 'info'
  /** Under the page's bar; else above its foot. */
  top: boolean
  large: boolean
  mask: boolean
}

/** What `QuelToast` draws. */
export const shownToast = shallowRef<ShownToast>()

let timer: ReturnType<typeof setTimeout> | undefined
let nativeUp = false
let said: unknown
/** It came while the app was hidden, and waits for the user's return. */
let unread: [text: unknown, options: ToastOptions] | undefined
onAppShow(() => unread && void toast(...unread))

export async function toast(text: unknown, options: ToastOptions = {}): Promise<void> {
  const message = normalizeToastText(normalizeVisibleText(normalizeToastText(text)))
  if (!message) return
  hideToast()
  said = text
  if (!appVisible.value) {
    unread = [text, options]
    return
  }
  const look = toastLook(message, options)
  timer = setTimeout(hideToast, look.duration)
  const own = timer
  if (look.rich && !options.unseen && hasNative('toast', 'show') && hasNative('toast', 'close')) {
    nativeUp = true
    const answer = await callNative('toast', 'show', {
      message: buildNativeRichToastMessage(message),
      duration: look.duration >= 2800 ? 'long' : 'short',
      verticalAlign: options.position ?? 'center',
    })
    if (answer.is === 'done' || own !== timer) return
    nativeUp = false
  }
  shownToast.value = {
    message,
    unseen: !!options.unseen,
    type: options.icon === 'success' || options.icon === 'error' ? options.icon : 'info',
    top: options.position === 'top',
    large: look.large,
    mask: !!options.mask,
  }
}

export function hideToast(): void {
  clearTimeout(timer)
  timer = undefined
  shownToast.value = undefined
  said = undefined
  unread = undefined
  if (nativeUp) void callNative('toast', 'close')
  nativeUp = false
}

/** For a page that shows the same words itself: nobody needs to see them twice. */
export function hushToast(text: string): void {
  if (text !== said) return
  if (shownToast.value) shownToast.value = { ...shownToast.value, unseen: true }
  else hideToast()
}
