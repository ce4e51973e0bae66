import { toast } from '@/app/toast'

/** What went wrong with a provider. Its words can be long, so they stay a little longer. */
export const tellProblem = (message: string): void =>
  void toast(message, { icon: 'error', duration: 2400, large: true })
