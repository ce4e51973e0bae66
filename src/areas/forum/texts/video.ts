import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('forumVideo', {
  add: {
    'zh-CN': '添加视频', 'en-US': 'Add video', 'ja-JP': '動画を追加', 'vi-VN': 'Thêm video',
    'zh-TW': '新增影片', 'ko-KR': '동영상 추가', 'ne-NP': 'भिडियो थप्नुहोस्',
  },
  hint: {
    'zh-CN': '视频最多300秒、100MB，可与图片一起发布', 'en-US': 'Up to 300 seconds and 100MB. Photos can be included.', 'ja-JP': '300秒・100MBまで。画像と一緒に投稿できます', 'vi-VN': 'Tối đa 300 giây, 100MB. Có thể đăng cùng ảnh.',
    'zh-TW': '影片最多300秒、100MB，可與圖片一起發佈', 'ko-KR': '최대 300초, 100MB. 사진과 함께 게시할 수 있습니다.', 'ne-NP': 'अधिकतम ३०० सेकेन्ड र 100MB। फोटोसँगै पोस्ट गर्न सकिन्छ।',
  },
  uploading: {
    'zh-CN': '视频上传中', 'en-US': 'Uploading video', 'ja-JP': '動画をアップロード中', 'vi-VN': 'Đang tải video',
    'zh-TW': '影片上傳中', 'ko-KR': '동영상 업로드 중', 'ne-NP': 'भिडियो अपलोड हुँदैछ',
  },
  processing: {
    'zh-CN': '视频已上传，可以直接发布；处理完成后自动展示', 'en-US': 'Video uploaded. You can publish now; it will appear when ready.', 'ja-JP': 'アップロード済みです。今すぐ投稿できます。処理後に自動表示します', 'vi-VN': 'Video đã tải lên. Bạn có thể đăng ngay; video sẽ hiện sau khi xử lý.',
    'zh-TW': '影片已上傳，可以直接發佈；處理完成後自動顯示', 'ko-KR': '업로드되었습니다. 지금 게시하면 처리 후 자동으로 표시됩니다.', 'ne-NP': 'भिडियो अपलोड भयो। अहिले पोस्ट गर्न सकिन्छ; तयार भएपछि स्वतः देखिन्छ।',
  },
  ready: {
    'zh-CN': '视频已就绪', 'en-US': 'Video ready', 'ja-JP': '動画の準備ができました', 'vi-VN': 'Video đã sẵn sàng',
    'zh-TW': '影片已就緒', 'ko-KR': '동영상 준비 완료', 'ne-NP': 'भिडियो तयार छ',
  },
  remove: {
    'zh-CN': '移除视频', 'en-US': 'Remove video', 'ja-JP': '動画を削除', 'vi-VN': 'Xóa video',
    'zh-TW': '移除影片', 'ko-KR': '동영상 제거', 'ne-NP': 'भिडियो हटाउनुहोस्',
  },
  retry: {
    'zh-CN': '重试', 'en-US': 'Retry', 'ja-JP': '再試行', 'vi-VN': 'Thử lại',
    'zh-TW': '重試', 'ko-KR': '다시 시도', 'ne-NP': 'फेरि प्रयास',
  },
  size: {
    'zh-CN': '视频不能超过100MB', 'en-US': 'Video must be 100MB or less', 'ja-JP': '動画は100MB以内にしてください', 'vi-VN': 'Video không được quá 100MB',
    'zh-TW': '影片不能超過100MB', 'ko-KR': '동영상은 100MB 이하여야 합니다', 'ne-NP': 'भिडियो 100MB भन्दा ठूलो हुनु हुँदैन',
  },
  unreadable: {
    'zh-CN': '视频为空或无法读取，请选择其他视频', 'en-US': 'The video is empty or can’t be read. Choose another one.', 'ja-JP': '動画が空か、読み込めません。別の動画を選んでください', 'vi-VN': 'Video trống hoặc không đọc được. Hãy chọn video khác.',
    'zh-TW': '影片為空或無法讀取，請選擇其他影片', 'ko-KR': '동영상이 비어 있거나 읽을 수 없습니다. 다른 동영상을 선택해 주세요', 'ne-NP': 'भिडियो खाली छ वा पढ्न सकिएन। अर्को भिडियो छान्नुहोस्।',
  },
  duration: {
    'zh-CN': '视频不能超过300秒', 'en-US': 'Video must be 300 seconds or less', 'ja-JP': '動画は300秒以内にしてください', 'vi-VN': 'Video không được quá 300 giây',
    'zh-TW': '影片不能超過300秒', 'ko-KR': '동영상은 300초 이하여야 합니다', 'ne-NP': 'भिडियो ३०० सेकेन्डभन्दा लामो हुनु हुँदैन',
  },
  failed: {
    'zh-CN': '处理失败，请移除后重新选择视频', 'en-US': 'Processing failed. Remove the video and select it again.', 'ja-JP': '処理に失敗しました。削除して選び直してください', 'vi-VN': 'Xử lý thất bại. Hãy xóa và chọn lại video.',
    'zh-TW': '處理失敗，請移除後重新選擇影片', 'ko-KR': '처리 실패. 동영상을 제거하고 다시 선택해 주세요.', 'ne-NP': 'प्रशोधन असफल। भिडियो हटाएर फेरि छान्नुहोस्।',
  },
  network: {
    'zh-CN': '连接失败，请重试', 'en-US': 'Connection failed. Please retry.', 'ja-JP': '接続に失敗しました。再試行してください', 'vi-VN': 'Lỗi kết nối. Vui lòng thử lại.',
    'zh-TW': '連線失敗，請重試', 'ko-KR': '연결 실패. 다시 시도해 주세요.', 'ne-NP': 'जडान असफल। फेरि प्रयास गर्नुहोस्।',
  },
  choosing: {
    'zh-CN': '正在选择视频', 'en-US': 'Selecting video', 'ja-JP': '動画を選択中', 'vi-VN': 'Đang chọn video',
    'zh-TW': '正在選擇影片', 'ko-KR': '동영상 선택 중', 'ne-NP': 'भिडियो छानिँदैछ',
  },
  addMedia: {
    'zh-CN': '添加照片/视频', 'en-US': 'Add photos/video', 'ja-JP': '写真・動画を追加', 'vi-VN': 'Thêm ảnh/video',
    'zh-TW': '新增照片/影片', 'ko-KR': '사진/동영상 추가', 'ne-NP': 'फोटो/भिडियो थप्नुहोस्',
  },
  photos: {
    'zh-CN': '照片', 'en-US': 'Photos', 'ja-JP': '写真', 'vi-VN': 'Ảnh',
    'zh-TW': '照片', 'ko-KR': '사진', 'ne-NP': 'फोटो',
  },
  video: {
    'zh-CN': '视频', 'en-US': 'Video', 'ja-JP': '動画', 'vi-VN': 'Video',
    'zh-TW': '影片', 'ko-KR': '동영상', 'ne-NP': 'भिडियो',
  },
  swipePlayer: {
    'zh-CN': '滑动浏览视频', 'en-US': 'Swipe through videos', 'ja-JP': 'スワイプで動画を見る', 'vi-VN': 'Vuốt để xem video',
    'zh-TW': '滑動瀏覽影片', 'ko-KR': '밀어서 동영상 보기', 'ne-NP': 'स्वाइप गरेर भिडियो हेर्नुहोस्',
  },
  mediaHint: {
    'zh-CN': '最多{count}个附件，每个视频300秒、100MB', 'en-US': 'Up to {count} attachments, each video up to 300s and 100MB.', 'ja-JP': '合計{count}件まで。各動画300秒・100MBまで', 'vi-VN': 'Tối đa {count} tệp, mỗi video tối đa 300 giây, 100MB.',
    'zh-TW': '最多{count}個附件，每個影片300秒、100MB', 'ko-KR': '최대 {count}개 첨부, 각 동영상 최대 300초, 100MB', 'ne-NP': 'बढीमा {count} संलग्नक, प्रत्येक भिडियो ३०० सेकेन्ड, 100MB सम्म।',
  },
  confirming: {
    'zh-CN': '正在确认上传…', 'en-US': 'Confirming upload…', 'ja-JP': 'アップロードを確認中…', 'vi-VN': 'Đang xác nhận tải lên…',
    'zh-TW': '正在確認上傳…', 'ko-KR': '업로드 확인 중…', 'ne-NP': 'अपलोड पुष्टि हुँदैछ…',
  },
  publishedProcessing: {
    'zh-CN': '视频正在后台处理，完成后自动展示', 'en-US': 'Video is processing and will appear automatically.', 'ja-JP': '動画を処理中です。完了後に自動表示します', 'vi-VN': 'Video đang xử lý và sẽ tự động hiển thị.',
    'zh-TW': '影片正在背景處理，完成後自動顯示', 'ko-KR': '동영상을 처리 중입니다. 완료되면 자동으로 표시됩니다.', 'ne-NP': 'भिडियो प्रशोधन हुँदैछ; तयार भएपछि स्वतः देखिन्छ।',
  },
  publishedFailed: {
    'zh-CN': '视频处理失败，请编辑帖子重新上传', 'en-US': 'Video processing failed. Edit the post to upload again.', 'ja-JP': '動画の処理に失敗しました。投稿を編集して再アップロードしてください', 'vi-VN': 'Xử lý video thất bại. Hãy sửa bài đăng để tải lại.',
    'zh-TW': '影片處理失敗，請編輯貼文重新上傳', 'ko-KR': '처리에 실패했습니다. 게시물을 수정해 다시 업로드해 주세요.', 'ne-NP': 'भिडियो प्रशोधन असफल भयो। पोस्ट सम्पादन गरेर फेरि अपलोड गर्नुहोस्।',
  },
  unavailable: {
    'zh-CN': '视频暂不可用', 'en-US': 'Video unavailable', 'ja-JP': '動画を表示できません', 'vi-VN': 'Video không khả dụng',
    'zh-TW': '影片暫時無法使用', 'ko-KR': '동영상을 사용할 수 없습니다', 'ne-NP': 'भिडियो उपलब्ध छैन',
  },
  tileUploaded: {
    'zh-CN': '已上传', 'en-US': 'Uploaded', 'ja-JP': '送信済み', 'vi-VN': 'Đã tải lên',
    'zh-TW': '已上傳', 'ko-KR': '업로드 완료', 'ne-NP': 'अपलोड भयो',
  },
  tileReady: {
    'zh-CN': '已就绪', 'en-US': 'Ready', 'ja-JP': '準備完了', 'vi-VN': 'Sẵn sàng',
    'zh-TW': '已就緒', 'ko-KR': '준비 완료', 'ne-NP': 'तयार',
  },
})
