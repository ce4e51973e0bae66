import { defineTexts } from '@/i18n/defineTexts'

/** The frame of the management centre. */
export default defineTexts('managementPage', {
  managementCenter: {
    'zh-CN': '管理中心', 'en-US': 'Management center', 'ja-JP': '管理センター', 'vi-VN': 'Trung tâm quản lý',
    'zh-TW': '管理中心', 'ko-KR': '관리 센터', 'ne-NP': 'व्यवस्थापन केन्द्र',
  },
  noPermissionAccessManagement: {
    'zh-CN': '你没有权限访问管理中心', 'en-US': 'You don’t have access to the management center', 'ja-JP': '管理センターにアクセスする権限がありません', 'vi-VN': 'Bạn không có quyền vào trung tâm quản lý',
    'zh-TW': '你沒有權限進入管理中心', 'ko-KR': '관리 센터에 접근할 권한이 없습니다', 'ne-NP': 'तपाईंलाई व्यवस्थापन केन्द्र खोल्ने अनुमति छैन',
  },
  mainTabDocument: {
    'zh-CN': '证件审核', 'en-US': 'Documents', 'ja-JP': '書類審査', 'vi-VN': 'Duyệt giấy tờ',
    'zh-TW': '證件審核', 'ko-KR': '서류 심사', 'ne-NP': 'कागजात जाँच',
  },
  mainTabAudit: {
    'zh-CN': '帖子审核', 'en-US': 'Posts', 'ja-JP': '投稿審査', 'vi-VN': 'Duyệt bài',
    'zh-TW': '貼文審核', 'ko-KR': '게시글 심사', 'ne-NP': 'पोस्ट जाँच',
  },
  mainTabReport: {
    'zh-CN': '举报处理', 'en-US': 'Reports', 'ja-JP': '通報対応', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉處理', 'ko-KR': '신고 처리', 'ne-NP': 'रिपोर्ट',
  },
  mainTabFeedback: {
    'zh-CN': '意见处理', 'en-US': 'Feedback', 'ja-JP': '意見対応', 'vi-VN': 'Phản hồi',
    'zh-TW': '意見處理', 'ko-KR': '의견 처리', 'ne-NP': 'सुझाव',
  },
  mainTabUser: {
    'zh-CN': '用户管理', 'en-US': 'Users', 'ja-JP': 'ユーザー管理', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者管理', 'ko-KR': '사용자 관리', 'ne-NP': 'प्रयोगकर्ता',
  },
  mainTabLog: {
    'zh-CN': '操作日志', 'en-US': 'Log', 'ja-JP': '操作ログ', 'vi-VN': 'Nhật ký',
    'zh-TW': '操作紀錄', 'ko-KR': '작업 기록', 'ne-NP': 'कार्य लग',
  },
  noMoreData: {
    'zh-CN': '没有更多数据了', 'en-US': 'Nothing more to show', 'ja-JP': 'これ以上のデータはありません', 'vi-VN': 'Không còn dữ liệu',
    'zh-TW': '沒有更多資料了', 'ko-KR': '더 이상 데이터가 없습니다', 'ne-NP': 'थप केही छैन',
  },
  defaultBoardJapan: {
    'zh-CN': '日本生活', 'en-US': 'Life in Japan', 'ja-JP': '日本生活', 'vi-VN': 'Cuộc sống ở Nhật',
    'zh-TW': '日本生活', 'ko-KR': '일본 생활', 'ne-NP': 'जापानको जीवन',
  },
  defaultBoardHelp: {
    'zh-CN': '求助互助', 'en-US': 'Advice and help', 'ja-JP': '相談・助け合い', 'vi-VN': 'Hỏi đáp, giúp đỡ',
    'zh-TW': '求助互助', 'ko-KR': '상담·서로 돕기', 'ne-NP': 'सल्लाह र सहयोग',
  },
  defaultBoardSecondhand: {
    'zh-CN': '免费二手', 'en-US': 'Free flea market', 'ja-JP': '無料フリマ', 'vi-VN': 'Đồ cũ miễn phí',
    'zh-TW': '免費二手', 'ko-KR': '무료 나눔', 'ne-NP': 'निःशुल्क पुराना सामान',
  },
  defaultBoardTownsmen: {
    'zh-CN': '同乡会', 'en-US': 'Hometown groups', 'ja-JP': '同郷会', 'vi-VN': 'Hội đồng hương',
    'zh-TW': '同鄉會', 'ko-KR': '고향 모임', 'ne-NP': 'आफ्नै ठाउँका साथी',
  },
  defaultBoardLifeShare: {
    'zh-CN': '生活分享', 'en-US': 'Everyday life', 'ja-JP': '暮らしシェア', 'vi-VN': 'Chia sẻ cuộc sống',
    'zh-TW': '生活分享', 'ko-KR': '생활 이야기', 'ne-NP': 'दैनिक जीवन',
  },
  defaultBoardCityLife: {
    'zh-CN': '都市生活', 'en-US': 'City life', 'ja-JP': '街の暮らし', 'vi-VN': 'Đời sống đô thị',
    'zh-TW': '都市生活', 'ko-KR': '도시 생활', 'ne-NP': 'सहरी जीवन',
  },
})
