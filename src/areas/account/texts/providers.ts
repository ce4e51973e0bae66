/*
 * Messages for signing in through X, Google or Apple: opening the provider's page, coming back
 * without a confirmation, cancellation, refusal and missing set-up. Some sentences are shared and
 * take the provider's name as a placeholder, others are written for one provider because the
 * problem or the advice belongs to it alone. Two of them, noCode and pageNotOpened, name no
 * provider, so they fit wherever the caller doesn't say which one failed. Part of the wording
 * speaks to whoever runs the site rather than to the user, as it names settings and URL
 * parameters.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * declined takes {provider}, and refused takes {provider} and {reason}: "Apple" and "timeout" give
 * "Apple sign-in failed: timeout". The other entries have no placeholder, so a value passed to
 * them has nowhere to go. xNotSafe is about the scheme of the address, xWithoutReturn about its
 * missing redirect_uri parameter, and xNotOpened about the browser; keep the three apart, as each
 * points to a different place to look. googleNotSet and appleNotSet quote the setting names
 * appConfig.google_client_id and appConfig.apple_client_id in every language, so renaming a
 * setting means changing all the translations too. Leave redirect_uri untranslated as well.
 */
export default defineTexts('providerSignIn', {
  openingX: {
    'zh-CN': '正在打开 X 登录...', 'en-US': 'Opening X sign-in...', 'ja-JP': 'Xのログイン画面を開いています...', 'vi-VN': 'Đang mở trang đăng nhập X...',
    'zh-TW': '正在開啟 X 登入...', 'ko-KR': 'X 로그인 화면을 여는 중...', 'ne-NP': 'X लगइन खुल्दैछ...',
  },
  noCode: {
    'zh-CN': '未能获取认证码，请重试', 'en-US': 'The sign-in couldn’t be confirmed. Please try again', 'ja-JP': 'ログインを確認できませんでした。もう一度お試しください', 'vi-VN': 'Không thể xác nhận đăng nhập. Vui lòng thử lại',
    'zh-TW': '無法確認登入，請重試', 'ko-KR': '로그인을 확인하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'लगइन पुष्टि गर्न सकिएन। फेरि प्रयास गर्नुहोस्',
  },
  declined: {
    'zh-CN': '已取消 {provider} 登录', 'en-US': '{provider} sign-in was canceled', 'ja-JP': '{provider}でのログインをキャンセルしました', 'vi-VN': 'Đã hủy đăng nhập bằng {provider}',
    'zh-TW': '已取消 {provider} 登入', 'ko-KR': '{provider} 로그인을 취소했습니다', 'ne-NP': '{provider} लगइन रद्द गरियो',
  },
  refused: {
    'zh-CN': '{provider} 登录失败：{reason}', 'en-US': '{provider} sign-in failed: {reason}', 'ja-JP': '{provider}でログインできませんでした：{reason}', 'vi-VN': 'Đăng nhập bằng {provider} không thành công: {reason}',
    'zh-TW': '{provider} 登入失敗：{reason}', 'ko-KR': '{provider} 로그인에 실패했습니다: {reason}', 'ne-NP': '{provider} लगइन सफल भएन: {reason}',
  },
  appleFailed: {
    'zh-CN': 'Apple 登录失败', 'en-US': 'Apple sign-in failed', 'ja-JP': 'Appleでログインできませんでした', 'vi-VN': 'Đăng nhập bằng Apple không thành công',
    'zh-TW': 'Apple 登入失敗', 'ko-KR': 'Apple 로그인에 실패했습니다', 'ne-NP': 'Apple लगइन सफल भएन',
  },
  pageNotOpened: {
    'zh-CN': '无法打开授权页面', 'en-US': 'The sign-in page couldn’t be opened', 'ja-JP': '認証ページを開けませんでした', 'vi-VN': 'Không mở được trang đăng nhập',
    'zh-TW': '無法開啟授權頁面', 'ko-KR': '인증 페이지를 열 수 없습니다', 'ne-NP': 'प्रमाणीकरण पेज खोल्न सकिएन',
  },
  xNotOpened: {
    'zh-CN': '无法打开 X 登录，请检查浏览器设置', 'en-US': 'X sign-in couldn’t be opened. Please check your browser settings', 'ja-JP': 'Xのログイン画面を開けませんでした。ブラウザの設定をご確認ください', 'vi-VN': 'Không mở được trang đăng nhập X. Vui lòng kiểm tra cài đặt trình duyệt',
    'zh-TW': '無法開啟 X 登入，請檢查瀏覽器設定', 'ko-KR': 'X 로그인을 열 수 없습니다. 브라우저 설정을 확인해 주세요', 'ne-NP': 'X लगइन खोल्न सकिएन। ब्राउजरको सेटिङ जाँच्नुहोस्',
  },
  xNotSafe: {
    'zh-CN': 'X 授权 URL 必须使用 HTTPS', 'en-US': 'The X sign-in address must use HTTPS', 'ja-JP': 'Xの認証URLはHTTPSである必要があります', 'vi-VN': 'URL xác thực X phải dùng HTTPS',
    'zh-TW': 'X 授權 URL 必須使用 HTTPS', 'ko-KR': 'X 인증 URL은 HTTPS여야 합니다', 'ne-NP': 'X को प्रमाणीकरण URL HTTPS हुनुपर्छ',
  },
  xWithoutReturn: {
    'zh-CN': '授权 URL 缺少 redirect_uri，请检查后端授权配置', 'en-US': 'The sign-in address has no redirect_uri. Please check the server settings', 'ja-JP': '認証URLにredirect_uriがありません。サーバーの認証設定をご確認ください', 'vi-VN': 'URL xác thực thiếu redirect_uri. Vui lòng kiểm tra cấu hình máy chủ',
    'zh-TW': '授權 URL 缺少 redirect_uri，請檢查後端授權設定', 'ko-KR': '인증 URL에 redirect_uri가 없습니다. 서버의 인증 설정을 확인해 주세요', 'ne-NP': 'प्रमाणीकरण URL मा redirect_uri छैन। सर्भरको सेटिङ जाँच्नुहोस्',
  },
  googleElsewhere: {
    'zh-CN': '在这个浏览器中无法使用 Google 登录。请从菜单选择用 Safari 或 Chrome 打开此页面，或改用邮箱。', 'en-US': 'Google doesn’t allow signing in from this browser. Open this page in Safari or Chrome from the menu, or use your email instead.', 'ja-JP': 'このブラウザではGoogleでログインできません。メニューからこのページをSafariかChromeで開くか、メールアドレスをご利用ください。', 'vi-VN': 'Không đăng nhập được bằng Google trong trình duyệt này. Vui lòng mở trang này bằng Safari hoặc Chrome từ menu, hoặc dùng email.',
    'zh-TW': '在這個瀏覽器中無法使用 Google 登入。請從選單選擇用 Safari 或 Chrome 開啟此頁面，或改用電子郵件。', 'ko-KR': '이 브라우저에서는 Google로 로그인할 수 없습니다. 메뉴에서 이 페이지를 Safari나 Chrome으로 열거나 이메일을 이용해 주세요.', 'ne-NP': 'यो ब्राउजरमा Google बाट लगइन गर्न मिल्दैन। मेनुबाट यो पेज Safari वा Chrome मा खोल्नुहोस्, वा इमेल प्रयोग गर्नुहोस्।',
  },
  googleNotSet: {
    'zh-CN': '请配置 Google Client ID（appConfig.google_client_id）', 'en-US': 'Google sign-in is not set up (appConfig.google_client_id)', 'ja-JP': 'Google Client IDが設定されていません（appConfig.google_client_id）', 'vi-VN': 'Chưa cấu hình Google Client ID (appConfig.google_client_id)',
    'zh-TW': '請設定 Google Client ID（appConfig.google_client_id）', 'ko-KR': 'Google Client ID가 설정되지 않았습니다(appConfig.google_client_id)', 'ne-NP': 'Google Client ID सेट गरिएको छैन (appConfig.google_client_id)',
  },
  appleNotSet: {
    'zh-CN': '请先配置 Apple Services ID（appConfig.apple_client_id）', 'en-US': 'Apple sign-in is not set up (appConfig.apple_client_id)', 'ja-JP': 'Apple Services IDが設定されていません（appConfig.apple_client_id）', 'vi-VN': 'Chưa cấu hình Apple Services ID (appConfig.apple_client_id)',
    'zh-TW': '請先設定 Apple Services ID（appConfig.apple_client_id）', 'ko-KR': 'Apple Services ID가 설정되지 않았습니다(appConfig.apple_client_id)', 'ne-NP': 'Apple Services ID सेट गरिएको छैन (appConfig.apple_client_id)',
  },
})
