import type { Lang } from '@/i18n/languages'

const VIETNAMESE = /[ăâđêôơưĂÂĐÊÔƠƯáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵ]/

/** A guess from the letters alone. Nothing for Chinese: its two writings look alike, so the translator decides. */
export function detectBannerHeroTextLang(text: string): Lang | undefined {
  if (/[\u3040-\u30ff\u31f0-\u31ff\uff66-\uff9f]/.test(text)) return 'ja-JP'
  if (VIETNAMESE.test(text)) return 'vi-VN'
  if (/[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/.test(text)) return undefined
  return /[a-z]/i.test(text) ? 'en-US' : undefined
}
