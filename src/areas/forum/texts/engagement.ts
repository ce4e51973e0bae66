import { defineTexts } from '@/i18n/defineTexts'

/** Surveys, activities and polls under a post. */
export default defineTexts('engagement', {
  postTypeSurvey: {
    'zh-CN': '调查问卷', 'en-US': 'Survey', 'ja-JP': 'アンケート', 'vi-VN': 'Khảo sát',
    'zh-TW': '問卷調查', 'ko-KR': '설문', 'ne-NP': 'सर्वेक्षण',
  },
  postTypeActivity: {
    'zh-CN': '活动招募', 'en-US': 'Event sign-up', 'ja-JP': 'イベント参加募集', 'vi-VN': 'Đăng ký sự kiện',
    'zh-TW': '活動報名', 'ko-KR': '모임 참가 모집', 'ne-NP': 'कार्यक्रम दर्ता',
  },
  postTypePoll: {
    'zh-CN': '投票', 'en-US': 'Poll', 'ja-JP': '投票', 'vi-VN': 'Bình chọn',
    'zh-TW': '投票', 'ko-KR': '투표', 'ne-NP': 'मतदान',
  },
  engagementNotStarted: {
    'zh-CN': '尚未开始', 'en-US': 'Not open yet', 'ja-JP': '受付前', 'vi-VN': 'Chưa bắt đầu',
    'zh-TW': '尚未開始', 'ko-KR': '시작 전', 'ne-NP': 'सुरु भएको छैन',
  },
  activityFullRegistered: {
    'zh-CN': '报名已满（你已报名）', 'en-US': 'Full (you are signed up)', 'ja-JP': '満員（申込済み）', 'vi-VN': 'Đã đủ chỗ (bạn đã đăng ký)',
    'zh-TW': '已額滿（你已報名）', 'ko-KR': '정원 마감(신청 완료)', 'ne-NP': 'सिट भरियो (तपाईंको दर्ता छ)',
  },
  activityFullWaitlisted: {
    'zh-CN': '报名已满（你在候补中）', 'en-US': 'Full (you are on the waitlist)', 'ja-JP': '満員（キャンセル待ち中）', 'vi-VN': 'Đã đủ chỗ (bạn đang chờ)',
    'zh-TW': '已額滿（你在候補中）', 'ko-KR': '정원 마감(대기 중)', 'ne-NP': 'सिट भरियो (तपाईं प्रतीक्षामा)',
  },
  activityWaitlistOpen: {
    'zh-CN': '报名已满，可加入候补', 'en-US': 'Full, waitlist open', 'ja-JP': '満員・キャンセル待ち受付中', 'vi-VN': 'Đã đủ chỗ, có thể đăng ký chờ',
    'zh-TW': '已額滿，可加入候補', 'ko-KR': '정원 마감, 대기 가능', 'ne-NP': 'सिट भरियो, प्रतीक्षा सूची खुला',
  },
  pollStatusClosed: {
    'zh-CN': '投票已截止', 'en-US': 'Voting closed', 'ja-JP': '投票締切', 'vi-VN': 'Đã hết hạn bình chọn',
    'zh-TW': '投票已截止', 'ko-KR': '투표 마감', 'ne-NP': 'मतदान बन्द',
  },
  surveyStatusSignupClosed: {
    'zh-CN': '报名结束', 'en-US': 'Closed', 'ja-JP': '受付終了', 'vi-VN': 'Đã đóng đăng ký',
    'zh-TW': '報名結束', 'ko-KR': '접수 마감', 'ne-NP': 'दर्ता बन्द',
  },
  surveyStatusActivityEnded: {
    'zh-CN': '活动结束', 'en-US': 'Event ended', 'ja-JP': 'イベント終了', 'vi-VN': 'Sự kiện đã kết thúc',
    'zh-TW': '活動結束', 'ko-KR': '모임 종료', 'ne-NP': 'कार्यक्रम सकियो',
  },
  pollStatusEnded: {
    'zh-CN': '投票结束', 'en-US': 'Poll ended', 'ja-JP': '投票終了', 'vi-VN': 'Bình chọn đã kết thúc',
    'zh-TW': '投票結束', 'ko-KR': '투표 종료', 'ne-NP': 'मतदान सकियो',
  },
  surveyStatusSurveyEnded: {
    'zh-CN': '问卷结束', 'en-US': 'Survey ended', 'ja-JP': 'アンケート終了', 'vi-VN': 'Khảo sát đã kết thúc',
    'zh-TW': '問卷結束', 'ko-KR': '설문 종료', 'ne-NP': 'सर्वेक्षण सकियो',
  },
  surveyStatusActivityOngoing: {
    'zh-CN': '报名中', 'en-US': 'Sign-up open', 'ja-JP': '募集中', 'vi-VN': 'Đang nhận đăng ký',
    'zh-TW': '報名中', 'ko-KR': '모집 중', 'ne-NP': 'दर्ता खुला',
  },
  surveyStatusSurveyOngoing: {
    'zh-CN': '进行中', 'en-US': 'Open', 'ja-JP': '受付中', 'vi-VN': 'Đang diễn ra',
    'zh-TW': '進行中', 'ko-KR': '진행 중', 'ne-NP': 'चलिरहेको',
  },
  end: {
    'zh-CN': '结束', 'en-US': 'End', 'ja-JP': '終了する', 'vi-VN': 'Kết thúc',
    'zh-TW': '結束', 'ko-KR': '종료', 'ne-NP': 'अन्त्य गर्नुहोस्',
  },
  surveyStatusEndAction: {
    'zh-CN': '立即结束', 'en-US': 'End now', 'ja-JP': '受付を終了', 'vi-VN': 'Kết thúc ngay',
    'zh-TW': '立即結束', 'ko-KR': '지금 종료', 'ne-NP': 'अहिले अन्त्य गर्ने',
  },
  surveyStatusSurveyEndConfirm: {
    'zh-CN': '确定结束这份问卷吗？', 'en-US': 'End this survey?', 'ja-JP': 'このアンケートを終了しますか？', 'vi-VN': 'Kết thúc khảo sát này?',
    'zh-TW': '確定要結束這份問卷嗎？', 'ko-KR': '이 설문을 종료하시겠습니까?', 'ne-NP': 'यो सर्वेक्षण अन्त्य गर्ने हो?',
  },
  surveyStatusActivityEndConfirm: {
    'zh-CN': '确定将状态改为活动结束吗？', 'en-US': 'End this event?', 'ja-JP': 'このイベントを終了しますか？', 'vi-VN': 'Kết thúc sự kiện này?',
    'zh-TW': '確定要結束這個活動嗎？', 'ko-KR': '이 모임을 종료하시겠습니까?', 'ne-NP': 'यो कार्यक्रम अन्त्य गर्ने हो?',
  },
  surveyStatusEndConfirm: {
    'zh-CN': '确定结束这次投票吗？', 'en-US': 'End this poll?', 'ja-JP': 'この投票を終了しますか？', 'vi-VN': 'Kết thúc cuộc bình chọn này?',
    'zh-TW': '確定要結束這次投票嗎？', 'ko-KR': '이 투표를 종료하시겠습니까?', 'ne-NP': 'यो मतदान अन्त्य गर्ने हो?',
  },
  surveyStatusEndFailed: {
    'zh-CN': '结束状态更新失败，请稍后重试', 'en-US': 'Couldn’t end it. Please try again later', 'ja-JP': '終了できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không kết thúc được. Vui lòng thử lại sau',
    'zh-TW': '無法結束，請稍後再試', 'ko-KR': '종료하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अन्त्य गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  engagementDeadline: {
    'zh-CN': '截止：{time}', 'en-US': 'Closes {time}', 'ja-JP': '締切：{time}', 'vi-VN': 'Hạn chót: {time}',
    'zh-TW': '截止：{time}', 'ko-KR': '마감: {time}', 'ne-NP': 'अन्तिम समय: {time}',
  },
  surveyParticipantCount: {
    'zh-CN': '已报名 {joined}/{limit} 人', 'en-US': '{joined} of {limit} signed up', 'ja-JP': '申込 {joined}/{limit}人', 'vi-VN': 'Đã đăng ký {joined}/{limit} người',
    'zh-TW': '已報名 {joined}/{limit} 人', 'ko-KR': '신청 {joined}/{limit}명', 'ne-NP': '{joined}/{limit} जना दर्ता',
  },
  surveyParticipantUnlimited: {
    'zh-CN': '已报名 {joined} 人／不限人数', 'en-US': '{joined} signed up, no limit', 'ja-JP': '申込 {joined}人／定員なし', 'vi-VN': 'Đã đăng ký {joined} người, không giới hạn',
    'zh-TW': '已報名 {joined} 人／不限人數', 'ko-KR': '신청 {joined}명, 인원 제한 없음', 'ne-NP': '{joined} जना दर्ता, सीमा छैन',
  },
  activityWaitlistCount: {
    'zh-CN': '候补 {count} 人', 'en-US': '{count} waiting', 'ja-JP': 'キャンセル待ち {count}人', 'vi-VN': '{count} người đang chờ',
    'zh-TW': '候補 {count} 人', 'ko-KR': '대기 {count}명', 'ne-NP': '{count} जना प्रतीक्षामा',
  },
  activityRegistered: {
    'zh-CN': '已报名', 'en-US': 'Signed up', 'ja-JP': '申込済み', 'vi-VN': 'Đã đăng ký',
    'zh-TW': '已報名', 'ko-KR': '신청 완료', 'ne-NP': 'दर्ता भयो',
  },
  activityWaitlisted: {
    'zh-CN': '候补中', 'en-US': 'On the waitlist', 'ja-JP': 'キャンセル待ち', 'vi-VN': 'Đang chờ',
    'zh-TW': '候補中', 'ko-KR': '대기 중', 'ne-NP': 'प्रतीक्षा सूचीमा',
  },
  activityCheckedIn: {
    'zh-CN': '已签到', 'en-US': 'Checked in', 'ja-JP': 'チェックイン済み', 'vi-VN': 'Đã điểm danh',
    'zh-TW': '已報到', 'ko-KR': '체크인 완료', 'ne-NP': 'हाजिर भयो',
  },
  activityNoShow: {
    'zh-CN': '未到场', 'en-US': 'No-show', 'ja-JP': '欠席', 'vi-VN': 'Vắng mặt',
    'zh-TW': '未到場', 'ko-KR': '불참', 'ne-NP': 'अनुपस्थित',
  },
  activityCancelled: {
    'zh-CN': '已取消', 'en-US': 'Canceled', 'ja-JP': 'キャンセル済み', 'vi-VN': 'Đã hủy',
    'zh-TW': '已取消', 'ko-KR': '취소됨', 'ne-NP': 'रद्द भयो',
  },
  activityCancelRegistration: {
    'zh-CN': '取消报名', 'en-US': 'Cancel sign-up', 'ja-JP': '申込を取り消す', 'vi-VN': 'Hủy đăng ký',
    'zh-TW': '取消報名', 'ko-KR': '신청 취소', 'ne-NP': 'दर्ता रद्द गर्नुहोस्',
  },
  keepRegistration: {
    'zh-CN': '保留报名', 'en-US': 'Keep it', 'ja-JP': '戻る', 'vi-VN': 'Giữ lại',
    'zh-TW': '保留報名', 'ko-KR': '유지', 'ne-NP': 'राख्नुहोस्',
  },
  activityCancelling: {
    'zh-CN': '取消中...', 'en-US': 'Canceling...', 'ja-JP': '取消中...', 'vi-VN': 'Đang hủy...',
    'zh-TW': '取消中...', 'ko-KR': '취소 중...', 'ne-NP': 'रद्द हुँदैछ...',
  },
  activityCancelConfirm: {
    'zh-CN': '确定取消报名吗？空出的名额会自动递补给候补用户。', 'en-US': 'Cancel your sign-up? Your place goes to the next person on the waitlist.', 'ja-JP': '申込を取り消しますか？空いた枠はキャンセル待ちの方に自動で回ります。', 'vi-VN': 'Hủy đăng ký? Chỗ trống sẽ tự động dành cho người đang chờ.',
    'zh-TW': '確定要取消報名嗎？空出的名額會自動遞補給候補者。', 'ko-KR': '신청을 취소하시겠습니까? 빈자리는 대기자에게 자동으로 넘어갑니다.', 'ne-NP': 'दर्ता रद्द गर्ने हो? खाली भएको सिट प्रतीक्षामा रहेकालाई आफैँ जान्छ।',
  },
  activityCancelFailed: {
    'zh-CN': '取消失败', 'en-US': 'Couldn’t cancel', 'ja-JP': '取り消せませんでした', 'vi-VN': 'Không hủy được',
    'zh-TW': '取消失敗', 'ko-KR': '취소하지 못했습니다', 'ne-NP': 'रद्द गर्न सकिएन',
  },
  surveyAnswerPlaceholder: {
    'zh-CN': '请输入回答', 'en-US': 'Your answer', 'ja-JP': '回答を入力してください', 'vi-VN': 'Nhập câu trả lời',
    'zh-TW': '請輸入回答', 'ko-KR': '답변을 입력해 주세요', 'ne-NP': 'जवाफ लेख्नुहोस्',
  },
  surveySubmit: {
    'zh-CN': '提交', 'en-US': 'Submit', 'ja-JP': '送信する', 'vi-VN': 'Gửi',
    'zh-TW': '送出', 'ko-KR': '제출', 'ne-NP': 'पठाउनुहोस्',
  },
  surveySubmitting: {
    'zh-CN': '提交中...', 'en-US': 'Submitting...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '제출 중...', 'ne-NP': 'पठाउँदै...',
  },
  surveyUpdateResponse: {
    'zh-CN': '更新提交内容', 'en-US': 'Update answers', 'ja-JP': '回答を更新する', 'vi-VN': 'Cập nhật câu trả lời',
    'zh-TW': '更新回答', 'ko-KR': '답변 수정', 'ne-NP': 'जवाफ अपडेट गर्नुहोस्',
  },
  activityJoinWaitlist: {
    'zh-CN': '加入候补', 'en-US': 'Join the waitlist', 'ja-JP': 'キャンセル待ちに登録', 'vi-VN': 'Vào danh sách chờ',
    'zh-TW': '加入候補', 'ko-KR': '대기 신청', 'ne-NP': 'प्रतीक्षा सूचीमा बस्नुहोस्',
  },
  surveyAnswerRequired: {
    'zh-CN': '请填写必答题', 'en-US': 'Please answer the required questions', 'ja-JP': '必須の質問に回答してください', 'vi-VN': 'Vui lòng trả lời các câu bắt buộc',
    'zh-TW': '請填寫必答題', 'ko-KR': '필수 질문에 답해 주세요', 'ne-NP': 'अनिवार्य प्रश्नको जवाफ दिनुहोस्',
  },
  answerMissing: {
    'zh-CN': '此题必答', 'en-US': 'This question needs an answer', 'ja-JP': 'この質問は必須です', 'vi-VN': 'Câu này bắt buộc trả lời',
    'zh-TW': '此題必答', 'ko-KR': '필수 질문입니다', 'ne-NP': 'यो प्रश्न अनिवार्य हो',
  },
  surveyQuestionInvalid: {
    'zh-CN': '问题数据不完整，请刷新后重试', 'en-US': 'The questions didn’t load fully. Please open the post again', 'ja-JP': '質問を正しく読み込めませんでした。投稿を開き直してください', 'vi-VN': 'Câu hỏi chưa tải đầy đủ. Vui lòng mở lại bài viết',
    'zh-TW': '問題資料不完整，請重新開啟貼文', 'ko-KR': '질문을 제대로 불러오지 못했습니다. 글을 다시 열어 주세요', 'ne-NP': 'प्रश्नहरू पूरा लोड भएनन्। पोस्ट फेरि खोल्नुहोस्',
  },
  surveySubmitted: {
    'zh-CN': '已发送', 'en-US': 'Sent', 'ja-JP': '送信済み', 'vi-VN': 'Đã gửi',
    'zh-TW': '已送出', 'ko-KR': '제출했습니다', 'ne-NP': 'पठाइयो',
  },
  surveyAnswerEmpty: {
    'zh-CN': '请至少填写一个答案', 'en-US': 'Please answer at least one question', 'ja-JP': '1つ以上の質問に回答してください', 'vi-VN': 'Vui lòng trả lời ít nhất một câu hỏi',
    'zh-TW': '請至少填寫一個答案', 'ko-KR': '질문에 하나 이상 답해 주세요', 'ne-NP': 'कम्तीमा एउटा प्रश्नको उत्तर दिनुहोस्',
  },
  surveyCommentPublishFailed: {
    'zh-CN': '已发送，但自动评论发布失败', 'en-US': 'Sent, but the automatic comment couldn’t be posted', 'ja-JP': '送信済みですが、自動コメントの投稿に失敗しました', 'vi-VN': 'Đã gửi, nhưng không đăng được bình luận tự động',
    'zh-TW': '已送出，但自動留言發布失敗', 'ko-KR': '제출했지만 자동 댓글을 올리지 못했습니다', 'ne-NP': 'पठाइयो, तर स्वचालित कमेन्ट पोस्ट गर्न सकिएन',
  },
  surveySubmitFailed: {
    'zh-CN': '提交失败，请稍后重试', 'en-US': 'Couldn’t submit. Please try again later', 'ja-JP': '送信できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không gửi được. Vui lòng thử lại sau',
    'zh-TW': '送出失敗，請稍後再試', 'ko-KR': '제출하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  surveyViewResults: {
    'zh-CN': '查看统计结果', 'en-US': 'See results', 'ja-JP': '集計結果を見る', 'vi-VN': 'Xem kết quả',
    'zh-TW': '查看統計結果', 'ko-KR': '결과 보기', 'ne-NP': 'नतिजा हेर्नुहोस्',
  },
  surveyResultsLoading: {
    'zh-CN': '统计加载中...', 'en-US': 'Loading results...', 'ja-JP': '集計を読み込み中...', 'vi-VN': 'Đang tải kết quả...',
    'zh-TW': '統計載入中...', 'ko-KR': '결과를 불러오는 중...', 'ne-NP': 'नतिजा लोड हुँदैछ...',
  },
  surveyResultsFailed: {
    'zh-CN': '统计加载失败', 'en-US': 'Couldn’t load the results', 'ja-JP': '集計を読み込めませんでした', 'vi-VN': 'Không tải được kết quả',
    'zh-TW': '統計載入失敗', 'ko-KR': '결과를 불러오지 못했습니다', 'ne-NP': 'नतिजा लोड गर्न सकिएन',
  },
  surveyAnsweredCount: {
    'zh-CN': '{count} 人回答', 'en-US': '{count} {count|answer|answers}', 'ja-JP': '{count}人が回答', 'vi-VN': '{count} người trả lời',
    'zh-TW': '{count} 人回答', 'ko-KR': '{count}명 응답', 'ne-NP': '{count} जनाको जवाफ',
  },
  surveyViewSubmissions: {
    'zh-CN': '查看提交数据记录', 'en-US': 'See submissions', 'ja-JP': '回答の一覧を見る', 'vi-VN': 'Xem các câu trả lời',
    'zh-TW': '查看回覆紀錄', 'ko-KR': '제출 내역 보기', 'ne-NP': 'आएका जवाफ हेर्नुहोस्',
  },
  surveySubmissionRecordsTitle: {
    'zh-CN': '提交数据记录', 'en-US': 'Submissions', 'ja-JP': '回答の一覧', 'vi-VN': 'Các câu trả lời',
    'zh-TW': '回覆紀錄', 'ko-KR': '제출 내역', 'ne-NP': 'आएका जवाफ',
  },
  surveySubmissionLoading: {
    'zh-CN': '提交数据加载中...', 'en-US': 'Loading submissions...', 'ja-JP': '回答を読み込み中...', 'vi-VN': 'Đang tải câu trả lời...',
    'zh-TW': '回覆載入中...', 'ko-KR': '제출 내역을 불러오는 중...', 'ne-NP': 'जवाफहरू लोड हुँदैछन्...',
  },
  surveySubmissionLoadFailed: {
    'zh-CN': '提交数据加载失败，请稍后重试', 'en-US': 'Couldn’t load the submissions', 'ja-JP': '回答を読み込めませんでした', 'vi-VN': 'Không tải được các câu trả lời',
    'zh-TW': '回覆載入失敗，請稍後再試', 'ko-KR': '제출 내역을 불러오지 못했습니다', 'ne-NP': 'जवाफहरू लोड गर्न सकिएन',
  },
  surveySubmissionEmpty: {
    'zh-CN': '暂无提交数据', 'en-US': 'No submissions yet', 'ja-JP': '回答はまだありません', 'vi-VN': 'Chưa có câu trả lời nào',
    'zh-TW': '還沒有回覆', 'ko-KR': '아직 제출 내역이 없습니다', 'ne-NP': 'अहिलेसम्म कुनै जवाफ छैन',
  },
  surveySubmissionSubmittedAt: {
    'zh-CN': '提交时间', 'en-US': 'Submitted', 'ja-JP': '回答日時', 'vi-VN': 'Gửi lúc',
    'zh-TW': '送出時間', 'ko-KR': '제출 시각', 'ne-NP': 'पठाएको समय',
  },
  surveySubmissionPageLabel: {
    'zh-CN': '第 {current}/{total} 条', 'en-US': '{current} of {total}', 'ja-JP': '{current}/{total}件目', 'vi-VN': '{current}/{total}',
    'zh-TW': '第 {current}/{total} 筆', 'ko-KR': '{current}/{total}', 'ne-NP': '{current}/{total}',
  },
  surveySubmissionQuestionFallback: {
    'zh-CN': '问题 {index}', 'en-US': 'Question {index}', 'ja-JP': '質問{index}', 'vi-VN': 'Câu hỏi {index}',
    'zh-TW': '問題 {index}', 'ko-KR': '질문 {index}', 'ne-NP': 'प्रश्न {index}',
  },
  surveySubmissionAnswerEmpty: {
    'zh-CN': '未填写', 'en-US': 'Not answered', 'ja-JP': '未回答', 'vi-VN': 'Chưa trả lời',
    'zh-TW': '未填寫', 'ko-KR': '답변 없음', 'ne-NP': 'जवाफ छैन',
  },
  surveySubmissionNoAnswers: {
    'zh-CN': '当前用户暂无答案数据', 'en-US': 'This person gave no answers', 'ja-JP': 'この方の回答はありません', 'vi-VN': 'Người này không có câu trả lời nào',
    'zh-TW': '這位使用者沒有填寫回答', 'ko-KR': '이 사용자의 답변이 없습니다', 'ne-NP': 'उहाँको कुनै जवाफ छैन',
  },
  prevSubmission: {
    'zh-CN': '上一页', 'en-US': 'Previous', 'ja-JP': '前へ', 'vi-VN': 'Trước',
    'zh-TW': '上一筆', 'ko-KR': '이전', 'ne-NP': 'अघिल्लो',
  },
  nextSubmission: {
    'zh-CN': '下一页', 'en-US': 'Next', 'ja-JP': '次へ', 'vi-VN': 'Tiếp',
    'zh-TW': '下一筆', 'ko-KR': '다음', 'ne-NP': 'अर्को',
  },
  activityCheckIn: {
    'zh-CN': '签到', 'en-US': 'Check in', 'ja-JP': 'チェックイン', 'vi-VN': 'Điểm danh',
    'zh-TW': '報到', 'ko-KR': '체크인', 'ne-NP': 'हाजिर गर्नुहोस्',
  },
  activityMarkNoShow: {
    'zh-CN': '标记未到', 'en-US': 'Mark as no-show', 'ja-JP': '欠席にする', 'vi-VN': 'Đánh dấu vắng',
    'zh-TW': '標記未到', 'ko-KR': '불참 처리', 'ne-NP': 'अनुपस्थित जनाउनुहोस्',
  },
  activityRestoreRegistered: {
    'zh-CN': '恢复报名', 'en-US': 'Back to signed up', 'ja-JP': '申込済みに戻す', 'vi-VN': 'Khôi phục đăng ký',
    'zh-TW': '恢復報名', 'ko-KR': '신청 상태로 되돌리기', 'ne-NP': 'दर्तामा फर्काउनुहोस्',
  },
  activityPromote: {
    'zh-CN': '候补转正', 'en-US': 'Give a place', 'ja-JP': '繰り上げる', 'vi-VN': 'Xếp chỗ chính thức',
    'zh-TW': '候補轉正', 'ko-KR': '참가 확정', 'ne-NP': 'सिट दिनुहोस्',
  },
  activityOwnerCancel: {
    'zh-CN': '取消报名', 'en-US': 'Cancel sign-up', 'ja-JP': '申込を取り消す', 'vi-VN': 'Hủy đăng ký',
    'zh-TW': '取消報名', 'ko-KR': '신청 취소', 'ne-NP': 'दर्ता रद्द गर्नुहोस्',
  },
  operationSuccess: {
    'zh-CN': '操作成功', 'en-US': 'Done', 'ja-JP': '変更しました', 'vi-VN': 'Đã cập nhật',
    'zh-TW': '操作成功', 'ko-KR': '변경했습니다', 'ne-NP': 'भयो',
  },
  operationFailed: {
    'zh-CN': '操作失败', 'en-US': 'That didn’t work', 'ja-JP': '変更できませんでした', 'vi-VN': 'Không cập nhật được',
    'zh-TW': '操作失敗', 'ko-KR': '변경하지 못했습니다', 'ne-NP': 'गर्न सकिएन',
  },
  pollSubmit: {
    'zh-CN': '提交投票', 'en-US': 'Vote', 'ja-JP': '投票する', 'vi-VN': 'Bình chọn',
    'zh-TW': '送出投票', 'ko-KR': '투표하기', 'ne-NP': 'मत दिनुहोस्',
  },
  pollUpdateVote: {
    'zh-CN': '更新投票', 'en-US': 'Change vote', 'ja-JP': '投票を変更する', 'vi-VN': 'Đổi bình chọn',
    'zh-TW': '更新投票', 'ko-KR': '투표 변경', 'ne-NP': 'मत बदल्नुहोस्',
  },
  pollSubmitting: {
    'zh-CN': '投票中...', 'en-US': 'Voting...', 'ja-JP': '投票中...', 'vi-VN': 'Đang bình chọn...',
    'zh-TW': '投票中...', 'ko-KR': '투표 중...', 'ne-NP': 'मत पठाउँदै...',
  },
  pollSubmitted: {
    'zh-CN': '投票成功', 'en-US': 'Vote counted', 'ja-JP': '投票しました', 'vi-VN': 'Đã bình chọn',
    'zh-TW': '投票成功', 'ko-KR': '투표했습니다', 'ne-NP': 'मत दर्ता भयो',
  },
  pollSubmitFailed: {
    'zh-CN': '投票失败', 'en-US': 'Couldn’t vote', 'ja-JP': '投票できませんでした', 'vi-VN': 'Không bình chọn được',
    'zh-TW': '投票失敗', 'ko-KR': '투표하지 못했습니다', 'ne-NP': 'मत दिन सकिएन',
  },
  pollMaxChoicesReached: {
    'zh-CN': '最多选择 {count} 项', 'en-US': 'Choose up to {count} options', 'ja-JP': '選べるのは{count}つまでです', 'vi-VN': 'Chỉ được chọn tối đa {count} mục',
    'zh-TW': '最多選擇 {count} 項', 'ko-KR': '최대 {count}개까지 선택할 수 있습니다', 'ne-NP': 'बढीमा {count} वटा छान्न मिल्छ',
  },
  pollVoteCount: {
    'zh-CN': '{count} 票', 'en-US': '{count} {count|vote|votes}', 'ja-JP': '{count}票', 'vi-VN': '{count} phiếu',
    'zh-TW': '{count} 票', 'ko-KR': '{count}표', 'ne-NP': '{count} मत',
  },
  pollVoterCount: {
    'zh-CN': '{count} 人参与', 'en-US': '{count} {count|voter|voters}', 'ja-JP': '{count}人が参加', 'vi-VN': '{count} người tham gia',
    'zh-TW': '{count} 人參與', 'ko-KR': '{count}명 참여', 'ne-NP': '{count} जना सहभागी',
  },
})
