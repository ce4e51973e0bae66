import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('composePage', {
  placeLabel: {
    'zh-CN': '地区', 'en-US': 'Area', 'ja-JP': '地域', 'vi-VN': 'Địa phương',
    'zh-TW': '地區', 'ko-KR': '지역', 'ne-NP': 'ठाउँ',
  },
  chooseArea: {
    'zh-CN': '选择地区', 'en-US': 'Choose an area', 'ja-JP': '地域を選択', 'vi-VN': 'Chọn địa phương',
    'zh-TW': '選擇地區', 'ko-KR': '지역 선택', 'ne-NP': 'ठाउँ छान्नुहोस्',
  },
  chooseAreaPlaceholder: {
    'zh-CN': '请选择地区', 'en-US': 'Choose an area', 'ja-JP': '地域を選択してください', 'vi-VN': 'Vui lòng chọn địa phương',
    'zh-TW': '請選擇地區', 'ko-KR': '지역을 선택해 주세요', 'ne-NP': 'ठाउँ छान्नुहोस्',
  },
  locationRegionStep: {
    'zh-CN': '大区', 'en-US': 'Region', 'ja-JP': 'エリア', 'vi-VN': 'Khu vực',
    'zh-TW': '地區', 'ko-KR': '권역', 'ne-NP': 'क्षेत्र',
  },
  locationPrefectureStep: {
    'zh-CN': '都道府县', 'en-US': 'Prefecture', 'ja-JP': '都道府県', 'vi-VN': 'Tỉnh',
    'zh-TW': '都道府縣', 'ko-KR': '도도부현', 'ne-NP': 'प्रिफेक्चर',
  },
  locationMunicipalityStep: {
    'zh-CN': '市区町村', 'en-US': 'Municipality', 'ja-JP': '市区町村', 'vi-VN': 'Thành phố, quận',
    'zh-TW': '市區町村', 'ko-KR': '시구정촌', 'ne-NP': 'नगर',
  },
  locationNone: {
    'zh-CN': '不选择地区', 'en-US': 'No area', 'ja-JP': '地域を指定しない', 'vi-VN': 'Không chọn địa phương',
    'zh-TW': '不選擇地區', 'ko-KR': '지역 선택 안 함', 'ne-NP': 'ठाउँ नछान्ने',
  },
  locationNoneHint: {
    'zh-CN': '按全国帖子发布', 'en-US': 'Posted nationwide', 'ja-JP': '全国向けに投稿します', 'vi-VN': 'Đăng cho toàn quốc',
    'zh-TW': '以全國貼文發布', 'ko-KR': '전국 글로 게시합니다', 'ne-NP': 'देशभरका लागि पोस्ट हुन्छ',
  },
  locationRegionOnly: {
    'zh-CN': '仅到大区', 'en-US': 'Region only', 'ja-JP': 'エリアまで', 'vi-VN': 'Chỉ khu vực',
    'zh-TW': '只選到地區', 'ko-KR': '권역까지만', 'ne-NP': 'क्षेत्र मात्र',
  },
  locationRegionOnlyHint: {
    'zh-CN': '不选择都道府县', 'en-US': 'No prefecture', 'ja-JP': '都道府県を指定しません', 'vi-VN': 'Không chọn tỉnh',
    'zh-TW': '不選擇都道府縣', 'ko-KR': '도도부현을 선택하지 않습니다', 'ne-NP': 'प्रिफेक्चर छानिँदैन',
  },
  locationPrefectureOnly: {
    'zh-CN': '仅到都道府县', 'en-US': 'Prefecture only', 'ja-JP': '都道府県まで', 'vi-VN': 'Chỉ tỉnh',
    'zh-TW': '只選到都道府縣', 'ko-KR': '도도부현까지만', 'ne-NP': 'प्रिफेक्चर मात्र',
  },
  locationPrefectureOnlyHint: {
    'zh-CN': '不公开市区町村', 'en-US': 'Your municipality isn’t shown', 'ja-JP': '市区町村は公開しません', 'vi-VN': 'Không hiển thị thành phố, quận',
    'zh-TW': '不公開市區町村', 'ko-KR': '시구정촌을 공개하지 않습니다', 'ne-NP': 'नगर देखाइँदैन',
  },
  locationMunicipalityEmpty: {
    'zh-CN': '暂无可选市区町村，可仅选择到都道府县', 'en-US': 'No municipalities are listed. You can choose the prefecture only.', 'ja-JP': '選べる市区町村がありません。都道府県までで投稿できます', 'vi-VN': 'Chưa có thành phố, quận để chọn. Bạn có thể chỉ chọn tỉnh.',
    'zh-TW': '目前沒有可選的市區町村，可只選到都道府縣', 'ko-KR': '선택할 수 있는 시구정촌이 없습니다. 도도부현까지만 선택할 수 있습니다', 'ne-NP': 'छान्न मिल्ने नगर छैन। प्रिफेक्चर मात्र छान्न सक्नुहुन्छ।',
  },
})
