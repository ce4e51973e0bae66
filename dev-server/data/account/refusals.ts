// What the back-end says when it lets nobody in.

import type { Words } from '../../routes'

/**
 * Concerns the form of the address alone, not whether an account has it. It is keyed by language
 * tag like the texts below, which share the same seven tags, so a new refusal needs all seven to
 * match them.
 */
export const invalidEmail: Words = {
  'zh-CN': '邮箱格式不正确', 'en-US': 'That is not a valid email address', 'ja-JP': 'メールアドレスの形式が正しくありません', 'vi-VN': 'Địa chỉ email không hợp lệ',
  'zh-TW': '電子郵件格式不正確', 'ko-KR': '이메일 형식이 올바르지 않습니다', 'ne-NP': 'इमेल ठेगाना मिलेन',
}

/**
 * The reverse of takenEmail: here nobody has the address, there somebody else does. Both have the
 * same type, so the compiler won't notice if they are swapped.
 */
export const unknownEmail: Words = {
  'zh-CN': '该邮箱尚未注册', 'en-US': 'No account uses this email address', 'ja-JP': 'このメールアドレスは登録されていません', 'vi-VN': 'Chưa có tài khoản nào dùng email này',
  'zh-TW': '此電子郵件尚未註冊', 'ko-KR': '등록되지 않은 이메일입니다', 'ne-NP': 'यो इमेलबाट खाता खोलिएको छैन',
}

export const takenEmail: Words = {
  'zh-CN': '该邮箱已被其他账号使用', 'en-US': 'Another account already uses this email address', 'ja-JP': 'このメールアドレスは別のアカウントで使われています', 'vi-VN': 'Email này đã được tài khoản khác sử dụng',
  'zh-TW': '此電子郵件已被其他帳號使用', 'ko-KR': '다른 계정에서 이미 사용 중인 이메일입니다', 'ne-NP': 'यो इमेल अर्को खाताले प्रयोग गरिरहेको छ',
}

/**
 * The advice to look at the email again is not in every language: the two Chinese texts only say
 * that the code is wrong.
 */
export const wrongCode: Words = {
  'zh-CN': '验证码不正确', 'en-US': 'That code is not right. Please check the email again', 'ja-JP': '認証コードが違います。メールをもう一度ご確認ください', 'vi-VN': 'Mã không đúng. Vui lòng xem lại email',
  'zh-TW': '驗證碼不正確', 'ko-KR': '인증 코드가 올바르지 않습니다. 메일을 다시 확인해 주세요', 'ne-NP': 'कोड मिलेन। इमेल फेरि हेर्नुहोस्',
}

/**
 * Kept apart from wrongCode because the way on differs: rereading the email doesn't help once the
 * code has run out, so this asks for another one.
 */
export const expiredCode: Words = {
  'zh-CN': '验证码已过期，请重新获取', 'en-US': 'This code has expired. Please request a new one', 'ja-JP': '認証コードの有効期限が切れました。もう一度送信してください', 'vi-VN': 'Mã đã hết hạn. Vui lòng lấy mã mới',
  'zh-TW': '驗證碼已過期，請重新取得', 'ko-KR': '인증 코드가 만료되었습니다. 다시 받아 주세요', 'ne-NP': 'कोडको म्याद सकियो। नयाँ कोड माग्नुहोस्',
}

/**
 * Names account and password together, so the text alone doesn't tell which of the two failed.
 */
export const wrongPassword: Words = {
  'zh-CN': '账号或密码不正确', 'en-US': 'The account or password is not right', 'ja-JP': 'アカウント名またはパスワードが違います', 'vi-VN': 'Tài khoản hoặc mật khẩu không đúng',
  'zh-TW': '帳號或密碼不正確', 'ko-KR': '계정 또는 비밀번호가 올바르지 않습니다', 'ne-NP': 'खाता वा पासवर्ड मिलेन',
}

/**
 * Mentions no end, though a ban may have one in `lockedUntil`. `isLocked` in users.ts takes that
 * into account; the `locked` flag alone stays true after the end has passed.
 */
export const lockedAccount: Words = {
  'zh-CN': '该账号已被锁定，请联系客服', 'en-US': 'This account is locked. Please contact support', 'ja-JP': 'このアカウントはロックされています。サポートへお問い合わせください', 'vi-VN': 'Tài khoản này đã bị khóa. Vui lòng liên hệ bộ phận hỗ trợ',
  'zh-TW': '此帳號已被鎖定，請聯絡客服', 'ko-KR': '잠긴 계정입니다. 고객센터에 문의해 주세요', 'ne-NP': 'यो खाता बन्द गरिएको छ। सहायता केन्द्रमा सम्पर्क गर्नुहोस्',
}

export const unknownInvite: Words = {
  'zh-CN': '邀请码不存在', 'en-US': 'This invite code does not exist', 'ja-JP': 'この招待コードは存在しません', 'vi-VN': 'Mã mời này không tồn tại',
  'zh-TW': '邀請碼不存在', 'ko-KR': '존재하지 않는 초대 코드입니다', 'ne-NP': 'यो निमन्त्रणा कोड छैन',
}

/**
 * The curly apostrophe in the English text matters: a straight one would end the single-quoted
 * string.
 */
export const ownInvite: Words = {
  'zh-CN': '不能填写自己的邀请码', 'en-US': 'You can’t use your own invite code', 'ja-JP': '自分の招待コードは使えません', 'vi-VN': 'Bạn không thể dùng mã mời của chính mình',
  'zh-TW': '不能填寫自己的邀請碼', 'ko-KR': '본인의 초대 코드는 사용할 수 없습니다', 'ne-NP': 'आफ्नै निमन्त्रणा कोड प्रयोग गर्न मिल्दैन',
}

/**
 * Speaks of the account and not of the code, so it doesn't invite the user to try another one.
 */
export const inviteClosed: Words = {
  'zh-CN': '该账号已无法绑定邀请码', 'en-US': 'This account can no longer add an invite code', 'ja-JP': 'このアカウントでは招待コードを登録できません', 'vi-VN': 'Tài khoản này không thể thêm mã mời nữa',
  'zh-TW': '此帳號已無法綁定邀請碼', 'ko-KR': '이 계정에는 더 이상 초대 코드를 등록할 수 없습니다', 'ne-NP': 'यो खातामा अब निमन्त्रणा कोड राख्न मिल्दैन',
}

/**
 * The Japanese, Korean and Nepali texts speak of expiry, where the English only says that the
 * sign-in is no longer valid.
 */
export const brokenSignIn: Words = {
  'zh-CN': '授权已失效，请重新登录', 'en-US': 'This sign-in is no longer valid. Please start again', 'ja-JP': '認証の有効期限が切れました。もう一度お試しください', 'vi-VN': 'Phiên xác thực đã hết hiệu lực. Vui lòng thử lại',
  'zh-TW': '授權已失效，請重新登入', 'ko-KR': '인증이 만료되었습니다. 다시 시도해 주세요', 'ne-NP': 'प्रमाणीकरणको म्याद सकियो। फेरि प्रयास गर्नुहोस्',
}

export const linkedElsewhere: Words = {
  'zh-CN': '该账号已绑定其他用户', 'en-US': 'This account is already linked to another user', 'ja-JP': 'このアカウントは別のユーザーと連携済みです', 'vi-VN': 'Tài khoản này đã được liên kết với người dùng khác',
  'zh-TW': '此帳號已綁定其他使用者', 'ko-KR': '이미 다른 사용자와 연결된 계정입니다', 'ne-NP': 'यो खाता अर्को प्रयोगकर्तासँग जोडिएको छ',
}
