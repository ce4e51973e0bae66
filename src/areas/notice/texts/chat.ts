import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('notice', {
  chatTitle: {
    'zh-CN': '聊天', 'en-US': 'Chat', 'ja-JP': 'チャット', 'vi-VN': 'Trò chuyện',
    'zh-TW': '聊天', 'ko-KR': '채팅', 'ne-NP': 'च्याट',
  },
  chatSystemTitle: {
    'zh-CN': 'KOBANEST 客服', 'en-US': 'KOBANEST support', 'ja-JP': 'KOBANESTサポート', 'vi-VN': 'Hỗ trợ KOBANEST',
    'zh-TW': 'KOBANEST 客服', 'ko-KR': 'KOBANEST 고객센터', 'ne-NP': 'KOBANEST सहायता',
  },
  chatEnterShop: {
    'zh-CN': '进店', 'en-US': 'Shop', 'ja-JP': '店舗へ', 'vi-VN': 'Xem shop',
    'zh-TW': '進入商店', 'ko-KR': '상점 보기', 'ne-NP': 'पसल',
  },
  chatOnline: {
    'zh-CN': '在线', 'en-US': 'Online', 'ja-JP': 'オンライン', 'vi-VN': 'Đang trực tuyến',
    'zh-TW': '線上', 'ko-KR': '접속 중', 'ne-NP': 'अनलाइन',
  },
  chatUserFallback: {
    'zh-CN': '用户', 'en-US': 'User', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  aboutPost: {
    'zh-CN': '关于帖子', 'en-US': 'About the post', 'ja-JP': '投稿について', 'vi-VN': 'Về bài viết',
    'zh-TW': '關於貼文', 'ko-KR': '관련 글', 'ne-NP': 'पोस्टबारे',
  },
  chatLoadingMore: {
    'zh-CN': '正在加载更早的消息...', 'en-US': 'Loading earlier messages...', 'ja-JP': '以前のメッセージを読み込み中...', 'vi-VN': 'Đang tải tin nhắn cũ hơn...',
    'zh-TW': '正在載入較早的訊息...', 'ko-KR': '이전 메시지를 불러오는 중...', 'ne-NP': 'पुराना सन्देश लोड हुँदैछन्...',
  },
  chatLoadFailed: {
    'zh-CN': '消息加载失败', 'en-US': 'Couldn’t load the messages', 'ja-JP': 'メッセージを読み込めませんでした', 'vi-VN': 'Không tải được tin nhắn',
    'zh-TW': '訊息載入失敗', 'ko-KR': '메시지를 불러오지 못했습니다', 'ne-NP': 'सन्देश लोड हुन सकेन',
  },
  chatEmptyTitle: {
    'zh-CN': '还没有消息', 'en-US': 'No messages yet', 'ja-JP': 'メッセージはまだありません', 'vi-VN': 'Chưa có tin nhắn',
    'zh-TW': '還沒有訊息', 'ko-KR': '아직 메시지가 없습니다', 'ne-NP': 'अहिलेसम्म कुनै सन्देश छैन',
  },
  chatEmptyDesc: {
    'zh-CN': '打个招呼，开始聊天吧', 'en-US': 'Say hello to start the conversation', 'ja-JP': 'あいさつから始めてみましょう', 'vi-VN': 'Hãy gửi lời chào để bắt đầu trò chuyện',
    'zh-TW': '打個招呼，開始聊天吧', 'ko-KR': '인사로 대화를 시작해 보세요', 'ne-NP': 'नमस्ते भनेर कुराकानी सुरु गर्नुहोस्',
  },
  chatInputPlaceholder: {
    'zh-CN': '输入消息', 'en-US': 'Write a message', 'ja-JP': 'メッセージを入力', 'vi-VN': 'Nhập tin nhắn',
    'zh-TW': '輸入訊息', 'ko-KR': '메시지 입력', 'ne-NP': 'सन्देश लेख्नुहोस्',
  },
  chatSendImages: {
    'zh-CN': '发送图片', 'en-US': 'Send photos', 'ja-JP': '写真を送る', 'vi-VN': 'Gửi ảnh',
    'zh-TW': '傳送圖片', 'ko-KR': '사진 보내기', 'ne-NP': 'फोटो पठाउनुहोस्',
  },
  chatRead: {
    'zh-CN': '已读', 'en-US': 'Read', 'ja-JP': '既読', 'vi-VN': 'Đã xem',
    'zh-TW': '已讀', 'ko-KR': '읽음', 'ne-NP': 'पढियो',
  },
  chatSending: {
    'zh-CN': '发送中...', 'en-US': 'Sending...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '傳送中...', 'ko-KR': '보내는 중...', 'ne-NP': 'पठाउँदै...',
  },
  chatSendFailed: {
    'zh-CN': '消息发送失败', 'en-US': 'Couldn’t send the message', 'ja-JP': 'メッセージを送信できませんでした', 'vi-VN': 'Không gửi được tin nhắn',
    'zh-TW': '訊息傳送失敗', 'ko-KR': '메시지를 보내지 못했습니다', 'ne-NP': 'सन्देश पठाउन सकिएन',
  },
  chatSendFailedRetry: {
    'zh-CN': '发送失败，点击重试', 'en-US': 'Not sent. Tap to retry', 'ja-JP': '送信失敗・タップして再送', 'vi-VN': 'Chưa gửi được. Chạm để gửi lại',
    'zh-TW': '傳送失敗，點一下重試', 'ko-KR': '전송 실패. 눌러서 다시 보내기', 'ne-NP': 'पठाइएन। फेरि पठाउन थिच्नुहोस्',
  },
  chatSendFailedShort: {
    'zh-CN': '发送失败', 'en-US': 'Not sent', 'ja-JP': '送信失敗', 'vi-VN': 'Chưa gửi được',
    'zh-TW': '傳送失敗', 'ko-KR': '전송 실패', 'ne-NP': 'पठाइएन',
  },
  chatTapToRetry: {
    'zh-CN': '点击重试', 'en-US': 'Tap to retry', 'ja-JP': 'タップして再送', 'vi-VN': 'Chạm để gửi lại',
    'zh-TW': '點一下重試', 'ko-KR': '눌러서 다시 보내기', 'ne-NP': 'फेरि पठाउन थिच्नुहोस्',
  },
  chatUploadingImages: {
    'zh-CN': '正在发送图片', 'en-US': 'Sending photos', 'ja-JP': '画像を送信中', 'vi-VN': 'Đang gửi ảnh',
    'zh-TW': '正在傳送圖片', 'ko-KR': '사진을 보내는 중', 'ne-NP': 'फोटो पठाउँदै',
  },
  chatUploadFailed: {
    'zh-CN': '图片发送失败', 'en-US': 'Couldn’t send the photos', 'ja-JP': '画像を送信できませんでした', 'vi-VN': 'Không gửi được ảnh',
    'zh-TW': '圖片傳送失敗', 'ko-KR': '사진을 보내지 못했습니다', 'ne-NP': 'फोटो पठाउन सकिएन',
  },
  chatUploadPartialFailed: {
    'zh-CN': '部分图片发送失败', 'en-US': 'Some photos were not sent', 'ja-JP': '一部の画像を送信できませんでした', 'vi-VN': 'Một số ảnh chưa gửi được',
    'zh-TW': '部分圖片傳送失敗', 'ko-KR': '일부 사진을 보내지 못했습니다', 'ne-NP': 'केही फोटो पठाउन सकिएन',
  },
  chatTranslate: {
    'zh-CN': '翻译', 'en-US': 'Translate', 'ja-JP': '翻訳', 'vi-VN': 'Dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역', 'ne-NP': 'अनुवाद',
  },
  chatTranslateDone: {
    'zh-CN': '已翻译', 'en-US': 'Translated', 'ja-JP': '翻訳済み', 'vi-VN': 'Đã dịch',
    'zh-TW': '已翻譯', 'ko-KR': '번역됨', 'ne-NP': 'अनुवाद गरिएको',
  },
  chatTranslateFailed: {
    'zh-CN': '翻译失败', 'en-US': 'Translation failed', 'ja-JP': '翻訳に失敗しました', 'vi-VN': 'Không dịch được',
    'zh-TW': '翻譯失敗', 'ko-KR': '번역하지 못했습니다', 'ne-NP': 'अनुवाद हुन सकेन',
  },
  chatLangEnglish: {
    'zh-CN': '英语', 'en-US': 'English', 'ja-JP': '英語', 'vi-VN': 'Tiếng Anh',
    'zh-TW': '英文', 'ko-KR': '영어', 'ne-NP': 'अङ्ग्रेजी',
  },
  chatLangVietnamese: {
    'zh-CN': '越南语', 'en-US': 'Vietnamese', 'ja-JP': 'ベトナム語', 'vi-VN': 'Tiếng Việt',
    'zh-TW': '越南文', 'ko-KR': '베트남어', 'ne-NP': 'भियतनामी',
  },
  chatLangJapanese: {
    'zh-CN': '日语', 'en-US': 'Japanese', 'ja-JP': '日本語', 'vi-VN': 'Tiếng Nhật',
    'zh-TW': '日文', 'ko-KR': '일본어', 'ne-NP': 'जापानी',
  },
  previewImage: {
    'zh-CN': '[图片消息]', 'en-US': '[Photo]', 'ja-JP': '[画像メッセージ]', 'vi-VN': '[Hình ảnh]',
    'zh-TW': '[圖片訊息]', 'ko-KR': '[사진]', 'ne-NP': '[फोटो]',
  },
  previewVoice: {
    'zh-CN': '[语音消息]', 'en-US': '[Voice message]', 'ja-JP': '[音声メッセージ]', 'vi-VN': '[Tin nhắn thoại]',
    'zh-TW': '[語音訊息]', 'ko-KR': '[음성 메시지]', 'ne-NP': '[भ्वाइस सन्देश]',
  },
  previewGoods: {
    'zh-CN': '[商品消息]', 'en-US': '[Product]', 'ja-JP': '[商品メッセージ]', 'vi-VN': '[Sản phẩm]',
    'zh-TW': '[商品訊息]', 'ko-KR': '[상품]', 'ne-NP': '[सामान]',
  },
  previewOrder: {
    'zh-CN': '[订单消息]', 'en-US': '[Order]', 'ja-JP': '[注文メッセージ]', 'vi-VN': '[Đơn hàng]',
    'zh-TW': '[訂單訊息]', 'ko-KR': '[주문]', 'ne-NP': '[अर्डर]',
  },
  previewUnknown: {
    'zh-CN': '[未知消息类型]', 'en-US': '[Unsupported message]', 'ja-JP': '[不明な種類のメッセージ]', 'vi-VN': '[Tin nhắn không được hỗ trợ]',
    'zh-TW': '[不支援的訊息類型]', 'ko-KR': '[지원하지 않는 메시지]', 'ne-NP': '[देखाउन नमिल्ने सन्देश]',
  },
})
