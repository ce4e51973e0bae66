import { defineTexts } from '@/i18n/defineTexts'

/** Identity documents that wait for review. */
export default defineTexts('managementPage', {
  pendingDocuments: {
    'zh-CN': '待审核的证件', 'en-US': 'Documents to review', 'ja-JP': '審査待ちの本人確認書類', 'vi-VN': 'Giấy tờ chờ duyệt',
    'zh-TW': '待審核的證件', 'ko-KR': '심사 대기 중인 신분증', 'ne-NP': 'जाँच बाँकी कागजात',
  },
  pendingDocumentCount: {
    'zh-CN': '{count} 件', 'en-US': '{count}', 'ja-JP': '{count}件', 'vi-VN': '{count}',
    'zh-TW': '{count} 件', 'ko-KR': '{count}건', 'ne-NP': '{count} वटा',
  },
  documentSecurityNote: {
    'zh-CN': '仅管理员可见', 'en-US': 'Administrators only', 'ja-JP': '管理者のみ閲覧可能', 'vi-VN': 'Chỉ ban quản trị xem được',
    'zh-TW': '僅管理員可見', 'ko-KR': '관리자만 열람 가능', 'ne-NP': 'एडमिनले मात्र हेर्न मिल्ने',
  },
  noPendingDocuments: {
    'zh-CN': '暂无待审核的证件', 'en-US': 'No documents are waiting', 'ja-JP': '審査待ちの書類はありません', 'vi-VN': 'Không có giấy tờ chờ duyệt',
    'zh-TW': '沒有待審核的證件', 'ko-KR': '심사 대기 중인 서류가 없습니다', 'ne-NP': 'जाँच बाँकी कागजात छैन',
  },
  pendingDocumentLoadFailed: {
    'zh-CN': '证件加载失败，请稍后重试', 'en-US': 'Couldn’t load the documents. Please try again later', 'ja-JP': '本人確認書類の読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể tải giấy tờ. Vui lòng thử lại sau',
    'zh-TW': '證件載入失敗，請稍後再試', 'ko-KR': '신분증 불러오기에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कागजात लोड गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  documentTypeIdCard: {
    'zh-CN': '个人编号卡', 'en-US': 'My Number card', 'ja-JP': 'マイナンバーカード', 'vi-VN': 'Thẻ My Number',
    'zh-TW': '個人編號卡', 'ko-KR': '마이넘버 카드', 'ne-NP': 'माई नम्बर कार्ड',
  },
  documentTypeResidenceCard: {
    'zh-CN': '在留卡', 'en-US': 'Residence card', 'ja-JP': '在留カード', 'vi-VN': 'Thẻ cư trú',
    'zh-TW': '在留卡', 'ko-KR': '재류카드', 'ne-NP': 'रेसिडेन्स कार्ड',
  },
  documentTypePassport: {
    'zh-CN': '护照', 'en-US': 'Passport', 'ja-JP': 'パスポート', 'vi-VN': 'Hộ chiếu',
    'zh-TW': '護照', 'ko-KR': '여권', 'ne-NP': 'पासपोर्ट',
  },
  documentTypeDriverLicense: {
    'zh-CN': '驾照', 'en-US': 'Driver’s license', 'ja-JP': '運転免許証', 'vi-VN': 'Bằng lái xe',
    'zh-TW': '駕照', 'ko-KR': '운전면허증', 'ne-NP': 'ड्राइभिङ लाइसेन्स',
  },
  documentTypeOther: {
    'zh-CN': '其他证件', 'en-US': 'Other document', 'ja-JP': 'その他の書類', 'vi-VN': 'Giấy tờ khác',
    'zh-TW': '其他證件', 'ko-KR': '기타 서류', 'ne-NP': 'अन्य कागजात',
  },
  confirmDocumentApproveTitle: {
    'zh-CN': '确认证件审核', 'en-US': 'Review document', 'ja-JP': '書類審査の確認', 'vi-VN': 'Xác nhận duyệt giấy tờ',
    'zh-TW': '確認證件審核', 'ko-KR': '서류 심사 확인', 'ne-NP': 'कागजात जाँचको पुष्टि',
  },
  confirmDocumentApproveContent: {
    'zh-CN': '确定通过这份证件吗？', 'en-US': 'Approve this identity document?', 'ja-JP': 'この本人確認書類を承認しますか？', 'vi-VN': 'Duyệt giấy tờ tùy thân này?',
    'zh-TW': '確定通過這份證件嗎？', 'ko-KR': '이 신분증을 승인하시겠습니까?', 'ne-NP': 'यो परिचयपत्र स्वीकृत गर्ने?',
  },
  rejectDocumentTitle: {
    'zh-CN': '拒绝证件', 'en-US': 'Reject document', 'ja-JP': '本人確認書類を却下', 'vi-VN': 'Từ chối giấy tờ',
    'zh-TW': '拒絕證件', 'ko-KR': '신분증 반려', 'ne-NP': 'कागजात अस्वीकृत गर्ने',
  },
  documentRejectReasonLabel: {
    'zh-CN': '拒绝理由（选填）：', 'en-US': 'Reason (optional):', 'ja-JP': '却下理由（任意）：', 'vi-VN': 'Lý do (không bắt buộc):',
    'zh-TW': '拒絕理由（選填）：', 'ko-KR': '반려 사유(선택):', 'ne-NP': 'कारण (ऐच्छिक):',
  },
  documentRejectReasonPlaceholder: {
    'zh-CN': '如有需要，请填写通知用户的理由', 'en-US': 'Tell the user why, if needed', 'ja-JP': '必要に応じてユーザーに通知する理由を入力してください', 'vi-VN': 'Nhập lý do để báo cho người dùng nếu cần',
    'zh-TW': '如有需要，請填寫通知使用者的理由', 'ko-KR': '필요하면 사용자에게 알릴 사유를 입력해 주세요', 'ne-NP': 'आवश्यक भए प्रयोगकर्तालाई बताउने कारण लेख्नुहोस्',
  },
  confirmDocumentReject: {
    'zh-CN': '确认拒绝', 'en-US': 'Reject', 'ja-JP': '却下を確定', 'vi-VN': 'Từ chối',
    'zh-TW': '確認拒絕', 'ko-KR': '반려 확정', 'ne-NP': 'अस्वीकृत गर्नुहोस्',
  },
  documentApproved: {
    'zh-CN': '证件已通过', 'en-US': 'Document approved', 'ja-JP': '書類を承認しました', 'vi-VN': 'Đã duyệt giấy tờ',
    'zh-TW': '證件已通過', 'ko-KR': '서류를 승인했습니다', 'ne-NP': 'कागजात स्वीकृत भयो',
  },
  documentRejected: {
    'zh-CN': '证件已拒绝', 'en-US': 'Document rejected', 'ja-JP': '書類を却下しました', 'vi-VN': 'Đã từ chối giấy tờ',
    'zh-TW': '證件已拒絕', 'ko-KR': '서류를 반려했습니다', 'ne-NP': 'कागजात अस्वीकृत भयो',
  },
  documentReviewFailed: {
    'zh-CN': '证件审核失败', 'en-US': 'Couldn’t review the document', 'ja-JP': '書類審査に失敗しました', 'vi-VN': 'Không thể duyệt giấy tờ',
    'zh-TW': '證件審核失敗', 'ko-KR': '서류 심사에 실패했습니다', 'ne-NP': 'कागजात जाँच गर्न सकिएन',
  },
})
