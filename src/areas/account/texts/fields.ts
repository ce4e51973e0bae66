/*
 * Labels and messages for the verification code field, its send button and the password field's
 * show button. useEmailCode takes its default success and failure toasts from here, while the
 * button wording covers the first request, the wait and a later request.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * countdownSuffix is joined straight onto the number, so any space belongs to the text: 45 gives
 * "45s to resend", and the Nepali text begins with a space for that reason. sendCodeSuccess is the
 * last choice, after a caller's own toast and the server's message. The hints that promise six
 * digits hold that number as plain text, so another code length means editing them here.
 */
export default defineTexts('accountFields', {
  code: {
    'zh-CN': '邮箱验证码', 'en-US': 'Verification code', 'ja-JP': '認証コード', 'vi-VN': 'Mã xác minh',
    'zh-TW': '驗證碼', 'ko-KR': '인증 코드', 'ne-NP': 'प्रमाणीकरण कोड',
  },
  codeHint: {
    'zh-CN': '请输入验证码', 'en-US': '6 digits', 'ja-JP': '6桁の数字', 'vi-VN': '6 chữ số',
    'zh-TW': '6 位數字', 'ko-KR': '숫자 6자리', 'ne-NP': '6 अङ्क',
  },
  sendCode: {
    'zh-CN': '获取验证码', 'en-US': 'Send code', 'ja-JP': 'コードを送信', 'vi-VN': 'Gửi mã',
    'zh-TW': '取得驗證碼', 'ko-KR': '코드 받기', 'ne-NP': 'कोड पठाउनुहोस्',
  },
  // Follows the seconds that are left.
  countdownSuffix: {
    'zh-CN': '秒后重发', 'en-US': 's to resend', 'ja-JP': '秒後に再送信', 'vi-VN': 's nữa gửi lại',
    'zh-TW': '秒後重新傳送', 'ko-KR': '초 후 재전송', 'ne-NP': ' सेकेन्डपछि फेरि',
  },
  resendCode: {
    'zh-CN': '重新获取验证码', 'en-US': 'Send a new code', 'ja-JP': 'コードを再送信', 'vi-VN': 'Gửi lại mã',
    'zh-TW': '重新取得驗證碼', 'ko-KR': '코드 다시 받기', 'ne-NP': 'फेरि पठाउनुहोस्',
  },
  sendCodeSuccess: {
    'zh-CN': '验证码已发送，请查看邮箱', 'en-US': 'We sent you a code. Please check your email', 'ja-JP': '認証コードを送信しました。メールをご確認ください', 'vi-VN': 'Đã gửi mã. Vui lòng kiểm tra email',
    'zh-TW': '驗證碼已寄出，請查收郵件', 'ko-KR': '인증 코드를 보냈습니다. 메일을 확인해 주세요', 'ne-NP': 'कोड पठाइयो। इमेल हेर्नुहोस्',
  },
  sendCodeFailed: {
    'zh-CN': '验证码发送失败，请稍后重试', 'en-US': 'The code couldn’t be sent. Please try again later', 'ja-JP': '認証コードを送信できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không gửi được mã. Vui lòng thử lại sau',
    'zh-TW': '驗證碼寄送失敗，請稍後再試', 'ko-KR': '인증 코드를 보내지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कोड पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  showPassword: {
    'zh-CN': '显示密码', 'en-US': 'Show password', 'ja-JP': 'パスワードを表示', 'vi-VN': 'Hiện mật khẩu',
    'zh-TW': '顯示密碼', 'ko-KR': '비밀번호 표시', 'ne-NP': 'पासवर्ड देखाउनुहोस्',
  },
})
