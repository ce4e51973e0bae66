import { defineTexts } from '@/i18n/defineTexts'

/** Titles by route. A page may show one of its own instead. */
export default defineTexts('routeTitle', {
  'pages/category': {
    'zh-CN': '分类', 'en-US': 'Categories', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '分類', 'ko-KR': '카테고리', 'ne-NP': 'वर्गहरू',
  },
  'pages/cart': {
    'zh-CN': '购物车', 'en-US': 'Cart', 'ja-JP': 'カート', 'vi-VN': 'Giỏ hàng',
    'zh-TW': '購物車', 'ko-KR': '장바구니', 'ne-NP': 'कार्ट',
  },
  'pages/pay/stripe-return': {
    'zh-CN': '安全支付', 'en-US': 'Secure payment', 'ja-JP': '安全な支払い', 'vi-VN': 'Thanh toán an toàn',
    'zh-TW': '安全付款', 'ko-KR': '안전 결제', 'ne-NP': 'सुरक्षित भुक्तानी',
  },
  'pages/user': {
    'zh-CN': '用户中心', 'en-US': 'Mine', 'ja-JP': 'マイ', 'vi-VN': 'Của tôi',
    'zh-TW': '會員中心', 'ko-KR': '마이페이지', 'ne-NP': 'मेरो पेज',
  },
  'pages/article/list': {
    'zh-CN': '新闻列表', 'en-US': 'News', 'ja-JP': 'ニュース', 'vi-VN': 'Tin tức',
    'zh-TW': '新聞列表', 'ko-KR': '뉴스', 'ne-NP': 'समाचार',
  },
  'pages/notice/notice': {
    'zh-CN': '消息中心', 'en-US': 'Messages', 'ja-JP': 'メッセージ', 'vi-VN': 'Tin nhắn',
    'zh-TW': '訊息中心', 'ko-KR': '메시지', 'ne-NP': 'सन्देश',
  },
  'pages/notice/chat': {
    'zh-CN': '聊天', 'en-US': 'Chat', 'ja-JP': 'チャット', 'vi-VN': 'Trò chuyện',
    'zh-TW': '聊天', 'ko-KR': '채팅', 'ne-NP': 'च्याट',
  },
  'pages/notice/notify/notify': {
    'zh-CN': '通知消息', 'en-US': 'Notifications', 'ja-JP': '通知', 'vi-VN': 'Thông báo',
    'zh-TW': '通知訊息', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  'pages/notice/logistics/logistics': {
    'zh-CN': '交易/物流', 'en-US': 'Orders / logistics', 'ja-JP': '取引 / 配送', 'vi-VN': 'Giao dịch / vận chuyển',
    'zh-TW': '交易 / 物流', 'ko-KR': '거래 / 배송', 'ne-NP': 'अर्डर / डेलिभरी',
  },
  'pages/user/scoreLog': {
    'zh-CN': '积分明细', 'en-US': 'Point history', 'ja-JP': 'ポイント履歴', 'vi-VN': 'Lịch sử điểm',
    'zh-TW': '點數明細', 'ko-KR': '포인트 내역', 'ne-NP': 'पोइन्ट विवरण',
  },
  'pages/user/coupon/list': {
    'zh-CN': '优惠券', 'en-US': 'Coupons', 'ja-JP': 'クーポン', 'vi-VN': 'Phiếu giảm giá',
    'zh-TW': '優惠券', 'ko-KR': '쿠폰', 'ne-NP': 'कुपन',
  },
  'pages/user/help': {
    'zh-CN': '帮助中心', 'en-US': 'Help', 'ja-JP': 'ヘルプ', 'vi-VN': 'Trợ giúp',
    'zh-TW': '說明中心', 'ko-KR': '도움말', 'ne-NP': 'सहायता',
  },
  'pages/user/theme': {
    'zh-CN': '主题中心', 'en-US': 'Themes', 'ja-JP': 'テーマ', 'vi-VN': 'Chủ đề',
    'zh-TW': '主題中心', 'ko-KR': '테마', 'ne-NP': 'थिम',
  },
  'pages/user/footprint': {
    'zh-CN': '足迹', 'en-US': 'History', 'ja-JP': '閲覧履歴', 'vi-VN': 'Dấu chân',
    'zh-TW': '瀏覽紀錄', 'ko-KR': '최근 본 상품', 'ne-NP': 'हेरिएको इतिहास',
  },
  'pages/user/follow': {
    'zh-CN': '关注店铺', 'en-US': 'Followed shops', 'ja-JP': 'フォロー中の店舗', 'vi-VN': 'Shop đang theo dõi',
    'zh-TW': '追蹤的商店', 'ko-KR': '팔로우한 상점', 'ne-NP': 'फलो गरिएका पसल',
  },
  'pages/user/collect': {
    'zh-CN': '收藏夹', 'en-US': 'Favorites', 'ja-JP': 'お気に入り', 'vi-VN': 'Yêu thích',
    'zh-TW': '收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ गरिएका',
  },
  'pages/user/setting/privacy': {
    'zh-CN': '隐私', 'en-US': 'Privacy', 'ja-JP': 'プライバシー', 'vi-VN': 'Quyền riêng tư',
    'zh-TW': '隱私', 'ko-KR': '개인정보 보호', 'ne-NP': 'गोपनीयता',
  },
  'pages/user/setting/currency': {
    'zh-CN': '通用', 'en-US': 'General', 'ja-JP': '一般', 'vi-VN': 'Chung',
    'zh-TW': '一般', 'ko-KR': '일반', 'ne-NP': 'सामान्य',
  },
  'pages/user/setting/securityCenter': {
    'zh-CN': '安全中心', 'en-US': 'Security center', 'ja-JP': 'セキュリティセンター', 'vi-VN': 'Trung tâm bảo mật',
    'zh-TW': '安全中心', 'ko-KR': '보안 센터', 'ne-NP': 'सुरक्षा केन्द्र',
  },
  'pages/user/feedback/lists': {
    'zh-CN': '我的反馈', 'en-US': 'My feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Phản hồi của tôi',
    'zh-TW': '我的意見回饋', 'ko-KR': '내 의견', 'ne-NP': 'मेरो सुझाव',
  },
  'pages/user/order/order': {
    'zh-CN': '我的订单', 'en-US': 'My orders', 'ja-JP': 'マイ注文', 'vi-VN': 'Đơn hàng của tôi',
    'zh-TW': '我的訂單', 'ko-KR': '내 주문', 'ne-NP': 'मेरा अर्डर',
  },
  'pages/user/order/addorder': {
    'zh-CN': '确认订单', 'en-US': 'Confirm order', 'ja-JP': '注文確認', 'vi-VN': 'Xác nhận đơn hàng',
    'zh-TW': '確認訂單', 'ko-KR': '주문 확인', 'ne-NP': 'अर्डर पुष्टि',
  },
  'pages/user/refund/lists': {
    'zh-CN': '退货退款', 'en-US': 'Returns / refunds', 'ja-JP': '返品 / 返金', 'vi-VN': 'Trả hàng / hoàn tiền',
    'zh-TW': '退貨退款', 'ko-KR': '반품 / 환불', 'ne-NP': 'फिर्ता / रिफन्ड',
  },
  'pages/user/refund/edit': {
    'zh-CN': '修改退款', 'en-US': 'Edit refund', 'ja-JP': '返金申請を編集', 'vi-VN': 'Sửa hoàn tiền',
    'zh-TW': '修改退款', 'ko-KR': '환불 신청 수정', 'ne-NP': 'रिफन्ड सम्पादन',
  },
  'pages/shop/index': {
    'zh-CN': '店铺首页', 'en-US': 'Shop home', 'ja-JP': '店舗ホーム', 'vi-VN': 'Trang shop',
    'zh-TW': '商店首頁', 'ko-KR': '상점 홈', 'ne-NP': 'पसलको पेज',
  },
  'pages/shop/info': {
    'zh-CN': '店铺详情', 'en-US': 'Shop details', 'ja-JP': '店舗詳細', 'vi-VN': 'Chi tiết shop',
    'zh-TW': '商店詳情', 'ko-KR': '상점 정보', 'ne-NP': 'पसलको विवरण',
  },
  'pages/apps/groups/index': {
    'zh-CN': '拼团活动', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購活動', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  'pages/apps/groups/team': {
    'zh-CN': '拼团详情', 'en-US': 'Group deal details', 'ja-JP': '共同購入詳細', 'vi-VN': 'Chi tiết mua chung',
    'zh-TW': '團購詳情', 'ko-KR': '공동구매 상세', 'ne-NP': 'समूह खरिद विवरण',
  },
  'pages/activity/points-gift': {
    'zh-CN': '领取 1000 积分', 'en-US': 'Claim 1,000 points', 'ja-JP': '1,000ポイントを受け取る', 'vi-VN': 'Nhận 1.000 điểm',
    'zh-TW': '領取 1,000 點', 'ko-KR': '1,000포인트 받기', 'ne-NP': '1,000 पोइन्ट लिनुहोस्',
  },
  'pages/demo': {
    'zh-CN': '分类', 'en-US': 'Categories', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '分類', 'ko-KR': '카테고리', 'ne-NP': 'वर्गहरू',
  },
  'pages/article/local-rss': {
    'zh-CN': '本地资讯', 'en-US': 'Local updates', 'ja-JP': '地域のお知らせ', 'vi-VN': 'Tin địa phương',
    'zh-TW': '在地資訊', 'ko-KR': '지역 소식', 'ne-NP': 'स्थानीय सूचना',
  },
  'pages/shop/list': {
    'zh-CN': '全部店铺', 'en-US': 'All shops', 'ja-JP': 'すべての店舗', 'vi-VN': 'Tất cả shop',
    'zh-TW': '全部商店', 'ko-KR': '전체 상점', 'ne-NP': 'सबै पसल',
  },
})
