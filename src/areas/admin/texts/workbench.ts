import { defineTexts } from '@/i18n/defineTexts'

/** The workbench’s home and its queue of posts. */
export default defineTexts('forumMod', {
  title: {
    'zh-CN': '版主', 'en-US': 'Moderator', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  workbench: {
    'zh-CN': '版主工作台', 'en-US': 'Moderator workbench', 'ja-JP': 'モデレーター管理画面', 'vi-VN': 'Trang quản lý bảng tin',
    'zh-TW': '版主工作台', 'ko-KR': '게시판 관리자 작업실', 'ne-NP': 'मोडरेटरको कार्यस्थल',
  },
  roleMod: {
    'zh-CN': '版主', 'en-US': 'Moderator', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  noPermission: {
    'zh-CN': '暂无权限', 'en-US': 'You don’t have permission', 'ja-JP': '権限がありません', 'vi-VN': 'Bạn không có quyền',
    'zh-TW': '沒有權限', 'ko-KR': '권한이 없습니다', 'ne-NP': 'तपाईंलाई अनुमति छैन',
  },
  pendingAudit: {
    'zh-CN': '待审核帖子', 'en-US': 'Posts to review', 'ja-JP': '審査待ちの投稿', 'vi-VN': 'Bài chờ duyệt',
    'zh-TW': '待審核貼文', 'ko-KR': '심사 대기 글', 'ne-NP': 'जाँच्न बाँकी पोस्ट',
  },
  pendingReports: {
    'zh-CN': '待处理举报', 'en-US': 'Open reports', 'ja-JP': '未対応の通報', 'vi-VN': 'Báo cáo chờ xử lý',
    'zh-TW': '待處理檢舉', 'ko-KR': '미처리 신고', 'ne-NP': 'टुङ्ग्याउन बाँकी रिपोर्ट',
  },
  activeRestricts: {
    'zh-CN': '生效中的限制', 'en-US': 'Restrictions in force', 'ja-JP': '適用中の制限', 'vi-VN': 'Hạn chế đang áp dụng',
    'zh-TW': '生效中的限制', 'ko-KR': '적용 중인 제한', 'ne-NP': 'लागू भएका रोक',
  },
  myCategories: {
    'zh-CN': '管理中的版块', 'en-US': 'Your boards', 'ja-JP': '担当の掲示板', 'vi-VN': 'Bảng tin bạn quản lý',
    'zh-TW': '管理中的看板', 'ko-KR': '관리 중인 게시판', 'ne-NP': 'तपाईंका बोर्ड',
  },
  scopeCat: {
    'zh-CN': '版块', 'en-US': 'Board', 'ja-JP': '掲示板', 'vi-VN': 'Bảng tin',
    'zh-TW': '看板', 'ko-KR': '게시판', 'ne-NP': 'बोर्ड',
  },
  catStats: {
    'zh-CN': '帖子 {posts} · 审核 {audit} · 举报 {reports}', 'en-US': 'Posts {posts} · To review {audit} · Reports {reports}', 'ja-JP': '投稿 {posts} · 審査 {audit} · 通報 {reports}', 'vi-VN': 'Bài viết {posts} · Chờ duyệt {audit} · Báo cáo {reports}',
    'zh-TW': '貼文 {posts} · 審核 {audit} · 檢舉 {reports}', 'ko-KR': '글 {posts} · 심사 {audit} · 신고 {reports}', 'ne-NP': 'पोस्ट {posts} · जाँच {audit} · रिपोर्ट {reports}',
  },
  auditTitle: {
    'zh-CN': '待审核（{count}）', 'en-US': 'To review ({count})', 'ja-JP': '審査待ち ({count})', 'vi-VN': 'Chờ duyệt ({count})',
    'zh-TW': '待審核（{count}）', 'ko-KR': '심사 대기 ({count})', 'ne-NP': 'जाँच्न बाँकी ({count})',
  },
  tabAll: {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  noTitle: {
    'zh-CN': '(无标题)', 'en-US': '(No title)', 'ja-JP': '(タイトルなし)', 'vi-VN': '(Không có tiêu đề)',
    'zh-TW': '（無標題）', 'ko-KR': '(제목 없음)', 'ne-NP': '(शीर्षक छैन)',
  },
  preview: {
    'zh-CN': '详情', 'en-US': 'Open', 'ja-JP': '詳細', 'vi-VN': 'Chi tiết',
    'zh-TW': '詳情', 'ko-KR': '자세히', 'ne-NP': 'खोल्नुहोस्',
  },
  rejectReasonPh: {
    'zh-CN': '理由(可选)', 'en-US': 'Reason (optional)', 'ja-JP': '理由（任意）', 'vi-VN': 'Lý do (không bắt buộc)',
    'zh-TW': '理由（選填）', 'ko-KR': '사유 (선택)', 'ne-NP': 'कारण (ऐच्छिक)',
  },
  approved: {
    'zh-CN': '已通过', 'en-US': 'Approved', 'ja-JP': '承認しました', 'vi-VN': 'Đã duyệt',
    'zh-TW': '已通過', 'ko-KR': '승인했습니다', 'ne-NP': 'स्वीकृत भयो',
  },
  rejected: {
    'zh-CN': '已拒绝', 'en-US': 'Rejected', 'ja-JP': '却下しました', 'vi-VN': 'Đã từ chối',
    'zh-TW': '已拒絕', 'ko-KR': '반려했습니다', 'ne-NP': 'अस्वीकृत भयो',
  },
  opFailed: {
    'zh-CN': '操作失败', 'en-US': 'That didn’t work', 'ja-JP': '操作に失敗しました', 'vi-VN': 'Thao tác không thành công',
    'zh-TW': '操作失敗', 'ko-KR': '작업에 실패했습니다', 'ne-NP': 'काम हुन सकेन',
  },
  listEnd: {
    'zh-CN': '— 到底了 —', 'en-US': '— You’ve reached the end —', 'ja-JP': '— これで全部です —', 'vi-VN': '— Đã hết —',
    'zh-TW': '— 到底了 —', 'ko-KR': '— 마지막입니다 —', 'ne-NP': '— यत्ति नै हो —',
  },
})
