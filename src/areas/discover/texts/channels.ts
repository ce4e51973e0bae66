import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('channelPage', {
  searchInChannel: {
    'zh-CN': '在“{channel}”中搜索', 'en-US': 'Search in {channel}', 'ja-JP': '「{channel}」の中を検索', 'vi-VN': 'Tìm trong “{channel}”',
    'zh-TW': '在「{channel}」中搜尋', 'ko-KR': '‘{channel}’에서 검색', 'ne-NP': '“{channel}” मा खोज्नुहोस्',
  },
  manageBoard: {
    'zh-CN': '管理板块', 'en-US': 'Manage board', 'ja-JP': '掲示板を管理', 'vi-VN': 'Quản lý bảng tin',
    'zh-TW': '管理看板', 'ko-KR': '게시판 관리', 'ne-NP': 'बोर्ड व्यवस्थापन',
  },
  scope: {
    'zh-CN': '范围', 'en-US': 'Area', 'ja-JP': '範囲', 'vi-VN': 'Phạm vi',
    'zh-TW': '範圍', 'ko-KR': '범위', 'ne-NP': 'दायरा',
  },
  currentArea: {
    'zh-CN': '当前大区', 'en-US': 'My region', 'ja-JP': '今のエリア', 'vi-VN': 'Khu vực của tôi',
    'zh-TW': '目前地區', 'ko-KR': '내 지역', 'ne-NP': 'मेरो क्षेत्र',
  },
  nationwide: {
    'zh-CN': '全国', 'en-US': 'Nationwide', 'ja-JP': '全国', 'vi-VN': 'Toàn quốc',
    'zh-TW': '全國', 'ko-KR': '전국', 'ne-NP': 'देशभर',
  },
  order: {
    'zh-CN': '排序', 'en-US': 'Order', 'ja-JP': '並び順', 'vi-VN': 'Sắp xếp',
    'zh-TW': '排序', 'ko-KR': '정렬', 'ne-NP': 'क्रम',
  },
  latest: {
    'zh-CN': '最新', 'en-US': 'Latest', 'ja-JP': '新着', 'vi-VN': 'Mới nhất',
    'zh-TW': '最新', 'ko-KR': '최신', 'ne-NP': 'नयाँ',
  },
  hot: {
    'zh-CN': '热门', 'en-US': 'Popular', 'ja-JP': '人気', 'vi-VN': 'Phổ biến',
    'zh-TW': '熱門', 'ko-KR': '인기', 'ne-NP': 'लोकप्रिय',
  },
  intent: {
    'zh-CN': '类型', 'en-US': 'Type', 'ja-JP': '種類', 'vi-VN': 'Loại tin',
    'zh-TW': '類型', 'ko-KR': '유형', 'ne-NP': 'प्रकार',
  },
  fineCategory: {
    'zh-CN': '分类', 'en-US': 'Category', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '分類', 'ko-KR': '분류', 'ne-NP': 'वर्ग',
  },
  seller: {
    'zh-CN': '卖家', 'en-US': 'Seller', 'ja-JP': '出品者', 'vi-VN': 'Người bán',
    'zh-TW': '賣家', 'ko-KR': '판매자', 'ne-NP': 'विक्रेता',
  },
  publish: {
    'zh-CN': '发布', 'en-US': 'Post', 'ja-JP': '投稿する', 'vi-VN': 'Đăng tin',
    'zh-TW': '發布', 'ko-KR': '글쓰기', 'ne-NP': 'पोस्ट गर्नुहोस्',
  },
  channelLoadFailed: {
    'zh-CN': '频道加载失败', 'en-US': 'Couldn’t load this channel', 'ja-JP': 'チャンネルを読み込めませんでした', 'vi-VN': 'Không tải được kênh này',
    'zh-TW': '頻道載入失敗', 'ko-KR': '채널을 불러오지 못했습니다', 'ne-NP': 'च्यानल लोड भएन',
  },
  channelLoadFailedDesc: {
    'zh-CN': '请检查网络后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Vui lòng kiểm tra kết nối rồi thử lại',
    'zh-TW': '請檢查網路後再試一次', 'ko-KR': '연결 상태를 확인하고 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  channelUnavailable: {
    'zh-CN': '频道暂未开放', 'en-US': 'This channel isn’t open', 'ja-JP': 'このチャンネルは現在利用できません', 'vi-VN': 'Kênh này chưa mở',
    'zh-TW': '頻道尚未開放', 'ko-KR': '지금은 이용할 수 없는 채널입니다', 'ne-NP': 'यो च्यानल अहिले खुला छैन',
  },
  channelUnavailableDesc: {
    'zh-CN': '还没有对应的板块，请稍后再来', 'en-US': 'It has no board yet. Please come back later.', 'ja-JP': '掲示板がまだありません。しばらくしてからお試しください', 'vi-VN': 'Kênh chưa có bảng tin. Vui lòng quay lại sau.',
    'zh-TW': '還沒有對應的看板，請稍後再來', 'ko-KR': '아직 게시판이 없습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'यसको बोर्ड बनेको छैन। पछि फेरि आउनुहोस्।',
  },
  postsLoadFailed: {
    'zh-CN': '帖子加载失败', 'en-US': 'Couldn’t load the posts', 'ja-JP': '投稿を読み込めませんでした', 'vi-VN': 'Không tải được bài viết',
    'zh-TW': '貼文載入失敗', 'ko-KR': '글을 불러오지 못했습니다', 'ne-NP': 'पोस्टहरू लोड भएनन्',
  },
  postsLoadFailedDesc: {
    'zh-CN': '请检查网络后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Vui lòng kiểm tra kết nối rồi thử lại',
    'zh-TW': '請檢查網路後再試一次', 'ko-KR': '연결 상태를 확인하고 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  noPosts: {
    'zh-CN': '还没有符合条件的帖子', 'en-US': 'No posts match yet', 'ja-JP': '条件に合う投稿はまだありません', 'vi-VN': 'Chưa có bài viết phù hợp',
    'zh-TW': '還沒有符合條件的貼文', 'ko-KR': '조건에 맞는 글이 아직 없습니다', 'ne-NP': 'मिल्ने पोस्ट अहिलेसम्म छैन',
  },
  locationUnknown: {
    'zh-CN': '地区未填写', 'en-US': 'No location', 'ja-JP': '地域未設定', 'vi-VN': 'Chưa rõ địa điểm',
    'zh-TW': '地區未填寫', 'ko-KR': '지역 미설정', 'ne-NP': 'ठाउँ उल्लेख छैन',
  },
  freePrice: {
    'zh-CN': '免费', 'en-US': 'Free', 'ja-JP': '無料', 'vi-VN': 'Miễn phí',
    'zh-TW': '免費', 'ko-KR': '무료', 'ne-NP': 'निःशुल्क',
  },
  pending: {
    'zh-CN': '待解决', 'en-US': 'Pending', 'ja-JP': '未解決', 'vi-VN': 'Chưa giải quyết',
    'zh-TW': '待解決', 'ko-KR': '미해결', 'ne-NP': 'समाधान बाँकी',
  },
  resolved: {
    'zh-CN': '已解决', 'en-US': 'Resolved', 'ja-JP': '解決済み', 'vi-VN': 'Đã giải quyết',
    'zh-TW': '已解決', 'ko-KR': '해결됨', 'ne-NP': 'समाधान भयो',
  },
  reserved: {
    'zh-CN': '已预订', 'en-US': 'Reserved', 'ja-JP': '商談中', 'vi-VN': 'Đã có người đặt',
    'zh-TW': '已預訂', 'ko-KR': '예약 중', 'ne-NP': 'बुक भएको',
  },
  sold: {
    'zh-CN': '已卖出', 'en-US': 'Sold', 'ja-JP': '売却済み', 'vi-VN': 'Đã bán',
    'zh-TW': '已售出', 'ko-KR': '판매 완료', 'ne-NP': 'बिक्री भयो',
  },
  rented: {
    'zh-CN': '已租出', 'en-US': 'Rented', 'ja-JP': '入居者決定', 'vi-VN': 'Đã cho thuê',
    'zh-TW': '已出租', 'ko-KR': '임대 완료', 'ne-NP': 'भाडामा गयो',
  },
})
