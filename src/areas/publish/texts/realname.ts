import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('forumRealname', {
  notice: {
    'zh-CN': '该板块仅限已实名用户发布', 'en-US': 'Identity verification is required to post in this board', 'ja-JP': 'この板への投稿には本人確認が必要です', 'vi-VN': 'Cần xác minh danh tính để đăng bài trong bảng này',
    'zh-TW': '這個看板僅限已實名認證的使用者發布', 'ko-KR': '이 게시판에 글을 쓰려면 본인 인증이 필요합니다', 'ne-NP': 'यो बोर्डमा पोस्ट गर्न पहिचान प्रमाणित हुनुपर्छ',
  },
  title: {
    'zh-CN': '发布前请完成实名认证', 'en-US': 'Verify your identity before posting', 'ja-JP': '投稿前に本人確認を完了してください', 'vi-VN': 'Vui lòng xác minh danh tính trước khi đăng',
    'zh-TW': '發布前請完成實名認證', 'ko-KR': '게시하기 전에 본인 인증을 완료해 주세요', 'ne-NP': 'पोस्ट गर्नुअघि पहिचान प्रमाणित गर्नुहोस्',
  },
  content: {
    'zh-CN': '该板块只允许已实名用户发帖。请前往证件夹上传有效证件，审核通过后再发布。', 'en-US': 'Only identity-verified users can post on this board. Upload a valid document under “ID documents” and try again after approval.', 'ja-JP': 'この掲示板に投稿できるのは、本人確認が済んだ方だけです。「本人確認書類」から書類を提出し、承認されてからもう一度投稿してください。', 'vi-VN': 'Chỉ người dùng đã xác minh danh tính mới có thể đăng trong bảng này. Hãy tải giấy tờ hợp lệ lên Ví giấy tờ và thử lại sau khi được duyệt.',
    'zh-TW': '這個看板只允許已實名認證的使用者發文。請前往證件夾上傳有效證件，審核通過後再發布。', 'ko-KR': '이 게시판에는 본인 인증을 마친 사용자만 글을 쓸 수 있습니다. ‘신분증’ 페이지에서 유효한 신분증을 제출하고, 승인된 뒤 다시 게시해 주세요.', 'ne-NP': 'यो बोर्डमा पहिचान प्रमाणित भएका प्रयोगकर्ताले मात्र पोस्ट गर्न सक्छन्। “परिचयका कागजात” मा मान्य परिचयपत्र अपलोड गर्नुहोस् र स्वीकृत भएपछि फेरि पोस्ट गर्नुहोस्।',
  },
  confirm: {
    'zh-CN': '去证件夹', 'en-US': 'Open ID documents', 'ja-JP': '本人確認書類へ', 'vi-VN': 'Mở Ví giấy tờ',
    'zh-TW': '前往證件夾', 'ko-KR': '신분증 제출하기', 'ne-NP': 'परिचयपत्र राख्नुहोस्',
  },
  cancel: {
    'zh-CN': '暂不发布', 'en-US': 'Not now', 'ja-JP': '後で行う', 'vi-VN': 'Để sau',
    'zh-TW': '暫不發布', 'ko-KR': '나중에', 'ne-NP': 'अहिले होइन',
  },
})
