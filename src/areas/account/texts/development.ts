/*
 * Wording for development builds, in seven languages: a label for sample users and the notice that
 * shows a verification code on screen instead of in an email.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * {code} is filled in by name; keep it unchanged in each translation, or the user has no code to
 * type. With 123456, English ends in "Your code: 123456".
 */
export default defineTexts('accountDevelopment', {
  sampleUsers: {
    'zh-CN': '示例用户（仅开发版）', 'en-US': 'Sample users (development build only)', 'ja-JP': 'サンプルユーザー（開発版のみ）', 'vi-VN': 'Người dùng mẫu (chỉ có ở bản phát triển)',
    'zh-TW': '範例使用者（僅限開發版）', 'ko-KR': '샘플 사용자(개발 버전 전용)', 'ne-NP': 'नमुना प्रयोगकर्ता (विकास संस्करणमा मात्र)',
  },
  debugCode: {
    'zh-CN': '开发版不发送邮件。验证码：{code}', 'en-US': 'A development build sends no email. Your code: {code}', 'ja-JP': '開発版ではメールは届きません。認証コード：{code}', 'vi-VN': 'Bản phát triển không gửi email. Mã của bạn: {code}',
    'zh-TW': '開發版不會寄出郵件。驗證碼：{code}', 'ko-KR': '개발 버전에서는 메일을 보내지 않습니다. 인증 코드: {code}', 'ne-NP': 'विकास संस्करणले इमेल पठाउँदैन। तपाईंको कोड: {code}',
  },
})
