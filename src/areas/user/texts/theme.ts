/*
 * Gives a theme selection screen its wording in seven languages, including its loading and empty
 * states and the labels for showing and copying an account number.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The loading and empty texts say different things: empty states that no theme is available, which
 * is only true once loading has finished. The copy label names the same number as accountNo, so
 * translate the two together.
 */
export default defineTexts('themePage', {
  title: {
    'zh-CN': '主题中心', 'en-US': 'Themes', 'ja-JP': 'テーマ', 'vi-VN': 'Chủ đề',
    'zh-TW': '主題中心', 'ko-KR': '테마', 'ne-NP': 'थिम',
  },
  empty: {
    'zh-CN': '暂无可用主题', 'en-US': 'No themes available', 'ja-JP': '使えるテーマはありません', 'vi-VN': 'Chưa có chủ đề nào',
    'zh-TW': '目前沒有可用的主題', 'ko-KR': '사용할 수 있는 테마가 없습니다', 'ne-NP': 'कुनै थिम उपलब्ध छैन',
  },
  loading: {
    'zh-CN': '加载中..', 'en-US': 'Loading...', 'ja-JP': '読み込み中...', 'vi-VN': 'Đang tải...',
    'zh-TW': '載入中...', 'ko-KR': '불러오는 중...', 'ne-NP': 'लोड हुँदैछ...',
  },
  save: {
    'zh-CN': '保存', 'en-US': 'Save', 'ja-JP': '保存', 'vi-VN': 'Lưu',
    'zh-TW': '儲存', 'ko-KR': '저장', 'ne-NP': 'सेभ',
  },
  accountNo: {
    'zh-CN': '账号', 'en-US': 'Account no.', 'ja-JP': 'アカウント番号', 'vi-VN': 'ID tài khoản',
    'zh-TW': '帳號', 'ko-KR': '계정 번호', 'ne-NP': 'खाता ID',
  },
  copyAccountNo: {
    'zh-CN': '复制账号', 'en-US': 'Copy the account number', 'ja-JP': 'アカウント番号をコピー', 'vi-VN': 'Sao chép ID tài khoản',
    'zh-TW': '複製帳號', 'ko-KR': '계정 번호 복사', 'ne-NP': 'खाता ID कपी गर्नुहोस्',
  },
})
