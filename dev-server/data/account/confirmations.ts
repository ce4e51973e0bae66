// What the back-end says when a change to an account went well.

import type { Words } from '../../routes'

/**
 * `sendCode` wraps this in a `Success`, and `api` picks the text by the first entry of
 * `Accept-Language`, or `ja-JP` without that header. The keys are therefore full tags with a
 * region.
 */
export const mailSent: Words = {
  'zh-CN': '邮件已发送',
  'en-US': 'The email is on its way',
  'ja-JP': 'メールを送信しました',
  'vi-VN': 'Đã gửi email',
  'zh-TW': '郵件已寄出',
  'ko-KR': '메일을 보냈습니다',
  'ne-NP': 'इमेल पठाइयो',
}

/**
 * Asks for a new sign-in, so it suits only an answer after which the old session has ended.
 */
export const passwordChanged: Words = {
  'zh-CN': '密码已修改，请重新登录',
  'en-US': 'Your password was changed. Please sign in again',
  'ja-JP': 'パスワードを変更しました。もう一度ログインしてください',
  'vi-VN': 'Đã đổi mật khẩu. Vui lòng đăng nhập lại',
  'zh-TW': '密碼已變更，請重新登入',
  'ko-KR': '비밀번호를 변경했습니다. 다시 로그인해 주세요',
  'ne-NP': 'पासवर्ड परिवर्तन भयो। फेरि लगइन गर्नुहोस्',
}

export const accountDeleted: Words = {
  'zh-CN': '账号已注销',
  'en-US': 'Your account was deleted',
  'ja-JP': 'アカウントを削除しました',
  'vi-VN': 'Đã xóa tài khoản',
  'zh-TW': '帳號已刪除',
  'ko-KR': '계정을 삭제했습니다',
  'ne-NP': 'खाता मेटाइयो',
}

/**
 * Names no provider, so one text serves them all.
 */
export const accountLinked: Words = {
  'zh-CN': '绑定成功',
  'en-US': 'The account is now linked',
  'ja-JP': 'アカウントを連携しました',
  'vi-VN': 'Đã liên kết tài khoản',
  'zh-TW': '綁定成功',
  'ko-KR': '계정을 연결했습니다',
  'ne-NP': 'खाता जोडियो',
}
