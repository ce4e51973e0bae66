import { defineTexts } from '@/i18n/defineTexts'

/** What buyers and sellers of cars should know. */
export default defineTexts('vehicle', {
  transactionNotice: {
    'zh-CN': '车辆交易须知', 'en-US': 'Vehicle transaction notice', 'ja-JP': '車両取引の注意事項', 'vi-VN': 'Lưu ý khi mua bán xe',
    'zh-TW': '車輛交易須知', 'ko-KR': '차량 거래 유의 사항', 'ne-NP': 'गाडी किनबेचबारे सूचना',
  },
  personalDisclaimer: {
    'zh-CN': '本帖由个人发布。请核实车况、车检、价格和过户手续，并在交易前以书面形式约定双方责任。平台仅展示信息，交易纠纷由买卖双方依法处理。', 'en-US': 'Posted by a private individual. Verify the vehicle, inspection, price and ownership transfer, and agree responsibilities in writing before trading. The platform displays listings; buyers and sellers handle disputes under applicable law.', 'ja-JP': '個人による投稿です。車両の状態、車検、価格、名義変更の手続きを確認し、取引前に双方の責任を書面で取り決めてください。プラットフォームは情報を掲載し、取引に関する紛争は売主・買主が法令に従い対応します。', 'vi-VN': 'Tin do cá nhân đăng. Vui lòng kiểm tra tình trạng xe, đăng kiểm, giá và thủ tục sang tên, đồng thời thỏa thuận trách nhiệm bằng văn bản trước khi giao dịch. Nền tảng chỉ hiển thị tin; tranh chấp do bên mua và bên bán giải quyết theo pháp luật.',
    'zh-TW': '本貼文由個人刊登。請確認車況、車檢、價格和過戶手續，並在交易前以書面約定雙方責任。平台僅刊載資訊，交易糾紛由買賣雙方依法處理。', 'ko-KR': '개인이 올린 글입니다. 차량 상태, 검사, 가격, 명의 이전 절차를 확인하고 거래 전에 양측의 책임을 서면으로 정해 주세요. 플랫폼은 정보를 게시하며, 거래 분쟁은 판매자와 구매자가 법령에 따라 처리합니다.', 'ne-NP': 'यो पोस्ट व्यक्तिले राखेको हो। कारोबारअघि गाडीको अवस्था, शाकेन, मूल्य र नामसारी जाँच्नुहोस् र दुवै पक्षको जिम्मेवारी लिखित रूपमा तय गर्नुहोस्। प्लेटफर्मले सूचना मात्र देखाउँछ; विवाद किन्ने र बेच्नेले कानुनअनुसार मिलाउनुपर्छ।',
  },
  dealerDisclaimer: {
    'zh-CN': '该车商已通过平台审核并签订合作协议。车辆说明、售后服务和保修范围以你与车商的具体合同为准。认证并不代表所有车辆都没有问题。', 'en-US': 'This dealer has passed platform review and signed a cooperation agreement. Vehicle details, after-sales support and coverage follow your specific agreement with the dealer. Certification does not mean every vehicle is fault-free.', 'ja-JP': 'この販売店はプラットフォームの審査を受け、提携契約を締結しています。車両説明、アフターサービス、保証範囲は販売店との個別契約に従います。認定はすべての車両に不具合がないことを意味しません。', 'vi-VN': 'Đại lý này đã được nền tảng xét duyệt và ký thỏa thuận hợp tác. Thông tin xe, hậu mãi và phạm vi bảo hành theo hợp đồng riêng của bạn với đại lý. Chứng nhận không có nghĩa là mọi xe đều không có lỗi.',
    'zh-TW': '該車商已通過平台審核並簽訂合作協議。車輛說明、售後服務和保固範圍以你與車商的個別合約為準。認證並不代表所有車輛都沒有問題。', 'ko-KR': '이 딜러는 플랫폼 심사를 통과하고 제휴 계약을 맺었습니다. 차량 설명, 사후 서비스, 보증 범위는 딜러와의 개별 계약을 따릅니다. 인증이 모든 차량에 결함이 없음을 뜻하지는 않습니다.', 'ne-NP': 'यो विक्रेताले प्लेटफर्मको जाँच पार गरी सहकार्य सम्झौता गरेको छ। गाडीको विवरण, बिक्रीपछिको सेवा र वारेन्टी तपाईं र विक्रेताबीचको सम्झौताअनुसार हुन्छ। प्रमाणित हुनुको अर्थ सबै गाडी दोषरहित छन् भन्ने होइन।',
  },
  dealerCoverageTitle: {
    'zh-CN': '车商保障内容', 'en-US': 'Dealer coverage', 'ja-JP': '販売店の保証内容', 'vi-VN': 'Bảo hành của đại lý',
    'zh-TW': '車商保固內容', 'ko-KR': '딜러 보증 내용', 'ne-NP': 'विक्रेताको वारेन्टी',
  },
  dealerGuaranteeSummary: {
    'zh-CN': '交易前请确认车商书面承诺的保修范围、期限和售后责任。', 'en-US': 'Confirm the dealer’s written coverage, duration and after-sales responsibilities before trading.', 'ja-JP': '取引前に販売店の書面による保証範囲、期間、アフターサービスの責任を確認してください。', 'vi-VN': 'Vui lòng xác nhận bằng văn bản phạm vi, thời hạn bảo hành và trách nhiệm hậu mãi của đại lý trước khi giao dịch.',
    'zh-TW': '交易前請確認車商書面承諾的保固範圍、期限和售後責任。', 'ko-KR': '거래 전에 딜러의 서면 보증 범위, 기간, 사후 서비스 책임을 확인해 주세요.', 'ne-NP': 'कारोबारअघि विक्रेताको लिखित वारेन्टी, अवधि र बिक्रीपछिको जिम्मेवारी पक्का गर्नुहोस्।',
  },
  readNotice: {
    'zh-CN': '我已阅读车辆交易须知', 'en-US': 'I have read the vehicle transaction notice', 'ja-JP': '車両取引の注意事項を読みました', 'vi-VN': 'Tôi đã đọc lưu ý khi mua bán xe',
    'zh-TW': '我已閱讀車輛交易須知', 'ko-KR': '차량 거래 유의 사항을 읽었습니다', 'ne-NP': 'मैले गाडी किनबेचबारे सूचना पढेँ',
  },
  noticeRequired: {
    'zh-CN': '请先阅读并确认车辆交易须知', 'en-US': 'Please read and acknowledge the vehicle transaction notice', 'ja-JP': '車両取引の注意事項を読み、確認してください', 'vi-VN': 'Vui lòng đọc và xác nhận lưu ý khi mua bán xe',
    'zh-TW': '請閱讀並確認車輛交易須知', 'ko-KR': '차량 거래 유의 사항을 읽고 확인해 주세요', 'ne-NP': 'गाडी किनबेचबारे सूचना पढेर स्वीकार गर्नुहोस्',
  },
})
