import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('pageBlocks', {
  hot: {
    'zh-CN': '热门', 'en-US': 'Hot', 'ja-JP': '人気', 'vi-VN': 'Nổi bật',
    'zh-TW': '熱門', 'ko-KR': '인기', 'ne-NP': 'लोकप्रिय',
  },
  readCount: {
    'zh-CN': '{count} 人看过', 'en-US': '{count} {count|view|views}', 'ja-JP': '{count}人が閲覧', 'vi-VN': '{count} lượt xem',
    'zh-TW': '{count} 人看過', 'ko-KR': '{count}명이 읽음', 'ne-NP': '{count} जनाले हेरे',
  },
  componentError: {
    'zh-CN': '组件出现错误', 'en-US': 'This item can’t be opened', 'ja-JP': 'コンポーネントでエラーが発生しました', 'vi-VN': 'Không mở được mục này',
    'zh-TW': '元件發生錯誤', 'ko-KR': '이 항목을 열 수 없습니다', 'ne-NP': 'यो खोल्न सकिएन',
  },
  noMore: {
    'zh-CN': '没有更多了', 'en-US': 'No more products', 'ja-JP': '商品は以上です', 'vi-VN': 'Không còn sản phẩm nào nữa',
    'zh-TW': '沒有更多了', 'ko-KR': '상품이 더 없습니다', 'ne-NP': 'थप सामान छैन',
  },
  video: {
    'zh-CN': '视频', 'en-US': 'Video', 'ja-JP': '動画', 'vi-VN': 'Video',
    'zh-TW': '影片', 'ko-KR': '동영상', 'ne-NP': 'भिडियो',
  },
})
