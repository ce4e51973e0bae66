/*
 * Supplies the wording for sharing something, in seven languages: the destinations to choose from,
 * the actions on a poster, and the messages that tell how an attempt went. The messages follow the
 * course of the work, from a poster being drawn, through drawing that failed, to a picture that
 * was saved, is downloading or has to be saved by hand. The strings take no placeholders, so they
 * can be shown as they stand. The table is registered under 'sharePanel' and exported as the
 * result of `defineTexts`.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `savedToAlbum`, `downloaded` and `pressToSave` are not interchangeable: the first reports a
 * finished save, the second merely a download that has begun, and the third asks the user to hold
 * the picture. `emptyContent` and `emptyImage` likewise separate having nothing to share from
 * lacking a picture. Names of services are partly left in Latin script, as in the Nepali
 * `wechatMoments`, and are not forgotten translations. English uses the curly apostrophe, since a
 * straight one would end the single-quoted string.
 */
export default defineTexts('sharePanel', {
  shareTo: {
    'zh-CN': '分享到', 'en-US': 'Share to', 'ja-JP': '共有する', 'vi-VN': 'Chia sẻ tới',
    'zh-TW': '分享到', 'ko-KR': '공유하기', 'ne-NP': 'सेयर गर्नुहोस्',
  },
  wechatFriend: {
    'zh-CN': '微信好友', 'en-US': 'WeChat', 'ja-JP': 'WeChat', 'vi-VN': 'WeChat',
    'zh-TW': '微信好友', 'ko-KR': '위챗 친구', 'ne-NP': 'WeChat',
  },
  wechatMoments: {
    'zh-CN': '朋友圈', 'en-US': 'Moments', 'ja-JP': 'モーメンツ', 'vi-VN': 'Khoảnh khắc',
    'zh-TW': '朋友圈', 'ko-KR': '모멘트', 'ne-NP': 'Moments',
  },
  weibo: {
    'zh-CN': '微博', 'en-US': 'Weibo', 'ja-JP': 'Weibo', 'vi-VN': 'Weibo',
    'zh-TW': '微博', 'ko-KR': '웨이보', 'ne-NP': 'Weibo',
  },
  poster: {
    'zh-CN': '生成海报', 'en-US': 'Poster', 'ja-JP': 'ポスター', 'vi-VN': 'Tạo áp phích',
    'zh-TW': '產生海報', 'ko-KR': '포스터', 'ne-NP': 'पोस्टर',
  },
  link: {
    'zh-CN': '复制链接', 'en-US': 'Copy link', 'ja-JP': 'リンクをコピー', 'vi-VN': 'Sao chép liên kết',
    'zh-TW': '複製連結', 'ko-KR': '링크 복사', 'ne-NP': 'लिङ्क कपी',
  },
  report: {
    'zh-CN': '举报', 'en-US': 'Report', 'ja-JP': '通報', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉', 'ko-KR': '신고', 'ne-NP': 'रिपोर्ट',
  },
  savePoster: {
    'zh-CN': '保存海报', 'en-US': 'Save poster', 'ja-JP': 'ポスターを保存', 'vi-VN': 'Lưu áp phích',
    'zh-TW': '儲存海報', 'ko-KR': '포스터 저장', 'ne-NP': 'पोस्टर सेभ',
  },
  closePoster: {
    'zh-CN': '关闭海报', 'en-US': 'Close poster', 'ja-JP': 'ポスターを閉じる', 'vi-VN': 'Đóng áp phích',
    'zh-TW': '關閉海報', 'ko-KR': '포스터 닫기', 'ne-NP': 'पोस्टर बन्द',
  },
  emptyContent: {
    'zh-CN': '分享内容不能为空', 'en-US': 'There is nothing to share', 'ja-JP': '共有する内容がありません', 'vi-VN': 'Không có nội dung để chia sẻ',
    'zh-TW': '分享內容不能為空', 'ko-KR': '공유할 내용이 없습니다', 'ne-NP': 'सेयर गर्ने कुरा छैन',
  },
  emptyImage: {
    'zh-CN': '分享图片不能为空', 'en-US': 'There is no picture to share', 'ja-JP': '共有する画像がありません', 'vi-VN': 'Không có ảnh để chia sẻ',
    'zh-TW': '分享圖片不能為空', 'ko-KR': '공유할 이미지가 없습니다', 'ne-NP': 'सेयर गर्ने फोटो छैन',
  },
  shared: {
    'zh-CN': '已分享', 'en-US': 'Shared', 'ja-JP': '共有しました', 'vi-VN': 'Đã chia sẻ',
    'zh-TW': '已分享', 'ko-KR': '공유했습니다', 'ne-NP': 'सेयर भयो',
  },
  savedToAlbum: {
    'zh-CN': '已保存到相册', 'en-US': 'Saved to your photos', 'ja-JP': '写真に保存しました', 'vi-VN': 'Đã lưu vào thư viện ảnh',
    'zh-TW': '已儲存到相簿', 'ko-KR': '사진에 저장했습니다', 'ne-NP': 'फोटोमा सेभ भयो',
  },
  downloaded: {
    'zh-CN': '已开始下载海报', 'en-US': 'Download started', 'ja-JP': 'ダウンロードを開始しました', 'vi-VN': 'Đã bắt đầu tải xuống',
    'zh-TW': '已開始下載海報', 'ko-KR': '다운로드를 시작했습니다', 'ne-NP': 'डाउनलोड सुरु भयो',
  },
  pressToSave: {
    'zh-CN': '长按图片即可保存', 'en-US': 'Press and hold the picture to save it', 'ja-JP': '画像を長押しして保存してください', 'vi-VN': 'Nhấn giữ ảnh để lưu',
    'zh-TW': '長按圖片即可儲存', 'ko-KR': '이미지를 길게 눌러 저장해 주세요', 'ne-NP': 'सेभ गर्न फोटोमा थिचिराख्नुहोस्',
  },
  saveFailed: {
    'zh-CN': '保存失败', 'en-US': 'Couldn’t save', 'ja-JP': '保存できませんでした', 'vi-VN': 'Không lưu được',
    'zh-TW': '儲存失敗', 'ko-KR': '저장하지 못했습니다', 'ne-NP': 'सेभ भएन',
  },
  drawing: {
    'zh-CN': '正在生成海报...', 'en-US': 'Making the poster...', 'ja-JP': 'ポスターを生成中...', 'vi-VN': 'Đang tạo áp phích...',
    'zh-TW': '正在產生海報...', 'ko-KR': '포스터 만드는 중...', 'ne-NP': 'पोस्टर बन्दैछ...',
  },
  drawingFailed: {
    'zh-CN': '海报生成失败', 'en-US': 'Couldn’t make the poster', 'ja-JP': 'ポスターの生成に失敗しました', 'vi-VN': 'Không tạo được áp phích',
    'zh-TW': '海報產生失敗', 'ko-KR': '포스터를 만들지 못했습니다', 'ne-NP': 'पोस्टर बनेन',
  },
})
