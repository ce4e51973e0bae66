import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('accountDevelopment', {
  debugCode: {
    'zh-CN': '开发版不发送邮件。验证码：{code}', 'en-US': 'A development build sends no email. Your code: {code}', 'ja-JP': '開発版ではメールは届きません。認証コード：{code}', 'vi-VN': 'Bản phát triển không gửi email. Mã của bạn: {code}',
    'zh-TW': '開發版不會寄出郵件。驗證碼：{code}', 'ko-KR': '개발 버전에서는 메일을 보내지 않습니다. 인증 코드: {code}', 'ne-NP': 'विकास संस्करणले इमेल पठाउँदैन। तपाईंको कोड: {code}',
  },
})
