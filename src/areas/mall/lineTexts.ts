import { cleanProductDisplayText, translateProductSpecText } from '@/areas/mall/productTexts'
import { decodeSpecText, specDecoder } from '@/areas/mall/specText'

export const formatProductText = cleanProductDisplayText

/** The options of an order line, each decoded and in the reader's language. */
export function formatSpecText(text: string): string {
  const PIECES = /[^／,，、\s]+/g
  const cleaned = cleanProductDisplayText(text)
  const decode = specDecoder(cleaned.match(PIECES) ?? [])
  return cleaned.replace(PIECES, (piece) => {
    // A slash parts options, but is a letter of Base64 too.
    const decoded = decode(piece)
    const options = decoded === piece ? piece.split('/').map(decodeSpecText) : [decoded]
    return options.map((option) => translateProductSpecText(option)).join('/')
  })
}
