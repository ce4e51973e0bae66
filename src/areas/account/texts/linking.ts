/*
 * Messages for linking an outside account to the signed-in user, from the loading notice to
 * success, cancellation or failure. The same sentences serve whichever provider is being linked,
 * because its name is put in when the message is shown. They are defined under the same name as
 * the texts in security.ts, though the two sets of keys are separate.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Every entry needs {provider}, and bindFailedWithReason needs {reason} too: "Google" and
 * "expired" give "Google couldn’t be linked: expired". The name stands at different places in
 * different languages, so a sentence can't be built by joining pieces. Korean puts 계정 after the
 * name or leaves the particle out, because the right particle would depend on the name's last
 * sound; keep that when rewording. Don't reuse a key from security.ts, since both sets carry the
 * name 'securityPage'.
 */
export default defineTexts('securityPage', {
  bindingLoading: {
    'zh-CN': '正在绑定 {provider}...', 'en-US': 'Linking {provider}...', 'ja-JP': '{provider}と連携しています...', 'vi-VN': 'Đang liên kết {provider}...',
    'zh-TW': '正在綁定 {provider}...', 'ko-KR': '{provider} 연결 중...', 'ne-NP': '{provider} जोडिँदैछ...',
  },
  bindSuccess: {
    'zh-CN': '{provider} 绑定成功', 'en-US': '{provider} is now linked', 'ja-JP': '{provider}と連携しました', 'vi-VN': 'Đã liên kết {provider}',
    'zh-TW': '{provider} 綁定成功', 'ko-KR': '{provider} 계정을 연결했습니다', 'ne-NP': '{provider} जोडियो',
  },
  alreadyBound: {
    'zh-CN': '{provider} 已绑定', 'en-US': '{provider} is already linked', 'ja-JP': '{provider}は連携済みです', 'vi-VN': '{provider} đã được liên kết',
    'zh-TW': '{provider} 已綁定', 'ko-KR': '{provider} 계정은 이미 연결되어 있습니다', 'ne-NP': '{provider} पहिले नै जोडिएको छ',
  },
  openAuthFailed: {
    'zh-CN': '无法打开 {provider} 授权页面', 'en-US': 'The {provider} page couldn’t be opened', 'ja-JP': '{provider}の認証ページを開けませんでした', 'vi-VN': 'Không mở được trang đăng nhập {provider}',
    'zh-TW': '無法開啟 {provider} 授權頁面', 'ko-KR': '{provider} 인증 페이지를 열 수 없습니다', 'ne-NP': '{provider} को प्रमाणीकरण पेज खोल्न सकिएन',
  },
  bindCanceled: {
    'zh-CN': '{provider} 绑定未完成', 'en-US': 'Linking {provider} was canceled', 'ja-JP': '{provider}との連携をキャンセルしました', 'vi-VN': 'Chưa hoàn tất liên kết {provider}',
    'zh-TW': '{provider} 綁定未完成', 'ko-KR': '{provider} 연결을 취소했습니다', 'ne-NP': '{provider} जोड्ने काम रद्द गरियो',
  },
  bindFailed: {
    'zh-CN': '{provider} 绑定失败', 'en-US': '{provider} couldn’t be linked', 'ja-JP': '{provider}と連携できませんでした', 'vi-VN': 'Không liên kết được {provider}',
    'zh-TW': '{provider} 綁定失敗', 'ko-KR': '{provider} 계정을 연결하지 못했습니다', 'ne-NP': '{provider} जोड्न सकिएन',
  },
  bindFailedRetry: {
    'zh-CN': '{provider} 绑定失败，请重试', 'en-US': '{provider} couldn’t be linked. Please try again', 'ja-JP': '{provider}と連携できませんでした。もう一度お試しください', 'vi-VN': 'Không liên kết được {provider}. Vui lòng thử lại',
    'zh-TW': '{provider} 綁定失敗，請重試', 'ko-KR': '{provider} 계정을 연결하지 못했습니다. 다시 시도해 주세요', 'ne-NP': '{provider} जोड्न सकिएन। फेरि प्रयास गर्नुहोस्',
  },
  bindFailedWithReason: {
    'zh-CN': '{provider} 绑定失败：{reason}', 'en-US': '{provider} couldn’t be linked: {reason}', 'ja-JP': '{provider}と連携できませんでした：{reason}', 'vi-VN': 'Không liên kết được {provider}: {reason}',
    'zh-TW': '{provider} 綁定失敗：{reason}', 'ko-KR': '{provider} 계정을 연결하지 못했습니다: {reason}', 'ne-NP': '{provider} जोड्न सकिएन: {reason}',
  },
  authCodeMissing: {
    'zh-CN': '未能获取 {provider} 认证信息，请重试', 'en-US': '{provider} didn’t confirm your account. Please try again', 'ja-JP': '{provider}の認証情報を取得できませんでした。もう一度お試しください', 'vi-VN': 'Không lấy được thông tin tài khoản {provider}. Vui lòng thử lại',
    'zh-TW': '未能取得 {provider} 驗證資訊，請重試', 'ko-KR': '{provider} 인증 정보를 받지 못했습니다. 다시 시도해 주세요', 'ne-NP': '{provider} को प्रमाणीकरण जानकारी प्राप्त भएन। फेरि प्रयास गर्नुहोस्',
  },
})
