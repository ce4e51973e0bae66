/*
 * Holds the wording of the account switcher by key and then by language: the labels of its page,
 * the question before an account is removed, and the messages that useAccountSwitch shows. That
 * code picks a message by key: switching while the change runs, switchSuccess after it, expired or
 * networkFailed when it fails, and phoneFull when the current account can't be saved first. A key
 * that is renamed here has to be renamed there as well.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The text for expired asks the user to add the account again because switchTo has just removed it
 * from the saved ones; networkFailed stands for the other failures, mismatched profiles included,
 * after which the account is still listed and can be tapped again. phoneFull also answers a failed
 * attempt to add an account. The placeholder {name} must keep its spelling in each translation,
 * while its place and the quotes around it may differ. The switcher's tests look for parts of the
 * English messages, such as "was signed out" and "out of space", so rewording those means changing
 * the tests too.
 */
export default defineTexts('accountSwitchPage', {
  title: {
    'zh-CN': '切换账号', 'en-US': 'Switch account', 'ja-JP': 'アカウントの切り替え', 'vi-VN': 'Đổi tài khoản',
  },
  manage: {
    'zh-CN': '管理', 'en-US': 'Manage', 'ja-JP': '管理', 'vi-VN': 'Quản lý',
    'zh-TW': '管理', 'ko-KR': '관리', 'ne-NP': 'व्यवस्थापन',
  },
  done: {
    'zh-CN': '完成', 'en-US': 'Done', 'ja-JP': '完了', 'vi-VN': 'Xong',
    'zh-TW': '完成', 'ko-KR': '완료', 'ne-NP': 'भयो',
  },
  hint: {
    'zh-CN': '点按账号即可切换，无需重新登录', 'en-US': 'Tap an account to switch. No password needed', 'ja-JP': 'タップで切り替え。パスワードは不要です', 'vi-VN': 'Chạm để chuyển, không cần mật khẩu',
    'zh-TW': '點一下帳號即可切換，不需重新登入', 'ko-KR': '계정을 누르면 비밀번호 없이 바로 전환됩니다', 'ne-NP': 'खाता बदल्न थिच्नुहोस्। पासवर्ड चाहिँदैन',
  },
  current: {
    'zh-CN': '当前', 'en-US': 'Current', 'ja-JP': '使用中', 'vi-VN': 'Đang dùng',
    'zh-TW': '目前', 'ko-KR': '사용 중', 'ne-NP': 'हालको',
  },
  remove: {
    'zh-CN': '移除', 'en-US': 'Remove', 'ja-JP': '外す', 'vi-VN': 'Gỡ',
    'zh-TW': '移除', 'ko-KR': '제거', 'ne-NP': 'हटाउनुहोस्',
  },
  addAccount: {
    'zh-CN': '添加账号', 'en-US': 'Add an account', 'ja-JP': 'アカウントを追加', 'vi-VN': 'Thêm tài khoản',
    'zh-TW': '新增帳號', 'ko-KR': '계정 추가', 'ne-NP': 'खाता थप्नुहोस्',
  },
  switching: {
    'zh-CN': '正在切换...', 'en-US': 'Switching...', 'ja-JP': '切り替えています...', 'vi-VN': 'Đang chuyển...',
    'zh-TW': '切換中...', 'ko-KR': '전환 중...', 'ne-NP': 'बदल्दै...',
  },
  switchSuccess: {
    'zh-CN': '已切换账号', 'en-US': 'Account switched', 'ja-JP': 'アカウントを切り替えました', 'vi-VN': 'Đã chuyển tài khoản',
    'zh-TW': '已切換帳號', 'ko-KR': '계정을 전환했습니다', 'ne-NP': 'खाता बदलियो',
  },
  expired: {
    'zh-CN': '该账号的登录已过期，请重新登录后添加', 'en-US': 'This account was signed out. Add it again to use it', 'ja-JP': 'このアカウントのログイン期限が切れました。もう一度追加してください', 'vi-VN': 'Tài khoản này đã hết hạn đăng nhập. Hãy thêm lại để dùng',
    'zh-TW': '此帳號的登入已過期，請重新新增', 'ko-KR': '이 계정의 로그인이 만료되었습니다. 다시 추가해 주세요', 'ne-NP': 'यो खाताको लगइन म्याद सकियो। फेरि थप्नुहोस्',
  },
  networkFailed: {
    'zh-CN': '切换失败，请检查网络后重试', 'en-US': 'Couldn’t switch. Check your connection and try again', 'ja-JP': '切り替えられませんでした。通信状況を確認して、もう一度お試しください', 'vi-VN': 'Không chuyển được. Hãy kiểm tra mạng rồi thử lại',
    'zh-TW': '切換失敗，請檢查網路後再試一次', 'ko-KR': '전환하지 못했습니다. 네트워크를 확인하고 다시 시도해 주세요', 'ne-NP': 'खाता बदल्न सकिएन। इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  phoneFull: {
    'zh-CN': '手机存储空间不足，暂时无法切换。请清理空间后重试', 'en-US': 'Your phone is out of space. Free some up and try again', 'ja-JP': '端末の空き容量が足りません。空きを増やして、もう一度お試しください', 'vi-VN': 'Điện thoại đã hết dung lượng. Hãy giải phóng bớt rồi thử lại',
    'zh-TW': '手機儲存空間不足，暫時無法切換。請清出空間後再試一次', 'ko-KR': '휴대폰 저장 공간이 부족합니다. 공간을 확보한 뒤 다시 시도해 주세요', 'ne-NP': 'फोनमा ठाउँ पुगेन। केही ठाउँ खाली गरेर फेरि प्रयास गर्नुहोस्',
  },
  removeConfirmTitle: {
    'zh-CN': '移除该账号？', 'en-US': 'Remove this account?', 'ja-JP': 'このアカウントを一覧から外しますか？', 'vi-VN': 'Gỡ tài khoản này?',
    'zh-TW': '移除此帳號？', 'ko-KR': '이 계정을 목록에서 제거할까요?', 'ne-NP': 'यो खाता हटाउने?',
  },
  removeConfirmContent: {
    'zh-CN': '“{name}”将从这台设备移除，账号本身不会被注销。', 'en-US': '{name} will be removed from this device. The account itself stays.', 'ja-JP': '「{name}」をこの端末の一覧から外します。アカウント自体は残ります。', 'vi-VN': '{name} sẽ được gỡ khỏi thiết bị này. Tài khoản vẫn còn.',
    'zh-TW': '「{name}」將從此裝置移除，帳號本身不會刪除。', 'ko-KR': '‘{name}’ 계정을 이 기기의 목록에서 제거합니다. 계정은 그대로 유지됩니다.', 'ne-NP': '{name} यो फोनको सूचीबाट हट्छ। खाता भने रहिरहन्छ।',
  },
})
