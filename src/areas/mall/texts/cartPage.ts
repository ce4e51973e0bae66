import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('cartPage', {
  title: {
    'zh-CN': '购物车', 'en-US': 'Cart', 'ja-JP': 'カート', 'vi-VN': 'Giỏ hàng',
    'zh-TW': '購物車', 'ko-KR': '장바구니', 'ne-NP': 'कार्ट',
  },
  manage: {
    'zh-CN': '管理', 'en-US': 'Edit', 'ja-JP': '編集', 'vi-VN': 'Sửa',
    'zh-TW': '管理', 'ko-KR': '편집', 'ne-NP': 'सम्पादन',
  },
  done: {
    'zh-CN': '完成', 'en-US': 'Done', 'ja-JP': '完了', 'vi-VN': 'Xong',
    'zh-TW': '完成', 'ko-KR': '완료', 'ne-NP': 'भयो',
  },
  empty: {
    'zh-CN': '购物车还是空的', 'en-US': 'Your cart is empty', 'ja-JP': 'カートに商品がありません', 'vi-VN': 'Giỏ hàng đang trống',
    'zh-TW': '購物車還是空的', 'ko-KR': '장바구니가 비어 있습니다', 'ne-NP': 'तपाईंको कार्ट खाली छ',
  },
  emptyDesc: {
    'zh-CN': '去挑几件喜欢的商品吧', 'en-US': 'Find something you like in the mall', 'ja-JP': 'モールで気になる商品を探してみましょう', 'vi-VN': 'Hãy tìm món bạn thích nhé',
    'zh-TW': '去挑幾件喜歡的商品吧', 'ko-KR': '마음에 드는 상품을 찾아보세요', 'ne-NP': 'मन पर्ने सामान खोज्नुहोस्',
  },
  goMall: {
    'zh-CN': '去商城逛逛', 'en-US': 'Browse the mall', 'ja-JP': 'モールを見る', 'vi-VN': 'Đi mua sắm',
    'zh-TW': '去商城逛逛', 'ko-KR': '쇼핑하러 가기', 'ne-NP': 'पसल घुम्नुहोस्',
  },
  viewGroups: {
    'zh-CN': '看看拼团', 'en-US': 'See group deals', 'ja-JP': '共同購入を見る', 'vi-VN': 'Xem mua chung',
    'zh-TW': '看看團購', 'ko-KR': '공동구매 보기', 'ne-NP': 'समूह खरिद हेर्नुहोस्',
  },
  unsynced: {
    'zh-CN': '购物车未能同步，点按重试', 'en-US': 'Your cart couldn’t be synced. Tap to try again', 'ja-JP': 'カートを同期できませんでした。タップで再試行', 'vi-VN': 'Không đồng bộ được giỏ hàng. Chạm để thử lại',
    'zh-TW': '購物車無法同步，點一下重試', 'ko-KR': '장바구니를 동기화하지 못했습니다. 눌러서 다시 시도', 'ne-NP': 'कार्ट सिङ्क हुन सकेन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  quantity: {
    'zh-CN': '数量', 'en-US': 'Quantity', 'ja-JP': '数量', 'vi-VN': 'Số lượng',
    'zh-TW': '數量', 'ko-KR': '수량', 'ne-NP': 'संख्या',
  },
  invalidTitle: {
    'zh-CN': '失效商品', 'en-US': 'No longer available', 'ja-JP': '購入できない商品', 'vi-VN': 'Không còn mua được',
    'zh-TW': '失效商品', 'ko-KR': '구매할 수 없는 상품', 'ne-NP': 'किन्न नमिल्ने सामान',
  },
  clearInvalid: {
    'zh-CN': '清空失效商品', 'en-US': 'Remove all', 'ja-JP': 'まとめて削除', 'vi-VN': 'Xóa hết',
    'zh-TW': '清空失效商品', 'ko-KR': '모두 삭제', 'ne-NP': 'सबै हटाउनुहोस्',
  },
  clearSuccess: {
    'zh-CN': '已清空失效商品', 'en-US': 'Unavailable items removed', 'ja-JP': '購入できない商品を削除しました', 'vi-VN': 'Đã xóa sản phẩm không còn mua được',
    'zh-TW': '已清空失效商品', 'ko-KR': '구매할 수 없는 상품을 삭제했습니다', 'ne-NP': 'किन्न नमिल्ने सामान हटाइयो',
  },
  selectAll: {
    'zh-CN': '全选', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全選', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  selectedSummary: {
    'zh-CN': '已选 {count} 件', 'en-US': '{count} {count|item|items}', 'ja-JP': '{count}点を選択', 'vi-VN': 'Đã chọn {count}',
    'zh-TW': '已選 {count} 件', 'ko-KR': '{count}개 선택', 'ne-NP': '{count} वटा छानिएको',
  },
  settlement: {
    'zh-CN': '去结算', 'en-US': 'Check out', 'ja-JP': '購入手続き', 'vi-VN': 'Thanh toán',
    'zh-TW': '結帳', 'ko-KR': '주문하기', 'ne-NP': 'अर्डर गर्नुहोस्',
  },
  deleted: {
    'zh-CN': '已删除', 'en-US': 'Deleted', 'ja-JP': '削除しました', 'vi-VN': 'Đã xóa',
    'zh-TW': '已刪除', 'ko-KR': '삭제했습니다', 'ne-NP': 'हटाइयो',
  },
  delete: {
    'zh-CN': '删除', 'en-US': 'Delete', 'ja-JP': '削除', 'vi-VN': 'Xóa',
    'zh-TW': '刪除', 'ko-KR': '삭제', 'ne-NP': 'हटाउनुहोस्',
  },
  stockRefreshTip: {
    'zh-CN': '正在更新库存，请稍后重试', 'en-US': 'Updating the stock. Please try again in a moment', 'ja-JP': '在庫を更新しています。少し待ってからお試しください', 'vi-VN': 'Đang cập nhật tồn kho. Vui lòng thử lại sau',
    'zh-TW': '正在更新庫存，請稍後再試', 'ko-KR': '재고를 확인하고 있습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'स्टक अपडेट हुँदैछ। केही बेरमा फेरि प्रयास गर्नुहोस्',
  },
  stockUnavailable: {
    'zh-CN': '该商品暂时缺货', 'en-US': 'This item is out of stock', 'ja-JP': 'この商品は在庫切れです', 'vi-VN': 'Sản phẩm này đã hết hàng',
    'zh-TW': '此商品暫時缺貨', 'ko-KR': '품절된 상품입니다', 'ne-NP': 'यो सामान स्टकमा छैन',
  },
  stockLimit: {
    'zh-CN': '最多可购买 {count} 件', 'en-US': 'Only {count} in stock', 'ja-JP': '在庫は{count}点までです', 'vi-VN': 'Chỉ còn {count} sản phẩm',
    'zh-TW': '最多可購買 {count} 件', 'ko-KR': '최대 {count}개까지 구매할 수 있습니다', 'ne-NP': 'स्टकमा {count} वटा मात्र छ',
  },
  oneShopTitle: {
    'zh-CN': '请分店结算', 'en-US': 'One shop at a time', 'ja-JP': '購入手続きは店舗ごとです', 'vi-VN': 'Thanh toán từng shop',
    'zh-TW': '請分店結帳', 'ko-KR': '상점별로 주문해 주세요', 'ne-NP': 'एक पटकमा एउटा पसल',
  },
  oneShopText: {
    'zh-CN': '一次只能结算一家店铺的商品。请先结算当前店铺，再购买其他店铺商品。', 'en-US': 'You can check out items from one shop at a time. Finish with this shop first, then buy from the others.', 'ja-JP': '一度に購入できるのは1つの店舗の商品だけです。先にこの店舗の手続きを済ませてから、ほかの店舗の商品をご購入ください。', 'vi-VN': 'Mỗi lần chỉ thanh toán được sản phẩm của một shop. Vui lòng thanh toán shop này trước rồi mua của shop khác.',
    'zh-TW': '一次只能結帳一家商店的商品。請先結帳目前的商店，再購買其他商店的商品。', 'ko-KR': '한 번에 한 상점의 상품만 주문할 수 있습니다. 이 상점을 먼저 주문한 뒤 다른 상점의 상품을 구매해 주세요.', 'ne-NP': 'एक पटकमा एउटै पसलका सामान मात्र अर्डर गर्न मिल्छ। पहिले यो पसलको अर्डर गर्नुहोस्, अनि अरू पसलबाट किन्नुहोस्।',
  },
})
