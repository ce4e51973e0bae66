/*
 * Wording for the account and security page: its entries for password, blocked users, deletion,
 * switching and signing out, and the section on linked outside accounts. That section has a short
 * state for each account and a message for when the states can't be loaded. The messages shown
 * while an account is being linked stand in linking.ts, under the same 'securityPage' name.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The status keys are flat strings with a dot in them, not a nested object, so they are looked up
 * whole, as in 'status.bound'. resetPassword carries the "Change password" wording, the same as
 * changeNavTitle in resetPassword.ts, so that the entry and that title agree. In Chinese, 注销账号 is
 * deleting the account and 退出登录 is signing out; mixing them up would send users to the wrong
 * action. A new key must not repeat one from linking.ts.
 */
export default defineTexts('securityPage', {
  title: {
    'zh-CN': '账号与安全', 'en-US': 'Account and security', 'ja-JP': 'アカウントとセキュリティ', 'vi-VN': 'Tài khoản và bảo mật',
    'zh-TW': '帳號與安全', 'ko-KR': '계정 및 보안', 'ne-NP': 'खाता र सुरक्षा',
  },
  resetPassword: {
    'zh-CN': '修改密码', 'en-US': 'Change password', 'ja-JP': 'パスワードの変更', 'vi-VN': 'Đổi mật khẩu',
  },
  blockedUsers: {
    'zh-CN': '黑名单', 'en-US': 'Blocked users', 'ja-JP': 'ブロックしたユーザー', 'vi-VN': 'Người dùng đã chặn',
    'zh-TW': '封鎖名單', 'ko-KR': '차단한 사용자', 'ne-NP': 'ब्लक गरिएका प्रयोगकर्ता',
  },
  deleteAccount: {
    'zh-CN': '注销账号', 'en-US': 'Delete account', 'ja-JP': 'アカウントの削除', 'vi-VN': 'Xóa tài khoản',
    'zh-TW': '刪除帳號', 'ko-KR': '계정 삭제', 'ne-NP': 'खाता मेटाउनुहोस्',
  },
  socialBinding: {
    'zh-CN': '第三方账号', 'en-US': 'Linked accounts', 'ja-JP': '外部アカウント連携', 'vi-VN': 'Tài khoản liên kết',
    'zh-TW': '第三方帳號', 'ko-KR': '연결된 계정', 'ne-NP': 'जोडिएका खाता',
  },
  socialBindingDesc: {
    'zh-CN': '绑定后可以直接登录', 'en-US': 'Sign in with a linked account', 'ja-JP': '連携したアカウントでログインできます', 'vi-VN': 'Đăng nhập bằng tài khoản đã liên kết',
    'zh-TW': '綁定後可以直接登入', 'ko-KR': '연결하면 바로 로그인할 수 있습니다', 'ne-NP': 'जोडेपछि त्यही खाताबाट लगइन गर्न सकिन्छ',
  },
  refresh: {
    'zh-CN': '刷新', 'en-US': 'Refresh', 'ja-JP': '更新', 'vi-VN': 'Làm mới',
    'zh-TW': '重新整理', 'ko-KR': '새로고침', 'ne-NP': 'रिफ्रेस गर्नुहोस्',
  },
  loadFailed: {
    'zh-CN': '无法获取绑定状态', 'en-US': 'Linked accounts couldn’t be loaded', 'ja-JP': '連携の状態を読み込めませんでした', 'vi-VN': 'Không tải được tài khoản liên kết',
    'zh-TW': '無法取得綁定狀態', 'ko-KR': '연결 상태를 불러오지 못했습니다', 'ne-NP': 'जोडिएका खाता लोड हुन सकेन',
  },
  'status.loading': {
    'zh-CN': '查询中', 'en-US': 'Checking', 'ja-JP': '確認中', 'vi-VN': 'Đang kiểm tra',
    'zh-TW': '查詢中', 'ko-KR': '확인 중', 'ne-NP': 'जाँच्दै',
  },
  'status.binding': {
    'zh-CN': '绑定中', 'en-US': 'Linking', 'ja-JP': '連携処理中', 'vi-VN': 'Đang liên kết',
    'zh-TW': '綁定中', 'ko-KR': '연결 중', 'ne-NP': 'जोडिँदै',
  },
  'status.bound': {
    'zh-CN': '已绑定', 'en-US': 'Linked', 'ja-JP': '連携済み', 'vi-VN': 'Đã liên kết',
    'zh-TW': '已綁定', 'ko-KR': '연결됨', 'ne-NP': 'जोडिएको',
  },
  'status.unbound': {
    'zh-CN': '未绑定', 'en-US': 'Not linked', 'ja-JP': '未連携', 'vi-VN': 'Chưa liên kết',
    'zh-TW': '未綁定', 'ko-KR': '연결 안 됨', 'ne-NP': 'नजोडिएको',
  },
  switchAccount: {
    'zh-CN': '切换账号', 'en-US': 'Switch account', 'ja-JP': 'アカウントの切り替え', 'vi-VN': 'Đổi tài khoản',
    'zh-TW': '切換帳號', 'ko-KR': '계정 전환', 'ne-NP': 'खाता बदल्नुहोस्',
  },
  logout: {
    'zh-CN': '退出登录', 'en-US': 'Sign out', 'ja-JP': 'ログアウト', 'vi-VN': 'Đăng xuất',
    'zh-TW': '登出', 'ko-KR': '로그아웃', 'ne-NP': 'लगआउट',
  },
  logoutConfirmTitle: {
    'zh-CN': '确定退出登录吗？', 'en-US': 'Sign out?', 'ja-JP': 'ログアウトしますか？', 'vi-VN': 'Đăng xuất?',
    'zh-TW': '確定登出嗎？', 'ko-KR': '로그아웃할까요?', 'ne-NP': 'लगआउट गर्ने?',
  },
  logoutConfirmContent: {
    'zh-CN': '下次使用需要重新登录。', 'en-US': 'You can sign in again at any time.', 'ja-JP': '次に使うときは、再度ログインが必要です。', 'vi-VN': 'Lần sau bạn cần đăng nhập lại.',
    'zh-TW': '下次使用需要重新登入。', 'ko-KR': '다음에 이용할 때 다시 로그인해야 합니다.', 'ne-NP': 'अर्को पटक फेरि लगइन गर्नुपर्छ।',
  },
  logoutSuccess: {
    'zh-CN': '已退出登录', 'en-US': 'You have signed out', 'ja-JP': 'ログアウトしました', 'vi-VN': 'Đã đăng xuất',
    'zh-TW': '已登出', 'ko-KR': '로그아웃했습니다', 'ne-NP': 'लगआउट भयो',
  },
})
