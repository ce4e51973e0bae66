/*
 * Supplies the wording for posts that readers respond to: surveys, events with sign-up and polls,
 * together with the names of the post types themselves. The entries follow the form from top to
 * bottom, starting with the type, then capacity and event times, then the rules for answers and
 * results, then poll options and survey questions, and last the message shown after responding.
 * Deadline, answer limit and result visibility are worded neutrally, without naming a poll or a
 * survey. Nothing is computed here; the texts describe settings whose effect lies with the code
 * that reads the form.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Zero and blank do not mean the same in each number field, and the placeholders are where the
 * writer learns this: 0 on the waitlist means no limit, 0 reminder minutes means no reminder, and
 * the answer limit is lifted by leaving it empty. Change a placeholder together with the handling
 * of its value. The optional time placeholders read alike in English, yet the Chinese ones name
 * the time they ask for, so they can't be merged into one key. {number} is printed as given, so
 * callers pass the number people should see, such as 1 for the first option.
 */
export default defineTexts('composePage', {
  postTypeLabel: {
    'zh-CN': '帖子类型', 'en-US': 'Type of post', 'ja-JP': '投稿の種類', 'vi-VN': 'Loại bài viết',
    'zh-TW': '貼文類型', 'ko-KR': '글 유형', 'ne-NP': 'पोस्टको प्रकार',
  },
  postTypePost: {
    'zh-CN': '帖子', 'en-US': 'Post', 'ja-JP': '通常の投稿', 'vi-VN': 'Bài viết',
    'zh-TW': '貼文', 'ko-KR': '일반 글', 'ne-NP': 'पोस्ट',
  },
  postTypeSurvey: {
    'zh-CN': '调查问卷', 'en-US': 'Survey', 'ja-JP': 'アンケート', 'vi-VN': 'Khảo sát',
    'zh-TW': '問卷調查', 'ko-KR': '설문', 'ne-NP': 'सर्वेक्षण',
  },
  postTypeActivity: {
    'zh-CN': '活动招募', 'en-US': 'Event with sign-up', 'ja-JP': 'イベント募集', 'vi-VN': 'Sự kiện có đăng ký',
    'zh-TW': '活動招募', 'ko-KR': '모임 모집', 'ne-NP': 'कार्यक्रम दर्ता',
  },
  postTypePoll: {
    'zh-CN': '投票', 'en-US': 'Poll', 'ja-JP': '投票', 'vi-VN': 'Bình chọn',
    'zh-TW': '投票', 'ko-KR': '투표', 'ne-NP': 'मतदान',
  },
  postTypeMutualHelp: {
    'zh-CN': '互助', 'en-US': 'Request for help', 'ja-JP': '助け合い', 'vi-VN': 'Nhờ giúp đỡ',
    'zh-TW': '互助', 'ko-KR': '도움 요청', 'ne-NP': 'सहयोग अनुरोध',
  },
  postTypeLockedHint: {
    'zh-CN': '编辑时不可修改', 'en-US': 'Can’t be changed', 'ja-JP': '変更できません', 'vi-VN': 'Không thể thay đổi',
    'zh-TW': '編輯時無法修改', 'ko-KR': '변경 불가', 'ne-NP': 'बदल्न मिल्दैन',
  },
  postTypeLocked: {
    'zh-CN': '编辑时不可修改帖子类型', 'en-US': 'The type can’t be changed after posting', 'ja-JP': '投稿の種類は後から変更できません', 'vi-VN': 'Không thể đổi loại bài viết sau khi đăng',
    'zh-TW': '編輯時無法修改貼文類型', 'ko-KR': '게시한 뒤에는 글 유형을 바꿀 수 없습니다', 'ne-NP': 'पोस्ट गरेपछि प्रकार बदल्न मिल्दैन',
  },
  peopleCountLabel: {
    'zh-CN': '人数', 'en-US': 'Number of people', 'ja-JP': '定員', 'vi-VN': 'Số người',
    'zh-TW': '人數', 'ko-KR': '인원', 'ne-NP': 'सहभागी संख्या',
  },
  unlimitedCapacity: {
    'zh-CN': '不限人数', 'en-US': 'No limit on people', 'ja-JP': '定員なし', 'vi-VN': 'Không giới hạn số người',
    'zh-TW': '不限人數', 'ko-KR': '인원 제한 없음', 'ne-NP': 'सहभागीको सीमा छैन',
  },
  enterPeopleCount: {
    'zh-CN': '请输入人数', 'en-US': 'Enter a number', 'ja-JP': '人数を入力', 'vi-VN': 'Nhập số người',
    'zh-TW': '請輸入人數', 'ko-KR': '인원을 입력해 주세요', 'ne-NP': 'संख्या लेख्नुहोस्',
  },
  activityScheduleTitle: {
    'zh-CN': '活动时间与报名', 'en-US': 'Dates and sign-up', 'ja-JP': '日時と申し込み', 'vi-VN': 'Thời gian và đăng ký',
    'zh-TW': '活動時間與報名', 'ko-KR': '일정과 신청', 'ne-NP': 'समय र दर्ता',
  },
  activityStartLabel: {
    'zh-CN': '活动开始', 'en-US': 'Event starts', 'ja-JP': '開始日時', 'vi-VN': 'Bắt đầu sự kiện',
    'zh-TW': '活動開始', 'ko-KR': '모임 시작', 'ne-NP': 'कार्यक्रम सुरु',
  },
  activityStartPlaceholder: {
    'zh-CN': '点击选择活动开始时间', 'en-US': 'Choose a time', 'ja-JP': '日時を選択', 'vi-VN': 'Chọn thời gian',
    'zh-TW': '選擇活動開始時間', 'ko-KR': '시간 선택', 'ne-NP': 'समय छान्नुहोस्',
  },
  activityEndLabel: {
    'zh-CN': '活动结束', 'en-US': 'Event ends', 'ja-JP': '終了日時', 'vi-VN': 'Kết thúc sự kiện',
    'zh-TW': '活動結束', 'ko-KR': '모임 종료', 'ne-NP': 'कार्यक्रम समाप्त',
  },
  activityEndPlaceholder: {
    'zh-CN': '点击选择活动结束时间（可选）', 'en-US': 'Choose a time (optional)', 'ja-JP': '日時を選択（任意）', 'vi-VN': 'Chọn thời gian (tùy chọn)',
    'zh-TW': '選擇活動結束時間（選填）', 'ko-KR': '시간 선택 (선택)', 'ne-NP': 'समय छान्नुहोस् (ऐच्छिक)',
  },
  signupStartLabel: {
    'zh-CN': '报名开始', 'en-US': 'Sign-up opens', 'ja-JP': '申し込み開始', 'vi-VN': 'Mở đăng ký',
    'zh-TW': '報名開始', 'ko-KR': '신청 시작', 'ne-NP': 'दर्ता सुरु',
  },
  signupStartPlaceholder: {
    'zh-CN': '点击选择报名开始时间（可选）', 'en-US': 'Choose a time (optional)', 'ja-JP': '日時を選択（任意）', 'vi-VN': 'Chọn thời gian (tùy chọn)',
    'zh-TW': '選擇報名開始時間（選填）', 'ko-KR': '시간 선택 (선택)', 'ne-NP': 'समय छान्नुहोस् (ऐच्छिक)',
  },
  signupEndLabel: {
    'zh-CN': '报名截止', 'en-US': 'Sign-up closes', 'ja-JP': '申し込み締切', 'vi-VN': 'Đóng đăng ký',
    'zh-TW': '報名截止', 'ko-KR': '신청 마감', 'ne-NP': 'दर्ता बन्द',
  },
  signupEndPlaceholder: {
    'zh-CN': '点击选择报名截止时间（可选）', 'en-US': 'Choose a time (optional)', 'ja-JP': '日時を選択（任意）', 'vi-VN': 'Chọn thời gian (tùy chọn)',
    'zh-TW': '選擇報名截止時間（選填）', 'ko-KR': '시간 선택 (선택)', 'ne-NP': 'समय छान्नुहोस् (ऐच्छिक)',
  },
  waitlistEnabled: {
    'zh-CN': '满员后开启候补', 'en-US': 'Waitlist when full', 'ja-JP': '満員後はキャンセル待ちを受け付ける', 'vi-VN': 'Mở danh sách chờ khi đủ người',
    'zh-TW': '額滿後開放候補', 'ko-KR': '마감 후 대기 신청 받기', 'ne-NP': 'भरिएपछि प्रतीक्षा सूची खोल्ने',
  },
  waitlistLimitLabel: {
    'zh-CN': '候补人数上限', 'en-US': 'Places on the waitlist', 'ja-JP': 'キャンセル待ちの上限', 'vi-VN': 'Số người chờ tối đa',
    'zh-TW': '候補人數上限', 'ko-KR': '최대 대기 인원', 'ne-NP': 'प्रतीक्षा सूचीको सीमा',
  },
  waitlistLimitPlaceholder: {
    'zh-CN': '0 表示不限', 'en-US': '0 means no limit', 'ja-JP': '0は上限なし', 'vi-VN': '0 là không giới hạn',
    'zh-TW': '0 表示不限', 'ko-KR': '0은 제한 없음', 'ne-NP': '0 भए सीमा हुँदैन',
  },
  checkinEnabled: {
    'zh-CN': '启用现场签到', 'en-US': 'Check-in at the venue', 'ja-JP': '当日のチェックインを使う', 'vi-VN': 'Điểm danh tại chỗ',
    'zh-TW': '啟用現場報到', 'ko-KR': '현장 체크인 사용', 'ne-NP': 'स्थलमा चेक-इन गराउने',
  },
  reminderMinutesLabel: {
    'zh-CN': '提前提醒（分钟）', 'en-US': 'Reminder (minutes before)', 'ja-JP': 'リマインダー（何分前）', 'vi-VN': 'Nhắc trước (phút)',
    'zh-TW': '提前提醒（分鐘）', 'ko-KR': '미리 알림 (분 전)', 'ne-NP': 'रिमाइन्डर (मिनेट अगाडि)',
  },
  reminderMinutesPlaceholder: {
    'zh-CN': '0 表示不提醒', 'en-US': '0 means no reminder', 'ja-JP': '0は通知なし', 'vi-VN': '0 là không nhắc',
    'zh-TW': '0 表示不提醒', 'ko-KR': '0은 알림 없음', 'ne-NP': '0 भए रिमाइन्डर आउँदैन',
  },
  responsePolicyTitle: {
    'zh-CN': '提交与结果设置', 'en-US': 'Answers and results', 'ja-JP': '回答と結果の設定', 'vi-VN': 'Câu trả lời và kết quả',
    'zh-TW': '回答與結果設定', 'ko-KR': '응답과 결과 설정', 'ne-NP': 'जवाफ र नतिजा',
  },
  responseDeadlineLabel: {
    'zh-CN': '截止时间', 'en-US': 'Deadline', 'ja-JP': '締切', 'vi-VN': 'Hạn chót',
    'zh-TW': '截止時間', 'ko-KR': '마감 시간', 'ne-NP': 'अन्तिम समय',
  },
  responseDeadlinePlaceholder: {
    'zh-CN': '点击选择截止时间（可选）', 'en-US': 'Choose a time (optional)', 'ja-JP': '日時を選択（任意）', 'vi-VN': 'Chọn thời gian (tùy chọn)',
    'zh-TW': '選擇截止時間（選填）', 'ko-KR': '시간 선택 (선택)', 'ne-NP': 'समय छान्नुहोस् (ऐच्छिक)',
  },
  responseLimitLabel: {
    'zh-CN': '回答人数', 'en-US': 'Maximum number of answers', 'ja-JP': '回答人数の上限', 'vi-VN': 'Số người trả lời tối đa',
    'zh-TW': '回答人數', 'ko-KR': '최대 응답 인원', 'ne-NP': 'जवाफ दिनेको सीमा',
  },
  responseLimitPlaceholder: {
    'zh-CN': '请输入人数上限（留空表示不限）', 'en-US': 'Leave empty for no limit', 'ja-JP': '空欄は上限なし', 'vi-VN': 'Để trống nếu không giới hạn',
    'zh-TW': '人數上限（留空表示不限）', 'ko-KR': '비워 두면 제한 없음', 'ne-NP': 'खाली छोडे सीमा हुँदैन',
  },
  responseEditable: {
    'zh-CN': '允许提交后修改', 'en-US': 'Answers can be changed', 'ja-JP': '回答後の修正を許可', 'vi-VN': 'Cho phép sửa sau khi gửi',
    'zh-TW': '允許送出後修改', 'ko-KR': '제출 후 수정 허용', 'ne-NP': 'पठाएपछि सच्याउन दिने',
  },
  responseAnonymous: {
    'zh-CN': '匿名收集', 'en-US': 'Anonymous answers', 'ja-JP': '匿名で回答を集める', 'vi-VN': 'Trả lời ẩn danh',
    'zh-TW': '匿名收集', 'ko-KR': '익명으로 받기', 'ne-NP': 'नाम नखुलाई जवाफ लिने',
  },
  resultsLabel: {
    'zh-CN': '结果公开范围', 'en-US': 'Who sees the results', 'ja-JP': '結果の公開', 'vi-VN': 'Ai xem được kết quả',
    'zh-TW': '結果公開範圍', 'ko-KR': '결과 공개', 'ne-NP': 'नतिजा कसले देख्ने',
  },
  resultsOwnerOnly: {
    'zh-CN': '仅发起人', 'en-US': 'Only me', 'ja-JP': '自分のみ', 'vi-VN': 'Chỉ mình tôi',
    'zh-TW': '僅發起人', 'ko-KR': '나만 보기', 'ne-NP': 'म मात्र',
  },
  resultsAfterSubmit: {
    'zh-CN': '提交后可见', 'en-US': 'After answering', 'ja-JP': '回答後に公開', 'vi-VN': 'Sau khi trả lời',
    'zh-TW': '送出後可見', 'ko-KR': '제출 후 공개', 'ne-NP': 'जवाफ दिएपछि',
  },
  resultsAfterClose: {
    'zh-CN': '截止后可见', 'en-US': 'After the deadline', 'ja-JP': '締切後に公開', 'vi-VN': 'Sau hạn chót',
    'zh-TW': '截止後可見', 'ko-KR': '마감 후 공개', 'ne-NP': 'समय सकिएपछि',
  },
  resultsPublic: {
    'zh-CN': '始终公开', 'en-US': 'Always public', 'ja-JP': '常に公開', 'vi-VN': 'Luôn công khai',
    'zh-TW': '一律公開', 'ko-KR': '항상 공개', 'ne-NP': 'सधैँ सबैले',
  },
  pollOptionsLabel: {
    'zh-CN': '投票选项', 'en-US': 'Options', 'ja-JP': '選択肢', 'vi-VN': 'Các phương án',
    'zh-TW': '投票選項', 'ko-KR': '투표 선택지', 'ne-NP': 'मतदानका विकल्प',
  },
  pollOptionNumber: {
    'zh-CN': '选项 {number}', 'en-US': 'Option {number}', 'ja-JP': '選択肢{number}', 'vi-VN': 'Phương án {number}',
    'zh-TW': '選項 {number}', 'ko-KR': '선택지 {number}', 'ne-NP': 'विकल्प {number}',
  },
  addPollOption: {
    'zh-CN': '添加选项', 'en-US': 'Add an option', 'ja-JP': '選択肢を追加', 'vi-VN': 'Thêm phương án',
    'zh-TW': '新增選項', 'ko-KR': '선택지 추가', 'ne-NP': 'विकल्प थप्नुहोस्',
  },
  pollOptionPlaceholder: {
    'zh-CN': '请输入选项', 'en-US': 'Enter an option', 'ja-JP': '選択肢を入力', 'vi-VN': 'Nhập phương án',
    'zh-TW': '請輸入選項', 'ko-KR': '선택지를 입력해 주세요', 'ne-NP': 'विकल्प लेख्नुहोस्',
  },
  pollMultiple: {
    'zh-CN': '允许多选', 'en-US': 'Allow several choices', 'ja-JP': '複数選択を許可', 'vi-VN': 'Cho phép chọn nhiều',
    'zh-TW': '允許複選', 'ko-KR': '복수 선택 허용', 'ne-NP': 'एकभन्दा बढी छान्न दिने',
  },
  pollMaxChoices: {
    'zh-CN': '最多可选几项', 'en-US': 'Maximum choices per person', 'ja-JP': '選べる数の上限', 'vi-VN': 'Số lựa chọn tối đa',
    'zh-TW': '最多可選幾項', 'ko-KR': '최대 선택 개수', 'ne-NP': 'बढीमा कति छान्न मिल्ने',
  },
  pollRevote: {
    'zh-CN': '允许改票', 'en-US': 'Votes can be changed', 'ja-JP': '投票のやり直しを許可', 'vi-VN': 'Cho phép đổi bình chọn',
    'zh-TW': '允許改票', 'ko-KR': '다시 투표 허용', 'ne-NP': 'मत बदल्न दिने',
  },
  pollShowVoters: {
    'zh-CN': '显示投票人', 'en-US': 'Show who voted', 'ja-JP': '投票した人を表示', 'vi-VN': 'Hiện người bình chọn',
    'zh-TW': '顯示投票者', 'ko-KR': '투표자 표시', 'ne-NP': 'मत दिनेको नाम देखाउने',
  },
  questionLabel: {
    'zh-CN': '问题', 'en-US': 'Questions', 'ja-JP': '質問', 'vi-VN': 'Câu hỏi',
    'zh-TW': '問題', 'ko-KR': '질문', 'ne-NP': 'प्रश्नहरू',
  },
  questionNumber: {
    'zh-CN': '问题 {number}', 'en-US': 'Question {number}', 'ja-JP': '質問{number}', 'vi-VN': 'Câu hỏi {number}',
    'zh-TW': '問題 {number}', 'ko-KR': '질문 {number}', 'ne-NP': 'प्रश्न {number}',
  },
  addQuestion: {
    'zh-CN': '添加问题', 'en-US': 'Add a question', 'ja-JP': '質問を追加', 'vi-VN': 'Thêm câu hỏi',
    'zh-TW': '新增問題', 'ko-KR': '질문 추가', 'ne-NP': 'प्रश्न थप्नुहोस्',
  },
  questionPlaceholder: {
    'zh-CN': '请输入问题', 'en-US': 'Enter a question', 'ja-JP': '質問を入力', 'vi-VN': 'Nhập câu hỏi',
    'zh-TW': '請輸入問題', 'ko-KR': '질문을 입력해 주세요', 'ne-NP': 'प्रश्न लेख्नुहोस्',
  },
  questionTypeShort: {
    'zh-CN': '简答', 'en-US': 'Short text', 'ja-JP': '短文', 'vi-VN': 'Trả lời ngắn',
    'zh-TW': '簡答', 'ko-KR': '단답형', 'ne-NP': 'छोटो जवाफ',
  },
  questionTypeLong: {
    'zh-CN': '长回答', 'en-US': 'Long text', 'ja-JP': '長文', 'vi-VN': 'Trả lời dài',
    'zh-TW': '詳答', 'ko-KR': '장문형', 'ne-NP': 'लामो जवाफ',
  },
  questionTypeSingle: {
    'zh-CN': '单选', 'en-US': 'One choice', 'ja-JP': '単一選択', 'vi-VN': 'Chọn một',
    'zh-TW': '單選', 'ko-KR': '단일 선택', 'ne-NP': 'एउटा छनोट',
  },
  questionTypeMultiple: {
    'zh-CN': '多选', 'en-US': 'Several choices', 'ja-JP': '複数選択', 'vi-VN': 'Chọn nhiều',
    'zh-TW': '複選', 'ko-KR': '복수 선택', 'ne-NP': 'धेरै छनोट',
  },
  questionRequiredToggle: {
    'zh-CN': '必填', 'en-US': 'Required', 'ja-JP': '回答必須', 'vi-VN': 'Bắt buộc',
    'zh-TW': '必填', 'ko-KR': '필수', 'ne-NP': 'अनिवार्य',
  },
  questionOptionsLabel: {
    'zh-CN': '选项', 'en-US': 'Options', 'ja-JP': '選択肢', 'vi-VN': 'Các phương án',
    'zh-TW': '選項', 'ko-KR': '선택지', 'ne-NP': 'विकल्पहरू',
  },
  questionOptionsPlaceholder: {
    'zh-CN': '每行输入一个选项，至少 2 项', 'en-US': 'One option per line, at least two', 'ja-JP': '1行に1つずつ、2つ以上入力', 'vi-VN': 'Mỗi dòng một phương án, ít nhất 2',
    'zh-TW': '每行輸入一個選項，至少 2 項', 'ko-KR': '한 줄에 하나씩, 2개 이상', 'ne-NP': 'एक लाइनमा एउटा विकल्प, कम्तीमा 2',
  },
  confirmationMessageLabel: {
    'zh-CN': '报名成功提示（可选）', 'en-US': 'Message after signing up (optional)', 'ja-JP': '申し込み後のメッセージ（任意）', 'vi-VN': 'Lời nhắn sau khi đăng ký (tùy chọn)',
    'zh-TW': '報名成功訊息（選填）', 'ko-KR': '신청 후 안내 문구 (선택)', 'ne-NP': 'दर्तापछिको सन्देश (ऐच्छिक)',
  },
  confirmationMessagePlaceholder: {
    'zh-CN': '例如：报名成功，活动前一天会再次提醒', 'en-US': 'For example: See you there!', 'ja-JP': '例：前日に改めてご連絡します', 'vi-VN': 'Ví dụ: Hẹn gặp bạn tại sự kiện!',
    'zh-TW': '例如：報名成功，活動前一天會再次提醒', 'ko-KR': '예: 전날 다시 알려 드립니다', 'ne-NP': 'जस्तै: कार्यक्रममा भेटौँला!',
  },
  surveyConfirmationMessageLabel: {
    'zh-CN': '问卷提交提示（可选）', 'en-US': 'Message after answering (optional)', 'ja-JP': '回答後のメッセージ（任意）', 'vi-VN': 'Lời nhắn sau khi trả lời (tùy chọn)',
    'zh-TW': '問卷送出訊息（選填）', 'ko-KR': '응답 후 안내 문구 (선택)', 'ne-NP': 'जवाफपछिको सन्देश (ऐच्छिक)',
  },
  surveyConfirmationMessagePlaceholder: {
    'zh-CN': '例如：感谢您的参与，您的回答已提交', 'en-US': 'For example: Thanks for taking part!', 'ja-JP': '例：ご協力ありがとうございました', 'vi-VN': 'Ví dụ: Cảm ơn bạn đã tham gia!',
    'zh-TW': '例如：感謝參與，你的回答已送出', 'ko-KR': '예: 참여해 주셔서 감사합니다', 'ne-NP': 'जस्तै: सहभागिताका लागि धन्यवाद!',
  },
})
