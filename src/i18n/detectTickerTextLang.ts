import type { Lang } from './languages'

const scripts: [Lang, RegExp][] = [
  ['ja-JP', /[\u3040-\u30ff]/],
  ['vi-VN', /[ăâđêôơưáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵĂÂĐÊÔƠƯ]/],
  ['zh-CN', /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/],
  ['en-US', /[a-z]/i],
]

/** A guess from the letters alone; undefined for figures and for scripts that only one of our languages has. */
export const detectTickerTextLang = (title: string): Lang | undefined =>
  scripts.find(([, letters]) => letters.test(title.normalize('NFC')))?.[0]
