/** Simplified Chinese texts with their Traditional Chinese, Korean and Nepali form. */
const fromChinese: Record<string, [string, string, string]> = { 确定: ['確定', '확인', 'ठीक छ'] }
export default fromChinese
