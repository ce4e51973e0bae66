// How long and how wide a short message shows, measured by what the eye takes in.

import { escapeHtml } from '@/lib/plainText'

const WIDE =
  /[\u1100-\u115f\u2329\u232a\u2e80-\ua4cf\uac00-\ud7a3\uf900-\ufaff\ufe10-\ufe19\ufe30-\ufe6f\uff00-\uff60\uffe0-\uffe6]/
const SHORT_UNITS = 14
const LARGE_LETTERS = 18
/** As many as a line has on a narrow phone. */
const LINE_UNITS = 30

export const normalizeToastText = (text: unknown): string => String(text ?? '').trim()

/** A line feed fills a line, a wide letter counts two. */
function getToastVisualUnits(text: unknown): number {
  return [...normalizeToastText(text)].reduce(
    (sum, letter) => sum + (letter === '\n' ? SHORT_UNITS : WIDE.test(letter) ? 2 : 1),
    0,
  )
}

export const isLongerThanLine = (text: string): boolean => text.includes('\n') || getToastVisualUnits(text) > LINE_UNITS

export function toastLook(text: string, { large = false, duration }: { large?: boolean; duration?: unknown }) {
  const long = [...text].length > LARGE_LETTERS
  const rich = !!text && (large || /[\r\n]/.test(text) || getToastVisualUnits(text) > SHORT_UNITS)
  const asked = Number(duration)
  return { rich, large: large || long, duration: Number.isFinite(asked) && asked > 0 ? asked : rich ? 2800 : 1500 }
}

/** For the phone's own rich toast, which reads markup. */
export function buildNativeRichToastMessage(text: string): string {
  const safe = escapeHtml(text).replace(/\r\n|\r|\n/g, '<br/>')
  return `<font style="font-size:16px;color:#FFFFFF">${safe}</font>`
}
