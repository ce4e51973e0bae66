import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('pictures', {
  fromAlbum: {
    'zh-CN': '从相册选择', 'en-US': 'Choose from photos', 'ja-JP': '写真を選択', 'vi-VN': 'Chọn từ thư viện',
    'zh-TW': '從相簿選擇', 'ko-KR': '사진 선택', 'ne-NP': 'फोटोबाट छान्नुहोस्',
  },
  fromCamera: {
    'zh-CN': '拍照', 'en-US': 'Take a photo', 'ja-JP': '写真を撮る', 'vi-VN': 'Chụp ảnh',
    'zh-TW': '拍照', 'ko-KR': '사진 촬영', 'ne-NP': 'फोटो खिच्नुहोस्',
  },
  add: {
    'zh-CN': '添加图片', 'en-US': 'Add photos', 'ja-JP': '画像を追加', 'vi-VN': 'Thêm ảnh',
    'zh-TW': '新增圖片', 'ko-KR': '사진 추가', 'ne-NP': 'फोटो थप्नुहोस्',
  },
  picture: {
    'zh-CN': '图片 {number}', 'en-US': 'Photo {number}', 'ja-JP': '画像{number}', 'vi-VN': 'Ảnh {number}',
    'zh-TW': '圖片 {number}', 'ko-KR': '사진 {number}', 'ne-NP': 'फोटो {number}',
  },
  remove: {
    'zh-CN': '移除图片 {number}', 'en-US': 'Remove photo {number}', 'ja-JP': '画像{number}を削除', 'vi-VN': 'Xóa ảnh {number}',
    'zh-TW': '移除圖片 {number}', 'ko-KR': '사진 {number} 삭제', 'ne-NP': 'फोटो {number} हटाउनुहोस्',
  },
  imageUploading: {
    'zh-CN': '图片上传中...', 'en-US': 'Uploading images...', 'ja-JP': '画像をアップロード中...', 'vi-VN': 'Đang tải ảnh lên...',
    'zh-TW': '圖片上傳中...', 'ko-KR': '이미지 업로드 중...', 'ne-NP': 'फोटो अपलोड हुँदैछ...',
  },
  imageSelectFailed: {
    'zh-CN': '图片选择失败', 'en-US': 'Failed to select images', 'ja-JP': '画像を選択できませんでした', 'vi-VN': 'Không chọn được ảnh',
    'zh-TW': '圖片選擇失敗', 'ko-KR': '이미지를 선택하지 못했습니다', 'ne-NP': 'फोटो छान्न सकिएन',
  },
  onlyFirst: {
    'zh-CN': '已选{chosen}张，只使用前{count}张', 'en-US': 'Only the first {count} of {chosen} photos are used', 'ja-JP': '{chosen}枚のうち、最初の{count}枚だけを使います', 'vi-VN': 'Trong {chosen} ảnh, chỉ dùng {count} ảnh đầu tiên',
    'zh-TW': '已選{chosen}張，只使用前{count}張', 'ko-KR': '{chosen}장 중 처음 {count}장만 사용합니다', 'ne-NP': '{chosen} फोटोमध्ये पहिलो {count} वटा मात्र प्रयोग हुन्छ',
  },
  imageUploadFailed: {
    'zh-CN': '图片上传失败', 'en-US': 'Image upload failed', 'ja-JP': '画像のアップロードに失敗しました', 'vi-VN': 'Không tải được ảnh lên',
    'zh-TW': '圖片上傳失敗', 'ko-KR': '이미지를 업로드하지 못했습니다', 'ne-NP': 'फोटो अपलोड हुन सकेन',
  },
  imageUploadPartialFailed: {
    'zh-CN': '部分图片上传失败', 'en-US': 'Some images failed to upload', 'ja-JP': '一部の画像のアップロードに失敗しました', 'vi-VN': 'Một số ảnh chưa tải lên được',
    'zh-TW': '部分圖片上傳失敗', 'ko-KR': '일부 이미지를 업로드하지 못했습니다', 'ne-NP': 'केही फोटो अपलोड हुन सकेनन्',
  },
  imageCompressFailed: {
    'zh-CN': '图片压缩失败，请重试', 'en-US': 'Couldn’t compress the image. Please try again', 'ja-JP': '画像を圧縮できませんでした。もう一度お試しください', 'vi-VN': 'Không nén được ảnh. Vui lòng thử lại',
    'zh-TW': '圖片壓縮失敗，請重試', 'ko-KR': '이미지를 압축하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'फोटो सानो बनाउन सकिएन। फेरि प्रयास गर्नुहोस्',
  },
})
