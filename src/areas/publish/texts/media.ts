import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('composeMedia', {
  imageUploadingShort: {
    'zh-CN': '图片上传中', 'en-US': 'Uploading', 'ja-JP': 'アップロード中', 'vi-VN': 'Đang tải lên',
    'zh-TW': '圖片上傳中', 'ko-KR': '업로드 중', 'ne-NP': 'अपलोड हुँदैछ',
  },
  gifTooLarge: {
    'zh-CN': 'GIF 图片不能超过 1.5MB', 'en-US': 'A GIF must be 1.5MB or less', 'ja-JP': 'GIF画像は1.5MB以内にしてください', 'vi-VN': 'Ảnh GIF không được quá 1,5MB',
    'zh-TW': 'GIF 圖片不能超過 1.5MB', 'ko-KR': 'GIF 이미지는 1.5MB 이하여야 합니다', 'ne-NP': 'GIF फोटो 1.5MB भन्दा ठूलो हुनु हुँदैन',
  },
  retryAll: {
    'zh-CN': '全部重试', 'en-US': 'Retry all', 'ja-JP': 'すべて再試行', 'vi-VN': 'Thử lại tất cả',
    'zh-TW': '全部重試', 'ko-KR': '모두 다시 시도', 'ne-NP': 'सबै फेरि पठाउनुहोस्',
  },
  removeFile: {
    'zh-CN': '移除 {name}', 'en-US': 'Remove {name}', 'ja-JP': '{name}を削除', 'vi-VN': 'Xóa {name}',
    'zh-TW': '移除 {name}', 'ko-KR': '{name} 삭제', 'ne-NP': '{name} हटाउनुहोस्',
  },
})
