import { defineTexts } from '@/i18n/defineTexts'

/** For screen readers: the pages that show no title. */
export default defineTexts('pageName', {
  'pages/index': { 'zh-CN': '首页', 'en-US': 'Home', 'ja-JP': 'ホーム', 'vi-VN': 'Trang chủ' },
  'pages/forum/v2/home': { 'zh-CN': '发现', 'en-US': 'Discover', 'ja-JP': 'みつける', 'vi-VN': 'Khám phá' },
  'pages/home': { 'zh-CN': '商城', 'en-US': 'Mall', 'ja-JP': 'モール', 'vi-VN': 'Mua sắm' },
  'pages/user/auth/auth': { 'zh-CN': '登录', 'en-US': 'Sign in', 'ja-JP': 'ログイン', 'vi-VN': 'Đăng nhập' },
})
