/*
 * Holds the wording for signing in, by key and then by language: the buttons for the ways to sign
 * in, the consent sentence with its two links, the password form with its hints and complaints,
 * and the messages for progress and failure. Code looks the texts up by key, as the sign-in with a
 * provider does with loggingIn while it exchanges the provider's answer. The consent sentence is
 * the one text split over several keys, which have to be translated together.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The consent sentence is joined in the order agreementPrefix, userAgreement, agreementSeparator,
 * privacyPolicy, agreementSuffix. In English this gives "By signing in you agree to the Terms of
 * Use and the Privacy Policy", so the spaces at the ends of the parts matter; Chinese and Japanese
 * need none. Japanese, Korean and Nepali put the verb after the links, in the suffix. agreeFirst
 * names both documents again, so a new name for one belongs there too. The 6 in passwordRule is
 * written out in each language, and another minimum means editing them all.
 */
export default defineTexts('auth', {
  emailLogin: {
    'zh-CN': '邮箱登录', 'en-US': 'Continue with email', 'ja-JP': 'メールアドレスでログイン', 'vi-VN': 'Đăng nhập bằng email',
    'zh-TW': '電子郵件登入', 'ko-KR': '이메일로 로그인', 'ne-NP': 'इमेलबाट लगइन',
  },
  appleLoginButton: {
    'zh-CN': '使用 Apple 登录', 'en-US': 'Continue with Apple', 'ja-JP': 'Appleでログイン', 'vi-VN': 'Đăng nhập bằng Apple',
    'zh-TW': '使用 Apple 登入', 'ko-KR': 'Apple로 로그인', 'ne-NP': 'Apple बाट लगइन',
  },
  xLogin: {
    'zh-CN': 'X 账号登录', 'en-US': 'Continue with X', 'ja-JP': 'Xでログイン', 'vi-VN': 'Đăng nhập bằng X',
    'zh-TW': 'X 帳號登入', 'ko-KR': 'X로 로그인', 'ne-NP': 'X बाट लगइन',
  },
  googleLogin: {
    'zh-CN': '使用 Google 登录', 'en-US': 'Continue with Google', 'ja-JP': 'Googleでログイン', 'vi-VN': 'Đăng nhập bằng Google',
    'zh-TW': '使用 Google 登入', 'ko-KR': 'Google로 로그인', 'ne-NP': 'Google बाट लगइन',
  },
  paidElsewhere: {
    'zh-CN': '要查看订单，请回到下单时使用的应用，或在这里登录', 'en-US': 'To see your order, go back to the app where you ordered, or sign in here', 'ja-JP': '注文を見るには、注文したアプリに戻るか、ここでログインしてください', 'vi-VN': 'Để xem đơn hàng, hãy quay lại ứng dụng bạn đã dùng khi đặt hàng hoặc đăng nhập tại đây',
    'zh-TW': '要查看訂單，請回到下單時使用的 App，或在這裡登入', 'ko-KR': '주문을 확인하려면 주문했던 앱으로 돌아가거나 여기에서 로그인해 주세요', 'ne-NP': 'अर्डर हेर्न, अर्डर गरेकै एपमा फर्कनुहोस् वा यहीँ लगइन गर्नुहोस्',
  },
  accountLogin: {
    'zh-CN': '账号登录', 'en-US': 'Sign in with a password', 'ja-JP': 'パスワードでログイン', 'vi-VN': 'Đăng nhập bằng mật khẩu',
    'zh-TW': '帳號登入', 'ko-KR': '비밀번호로 로그인', 'ne-NP': 'पासवर्डबाट लगइन',
  },
  // The two links stand between prefix and suffix, with the separator between them.
  agreementPrefix: {
    'zh-CN': '登录即表示您已阅读并同意', 'en-US': 'By signing in you agree to the ', 'ja-JP': 'ログインすると、', 'vi-VN': 'Khi đăng nhập, bạn đồng ý với ',
    'zh-TW': '登入即表示你已閱讀並同意', 'ko-KR': '로그인하면 ', 'ne-NP': 'लगइन गर्दा तपाईं ',
  },
  userAgreement: {
    'zh-CN': '用户协议', 'en-US': 'Terms of Use', 'ja-JP': '利用規約', 'vi-VN': 'Điều khoản sử dụng',
    'zh-TW': '服務條款', 'ko-KR': '이용약관', 'ne-NP': 'प्रयोगका सर्तहरू',
  },
  agreementSeparator: {
    'zh-CN': '和', 'en-US': ' and the ', 'ja-JP': 'と', 'vi-VN': ' và ',
    'zh-TW': '和', 'ko-KR': ' 및 ', 'ne-NP': ' र ',
  },
  privacyPolicy: {
    'zh-CN': '隐私政策', 'en-US': 'Privacy Policy', 'ja-JP': 'プライバシーポリシー', 'vi-VN': 'Chính sách quyền riêng tư',
    'zh-TW': '隱私權政策', 'ko-KR': '개인정보 처리방침', 'ne-NP': 'गोपनीयता नीति',
  },
  agreementSuffix: {
    'zh-CN': '', 'en-US': '', 'ja-JP': 'に同意したことになります', 'vi-VN': '',
    'zh-TW': '', 'ko-KR': '에 동의한 것으로 간주됩니다', 'ne-NP': 'मा सहमत हुनुहुन्छ',
  },
  agreeFirst: {
    'zh-CN': '请先同意用户协议和隐私政策', 'en-US': 'Please agree to the Terms of Use and the Privacy Policy first', 'ja-JP': '利用規約とプライバシーポリシーに同意してください', 'vi-VN': 'Vui lòng đồng ý với Điều khoản sử dụng và Chính sách quyền riêng tư trước',
    'zh-TW': '請先同意服務條款和隱私權政策', 'ko-KR': '먼저 이용약관과 개인정보 처리방침에 동의해 주세요', 'ne-NP': 'पहिले प्रयोगका सर्तहरू र गोपनीयता नीतिमा सहमति दिनुहोस्',
  },
  accountLabel: {
    'zh-CN': '账号/邮箱', 'en-US': 'Account name or email', 'ja-JP': 'アカウント名・メールアドレス', 'vi-VN': 'Tên tài khoản hoặc email',
    'zh-TW': '帳號/電子郵件', 'ko-KR': '계정 이름 또는 이메일', 'ne-NP': 'खाताको नाम वा इमेल',
  },
  accountPlaceholder: {
    'zh-CN': '请输入账号或邮箱', 'en-US': 'Account name or email', 'ja-JP': 'アカウント名かメール', 'vi-VN': 'Nhập tên tài khoản hoặc email',
    'zh-TW': '請輸入帳號或電子郵件', 'ko-KR': '계정 이름 또는 이메일', 'ne-NP': 'खाताको नाम वा इमेल लेख्नुहोस्',
  },
  passwordLabel: {
    'zh-CN': '登录密码', 'en-US': 'Password', 'ja-JP': 'パスワード', 'vi-VN': 'Mật khẩu',
    'zh-TW': '登入密碼', 'ko-KR': '비밀번호', 'ne-NP': 'पासवर्ड',
  },
  passwordPlaceholder: {
    'zh-CN': '请输入登录密码', 'en-US': 'Enter your password', 'ja-JP': 'パスワードを入力', 'vi-VN': 'Nhập mật khẩu',
    'zh-TW': '請輸入登入密碼', 'ko-KR': '비밀번호를 입력해 주세요', 'ne-NP': 'पासवर्ड लेख्नुहोस्',
  },
  forgotPassword: {
    'zh-CN': '忘记密码？', 'en-US': 'Forgot your password?', 'ja-JP': 'パスワードをお忘れですか？', 'vi-VN': 'Quên mật khẩu?',
    'zh-TW': '忘記密碼？', 'ko-KR': '비밀번호를 잊으셨나요?', 'ne-NP': 'पासवर्ड बिर्सनुभयो?',
  },
  loginAction: {
    'zh-CN': '登录', 'en-US': 'Sign in', 'ja-JP': 'ログイン', 'vi-VN': 'Đăng nhập',
    'zh-TW': '登入', 'ko-KR': '로그인', 'ne-NP': 'लगइन',
  },
  loggingIn: {
    'zh-CN': '登录中...', 'en-US': 'Signing in...', 'ja-JP': 'ログインしています...', 'vi-VN': 'Đang đăng nhập...',
    'zh-TW': '登入中...', 'ko-KR': '로그인 중...', 'ne-NP': 'लगइन हुँदैछ...',
  },
  accountRequired: {
    'zh-CN': '请输入账号或邮箱', 'en-US': 'Enter your account name or email', 'ja-JP': 'アカウント名かメールアドレスを入力してください', 'vi-VN': 'Vui lòng nhập tên tài khoản hoặc email',
    'zh-TW': '請輸入帳號或電子郵件', 'ko-KR': '계정 이름이나 이메일을 입력해 주세요', 'ne-NP': 'खाताको नाम वा इमेल लेख्नुहोस्',
  },
  passwordRule: {
    'zh-CN': '请输入至少 6 位密码', 'en-US': 'Enter your password, at least 6 characters', 'ja-JP': 'パスワードは6文字以上で入力してください', 'vi-VN': 'Vui lòng nhập mật khẩu có ít nhất 6 ký tự',
    'zh-TW': '請輸入至少 6 個字元的密碼', 'ko-KR': '비밀번호를 6자 이상 입력해 주세요', 'ne-NP': 'कम्तीमा 6 अक्षरको पासवर्ड लेख्नुहोस्',
  },
  loginFailed: {
    'zh-CN': '登录失败，请稍后重试', 'en-US': 'Couldn’t sign in. Please try again later', 'ja-JP': 'ログインできませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Đăng nhập không thành công. Vui lòng thử lại sau',
    'zh-TW': '登入失敗，請稍後再試', 'ko-KR': '로그인하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'लगइन हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  ferrowiseNotInstalled: {
    'zh-CN': '未找到 FerroWise App，将继续使用 KOBANEST', 'en-US': 'The FerroWise app was not found. You can go on in KOBANEST', 'ja-JP': 'FerroWiseアプリが見つかりません。このままKOBANESTをご利用ください', 'vi-VN': 'Không tìm thấy ứng dụng FerroWise. Bạn có thể tiếp tục dùng KOBANEST',
    'zh-TW': '找不到 FerroWise App，將繼續使用 KOBANEST', 'ko-KR': 'FerroWise 앱을 찾을 수 없어 KOBANEST에서 계속합니다', 'ne-NP': 'FerroWise एप भेटिएन। KOBANEST मै जारी राख्नुहोस्',
  },
})
