/*
 * Supplies the wording of the list of help topics in seven languages: the title, a text for a list
 * without entries, and the labels of four tabs that sort topics by subject.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The `tabs.` keys are flat strings with a dot in them, so they are looked up whole, as
 * `tabs.account`. `tabs.common` is not worded alike everywhere: Chinese and Japanese say "frequent
 * questions", while English, Korean and Nepali say "general". `tabs.other` takes what fits none of
 * the three named subjects.
 */
export default defineTexts('helpListPage', {
  title: {
    'zh-CN': '帮助列表', 'en-US': 'Help topics', 'ja-JP': 'ヘルプ一覧', 'vi-VN': 'Danh sách trợ giúp',
    'zh-TW': '說明列表', 'ko-KR': '도움말 목록', 'ne-NP': 'सहायताका विषय',
  },
  empty: {
    'zh-CN': '暂无相关内容', 'en-US': 'Nothing here yet', 'ja-JP': '該当するヘルプはありません', 'vi-VN': 'Chưa có nội dung',
    'zh-TW': '尚無相關內容', 'ko-KR': '해당하는 도움말이 없습니다', 'ne-NP': 'यहाँ अहिले केही छैन',
  },
  'tabs.common': {
    'zh-CN': '常见问题', 'en-US': 'General', 'ja-JP': 'よくある質問', 'vi-VN': 'Thường gặp',
    'zh-TW': '常見問題', 'ko-KR': '일반', 'ne-NP': 'सामान्य',
  },
  'tabs.account': {
    'zh-CN': '账号问题', 'en-US': 'Account', 'ja-JP': 'アカウント', 'vi-VN': 'Tài khoản',
    'zh-TW': '帳號問題', 'ko-KR': '계정', 'ne-NP': 'खाता',
  },
  'tabs.shopping': {
    'zh-CN': '购物问题', 'en-US': 'Shopping', 'ja-JP': '買い物', 'vi-VN': 'Mua sắm',
    'zh-TW': '購物問題', 'ko-KR': '쇼핑', 'ne-NP': 'किनमेल',
  },
  'tabs.other': {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
})
