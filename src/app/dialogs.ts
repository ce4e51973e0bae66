// Dialogs and the loading overlay, with the texts that everybody forgets to give.

import { shallowRef } from 'vue'
import { normalizeVisibleText } from '@/i18n/phrases'
import { useText } from '@/i18n/useText'
import { type DialogResult, showDialog } from '@/platform/dialogs'
import { topPage } from '@/platform/pages'
import texts from './texts/dialog'
import { hideToast } from './toast'

const t = useText(texts)
const clean = (text: unknown) => normalizeVisibleText(String(text ?? '').trim())
/** Texts from the server may bring their line breaks as "<br>". */
const cleanLines = (text: unknown) => clean(text).replace(/<br\s*\/?>/gi, '\n')

export interface AskOptions {
  title?: string
  text?: string
  confirm?: string
  cancel?: string
  danger?: boolean
  /** Dismisses the dialog when it settles: the question has answered itself. */
  until?: Promise<unknown>
}

/** A yes-or-no dialog; dismissing it is a no. The verb names the act: "Delete", not "OK". */
export const ask = async (options: AskOptions): Promise<boolean> => (await choose(options)) === 'confirmed'

/** A dialog whose two buttons both do something, such as "Save" and "Discard", so that "dismissed" is a third result. */
export function choose({ title, text, confirm, cancel, danger, until }: AskOptions): Promise<DialogResult> {
  return showDialog({
    title: clean(title) || t('defaultTitle'),
    text: cleanLines(text),
    confirm: clean(confirm) || t('confirmText'),
    cancel: clean(cancel) || t('cancelText'),
    danger,
    until,
  })
}

/** Something to know, with one way on. */
export async function tell({ title, text, confirm }: Omit<AskOptions, 'cancel' | 'danger' | 'until'>): Promise<void> {
  await showDialog({
    title: clean(title) || t('defaultTitle'),
    text: cleanLines(text),
    confirm: clean(confirm) || t('confirmText'),
  })
}

/** What `LoadingHost` draws. */
export const shownLoading = shallowRef<{ title: string; page?: number }>()

const LOADING_LIMIT = 15_000
let timer: ReturnType<typeof setTimeout> | undefined

/** Blocks the app while something runs that must not be disturbed. Closes by itself after 15 s. */
export function showLoading(title = ''): void {
  clearTimeout(timer)
  // How the last try ended says nothing about this one.
  hideToast()
  timer = setTimeout(hideLoading, LOADING_LIMIT)
  shownLoading.value = { title: clean(title), page: topPage()?.id }
}

export function hideLoading(): void {
  clearTimeout(timer)
  shownLoading.value = undefined
}

/** Blocks the app until the work is done: `const result = await whileLoading(t('sending'), send(values))`. */
export async function whileLoading<T>(title: string, work: Promise<T>): Promise<T> {
  showLoading(title)
  try {
    return await work
  } finally {
    hideLoading()
  }
}
