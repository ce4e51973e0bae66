// What the native pickers answer. Each plug-in, and each version of it, has its own shape.

import { type Fields, firstText, isRecord, listOf, recordOf, textOf } from '@/lib/fields'
import { safeJsonParse } from '@/lib/safeJson'

const CANCEL_CODE = 1101001
const CANCEL_WORDS = /cancel|取消|未选择(图片|照片|任何图片)|no (image|photo)s? selected/i

export function isChooseImageCancelError(value: unknown): boolean {
  const { cancelled, canceled, errCode, code, errMsg, message, reason } = recordOf(value)
  if (cancelled === true || canceled === true || [errCode, code].map(Number).includes(CANCEL_CODE)) return true
  return CANCEL_WORDS.test([value, errMsg, message, reason].map(textOf).join(' | '))
}

interface PickerAnswer {
  fields: Fields
  /** `name` is empty where the picker gives none. */
  entries: { path: string; name: string }[]
}

function readEntries(list: unknown): PickerAnswer['entries'] {
  return listOf(list)
    .map((entry) => {
      const { tempFilePath, path, filePath, localPath, url, name } = recordOf(entry)
      return { path: firstText(entry, tempFilePath, path, filePath, localPath, url), name: textOf(name) }
    })
    .filter(({ path }) => path)
}

export function readPickerAnswer(raw: unknown): PickerAnswer {
  // A text that is no JSON is a single path.
  const answer = safeJsonParse(raw, [textOf(raw)])
  const outer = Array.isArray(answer) ? { tempFiles: answer } : recordOf(answer)
  const fields = isRecord(outer.data) && !outer.tempFilePaths && !outer.tempFiles ? { ...outer, ...outer.data } : outer
  const lists = [fields.tempFiles ?? fields.files, fields.tempFilePaths, [fields.file]]
  return { fields, entries: lists.map(readEntries).find(({ length }) => length) ?? [] }
}
