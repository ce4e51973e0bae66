import { defineTexts } from '@/i18n/defineTexts'

/** The page of a post. */
export default defineTexts('postDetails', {
  postTitle: {
    'zh-CN': '帖子详情', 'en-US': 'Post', 'ja-JP': '投稿の詳細', 'vi-VN': 'Chi tiết bài viết',
    'zh-TW': '貼文詳情', 'ko-KR': '게시글', 'ne-NP': 'पोस्टको विवरण',
  },
  postMissing: {
    'zh-CN': '找不到这篇帖子', 'en-US': 'This post couldn’t be found', 'ja-JP': 'この投稿は見つかりません', 'vi-VN': 'Không tìm thấy bài viết này',
    'zh-TW': '找不到這則貼文', 'ko-KR': '글을 찾을 수 없습니다', 'ne-NP': 'यो पोस्ट भेटिएन',
  },
  manage: {
    'zh-CN': '管理', 'en-US': 'Manage', 'ja-JP': '管理', 'vi-VN': 'Quản lý',
    'zh-TW': '管理', 'ko-KR': '관리', 'ne-NP': 'व्यवस्थापन',
  },
  latestTag: {
    'zh-CN': 'NEW', 'en-US': 'NEW', 'ja-JP': 'NEW', 'vi-VN': 'Mới',
    'zh-TW': 'NEW', 'ko-KR': 'NEW', 'ne-NP': 'नयाँ',
  },
  breadcrumbs: {
    'zh-CN': '当前位置', 'en-US': 'Breadcrumbs', 'ja-JP': '現在の位置', 'vi-VN': 'Vị trí hiện tại',
    'zh-TW': '目前位置', 'ko-KR': '현재 위치', 'ne-NP': 'हालको स्थान',
  },
  breadcrumbHome: {
    'zh-CN': '首页', 'en-US': 'Home', 'ja-JP': 'ホーム', 'vi-VN': 'Trang chủ',
    'zh-TW': '首頁', 'ko-KR': '홈', 'ne-NP': 'होम',
  },
  travelLover: {
    'zh-CN': '旅行爱好者', 'en-US': 'Travel lover', 'ja-JP': '旅行好き', 'vi-VN': 'Người thích du lịch',
    'zh-TW': '旅行愛好者', 'ko-KR': '여행 애호가', 'ne-NP': 'घुम्न रुचाउने',
  },
  dmOp: {
    'zh-CN': '私信楼主', 'en-US': 'Message', 'ja-JP': 'DMを送る', 'vi-VN': 'Nhắn tin',
    'zh-TW': '私訊作者', 'ko-KR': '메시지', 'ne-NP': 'सन्देश',
  },
  dmUser: {
    'zh-CN': '私信', 'en-US': 'Send a message', 'ja-JP': 'DMを送る', 'vi-VN': 'Nhắn tin',
    'zh-TW': '私訊', 'ko-KR': '메시지 보내기', 'ne-NP': 'सन्देश पठाउनुहोस्',
  },
  viewProfile: {
    'zh-CN': '个人主页', 'en-US': 'View profile', 'ja-JP': 'プロフィールを見る', 'vi-VN': 'Xem trang cá nhân',
    'zh-TW': '個人主頁', 'ko-KR': '프로필 보기', 'ne-NP': 'प्रोफाइल हेर्नुहोस्',
  },
  viewPicture: {
    'zh-CN': '查看第 {number} 张图片', 'en-US': 'View photo {number}', 'ja-JP': '{number}枚目の写真を見る', 'vi-VN': 'Xem ảnh {number}',
    'zh-TW': '查看第 {number} 張圖片', 'ko-KR': '{number}번째 사진 보기', 'ne-NP': 'फोटो {number} हेर्नुहोस्',
  },
  views: {
    'zh-CN': '{count} 浏览', 'en-US': '{count} {count|view|views}', 'ja-JP': '{count} 閲覧', 'vi-VN': '{count} lượt xem',
    'zh-TW': '{count} 瀏覽', 'ko-KR': '조회 {count}', 'ne-NP': '{count} हेराइ',
  },
  buyNow: {
    'zh-CN': '立即购买', 'en-US': 'Buy now', 'ja-JP': '購入する', 'vi-VN': 'Mua ngay',
    'zh-TW': '立即購買', 'ko-KR': '구매하기', 'ne-NP': 'किन्नुहोस्',
  },
  joinGroup: {
    'zh-CN': '去拼团', 'en-US': 'Join group deal', 'ja-JP': 'グループ購入へ', 'vi-VN': 'Mua chung',
    'zh-TW': '參加團購', 'ko-KR': '공동구매 참여', 'ne-NP': 'समूह खरिदमा जानुहोस्',
  },
  tagLabel: {
    'zh-CN': '标签', 'en-US': 'Tags', 'ja-JP': 'タグ', 'vi-VN': 'Thẻ',
    'zh-TW': '標籤', 'ko-KR': '태그', 'ne-NP': 'ट्याग',
  },
  shareAction: {
    'zh-CN': '分享', 'en-US': 'Share', 'ja-JP': 'シェア', 'vi-VN': 'Chia sẻ',
    'zh-TW': '分享', 'ko-KR': '공유', 'ne-NP': 'सेयर',
  },
})
