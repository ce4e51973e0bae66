import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('vehicle', {
  certifiedDealer: {
    'zh-CN': '认证车商', 'en-US': 'Certified dealer', 'ja-JP': '認定販売店', 'vi-VN': 'Đại lý được chứng nhận',
    'zh-TW': '認證車商', 'ko-KR': '인증 딜러', 'ne-NP': 'प्रमाणित विक्रेता',
  },
  carsIntro: {
    'zh-CN': '按车型、年份、价格和地区找车。车商和个人都可以发布。', 'en-US': 'Find cars by model, year, price and location. Dealers and individuals can post.', 'ja-JP': '車種・年式・価格・地域で車を探せます。販売店も個人も投稿できます。', 'vi-VN': 'Tìm xe theo dòng xe, đời xe, giá và khu vực. Đại lý và cá nhân đều đăng được.',
    'zh-TW': '依車型、年份、價格和地區找車。車商和個人都可以刊登。', 'ko-KR': '차종, 연식, 가격, 지역으로 차를 찾을 수 있습니다. 딜러도 개인도 올릴 수 있습니다.', 'ne-NP': 'मोडेल, वर्ष, मूल्य र ठाउँअनुसार गाडी खोज्नुहोस्। विक्रेता र व्यक्ति दुवैले राख्न सक्छन्।',
  },
})
