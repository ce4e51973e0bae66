import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('home', {
  selectRegion: {
    'zh-CN': '选择大区', 'en-US': 'Choose region', 'ja-JP': 'エリアを選択', 'vi-VN': 'Chọn khu vực',
    'zh-TW': '選擇地區', 'ko-KR': '지역 선택', 'ne-NP': 'क्षेत्र छान्नुहोस्',
  },
  searchPostsNews: {
    'zh-CN': '搜索帖子 / 用户', 'en-US': 'Posts and people', 'ja-JP': '投稿・ユーザーを検索', 'vi-VN': 'Bài viết, người dùng',
    'zh-TW': '搜尋貼文、使用者', 'ko-KR': '글·사용자 검색', 'ne-NP': 'पोस्ट वा प्रयोगकर्ता खोज्नुहोस्',
  },
  loadFailed: {
    'zh-CN': '首页读取失败,请下拉刷新', 'en-US': 'The home page couldn’t be loaded. Pull down to try again', 'ja-JP': 'ホームを読み込めませんでした。下に引いて更新してください', 'vi-VN': 'Không tải được trang chủ. Kéo xuống để thử lại',
    'zh-TW': '首頁載入失敗，請下拉重新整理', 'ko-KR': '홈을 불러오지 못했습니다. 아래로 당겨 새로고침해 주세요', 'ne-NP': 'होम लोड हुन सकेन। तल तानेर फेरि प्रयास गर्नुहोस्',
  },
  announcement: {
    'zh-CN': '系统公告', 'en-US': 'Announcement', 'ja-JP': '運営からのお知らせ', 'vi-VN': 'Thông báo hệ thống',
    'zh-TW': '系統公告', 'ko-KR': '공지사항', 'ne-NP': 'सूचना',
  },

  // Pick of the day
  recommendTab: {
    'zh-CN': '推荐', 'en-US': 'Picked for you', 'ja-JP': 'おすすめ', 'vi-VN': 'Gợi ý',
    'zh-TW': '推薦', 'ko-KR': '추천', 'ne-NP': 'सिफारिस',
  },
  localPick: {
    'zh-CN': '本地精选', 'en-US': 'Local pick', 'ja-JP': '地域のおすすめ', 'vi-VN': 'Chọn lọc địa phương',
    'zh-TW': '在地精選', 'ko-KR': '우리 지역 추천', 'ne-NP': 'स्थानीय छनोट',
  },
  heroSubWithBanner: {
    'zh-CN': '新闻・帖子・商城推荐', 'en-US': 'From the news, the forum and the mall', 'ja-JP': 'ニュース・投稿・モールから', 'vi-VN': 'Từ tin tức, diễn đàn và mua sắm',
    'zh-TW': '新聞・貼文・商城推薦', 'ko-KR': '뉴스·글·쇼핑 추천', 'ne-NP': 'समाचार, पोस्ट र पसलबाट',
  },

  // Sister service
  tavorineEntry: {
    'zh-CN': '塔沃林', 'en-US': 'Tavorine', 'ja-JP': 'タヴォリン', 'vi-VN': 'Tavorine',
    'zh-TW': '塔沃林', 'ko-KR': '타보린', 'ne-NP': 'ताभोरिन',
  },
  tavorineIcon: {
    'zh-CN': '塔', 'en-US': 'T', 'ja-JP': 'タ', 'vi-VN': 'T',
    'zh-TW': '塔', 'ko-KR': '타', 'ne-NP': '✓',
  },
  tavorineSub: {
    'zh-CN': '信用记录 / 互助见证', 'en-US': 'Trust and mutual help', 'ja-JP': '信用と助け合いの証', 'vi-VN': 'Uy tín và tương trợ',
    'zh-TW': '信用紀錄、互助見證', 'ko-KR': '신뢰 기록 · 서로 돕기', 'ne-NP': 'विश्वास र सहयोग',
  },
  enter: {
    'zh-CN': '进入', 'en-US': 'Open', 'ja-JP': '開く', 'vi-VN': 'Mở',
    'zh-TW': '進入', 'ko-KR': '열기', 'ne-NP': 'खोल्नुहोस्',
  },

  // Weather and area
  selectCity: {
    'zh-CN': '选择城市', 'en-US': 'Choose city', 'ja-JP': '都市を選択', 'vi-VN': 'Chọn thành phố',
    'zh-TW': '選擇城市', 'ko-KR': '도시 선택', 'ne-NP': 'सहर छान्नुहोस्',
  },
  weatherFallback: {
    'zh-CN': '天气', 'en-US': 'Weather', 'ja-JP': '天気', 'vi-VN': 'Thời tiết',
    'zh-TW': '天氣', 'ko-KR': '날씨', 'ne-NP': 'मौसम',
  },
  weatherMeta: {
    'zh-CN': '体感 {feels}°　湿度 {humidity}%', 'en-US': 'Feels {feels}°, humidity {humidity}%', 'ja-JP': '体感 {feels}°　湿度 {humidity}%', 'vi-VN': 'Cảm giác {feels}°, ẩm {humidity}%',
    'zh-TW': '體感 {feels}°　濕度 {humidity}%', 'ko-KR': '체감 {feels}° · 습도 {humidity}%', 'ne-NP': 'महसुस {feels}° · आर्द्रता {humidity}%',
  },
  chooseArea: {
    'zh-CN': '选择地区', 'en-US': 'Choose your area', 'ja-JP': '地域を選択', 'vi-VN': 'Chọn địa phương',
    'zh-TW': '選擇地區', 'ko-KR': '지역 선택', 'ne-NP': 'ठाउँ छान्नुहोस्',
  },
  confirm: {
    'zh-CN': '确认', 'en-US': 'Use this area', 'ja-JP': 'この地域にする', 'vi-VN': 'Dùng địa phương này',
    'zh-TW': '確認', 'ko-KR': '이 지역으로 설정', 'ne-NP': 'यही ठाउँ राख्नुहोस्',
  },

  // Figures
  todayPopularity: {
    'zh-CN': '今日人气', 'en-US': 'Views today', 'ja-JP': '今日の訪問', 'vi-VN': 'Lượt hôm nay',
    'zh-TW': '今日人氣', 'ko-KR': '오늘 방문', 'ne-NP': 'आजको हेराइ',
  },
  totalWitness: {
    'zh-CN': '累计见证', 'en-US': 'Total views', 'ja-JP': '累計訪問', 'vi-VN': 'Tổng lượt',
    'zh-TW': '累計人氣', 'ko-KR': '누적 방문', 'ne-NP': 'कुल हेराइ',
  },

  // Feed
  forumInfo: {
    'zh-CN': '论坛', 'en-US': 'Forum', 'ja-JP': 'フォーラム', 'vi-VN': 'Diễn đàn',
    'zh-TW': '論壇', 'ko-KR': '포럼', 'ne-NP': 'फोरम',
  },
  nationalTab: {
    'zh-CN': '全国', 'en-US': 'Nationwide', 'ja-JP': '全国', 'vi-VN': 'Toàn quốc',
    'zh-TW': '全國', 'ko-KR': '전국', 'ne-NP': 'देशभर',
  },
  localTab: {
    'zh-CN': '本地', 'en-US': 'My region', 'ja-JP': '地域', 'vi-VN': 'Khu vực của tôi',
    'zh-TW': '在地', 'ko-KR': '우리 지역', 'ne-NP': 'मेरो क्षेत्र',
  },
  views: {
    'zh-CN': '{count} 观看', 'en-US': '{count} {count|view|views}', 'ja-JP': '{count} 閲覧', 'vi-VN': '{count} lượt xem',
    'zh-TW': '{count} 瀏覽', 'ko-KR': '조회 {count}', 'ne-NP': '{count} पटक हेरियो',
  },
  forumFallback: {
    'zh-CN': '论坛', 'en-US': 'Forum', 'ja-JP': 'フォーラム', 'vi-VN': 'Diễn đàn',
    'zh-TW': '論壇', 'ko-KR': '포럼', 'ne-NP': 'फोरम',
  },
  feedLoading: {
    'zh-CN': '正在加载更多帖子…', 'en-US': 'Loading more posts…', 'ja-JP': '投稿を読み込んでいます…', 'vi-VN': 'Đang tải thêm bài viết…',
    'zh-TW': '正在載入更多貼文…', 'ko-KR': '글을 더 불러오는 중…', 'ne-NP': 'थप पोस्ट लोड हुँदैछ…',
  },
  feedRetry: {
    'zh-CN': '加载失败，点击重试', 'en-US': 'Couldn’t load. Tap to try again', 'ja-JP': '読み込めませんでした。タップして再試行', 'vi-VN': 'Không tải được. Chạm để thử lại',
    'zh-TW': '載入失敗，點一下重試', 'ko-KR': '불러오지 못했습니다. 눌러서 다시 시도', 'ne-NP': 'लोड हुन सकेन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  noPosts: {
    'zh-CN': '暂无帖子', 'en-US': 'No posts yet', 'ja-JP': 'まだ投稿がありません', 'vi-VN': 'Chưa có bài viết',
    'zh-TW': '尚無貼文', 'ko-KR': '아직 글이 없습니다', 'ne-NP': 'अहिलेसम्म पोस्ट छैन',
  },
  loadMore: {
    'zh-CN': '上拉加载更多', 'en-US': 'Pull up for more', 'ja-JP': '上に引いてさらに表示', 'vi-VN': 'Kéo lên để xem thêm',
    'zh-TW': '上拉載入更多', 'ko-KR': '위로 당겨 더 보기', 'ne-NP': 'थप हेर्न माथि तान्नुहोस्',
  },
  noMore: {
    'zh-CN': '已经到底了', 'en-US': 'You’ve reached the end', 'ja-JP': 'これで全部です', 'vi-VN': 'Đã hết',
    'zh-TW': '已經到底了', 'ko-KR': '마지막입니다', 'ne-NP': 'यत्ति नै हो',
  },
})
