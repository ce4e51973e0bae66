// The letters by which a text's language is guessed. Each guesser has an order of its own.

export const KANA = /[\u3040-\u30ff]/
/** Small and half-width katakana. */
export const RARE_KANA = /[\u31f0-\u31ff\uff66-\uff9f]/
export const HAN = /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/
export const HANGUL = /[\uac00-\ud7af]/
export const DEVANAGARI = /[\u0900-\u097f]/
export const VIETNAMESE = /[ăâđêôơưĂÂĐÊÔƠƯáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵ]/
export const LATIN = /[a-z]/i
