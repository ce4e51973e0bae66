/*
 * Wording for the form that sets a new password: its titles, the email, code and password fields
 * with their complaints, the question before saving and the outcome. There are two titles because
 * the form is worded both for a forgotten password and for a signed-in user's change. The texts
 * follow the order of use: fill in the fields, confirm, wait, then read the result. None of them
 * has a placeholder, so limits such as the length of the password are written out in each
 * language.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The field errors come in pairs that should stay distinct: codeRequired is for an empty field,
 * codeIncomplete for something like "1234". emailMissing is about the account having no address,
 * not about an empty field, which is emailRequired. passwordRule states 6 to 32 characters, so
 * "abcdef" fits and 33 characters do not; a change to the real limit has to be repeated in every
 * translation. confirmContent and resetSuccess both tell the user to sign in again, so they hold
 * only while a change of password ends the session.
 */
export default defineTexts('resetPasswordPage', {
  navTitle: {
    'zh-CN': '重置密码', 'en-US': 'Reset password', 'ja-JP': 'パスワードの再設定', 'vi-VN': 'Đặt lại mật khẩu',
    'zh-TW': '重設密碼', 'ko-KR': '비밀번호 재설정', 'ne-NP': 'पासवर्ड रिसेट',
  },
  changeNavTitle: {
    'zh-CN': '修改密码', 'en-US': 'Change password', 'ja-JP': 'パスワードの変更', 'vi-VN': 'Đổi mật khẩu',
    'zh-TW': '變更密碼', 'ko-KR': '비밀번호 변경', 'ne-NP': 'पासवर्ड परिवर्तन',
  },
  opening: {
    'zh-CN': '正在打开重置密码页面...', 'en-US': 'Opening the password page...', 'ja-JP': 'パスワードの再設定ページを開いています...', 'vi-VN': 'Đang mở trang đặt lại mật khẩu...',
    'zh-TW': '正在開啟重設密碼頁面...', 'ko-KR': '비밀번호 재설정 페이지를 여는 중...', 'ne-NP': 'पासवर्ड रिसेट पेज खुल्दैछ...',
  },
  email: {
    'zh-CN': '邮箱', 'en-US': 'Email address', 'ja-JP': 'メールアドレス', 'vi-VN': 'Email',
    'zh-TW': '電子郵件', 'ko-KR': '이메일', 'ne-NP': 'इमेल ठेगाना',
  },
  emailPlaceholder: {
    'zh-CN': '注册时使用的邮箱', 'en-US': 'Your sign-up email', 'ja-JP': '登録したメールアドレス', 'vi-VN': 'Email bạn đã đăng ký',
    'zh-TW': '註冊時使用的電子郵件', 'ko-KR': '가입할 때 쓴 이메일', 'ne-NP': 'दर्ता गर्दाको इमेल',
  },
  emailRequired: {
    'zh-CN': '请输入邮箱', 'en-US': 'Enter your email address', 'ja-JP': 'メールアドレスを入力してください', 'vi-VN': 'Vui lòng nhập email',
    'zh-TW': '請輸入電子郵件', 'ko-KR': '이메일을 입력해 주세요', 'ne-NP': 'इमेल ठेगाना लेख्नुहोस्',
  },
  emailMissing: {
    'zh-CN': '该账号尚未绑定邮箱', 'en-US': 'This account has no email address yet', 'ja-JP': 'このアカウントにはメールアドレスが登録されていません', 'vi-VN': 'Tài khoản này chưa có email',
    'zh-TW': '此帳號尚未綁定電子郵件', 'ko-KR': '이 계정에는 등록된 이메일이 없습니다', 'ne-NP': 'यो खातामा इमेल ठेगाना राखिएको छैन',
  },
  emailInvalid: {
    'zh-CN': '邮箱格式不正确', 'en-US': 'Enter a valid email address', 'ja-JP': 'メールアドレスの形式が正しくありません', 'vi-VN': 'Địa chỉ email không hợp lệ',
    'zh-TW': '電子郵件格式不正確', 'ko-KR': '이메일 형식이 올바르지 않습니다', 'ne-NP': 'इमेल ठेगाना मिलेन',
  },
  codeRequired: {
    'zh-CN': '请输入验证码', 'en-US': 'Enter the code from the email', 'ja-JP': 'メールで届いた認証コードを入力してください', 'vi-VN': 'Vui lòng nhập mã trong email',
    'zh-TW': '請輸入驗證碼', 'ko-KR': '메일로 받은 인증 코드를 입력해 주세요', 'ne-NP': 'इमेलमा आएको कोड लेख्नुहोस्',
  },
  codeIncomplete: {
    'zh-CN': '请输入 6 位数字验证码', 'en-US': 'The code has 6 digits', 'ja-JP': '6桁の数字を入力してください', 'vi-VN': 'Mã gồm 6 chữ số',
    'zh-TW': '請輸入 6 位數字驗證碼', 'ko-KR': '숫자 6자리를 입력해 주세요', 'ne-NP': 'कोडमा 6 अङ्क हुन्छन्',
  },
  password: {
    'zh-CN': '新密码', 'en-US': 'New password', 'ja-JP': '新しいパスワード', 'vi-VN': 'Mật khẩu mới',
    'zh-TW': '新密碼', 'ko-KR': '새 비밀번호', 'ne-NP': 'नयाँ पासवर्ड',
  },
  passwordRequired: {
    'zh-CN': '请输入新密码', 'en-US': 'Enter a new password', 'ja-JP': '新しいパスワードを入力してください', 'vi-VN': 'Vui lòng nhập mật khẩu mới',
    'zh-TW': '請輸入新密碼', 'ko-KR': '새 비밀번호를 입력해 주세요', 'ne-NP': 'नयाँ पासवर्ड लेख्नुहोस्',
  },
  passwordRule: {
    'zh-CN': '6 至 32 个字符', 'en-US': '6 to 32 characters', 'ja-JP': '6〜32文字', 'vi-VN': 'Từ 6 đến 32 ký tự',
    'zh-TW': '6 至 32 個字元', 'ko-KR': '6~32자', 'ne-NP': '6 देखि 32 अक्षर',
  },
  confirmPassword: {
    'zh-CN': '确认新密码', 'en-US': 'New password again', 'ja-JP': '新しいパスワード（確認）', 'vi-VN': 'Nhập lại mật khẩu mới',
    'zh-TW': '確認新密碼', 'ko-KR': '새 비밀번호 확인', 'ne-NP': 'नयाँ पासवर्ड फेरि',
  },
  passwordMismatch: {
    'zh-CN': '两次输入的密码不一致', 'en-US': 'The passwords do not match', 'ja-JP': '2つのパスワードが一致しません', 'vi-VN': 'Hai mật khẩu không khớp',
    'zh-TW': '兩次輸入的密碼不一致', 'ko-KR': '두 비밀번호가 일치하지 않습니다', 'ne-NP': 'दुई पासवर्ड मिलेनन्',
  },
  submit: {
    'zh-CN': '保存新密码', 'en-US': 'Save new password', 'ja-JP': '新しいパスワードを保存', 'vi-VN': 'Lưu mật khẩu mới',
    'zh-TW': '儲存新密碼', 'ko-KR': '새 비밀번호 저장', 'ne-NP': 'नयाँ पासवर्ड सेभ गर्नुहोस्',
  },
  submitting: {
    'zh-CN': '正在保存...', 'en-US': 'Saving...', 'ja-JP': '保存しています...', 'vi-VN': 'Đang lưu...',
    'zh-TW': '儲存中...', 'ko-KR': '저장 중...', 'ne-NP': 'सेभ हुँदैछ...',
  },
  confirmTitle: {
    'zh-CN': '确定修改密码吗？', 'en-US': 'Change the password?', 'ja-JP': 'パスワードを変更しますか？', 'vi-VN': 'Đổi mật khẩu?',
    'zh-TW': '確定變更密碼嗎？', 'ko-KR': '비밀번호를 변경할까요?', 'ne-NP': 'पासवर्ड परिवर्तन गर्ने?',
  },
  confirmContent: {
    'zh-CN': '修改后需要使用新密码重新登录。', 'en-US': 'You will need to sign in again with the new password.', 'ja-JP': '変更後は、新しいパスワードでもう一度ログインします。', 'vi-VN': 'Sau khi đổi, bạn cần đăng nhập lại bằng mật khẩu mới.',
    'zh-TW': '變更後需要使用新密碼重新登入。', 'ko-KR': '변경한 뒤 새 비밀번호로 다시 로그인해야 합니다.', 'ne-NP': 'त्यसपछि नयाँ पासवर्डले फेरि लगइन गर्नुपर्छ।',
  },
  confirmAction: {
    'zh-CN': '修改', 'en-US': 'Change', 'ja-JP': '変更する', 'vi-VN': 'Đổi',
    'zh-TW': '變更', 'ko-KR': '변경', 'ne-NP': 'परिवर्तन गर्नुहोस्',
  },
  cancelAction: { 'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy' },
  resetSuccess: {
    'zh-CN': '密码已修改，请重新登录', 'en-US': 'Your password has been changed. Please sign in again', 'ja-JP': 'パスワードを変更しました。もう一度ログインしてください', 'vi-VN': 'Đã đổi mật khẩu. Vui lòng đăng nhập lại',
    'zh-TW': '密碼已變更，請重新登入', 'ko-KR': '비밀번호를 변경했습니다. 다시 로그인해 주세요', 'ne-NP': 'पासवर्ड परिवर्तन भयो। फेरि लगइन गर्नुहोस्',
  },
  resetFailed: {
    'zh-CN': '密码修改失败，请稍后重试', 'en-US': 'The password couldn’t be changed. Please try again later', 'ja-JP': 'パスワードを変更できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không đổi được mật khẩu. Vui lòng thử lại sau',
    'zh-TW': '密碼變更失敗，請稍後再試', 'ko-KR': '비밀번호를 변경하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पासवर्ड परिवर्तन हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
