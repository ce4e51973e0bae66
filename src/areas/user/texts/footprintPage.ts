/*
 * Supplies the wording of the viewing history in seven languages: a title, two tabs and the text
 * for an empty history.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * There is one `empty` text rather than one for each tab as in collectPage. The Vietnamese and
 * Korean versions speak of products, so wording for the group deal tab alone would need a key of
 * its own.
 */
export default defineTexts('footprintPage', {
  title: {
    'zh-CN': '足迹', 'en-US': 'Recently viewed', 'ja-JP': '閲覧履歴', 'vi-VN': 'Đã xem gần đây',
    'zh-TW': '瀏覽紀錄', 'ko-KR': '최근 본 상품', 'ne-NP': 'हालै हेरिएका',
  },
  goodsTab: {
    'zh-CN': '商品足迹', 'en-US': 'Products', 'ja-JP': '商品', 'vi-VN': 'Sản phẩm',
    'zh-TW': '商品', 'ko-KR': '상품', 'ne-NP': 'सामान',
  },
  groupsTab: {
    'zh-CN': '拼团足迹', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  empty: {
    'zh-CN': '暂无浏览足迹', 'en-US': 'Nothing viewed yet', 'ja-JP': '閲覧履歴はまだありません', 'vi-VN': 'Bạn chưa xem sản phẩm nào',
    'zh-TW': '尚無瀏覽紀錄', 'ko-KR': '아직 본 상품이 없습니다', 'ne-NP': 'अहिलेसम्म केही हेर्नुभएको छैन',
  },
})
