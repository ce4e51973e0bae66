import type { Lang } from '@/i18n/languages'

const scripts: [Lang, RegExp][] = [
  ['ja-JP', /[\u3040-\u30ff]/],
  ['vi-VN', /[ăâđêôơưáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵĂÂĐÊÔƠƯ]/],
  ['zh-CN', /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/],
  ['en-US', /[a-z]/i],
]

/** A guess from the letters alone; undefined for figures and for scripts that only one of our languages has. */
export const titleLanguage = (title: string): Lang | undefined =>
  scripts.find(([, letters]) => letters.test(title.normalize('NFC')))?.[0]

const furtherScripts: [Lang, RegExp][] = [
  ['ko-KR', /[\uac00-\ud7af]/],
  ['ne-NP', /[\u0900-\u097f]/],
  ['ja-JP', /[\u31f0-\u31ff\uff66-\uff9f]/],
]

/** The same guess, for all seven languages. */
export const detectPinnedTextLang = (title: string): Lang | undefined =>
  furtherScripts.find(([, letters]) => letters.test(title))?.[0] ?? titleLanguage(title)
