import { defineTexts } from '@/i18n/defineTexts'

/** What only the workbench says of reports. */
export default defineTexts('forumMod', {
  reportsTitle: {
    'zh-CN': '举报处理', 'en-US': 'Reports', 'ja-JP': '通報対応', 'vi-VN': 'Xử lý báo cáo',
    'zh-TW': '檢舉處理', 'ko-KR': '신고 처리', 'ne-NP': 'रिपोर्टहरू',
  },
  emptyPending: {
    'zh-CN': '暂无未处理举报', 'en-US': 'No open reports', 'ja-JP': '未対応の通報はありません', 'vi-VN': 'Không có báo cáo chờ xử lý',
    'zh-TW': '目前沒有未處理的檢舉', 'ko-KR': '미처리 신고가 없습니다', 'ne-NP': 'टुङ्ग्याउन बाँकी रिपोर्ट छैन',
  },
  emptyProcessed: {
    'zh-CN': '暂无已处理举报', 'en-US': 'No handled reports', 'ja-JP': '対応済みの通報はありません', 'vi-VN': 'Chưa có báo cáo nào được xử lý',
    'zh-TW': '目前沒有已處理的檢舉', 'ko-KR': '처리한 신고가 없습니다', 'ne-NP': 'टुङ्गिएको रिपोर्ट छैन',
  },
  emptyRejected: {
    'zh-CN': '暂无已驳回举报', 'en-US': 'No dismissed reports', 'ja-JP': '却下した通報はありません', 'vi-VN': 'Chưa có báo cáo nào bị bác bỏ',
    'zh-TW': '目前沒有已駁回的檢舉', 'ko-KR': '기각한 신고가 없습니다', 'ne-NP': 'खारेज गरिएको रिपोर्ट छैन',
  },
  reasonSpam: {
    'zh-CN': '垃圾信息', 'en-US': 'Spam', 'ja-JP': 'スパム', 'vi-VN': 'Tin rác',
    'zh-TW': '垃圾訊息', 'ko-KR': '스팸', 'ne-NP': 'स्प्याम',
  },
  reasonViolation: {
    'zh-CN': '违规内容', 'en-US': 'Breaks the rules', 'ja-JP': '違反コンテンツ', 'vi-VN': 'Nội dung vi phạm',
    'zh-TW': '違規內容', 'ko-KR': '규정 위반 콘텐츠', 'ne-NP': 'नियमविपरीत सामग्री',
  },
  reasonAbuse: {
    'zh-CN': '骚扰攻击', 'en-US': 'Attack or harassment', 'ja-JP': '誹謗中傷・嫌がらせ', 'vi-VN': 'Công kích hoặc quấy rối',
    'zh-TW': '騷擾攻擊', 'ko-KR': '인신공격 또는 괴롭힘', 'ne-NP': 'आक्षेप वा दुर्व्यवहार',
  },
  reasonAdult: {
    'zh-CN': '不适当内容', 'en-US': 'Inappropriate content', 'ja-JP': '不適切な内容', 'vi-VN': 'Nội dung không phù hợp',
    'zh-TW': '不當內容', 'ko-KR': '부적절한 콘텐츠', 'ne-NP': 'अनुचित सामग्री',
  },
  reasonFake: {
    'zh-CN': '虚假信息', 'en-US': 'False information', 'ja-JP': '虚偽の情報', 'vi-VN': 'Thông tin sai sự thật',
    'zh-TW': '不實資訊', 'ko-KR': '허위 정보', 'ne-NP': 'झुटो जानकारी',
  },
  reasonDuplicate: {
    'zh-CN': '重复发帖', 'en-US': 'Duplicate post', 'ja-JP': '重複投稿', 'vi-VN': 'Bài viết trùng lặp',
    'zh-TW': '重複發文', 'ko-KR': '중복 게시글', 'ne-NP': 'दोहोरिएको पोस्ट',
  },
  reasonScam: {
    'zh-CN': '疑似诈骗', 'en-US': 'Suspected scam', 'ja-JP': '詐欺の疑い', 'vi-VN': 'Có dấu hiệu lừa đảo',
    'zh-TW': '疑似詐騙', 'ko-KR': '사기 의심', 'ne-NP': 'ठगीको आशङ्का',
  },
  reasonHousing: {
    'zh-CN': '虚假房源', 'en-US': 'False housing listing', 'ja-JP': '虚偽の物件情報', 'vi-VN': 'Tin nhà ở sai sự thật',
    'zh-TW': '不實房屋資訊', 'ko-KR': '허위 매물', 'ne-NP': 'झुटो घर/कोठाको सूचना',
  },
  reasonJob: {
    'zh-CN': '虚假招聘', 'en-US': 'False job offer', 'ja-JP': '虚偽の求人', 'vi-VN': 'Tin tuyển dụng giả',
    'zh-TW': '不實徵才', 'ko-KR': '허위 구인', 'ne-NP': 'झुटो जागिरको सूचना',
  },
  reasonPrivacy: {
    'zh-CN': '泄露个人信息', 'en-US': 'Personal data exposed', 'ja-JP': '個人情報の公開', 'vi-VN': 'Lộ thông tin cá nhân',
    'zh-TW': '洩露個人資料', 'ko-KR': '개인정보 노출', 'ne-NP': 'व्यक्तिगत जानकारी खुलासा',
  },
  reasonCopyright: {
    'zh-CN': '侵犯版权', 'en-US': 'Copyright infringement', 'ja-JP': '著作権の侵害', 'vi-VN': 'Vi phạm bản quyền',
    'zh-TW': '侵犯著作權', 'ko-KR': '저작권 침해', 'ne-NP': 'प्रतिलिपि अधिकारको उल्लङ्घन',
  },
  reasonOther: {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  muteInBoard: {
    'zh-CN': '本版禁言', 'en-US': 'Mute in board', 'ja-JP': '掲示板でミュート', 'vi-VN': 'Cấm đăng tại bảng tin',
    'zh-TW': '本看板禁言', 'ko-KR': '게시판 글쓰기 제한', 'ne-NP': 'बोर्डमा म्युट',
  },
  blockInBoard: {
    'zh-CN': '本版拉黑', 'en-US': 'Block in board', 'ja-JP': '掲示板でブロック', 'vi-VN': 'Chặn tại bảng tin',
    'zh-TW': '本看板封鎖', 'ko-KR': '게시판 차단', 'ne-NP': 'बोर्डमा ब्लक',
  },
  blockActionTitle: {
    'zh-CN': '板块拉黑', 'en-US': 'Block in board', 'ja-JP': '掲示板ブロック', 'vi-VN': 'Chặn tại bảng tin',
    'zh-TW': '看板封鎖', 'ko-KR': '게시판 차단', 'ne-NP': 'बोर्डमा ब्लक',
  },
  actIgnored: {
    'zh-CN': '忽略', 'en-US': 'Ignored', 'ja-JP': '対応不要', 'vi-VN': 'Bỏ qua',
    'zh-TW': '忽略', 'ko-KR': '무시', 'ne-NP': 'बेवास्ता गरियो',
  },
  blockDurationLabel: {
    'zh-CN': '拉黑时长：', 'en-US': 'Block for:', 'ja-JP': 'ブロック期間：', 'vi-VN': 'Thời hạn chặn:',
    'zh-TW': '封鎖時間：', 'ko-KR': '차단 기간:', 'ne-NP': 'ब्लक अवधि:',
  },
  muteDeleteWarning: {
    'zh-CN': '执行后将同时删除被举报的帖子或评论，且仅在违规内容所属板块内禁言。', 'en-US': 'This also deletes the reported post or comment. The mute holds only in its board.', 'ja-JP': '実行すると、通報された投稿またはコメントも削除されます。ミュートはその掲示板でのみ有効です。', 'vi-VN': 'Bài viết hoặc bình luận bị báo cáo cũng sẽ bị xóa. Lệnh cấm đăng chỉ áp dụng trong bảng tin đó.',
    'zh-TW': '執行後會同時刪除被檢舉的貼文或留言，且僅在該內容所屬的看板內禁言。', 'ko-KR': '실행하면 신고된 글 또는 댓글도 삭제됩니다. 글쓰기 제한은 해당 게시판에만 적용됩니다.', 'ne-NP': 'रिपोर्ट गरिएको पोस्ट वा कमेन्ट पनि मेटिनेछ। म्युट त्यही बोर्डमा मात्र लागू हुन्छ।',
  },
  blockDeleteWarning: {
    'zh-CN': '执行后将同时删除被举报的帖子或评论，且仅在违规内容所属板块内拉黑。', 'en-US': 'This also deletes the reported post or comment. The block holds only in its board.', 'ja-JP': '実行すると、通報された投稿またはコメントも削除されます。ブロックはその掲示板でのみ有効です。', 'vi-VN': 'Bài viết hoặc bình luận bị báo cáo cũng sẽ bị xóa. Lệnh chặn chỉ áp dụng trong bảng tin đó.',
    'zh-TW': '執行後會同時刪除被檢舉的貼文或留言，且僅在該內容所屬的看板內封鎖。', 'ko-KR': '실행하면 신고된 글 또는 댓글도 삭제됩니다. 차단은 해당 게시판에만 적용됩니다.', 'ne-NP': 'रिपोर्ट गरिएको पोस्ट वा कमेन्ट पनि मेटिनेछ। ब्लक त्यही बोर्डमा मात्र लागू हुन्छ।',
  },
  selectRestrictionDuration: {
    'zh-CN': '请选择限制时长', 'en-US': 'Choose how long it lasts', 'ja-JP': '制限期間を選択してください', 'vi-VN': 'Vui lòng chọn thời hạn',
    'zh-TW': '請選擇限制時間', 'ko-KR': '제한 기간을 선택해 주세요', 'ne-NP': 'अवधि छान्नुहोस्',
  },
  noDirectView: {
    'zh-CN': '该对象无法直接查看', 'en-US': 'This can’t be opened from here', 'ja-JP': 'この対象は直接表示できません', 'vi-VN': 'Không thể mở trực tiếp nội dung này',
    'zh-TW': '無法直接查看這個對象', 'ko-KR': '이 대상은 바로 볼 수 없습니다', 'ne-NP': 'यो यहाँबाट खोल्न मिल्दैन',
  },
  handled: {
    'zh-CN': '处理完成', 'en-US': 'Report handled', 'ja-JP': '対応が完了しました', 'vi-VN': 'Đã xử lý xong',
    'zh-TW': '處理完成', 'ko-KR': '처리했습니다', 'ne-NP': 'रिपोर्ट टुङ्गियो',
  },
})
