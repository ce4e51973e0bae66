export const chineseToJapanese: [string, string][] = [['确定', '確認']]
export const japaneseToChinese: [string, string][] = [['確認', '确认']]
