import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('feedbackPage', {
  reportTitle: {
    'zh-CN': '举报', 'en-US': 'Report', 'ja-JP': '通報', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉', 'ko-KR': '신고', 'ne-NP': 'रिपोर्ट',
  },
  feedbackTitle: {
    'zh-CN': '意见反馈', 'en-US': 'Feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Phản hồi',
    'zh-TW': '意見回饋', 'ko-KR': '의견 보내기', 'ne-NP': 'सुझाव',
  },
  reportReasonTitle: {
    'zh-CN': '举报理由（单选）', 'en-US': 'Reason (choose one)', 'ja-JP': '通報の理由（1つ選択）', 'vi-VN': 'Lý do báo cáo (chọn một)',
    'zh-TW': '檢舉理由（單選）', 'ko-KR': '신고 사유 (하나만 선택)', 'ne-NP': 'रिपोर्टको कारण (एउटा छान्नुहोस्)',
  },
  reportReasonAd: {
    'zh-CN': '广告或垃圾信息', 'en-US': 'Advertising or spam', 'ja-JP': '広告・スパム', 'vi-VN': 'Quảng cáo hoặc tin rác',
    'zh-TW': '廣告或垃圾訊息', 'ko-KR': '광고 또는 스팸', 'ne-NP': 'विज्ञापन वा स्प्याम',
  },
  reportReasonViolation: {
    'zh-CN': '违规内容', 'en-US': 'Content that breaks the rules', 'ja-JP': '違反コンテンツ', 'vi-VN': 'Nội dung vi phạm',
    'zh-TW': '違規內容', 'ko-KR': '규정 위반 콘텐츠', 'ne-NP': 'नियमविपरीत सामग्री',
  },
  reportReasonSpam: {
    'zh-CN': '恶意刷屏', 'en-US': 'Flooding', 'ja-JP': '荒らし投稿', 'vi-VN': 'Đăng bài tràn lan, quấy phá',
    'zh-TW': '惡意洗版', 'ko-KR': '도배', 'ne-NP': 'जथाभाबी धेरै पोस्ट',
  },
  reportReasonAttack: {
    'zh-CN': '人身攻击或骚扰', 'en-US': 'Personal attack or harassment', 'ja-JP': '誹謗中傷・嫌がらせ', 'vi-VN': 'Công kích hoặc quấy rối',
    'zh-TW': '人身攻擊或騷擾', 'ko-KR': '인신공격 또는 괴롭힘', 'ne-NP': 'व्यक्तिगत आक्षेप वा दुर्व्यवहार',
  },
  reportReasonDuplicate: {
    'zh-CN': '重复发帖', 'en-US': 'Duplicate post', 'ja-JP': '重複投稿', 'vi-VN': 'Bài viết trùng lặp',
    'zh-TW': '重複發文', 'ko-KR': '중복 게시글', 'ne-NP': 'दोहोरिएको पोस्ट',
  },
  reportReasonScam: {
    'zh-CN': '涉嫌诈骗', 'en-US': 'Scam or fraud', 'ja-JP': '詐欺の疑い', 'vi-VN': 'Có dấu hiệu lừa đảo',
    'zh-TW': '涉嫌詐騙', 'ko-KR': '사기 의심', 'ne-NP': 'ठगीको आशङ्का',
  },
  reportReasonHousing: {
    'zh-CN': '虚假房源', 'en-US': 'False housing listing', 'ja-JP': '虚偽の物件情報', 'vi-VN': 'Tin nhà ở sai sự thật',
    'zh-TW': '不實房屋資訊', 'ko-KR': '허위 매물', 'ne-NP': 'झुटो घर/कोठाको सूचना',
  },
  reportReasonJob: {
    'zh-CN': '虚假或违法招聘', 'en-US': 'False or illegal job offer', 'ja-JP': '虚偽・違法な求人', 'vi-VN': 'Tin tuyển dụng giả hoặc trái phép',
    'zh-TW': '不實或違法徵才', 'ko-KR': '허위 또는 불법 구인', 'ne-NP': 'झुटो वा गैरकानुनी जागिरको सूचना',
  },
  reportReasonPrivacy: {
    'zh-CN': '泄露个人隐私', 'en-US': 'Privacy violation', 'ja-JP': 'プライバシーの侵害', 'vi-VN': 'Xâm phạm quyền riêng tư',
    'zh-TW': '洩露個人隱私', 'ko-KR': '개인정보 침해', 'ne-NP': 'गोपनीयताको उल्लङ्घन',
  },
  reportReasonOther: {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  descriptionTitle: {
    'zh-CN': '问题说明', 'en-US': 'Description', 'ja-JP': '詳しい内容', 'vi-VN': 'Mô tả vấn đề',
    'zh-TW': '問題說明', 'ko-KR': '상세 내용', 'ne-NP': 'समस्याको विवरण',
  },
  reportDescriptionPlaceholder: {
    'zh-CN': '请填写举报理由详情', 'en-US': 'Tell us what happened', 'ja-JP': '内容を詳しく入力してください', 'vi-VN': 'Vui lòng mô tả chi tiết',
    'zh-TW': '請填寫檢舉理由的詳細內容', 'ko-KR': '내용을 자세히 적어 주세요', 'ne-NP': 'के भयो, विस्तारमा लेख्नुहोस्',
  },
  feedbackDescriptionPlaceholder: {
    'zh-CN': '请详细描述问题或建议...', 'en-US': 'Describe the problem or your idea...', 'ja-JP': '問題やご意見を詳しく入力してください...', 'vi-VN': 'Vui lòng mô tả vấn đề hoặc đề xuất của bạn...',
    'zh-TW': '請詳細描述問題或建議...', 'ko-KR': '문제나 제안을 자세히 적어 주세요...', 'ne-NP': 'समस्या वा सुझाव विस्तारमा लेख्नुहोस्...',
  },
  uploadTitle: {
    'zh-CN': '上传图片', 'en-US': 'Photos', 'ja-JP': '画像を添付', 'vi-VN': 'Đính kèm ảnh',
    'zh-TW': '上傳圖片', 'ko-KR': '사진 첨부', 'ne-NP': 'फोटो राख्नुहोस्',
  },
  submit: {
    'zh-CN': '提交', 'en-US': 'Send', 'ja-JP': '送信', 'vi-VN': 'Gửi',
    'zh-TW': '送出', 'ko-KR': '보내기', 'ne-NP': 'पठाउनुहोस्',
  },
  descriptionRequired: {
    'zh-CN': '请填写问题说明', 'en-US': 'Please enter a description', 'ja-JP': '詳しい内容を入力してください', 'vi-VN': 'Vui lòng nhập mô tả',
    'zh-TW': '請填寫問題說明', 'ko-KR': '상세 내용을 입력해 주세요', 'ne-NP': 'विवरण लेख्नुहोस्',
  },
  reportReasonRequired: {
    'zh-CN': '请选择举报理由', 'en-US': 'Please choose a reason', 'ja-JP': '通報の理由を選んでください', 'vi-VN': 'Vui lòng chọn lý do báo cáo',
    'zh-TW': '請選擇檢舉理由', 'ko-KR': '신고 사유를 선택해 주세요', 'ne-NP': 'रिपोर्टको कारण छान्नुहोस्',
  },
  reportTargetMissing: {
    'zh-CN': '找不到举报对象', 'en-US': 'There is nothing to report', 'ja-JP': '通報の対象が見つかりません', 'vi-VN': 'Không tìm thấy nội dung cần báo cáo',
    'zh-TW': '找不到檢舉對象', 'ko-KR': '신고 대상을 찾을 수 없습니다', 'ne-NP': 'रिपोर्ट गर्ने सामग्री भेटिएन',
  },
  reportSubmitSuccess: {
    'zh-CN': '提交成功', 'en-US': 'Sent. Thank you', 'ja-JP': '送信しました', 'vi-VN': 'Đã gửi. Cảm ơn bạn',
    'zh-TW': '已送出', 'ko-KR': '접수되었습니다', 'ne-NP': 'पठाइयो। धन्यवाद',
  },
  reportSubmitFailed: {
    'zh-CN': '举报提交失败', 'en-US': 'Couldn’t send the report', 'ja-JP': '通報を送信できませんでした', 'vi-VN': 'Không gửi được báo cáo',
    'zh-TW': '檢舉送出失敗', 'ko-KR': '신고를 보내지 못했습니다', 'ne-NP': 'रिपोर्ट पठाउन सकिएन',
  },
  feedbackSubmitFailed: {
    'zh-CN': '反馈提交失败', 'en-US': 'Couldn’t send the feedback', 'ja-JP': 'フィードバックを送信できませんでした', 'vi-VN': 'Không gửi được phản hồi',
    'zh-TW': '意見送出失敗', 'ko-KR': '의견을 보내지 못했습니다', 'ne-NP': 'सुझाव पठाउन सकिएन',
  },
})
