import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('request', {
  requestFailed: {
    'zh-CN': '请求失败，请稍后重试', 'en-US': 'Request failed. Please try again later', 'ja-JP': 'リクエストに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Yêu cầu không thành công. Vui lòng thử lại sau',
    'zh-TW': '請求失敗，請稍後再試', 'ko-KR': '요청에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुरोध सफल भएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  networkRetry: {
    'zh-CN': '网络异常，请稍后重试', 'en-US': 'Network error. Please try again later', 'ja-JP': '通信エラーです。しばらくしてからもう一度お試しください', 'vi-VN': 'Lỗi mạng. Vui lòng thử lại sau',
    'zh-TW': '網路異常，請稍後再試', 'ko-KR': '네트워크 오류입니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'नेटवर्कमा समस्या भयो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  seeFirst: {
    'zh-CN': '页面已更新，如仍需要请再点一次', 'en-US': 'The page is up to date now. Tap again if it’s still needed', 'ja-JP': '最新の内容を表示しました。必要ならもう一度お試しください', 'vi-VN': 'Trang đã được cập nhật. Nếu vẫn cần, hãy chạm lại',
    'zh-TW': '頁面已更新，如仍需要請再點一次', 'ko-KR': '최신 내용으로 업데이트했습니다. 필요하면 다시 눌러 주세요', 'ne-NP': 'पेज अपडेट भयो। अझै चाहिए फेरि थिच्नुहोस्',
  },
  unauthorized: {
    'zh-CN': '登录已失效，请重新登录', 'en-US': 'Your session has expired. Please sign in again', 'ja-JP': 'ログインの有効期限が切れました。再度ログインしてください', 'vi-VN': 'Phiên đăng nhập đã hết hạn. Vui lòng đăng nhập lại',
    'zh-TW': '登入已失效，請重新登入', 'ko-KR': '로그인이 만료되었습니다. 다시 로그인해 주세요', 'ne-NP': 'लगइनको म्याद सकियो। फेरि लगइन गर्नुहोस्',
  },
  waiting: {
    'zh-CN': '正在等待服务器响应…', 'en-US': 'Waiting for the server…', 'ja-JP': 'サーバーの応答を待っています…', 'vi-VN': 'Đang chờ máy chủ phản hồi…',
    'zh-TW': '正在等待伺服器回應…', 'ko-KR': '서버 응답을 기다리는 중입니다…', 'ne-NP': 'सर्भरको जवाफ पर्खिँदै…',
  },
  apiNotFound: {
    'zh-CN': 'API接口不存在', 'en-US': 'API endpoint not found', 'ja-JP': 'APIが見つかりません', 'vi-VN': 'Không tìm thấy API',
    'zh-TW': '找不到 API', 'ko-KR': 'API를 찾을 수 없습니다', 'ne-NP': 'API भेटिएन',
  },
  serverBusy: {
    'zh-CN': '服务器繁忙，请稍后重试', 'en-US': 'Server is busy. Please try again later', 'ja-JP': 'サーバーが混み合っています。しばらくしてからもう一度お試しください', 'vi-VN': 'Máy chủ đang bận. Vui lòng thử lại sau',
    'zh-TW': '伺服器忙碌中，請稍後再試', 'ko-KR': '서버가 혼잡합니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सर्भर व्यस्त छ। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  rateLimited: {
    'zh-CN': '操作太频繁，请稍后再试', 'en-US': 'Too many actions. Please wait a moment and try again', 'ja-JP': '操作が多すぎます。しばらくしてからもう一度お試しください', 'vi-VN': 'Thao tác quá nhiều, vui lòng chờ một lát rồi thử lại',
    'zh-TW': '操作太頻繁，請稍後再試', 'ko-KR': '요청이 너무 많습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'धेरै पटक प्रयास भयो। एकछिन पर्खेर फेरि प्रयास गर्नुहोस्',
  },
  uploadFailed: {
    'zh-CN': '上传失败，请稍后重试', 'en-US': 'Upload failed. Please try again later', 'ja-JP': 'アップロードに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Tải lên không thành công. Vui lòng thử lại sau',
    'zh-TW': '上傳失敗，請稍後再試', 'ko-KR': '업로드에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अपलोड हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  imageFormatUnsupported: {
    'zh-CN': '图片格式不支持，请上传 JPG、PNG、GIF 或 WEBP', 'en-US': 'Unsupported image format. Upload JPG, PNG, GIF, or WEBP', 'ja-JP': '画像形式に対応していません。JPG、PNG、GIF、WEBPをご利用ください', 'vi-VN': 'Định dạng ảnh không được hỗ trợ. Hãy dùng JPG, PNG, GIF hoặc WEBP',
    'zh-TW': '不支援此圖片格式，請上傳 JPG、PNG、GIF 或 WEBP', 'ko-KR': '지원하지 않는 이미지 형식입니다. JPG, PNG, GIF, WEBP를 사용해 주세요', 'ne-NP': 'यो ढाँचाको फोटो चल्दैन। JPG, PNG, GIF वा WEBP अपलोड गर्नुहोस्',
  },
})
