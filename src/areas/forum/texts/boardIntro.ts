import { defineTexts } from '@/i18n/defineTexts'

/** The page that introduces a board. */
export default defineTexts('boardIntro', {
  pageTitle: {
    'zh-CN': '板块介绍', 'en-US': 'Board Info', 'ja-JP': '掲示板紹介', 'vi-VN': 'Giới thiệu bảng tin',
    'zh-TW': '看板介紹', 'ko-KR': '게시판 소개', 'ne-NP': 'बोर्डको जानकारी',
  },
  edit: {
    'zh-CN': '编辑', 'en-US': 'Edit', 'ja-JP': '編集', 'vi-VN': 'Chinh sua',
    'zh-TW': '編輯', 'ko-KR': '수정', 'ne-NP': 'सम्पादन',
  },
  editPlaceholder: {
    'zh-CN': '请输入板块介绍', 'en-US': 'Enter board introduction', 'ja-JP': '掲示板紹介を入力してください', 'vi-VN': 'Nhap gioi thieu bang tin',
    'zh-TW': '請輸入看板介紹', 'ko-KR': '게시판 소개를 입력해 주세요', 'ne-NP': 'बोर्डको परिचय लेख्नुहोस्',
  },
  confirm: {
    'zh-CN': '确定', 'en-US': 'Confirm', 'ja-JP': '確定', 'vi-VN': 'Xac nhan',
    'zh-TW': '確定', 'ko-KR': '확인', 'ne-NP': 'पुष्टि गर्नुहोस्',
  },
  submitting: {
    'zh-CN': '提交中', 'en-US': 'Saving', 'ja-JP': '送信中', 'vi-VN': 'Dang gui',
    'zh-TW': '送出中', 'ko-KR': '저장 중', 'ne-NP': 'सेभ हुँदैछ',
  },
  saveSuccess: {
    'zh-CN': '保存成功', 'en-US': 'Saved successfully', 'ja-JP': '保存しました', 'vi-VN': 'Luu thanh cong',
    'zh-TW': '已儲存', 'ko-KR': '저장했습니다', 'ne-NP': 'सेभ भयो',
  },
  saveFailed: {
    'zh-CN': '保存失败，请稍后重试', 'en-US': 'Save failed. Please try again later.', 'ja-JP': '保存に失敗しました。しばらくしてから再試行してください', 'vi-VN': 'Luu that bai, vui long thu lai sau',
    'zh-TW': '儲存失敗，請稍後再試', 'ko-KR': '저장하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सेभ हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  moderatorLabel: {
    'zh-CN': '版主', 'en-US': 'Moderators', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  moderatorTitle: {
    'zh-CN': '版主', 'en-US': 'Moderators', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  moderatorUnit: {
    'zh-CN': '位', 'en-US': '', 'ja-JP': '人', 'vi-VN': ' người',
    'zh-TW': '位', 'ko-KR': '명', 'ne-NP': ' जना',
  },
  auditLabel: {
    'zh-CN': '发帖审核', 'en-US': 'Post Review', 'ja-JP': '投稿審査', 'vi-VN': 'Duyệt bài',
    'zh-TW': '發文審核', 'ko-KR': '게시글 심사', 'ne-NP': 'पोस्ट जाँच',
  },
  auditOn: {
    'zh-CN': '开启', 'en-US': 'On', 'ja-JP': '有効', 'vi-VN': 'Bật',
    'zh-TW': '開啟', 'ko-KR': '켜짐', 'ne-NP': 'चालु',
  },
  auditOff: {
    'zh-CN': '关闭', 'en-US': 'Off', 'ja-JP': '無効', 'vi-VN': 'Tắt',
    'zh-TW': '關閉', 'ko-KR': '꺼짐', 'ne-NP': 'बन्द',
  },
  auditSettingTitle: {
    'zh-CN': '发帖审核', 'en-US': 'Post review', 'ja-JP': '投稿審査', 'vi-VN': 'Duyệt bài đăng',
    'zh-TW': '發文審核', 'ko-KR': '게시글 심사', 'ne-NP': 'पोस्ट जाँच',
  },
  auditSettingDesc: {
    'zh-CN': '开启后，新帖子需要版主审核通过后公开', 'en-US': 'When enabled, new posts become public after moderator approval.', 'ja-JP': '有効にすると、新しい投稿はモデレーターの承認後に公開されます。', 'vi-VN': 'Khi bật, bài đăng mới chỉ được công khai sau khi quản trị viên phê duyệt.',
    'zh-TW': '開啟後，新貼文需經版主審核通過才會公開', 'ko-KR': '켜면 새 글은 게시판 관리자가 승인한 뒤에 공개됩니다.', 'ne-NP': 'चालु गरेपछि नयाँ पोस्ट मोडरेटरले स्वीकृत गरेपछि मात्र सार्वजनिक हुन्छन्।',
  },
  auditEnabled: {
    'zh-CN': '已开启发帖审核', 'en-US': 'Post review enabled', 'ja-JP': '投稿審査を有効にしました', 'vi-VN': 'Đã bật duyệt bài đăng',
    'zh-TW': '已開啟發文審核', 'ko-KR': '게시글 심사를 켰습니다', 'ne-NP': 'पोस्ट जाँच चालु गरियो',
  },
  auditDisabled: {
    'zh-CN': '已关闭发帖审核', 'en-US': 'Post review disabled', 'ja-JP': '投稿審査を無効にしました', 'vi-VN': 'Đã tắt duyệt bài đăng',
    'zh-TW': '已關閉發文審核', 'ko-KR': '게시글 심사를 껐습니다', 'ne-NP': 'पोस्ट जाँच बन्द गरियो',
  },
  auditSaveFailed: {
    'zh-CN': '审核设置保存失败，请稍后重试', 'en-US': 'Could not update post review. Please try again later.', 'ja-JP': '投稿審査の設定に失敗しました。しばらくしてからもう一度お試しください。', 'vi-VN': 'Không thể cập nhật cài đặt duyệt bài. Vui lòng thử lại.',
    'zh-TW': '審核設定儲存失敗，請稍後再試', 'ko-KR': '심사 설정을 저장하지 못했습니다. 잠시 후 다시 시도해 주세요.', 'ne-NP': 'जाँचको सेटिङ सेभ हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्।',
  },
  boardIdLabel: {
    'zh-CN': '板块ID', 'en-US': 'Board ID', 'ja-JP': '掲示板ID', 'vi-VN': 'ID bảng tin',
    'zh-TW': '看板 ID', 'ko-KR': '게시판 ID', 'ne-NP': 'बोर्ड ID',
  },
  privateChat: {
    'zh-CN': '私聊', 'en-US': 'Chat', 'ja-JP': 'DM', 'vi-VN': 'Nhắn tin',
    'zh-TW': '私訊', 'ko-KR': '메시지', 'ne-NP': 'सन्देश',
  },
  introTitle: {
    'zh-CN': '板块介绍', 'en-US': 'Board Intro', 'ja-JP': '掲示板紹介', 'vi-VN': 'Giới thiệu',
    'zh-TW': '看板介紹', 'ko-KR': '게시판 소개', 'ne-NP': 'बोर्डको परिचय',
  },
  introEmpty: {
    'zh-CN': '暂无板块介绍', 'en-US': 'No board introduction yet.', 'ja-JP': '掲示板紹介はまだありません', 'vi-VN': 'Chưa có giới thiệu bảng tin',
    'zh-TW': '目前沒有看板介紹', 'ko-KR': '아직 게시판 소개가 없습니다', 'ne-NP': 'अहिलेसम्म बोर्डको परिचय छैन',
  },
  noModerator: {
    'zh-CN': '暂无版主', 'en-US': 'No moderator yet', 'ja-JP': 'モデレーターはまだいません', 'vi-VN': 'Chưa có quản trị viên',
    'zh-TW': '目前沒有版主', 'ko-KR': '아직 게시판 관리자가 없습니다', 'ne-NP': 'अहिलेसम्म मोडरेटर छैन',
  },
  moderatorRole: {
    'zh-CN': '版主管理', 'en-US': 'Board manager', 'ja-JP': '掲示板管理', 'vi-VN': 'Quản lý bảng tin',
    'zh-TW': '看板管理', 'ko-KR': '게시판 관리', 'ne-NP': 'बोर्ड व्यवस्थापक',
  },
  translate: {
    'zh-CN': '翻译', 'en-US': 'Translate', 'ja-JP': '翻訳', 'vi-VN': 'Dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역', 'ne-NP': 'अनुवाद',
  },
  translating: {
    'zh-CN': '翻译中', 'en-US': 'Translating', 'ja-JP': '翻訳中', 'vi-VN': 'Đang dịch',
    'zh-TW': '翻譯中', 'ko-KR': '번역 중', 'ne-NP': 'अनुवाद हुँदैछ',
  },
  showTranslation: {
    'zh-CN': '查看译文', 'en-US': 'Show translation', 'ja-JP': '訳文を見る', 'vi-VN': 'Xem bản dịch',
    'zh-TW': '查看譯文', 'ko-KR': '번역 보기', 'ne-NP': 'अनुवाद हेर्नुहोस्',
  },
  showOriginal: {
    'zh-CN': '查看原文', 'en-US': 'Show original', 'ja-JP': '原文を見る', 'vi-VN': 'Xem bản gốc',
    'zh-TW': '查看原文', 'ko-KR': '원문 보기', 'ne-NP': 'मूल पाठ हेर्नुहोस्',
  },
  translatedLabel: {
    'zh-CN': '译文', 'en-US': 'Translation', 'ja-JP': '訳文', 'vi-VN': 'Bản dịch',
    'zh-TW': '譯文', 'ko-KR': '번역문', 'ne-NP': 'अनुवाद',
  },
  translationFailed: {
    'zh-CN': '翻译失败', 'en-US': 'Translation failed', 'ja-JP': '翻訳に失敗しました', 'vi-VN': 'Dịch thất bại',
    'zh-TW': '翻譯失敗', 'ko-KR': '번역하지 못했습니다', 'ne-NP': 'अनुवाद हुन सकेन',
  },
})
