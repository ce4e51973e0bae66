import { defineTexts } from '@/i18n/defineTexts'

/** The form of a used car, and what its checks say. */
export default defineTexts('vehicle', {
  required: {
    'zh-CN': '必填', 'en-US': 'Required', 'ja-JP': '必須', 'vi-VN': 'Bắt buộc',
    'zh-TW': '必填', 'ko-KR': '필수', 'ne-NP': 'अनिवार्य',
  },
  optional: {
    'zh-CN': '选填', 'en-US': 'Optional', 'ja-JP': '任意', 'vi-VN': 'Không bắt buộc',
    'zh-TW': '選填', 'ko-KR': '선택', 'ne-NP': 'ऐच्छिक',
  },
  chooseBrand: {
    'zh-CN': '选择品牌', 'en-US': 'Choose make', 'ja-JP': 'メーカーを選択', 'vi-VN': 'Chọn hãng',
    'zh-TW': '選擇廠牌', 'ko-KR': '제조사 선택', 'ne-NP': 'कम्पनी छान्नुहोस्',
  },
  chooseModel: {
    'zh-CN': '选择车型', 'en-US': 'Choose model', 'ja-JP': '車種を選択', 'vi-VN': 'Chọn dòng xe',
    'zh-TW': '選擇車型', 'ko-KR': '차종 선택', 'ne-NP': 'मोडेल छान्नुहोस्',
  },
  searchBrand: {
    'zh-CN': '搜索品牌', 'en-US': 'Search makes', 'ja-JP': 'メーカーを検索', 'vi-VN': 'Tìm hãng xe',
    'zh-TW': '搜尋廠牌', 'ko-KR': '제조사 검색', 'ne-NP': 'कम्पनी खोज्नुहोस्',
  },
  searchModel: {
    'zh-CN': '搜索车型', 'en-US': 'Search models', 'ja-JP': '車種を検索', 'vi-VN': 'Tìm dòng xe',
    'zh-TW': '搜尋車型', 'ko-KR': '차종 검색', 'ne-NP': 'मोडेल खोज्नुहोस्',
  },
  otherBrand: {
    'zh-CN': '其他品牌（手动输入）', 'en-US': 'Other make (type it in)', 'ja-JP': 'その他のメーカー（入力する）', 'vi-VN': 'Hãng khác (tự nhập)',
    'zh-TW': '其他廠牌（手動輸入）', 'ko-KR': '기타 제조사(직접 입력)', 'ne-NP': 'अन्य कम्पनी (आफैँ लेख्ने)',
  },
  otherModel: {
    'zh-CN': '其他车型（手动输入）', 'en-US': 'Other model (type it in)', 'ja-JP': 'その他の車種（入力する）', 'vi-VN': 'Dòng xe khác (tự nhập)',
    'zh-TW': '其他車型（手動輸入）', 'ko-KR': '기타 차종(직접 입력)', 'ne-NP': 'अन्य मोडेल (आफैँ लेख्ने)',
  },
  enterBrand: {
    'zh-CN': '输入品牌', 'en-US': 'Enter make', 'ja-JP': 'メーカー名を入力', 'vi-VN': 'Nhập hãng xe',
    'zh-TW': '輸入廠牌', 'ko-KR': '제조사 입력', 'ne-NP': 'कम्पनी लेख्नुहोस्',
  },
  enterModel: {
    'zh-CN': '输入车型', 'en-US': 'Enter model', 'ja-JP': '車種名を入力', 'vi-VN': 'Nhập dòng xe',
    'zh-TW': '輸入車型', 'ko-KR': '차종 입력', 'ne-NP': 'मोडेल लेख्नुहोस्',
  },
  chooseYear: {
    'zh-CN': '选择年份', 'en-US': 'Choose year', 'ja-JP': '年式を選択', 'vi-VN': 'Chọn đời xe',
    'zh-TW': '選擇年份', 'ko-KR': '연식 선택', 'ne-NP': 'वर्ष छान्नुहोस्',
  },
  earlierYear: {
    'zh-CN': '1970 年以前', 'en-US': 'Before 1970', 'ja-JP': '1970年より前', 'vi-VN': 'Trước 1970',
    'zh-TW': '1970 年以前', 'ko-KR': '1970년 이전', 'ne-NP': '1970 भन्दा अघि',
  },
  enterYear: {
    'zh-CN': '输入 4 位年份', 'en-US': 'Enter a four-digit year', 'ja-JP': '西暦4桁で入力', 'vi-VN': 'Nhập năm gồm 4 chữ số',
    'zh-TW': '輸入 4 位數西元年', 'ko-KR': '연도 4자리 입력', 'ne-NP': '4 अङ्कको वर्ष (ई.सं.) लेख्नुहोस्',
  },
  enterMileage: {
    'zh-CN': '输入里程', 'en-US': 'Enter mileage', 'ja-JP': '走行距離を入力', 'vi-VN': 'Nhập số km',
    'zh-TW': '輸入里程', 'ko-KR': '주행 거리 입력', 'ne-NP': 'दूरी लेख्नुहोस्',
  },
  unknown: {
    'zh-CN': '不清楚', 'en-US': 'Unknown', 'ja-JP': '不明', 'vi-VN': 'Không rõ',
    'zh-TW': '不清楚', 'ko-KR': '모름', 'ne-NP': 'थाहा छैन',
  },
  inspectionMonth: {
    'zh-CN': '车检有效期', 'en-US': 'Inspection expiry', 'ja-JP': '車検有効期限', 'vi-VN': 'Hạn đăng kiểm',
    'zh-TW': '車檢有效期限', 'ko-KR': '검사 유효 기간', 'ne-NP': 'शाकेनको म्याद',
  },
  pickerYear: {
    'zh-CN': '年', 'en-US': 'Year', 'ja-JP': '年', 'vi-VN': 'Năm',
    'zh-TW': '年', 'ko-KR': '년', 'ne-NP': 'वर्ष',
  },
  pickerMonth: {
    'zh-CN': '月', 'en-US': 'Month', 'ja-JP': '月', 'vi-VN': 'Tháng',
    'zh-TW': '月', 'ko-KR': '월', 'ne-NP': 'महिना',
  },
  pickerYearOption: {
    'zh-CN': '{year}年', 'en-US': '{year}', 'ja-JP': '{year}年', 'vi-VN': '{year}',
    'zh-TW': '{year}年', 'ko-KR': '{year}년', 'ne-NP': '{year}',
  },
  pickerMonthOption: {
    'zh-CN': '{month}月', 'en-US': '{month}', 'ja-JP': '{month}月', 'vi-VN': '{month}',
    'zh-TW': '{month}月', 'ko-KR': '{month}월', 'ne-NP': '{month}',
  },
  brandModelRequired: {
    'zh-CN': '请选择品牌并填写车型', 'en-US': 'Select a make and enter a model', 'ja-JP': 'メーカーと車種を入力してください', 'vi-VN': 'Vui lòng chọn hãng và nhập dòng xe',
    'zh-TW': '請選擇廠牌並填寫車型', 'ko-KR': '제조사와 차종을 입력해 주세요', 'ne-NP': 'कम्पनी छानेर मोडेल लेख्नुहोस्',
  },
  yearRequired: {
    'zh-CN': '请选择车辆年式', 'en-US': 'Select the vehicle year', 'ja-JP': '車両の年式を選択してください', 'vi-VN': 'Vui lòng chọn đời xe',
    'zh-TW': '請選擇車輛年份', 'ko-KR': '차량 연식을 선택해 주세요', 'ne-NP': 'गाडी बनेको वर्ष छान्नुहोस्',
  },
  yearInvalid: {
    'zh-CN': '请输入正确的四位公历年份', 'en-US': 'Enter a valid four-digit year', 'ja-JP': '正しい西暦4桁の年式を入力してください', 'vi-VN': 'Vui lòng nhập năm hợp lệ gồm 4 chữ số',
    'zh-TW': '請輸入正確的 4 位數西元年', 'ko-KR': '올바른 4자리 연식을 입력해 주세요', 'ne-NP': '4 अङ्कको सही वर्ष लेख्नुहोस्',
  },
  mileageInvalid: {
    'zh-CN': '请输入正确的公里数', 'en-US': 'Enter a valid mileage in kilometres', 'ja-JP': '走行距離を正しく入力してください', 'vi-VN': 'Vui lòng nhập số km hợp lệ',
    'zh-TW': '請輸入正確的行駛里程', 'ko-KR': '주행 거리를 올바르게 입력해 주세요', 'ne-NP': 'गुडेको दूरी किलोमिटरमा सही लेख्नुहोस्',
  },
  inspectionInvalid: {
    'zh-CN': '请选择正确的车检年月', 'en-US': 'Select a valid inspection month', 'ja-JP': '正しい車検の年月を選択してください', 'vi-VN': 'Vui lòng chọn tháng đăng kiểm hợp lệ',
    'zh-TW': '請選擇正確的車檢年月', 'ko-KR': '올바른 검사 연월을 선택해 주세요', 'ne-NP': 'शाकेनको सही महिना छान्नुहोस्',
  },
  priceRequired: {
    'zh-CN': '请填写售价或预算', 'en-US': 'Enter an asking price or budget', 'ja-JP': '販売価格または予算を入力してください', 'vi-VN': 'Vui lòng nhập giá bán hoặc ngân sách',
    'zh-TW': '請輸入售價或預算', 'ko-KR': '판매 가격 또는 예산을 입력해 주세요', 'ne-NP': 'बिक्री मूल्य वा बजेट लेख्नुहोस्',
  },
  regionRequired: {
    'zh-CN': '请选择车辆所在地区', 'en-US': 'Select the vehicle location', 'ja-JP': '車両所在地を選択してください', 'vi-VN': 'Vui lòng chọn nơi để xe',
    'zh-TW': '請選擇車輛所在地', 'ko-KR': '차량 소재지를 선택해 주세요', 'ne-NP': 'गाडी भएको ठाउँ छान्नुहोस्',
  },
  brand: {
    'zh-CN': '品牌', 'en-US': 'Make', 'ja-JP': 'メーカー', 'vi-VN': 'Hãng xe',
    'zh-TW': '廠牌', 'ko-KR': '제조사', 'ne-NP': 'कम्पनी',
  },
  model: {
    'zh-CN': '车型', 'en-US': 'Model', 'ja-JP': '車種', 'vi-VN': 'Dòng xe',
    'zh-TW': '車型', 'ko-KR': '차종', 'ne-NP': 'मोडेल',
  },
})
