import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('orderLogisticsPage', {
  title: {
    'zh-CN': '配送信息', 'en-US': 'Tracking', 'ja-JP': '配送状況', 'vi-VN': 'Thông tin vận chuyển',
    'zh-TW': '配送資訊', 'ko-KR': '배송 정보', 'ne-NP': 'डेलिभरीको जानकारी',
  },
  logisticsCompany: {
    'zh-CN': '配送公司', 'en-US': 'Carrier', 'ja-JP': '配送会社', 'vi-VN': 'Đơn vị vận chuyển',
    'zh-TW': '配送公司', 'ko-KR': '택배사', 'ne-NP': 'कुरियर कम्पनी',
  },
  merchantDelivery: {
    'zh-CN': '商家配送', 'en-US': 'Merchant delivery', 'ja-JP': '店舗配送', 'vi-VN': 'Cửa hàng giao hàng',
    'zh-TW': '商家配送', 'ko-KR': '상점 배송', 'ne-NP': 'पसलबाट डेलिभरी',
  },
  copyNumber: {
    'zh-CN': '复制运单号', 'en-US': 'Copy number', 'ja-JP': '番号をコピー', 'vi-VN': 'Sao chép mã',
    'zh-TW': '複製貨運單號', 'ko-KR': '번호 복사', 'ne-NP': 'नम्बर कपी',
  },
  copied: {
    'zh-CN': '运单号已复制', 'en-US': 'Tracking number copied', 'ja-JP': '追跡番号をコピーしました', 'vi-VN': 'Đã sao chép mã vận đơn',
    'zh-TW': '貨運單號已複製', 'ko-KR': '운송장 번호를 복사했습니다', 'ne-NP': 'ट्र्याकिङ नम्बर कपी भयो',
  },
  noTrackingNumber: {
    'zh-CN': '暂无运单号', 'en-US': 'No tracking number yet', 'ja-JP': '追跡番号はまだありません', 'vi-VN': 'Chưa có mã vận đơn',
    'zh-TW': '目前沒有貨運單號', 'ko-KR': '아직 운송장 번호가 없습니다', 'ne-NP': 'ट्र्याकिङ नम्बर अझै छैन',
  },
  timelineMeta: {
    'zh-CN': '共{count}条轨迹 · 更新于 {time}', 'en-US': '{count} {count|update|updates} · Latest {time}', 'ja-JP': '全{count}件 · {time} 更新', 'vi-VN': '{count} mốc · Cập nhật {time}',
    'zh-TW': '共 {count} 筆紀錄 · 更新於 {time}', 'ko-KR': '총 {count}건 · {time} 업데이트', 'ne-NP': '{count} अपडेट · पछिल्लो {time}',
  },
  emptyTitle: {
    'zh-CN': '暂无配送轨迹', 'en-US': 'No tracking yet', 'ja-JP': '配送状況はまだありません', 'vi-VN': 'Chưa có hành trình',
    'zh-TW': '目前沒有配送紀錄', 'ko-KR': '아직 배송 내역이 없습니다', 'ne-NP': 'डेलिभरीको जानकारी अझै छैन',
  },
  emptyDesc: {
    'zh-CN': '商家发货后会在这里显示最新配送状态', 'en-US': 'The latest status appears here once the shop has shipped', 'ja-JP': '発送されると、最新の状況がここに表示されます', 'vi-VN': 'Trạng thái mới nhất sẽ hiện ở đây sau khi shop gửi hàng',
    'zh-TW': '賣家出貨後會在這裡顯示最新配送狀態', 'ko-KR': '발송되면 최신 배송 상태가 여기에 표시됩니다', 'ne-NP': 'पसलले पठाएपछि पछिल्लो अवस्था यहाँ देखिनेछ',
  },
  location: {
    'zh-CN': '处理地点', 'en-US': 'Place', 'ja-JP': '取扱場所', 'vi-VN': 'Địa điểm',
    'zh-TW': '處理地點', 'ko-KR': '처리 장소', 'ne-NP': 'स्थान',
  },
  carrierOriginal: {
    'zh-CN': '承运商原文', 'en-US': 'Carrier’s wording', 'ja-JP': '配送会社の表記', 'vi-VN': 'Nguyên văn của hãng',
    'zh-TW': '配送公司原文', 'ko-KR': '택배사 원문', 'ne-NP': 'कुरियरको मूल पाठ',
  },
  statusPending: {
    'zh-CN': '已受理', 'en-US': 'Accepted', 'ja-JP': '受付済み', 'vi-VN': 'Đã tiếp nhận',
    'zh-TW': '已受理', 'ko-KR': '접수됨', 'ne-NP': 'दर्ता भयो',
  },
  statusInTransit: {
    'zh-CN': '运输中', 'en-US': 'In transit', 'ja-JP': '輸送中', 'vi-VN': 'Đang vận chuyển',
    'zh-TW': '運送中', 'ko-KR': '운송 중', 'ne-NP': 'बाटोमा छ',
  },
  statusOutForDelivery: {
    'zh-CN': '派送中', 'en-US': 'Out for delivery', 'ja-JP': '配達中', 'vi-VN': 'Đang giao hàng',
    'zh-TW': '派送中', 'ko-KR': '배달 중', 'ne-NP': 'पुर्‍याउन हिँडेको',
  },
  statusDelivered: {
    'zh-CN': '已送达', 'en-US': 'Delivered', 'ja-JP': '配達完了', 'vi-VN': 'Đã giao',
    'zh-TW': '已送達', 'ko-KR': '배달 완료', 'ne-NP': 'पुर्‍याइयो',
  },
  statusFailed: {
    'zh-CN': '配送异常', 'en-US': 'Delivery problem', 'ja-JP': '配送トラブル', 'vi-VN': 'Giao hàng gặp sự cố',
    'zh-TW': '配送異常', 'ko-KR': '배송 문제', 'ne-NP': 'डेलिभरीमा समस्या',
  },
  statusUnknown: {
    'zh-CN': '物流更新', 'en-US': 'Update', 'ja-JP': '配送状況の更新', 'vi-VN': 'Cập nhật vận chuyển',
    'zh-TW': '物流更新', 'ko-KR': '배송 업데이트', 'ne-NP': 'नयाँ जानकारी',
  },
  logisticsLoadFailed: {
    'zh-CN': '配送信息加载失败，请稍后重试', 'en-US': 'Couldn’t load the tracking. Please try again later', 'ja-JP': '配送状況を読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được thông tin vận chuyển. Vui lòng thử lại sau',
    'zh-TW': '配送資訊載入失敗，請稍後再試', 'ko-KR': '배송 정보를 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'डेलिभरीको जानकारी लोड गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
})
