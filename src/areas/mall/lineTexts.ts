import { cleanProductDisplayText, translateProductSpecText } from '@/areas/mall/productTexts'
import { decodeSpecText } from '@/areas/mall/specText'

export const formatProductText = cleanProductDisplayText

/** The options of an order line, each decoded and in the reader's language. */
export const formatSpecText = (text: string): string =>
  cleanProductDisplayText(text).replace(/[^／,，、\s]+/g, (piece) => {
    // A slash parts options, but is a letter of Base64 too.
    const decoded = decodeSpecText(piece)
    const options = decoded === piece ? piece.split('/').map(decodeSpecText) : [decoded]
    return options.map((option) => translateProductSpecText(option)).join('/')
  })
