import { defineTexts } from '@/i18n/defineTexts'

/** A listing that is done, and the way there and back. */
export default defineTexts('forumPage', {
  listingSold: {
    'zh-CN': '已卖出', 'en-US': 'Sold', 'ja-JP': '売却済み', 'vi-VN': 'Đã bán',
    'zh-TW': '已售出', 'ko-KR': '판매 완료', 'ne-NP': 'बिक्री भयो',
  },
  listingRented: {
    'zh-CN': '已租出', 'en-US': 'Rented', 'ja-JP': '入居者決定', 'vi-VN': 'Đã cho thuê',
    'zh-TW': '已出租', 'ko-KR': '임대 완료', 'ne-NP': 'भाडामा गयो',
  },
  listingPropertyCompleted: {
    'zh-CN': '已成交', 'en-US': 'Completed', 'ja-JP': '成約済み', 'vi-VN': 'Đã chốt',
    'zh-TW': '已成交', 'ko-KR': '거래 완료', 'ne-NP': 'टुङ्गियो',
  },
  listingMarkSold: {
    'zh-CN': '标记已卖出', 'en-US': 'Mark as sold', 'ja-JP': '売却済みにする', 'vi-VN': 'Đánh dấu đã bán',
    'zh-TW': '標示為已售出', 'ko-KR': '판매 완료로 표시', 'ne-NP': 'बिक्री भयो भनी जनाउनुहोस्',
  },
  listingMarkRented: {
    'zh-CN': '标记已租出', 'en-US': 'Mark as rented', 'ja-JP': '入居者決定にする', 'vi-VN': 'Đánh dấu đã cho thuê',
    'zh-TW': '標示為已出租', 'ko-KR': '임대 완료로 표시', 'ne-NP': 'भाडामा गयो भनी जनाउनुहोस्',
  },
  listingMarkPropertyCompleted: {
    'zh-CN': '标记已成交', 'en-US': 'Mark as completed', 'ja-JP': '成約済みにする', 'vi-VN': 'Đánh dấu đã chốt',
    'zh-TW': '標示為已成交', 'ko-KR': '거래 완료로 표시', 'ne-NP': 'टुङ्गियो भनी जनाउनुहोस्',
  },
  listingRelist: {
    'zh-CN': '重新上架', 'en-US': 'Relist', 'ja-JP': '再出品する', 'vi-VN': 'Đăng bán lại',
    'zh-TW': '重新上架', 'ko-KR': '다시 판매', 'ne-NP': 'फेरि बिक्रीमा राख्नुहोस्',
  },
  listingReopenRental: {
    'zh-CN': '重新出租', 'en-US': 'Reopen rental', 'ja-JP': '再募集する', 'vi-VN': 'Cho thuê lại',
    'zh-TW': '重新招租', 'ko-KR': '다시 모집', 'ne-NP': 'फेरि भाडामा राख्नुहोस्',
  },
  listingReopenProperty: {
    'zh-CN': '重新发布', 'en-US': 'Repost', 'ja-JP': '再掲載する', 'vi-VN': 'Đăng lại',
    'zh-TW': '重新刊登', 'ko-KR': '다시 게시', 'ne-NP': 'फेरि पोस्ट गर्नुहोस्',
  },
  listingMarkSoldConfirm: {
    'zh-CN': '要标记为已卖出吗？详情页和列表中将显示已卖出。', 'en-US': 'Mark this item as sold? It will appear as sold in the detail and list views.', 'ja-JP': '売却済みにしますか？詳細画面と一覧に売却済みと表示されます。', 'vi-VN': 'Đánh dấu đã bán? Trang chi tiết và danh sách sẽ hiện là đã bán.',
    'zh-TW': '要標示為已售出嗎？詳情頁和列表中將顯示已售出。', 'ko-KR': '판매 완료로 표시하시겠습니까? 상세 화면과 목록에 판매 완료로 표시됩니다.', 'ne-NP': 'बिक्री भयो भनी जनाउने? विवरण र सूचीमा बिक्री भएको देखिनेछ।',
  },
  listingMarkRentedConfirm: {
    'zh-CN': '要标记为已租出吗？详情页和列表中将显示已租出。', 'en-US': 'Mark this property as rented? It will appear as rented in the detail and list views.', 'ja-JP': '入居者決定にしますか？詳細画面と一覧に入居者決定と表示されます。', 'vi-VN': 'Đánh dấu đã cho thuê? Trang chi tiết và danh sách sẽ hiện là đã cho thuê.',
    'zh-TW': '要標示為已出租嗎？詳情頁和列表中將顯示已出租。', 'ko-KR': '임대 완료로 표시하시겠습니까? 상세 화면과 목록에 임대 완료로 표시됩니다.', 'ne-NP': 'भाडामा गयो भनी जनाउने? विवरण र सूचीमा भाडामा गएको देखिनेछ।',
  },
  listingMarkPropertyCompletedConfirm: {
    'zh-CN': '要标记为已成交吗？详情页和列表中将显示已成交。', 'en-US': 'Mark this property transaction as completed? It will appear as completed in the detail and list views.', 'ja-JP': '成約済みにしますか？詳細画面と一覧に成約済みと表示されます。', 'vi-VN': 'Đánh dấu đã chốt? Trang chi tiết và danh sách sẽ hiện là đã chốt.',
    'zh-TW': '要標示為已成交嗎？詳情頁和列表中將顯示已成交。', 'ko-KR': '거래 완료로 표시하시겠습니까? 상세 화면과 목록에 거래 완료로 표시됩니다.', 'ne-NP': 'कारोबार टुङ्गियो भनी जनाउने? विवरण र सूचीमा टुङ्गिएको देखिनेछ।',
  },
  listingRelistConfirm: {
    'zh-CN': '要重新上架吗？之前选定的交易对象将被清除。', 'en-US': 'Relist this item? The previously selected recipient will be cleared.', 'ja-JP': '再出品しますか？選択済みの取引相手は解除されます。', 'vi-VN': 'Đăng bán lại? Người nhận đã chọn trước đó sẽ bị gỡ.',
    'zh-TW': '要重新上架嗎？先前選定的交易對象將被清除。', 'ko-KR': '다시 판매하시겠습니까? 선택한 거래 상대는 해제됩니다.', 'ne-NP': 'फेरि बिक्रीमा राख्ने? पहिले छानिएको व्यक्ति हट्नेछ।',
  },
  listingReopenRentalConfirm: {
    'zh-CN': '要重新出租吗？帖子将恢复为招租中。', 'en-US': 'Reopen this rental? The post will become available again.', 'ja-JP': '再募集しますか？投稿は募集中の状態に戻ります。', 'vi-VN': 'Cho thuê lại? Bài viết sẽ trở về trạng thái còn trống.',
    'zh-TW': '要重新招租嗎？貼文將恢復為招租中。', 'ko-KR': '다시 모집하시겠습니까? 글이 모집 중 상태로 돌아갑니다.', 'ne-NP': 'फेरि भाडामा राख्ने? पोस्ट फेरि उपलब्ध देखिनेछ।',
  },
  listingReopenPropertyConfirm: {
    'zh-CN': '要重新发布吗？帖子将恢复为可交易。', 'en-US': 'Repost this property? It will become available again.', 'ja-JP': '再掲載しますか？投稿は取引可能な状態に戻ります。', 'vi-VN': 'Đăng lại? Bài viết sẽ trở về trạng thái có thể giao dịch.',
    'zh-TW': '要重新刊登嗎？貼文將恢復為可交易。', 'ko-KR': '다시 게시하시겠습니까? 글이 거래 가능 상태로 돌아갑니다.', 'ne-NP': 'फेरि पोस्ट गर्ने? यो फेरि उपलब्ध देखिनेछ।',
  },
})
