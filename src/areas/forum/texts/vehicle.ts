import { defineTexts } from '@/i18n/defineTexts'

/** The facts of a car. The home page shows them, so the rest of the section stands in files of its own. */
export default defineTexts('vehicle', {
  certifiedDealer: {
    'zh-CN': '认证车商', 'en-US': 'Certified dealer', 'ja-JP': '認定販売店', 'vi-VN': 'Đại lý được chứng nhận',
    'zh-TW': '認證車商', 'ko-KR': '인증 딜러', 'ne-NP': 'प्रमाणित विक्रेता',
  },
  vehicleDetailsTitle: {
    'zh-CN': '车辆信息', 'en-US': 'Vehicle details', 'ja-JP': '車両情報', 'vi-VN': 'Thông tin xe',
    'zh-TW': '車輛資訊', 'ko-KR': '차량 정보', 'ne-NP': 'गाडीको विवरण',
  },
  brandModel: {
    'zh-CN': '品牌 / 车型', 'en-US': 'Make / model', 'ja-JP': 'メーカー / 車種', 'vi-VN': 'Hãng / dòng xe',
    'zh-TW': '廠牌 / 車型', 'ko-KR': '제조사 / 차종', 'ne-NP': 'कम्पनी / मोडेल',
  },
  unlimitedModel: {
    'zh-CN': '不限品牌和车型', 'en-US': 'Any make / model', 'ja-JP': 'メーカー・車種を指定しない', 'vi-VN': 'Mọi hãng / dòng xe',
    'zh-TW': '不限廠牌和車型', 'ko-KR': '제조사·차종 무관', 'ne-NP': 'जुनसुकै कम्पनी / मोडेल',
  },
  year: {
    'zh-CN': '年份', 'en-US': 'Year', 'ja-JP': '年式', 'vi-VN': 'Đời xe',
    'zh-TW': '年份', 'ko-KR': '연식', 'ne-NP': 'बनेको वर्ष',
  },
  yearSuffix: {
    'zh-CN': '年', 'en-US': '', 'ja-JP': '年', 'vi-VN': '',
    'zh-TW': '年', 'ko-KR': '년', 'ne-NP': '',
  },
  unlimitedYear: {
    'zh-CN': '不限年份', 'en-US': 'Any year', 'ja-JP': '年式を指定しない', 'vi-VN': 'Mọi đời xe',
    'zh-TW': '不限年份', 'ko-KR': '연식 무관', 'ne-NP': 'जुनसुकै वर्ष',
  },
  price: {
    'zh-CN': '售价', 'en-US': 'Asking price', 'ja-JP': '販売価格', 'vi-VN': 'Giá bán',
    'zh-TW': '售價', 'ko-KR': '판매 가격', 'ne-NP': 'बिक्री मूल्य',
  },
  budget: {
    'zh-CN': '预算', 'en-US': 'Budget', 'ja-JP': '予算', 'vi-VN': 'Ngân sách',
    'zh-TW': '預算', 'ko-KR': '예산', 'ne-NP': 'बजेट',
  },
  region: {
    'zh-CN': '车辆所在地区', 'en-US': 'Vehicle location', 'ja-JP': '車両所在地', 'vi-VN': 'Nơi để xe',
    'zh-TW': '車輛所在地', 'ko-KR': '차량 소재지', 'ne-NP': 'गाडी भएको ठाउँ',
  },
  mileage: {
    'zh-CN': '行驶里程', 'en-US': 'Mileage', 'ja-JP': '走行距離', 'vi-VN': 'Số km đã đi',
    'zh-TW': '行駛里程', 'ko-KR': '주행 거리', 'ne-NP': 'गुडेको दूरी',
  },
  unitKm: {
    'zh-CN': 'km', 'en-US': 'km', 'ja-JP': 'km', 'vi-VN': 'km',
    'zh-TW': 'km', 'ko-KR': 'km', 'ne-NP': 'km',
  },
  inspection: {
    'zh-CN': '车检', 'en-US': 'Vehicle inspection', 'ja-JP': '車検', 'vi-VN': 'Đăng kiểm',
    'zh-TW': '車檢', 'ko-KR': '차량 검사', 'ne-NP': 'सवारी जाँच (शाकेन)',
  },
  valid: {
    'zh-CN': '有车检', 'en-US': 'Inspection on record', 'ja-JP': '車検あり', 'vi-VN': 'Còn đăng kiểm',
    'zh-TW': '有車檢', 'ko-KR': '검사 유효', 'ne-NP': 'शाकेन छ',
  },
  none: {
    'zh-CN': '无车检', 'en-US': 'No valid inspection', 'ja-JP': '車検なし', 'vi-VN': 'Không có đăng kiểm',
    'zh-TW': '無車檢', 'ko-KR': '검사 없음', 'ne-NP': 'शाकेन छैन',
  },
  inspectionUntil: {
    'zh-CN': '有效至 {month}', 'en-US': 'Valid until {month}', 'ja-JP': '{month}まで', 'vi-VN': 'Còn hạn đến {month}',
    'zh-TW': '有效至 {month}', 'ko-KR': '{month}까지', 'ne-NP': '{month} सम्म मान्य',
  },
  inspectionExpired: {
    'zh-CN': '已过期（{month}）', 'en-US': 'Expired ({month})', 'ja-JP': '期限切れ（{month}）', 'vi-VN': 'Hết hạn ({month})',
    'zh-TW': '已過期（{month}）', 'ko-KR': '만료({month})', 'ne-NP': 'म्याद सकियो ({month})',
  },
  repairHistory: {
    'zh-CN': '结构修复记录', 'en-US': 'Structural repair history', 'ja-JP': '修復歴', 'vi-VN': 'Lịch sử sửa khung xe',
    'zh-TW': '結構修復紀錄', 'ko-KR': '골격 수리 이력', 'ne-NP': 'फ्रेम मर्मतको इतिहास',
  },
  repairNone: {
    'zh-CN': '无修复记录', 'en-US': 'No structural repairs', 'ja-JP': '修復歴なし', 'vi-VN': 'Chưa sửa khung',
    'zh-TW': '無修復紀錄', 'ko-KR': '수리 이력 없음', 'ne-NP': 'फ्रेम मर्मत नभएको',
  },
  repairYes: {
    'zh-CN': '有修复记录', 'en-US': 'Structural repairs recorded', 'ja-JP': '修復歴あり', 'vi-VN': 'Đã sửa khung',
    'zh-TW': '有修復紀錄', 'ko-KR': '수리 이력 있음', 'ne-NP': 'फ्रेम मर्मत भएको',
  },
  notProvided: {
    'zh-CN': '未填写', 'en-US': 'Not provided', 'ja-JP': '未記入', 'vi-VN': 'Chưa cung cấp',
    'zh-TW': '未填寫', 'ko-KR': '미입력', 'ne-NP': 'उल्लेख छैन',
  },
  completed: {
    'zh-CN': '已卖出', 'en-US': 'Sold', 'ja-JP': '売却済み', 'vi-VN': 'Đã bán',
    'zh-TW': '已售出', 'ko-KR': '판매 완료', 'ne-NP': 'बिक्री भयो',
  },
})
