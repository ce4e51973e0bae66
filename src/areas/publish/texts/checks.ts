/*
 * Supplies the messages that tell a writer which part of a post is missing or wrong, from the
 * board and title to poll options and amounts. It is static data handed to defineTexts: no
 * condition is tested here, so whoever shows a message decides when it applies. The name
 * 'composePage' is shared with the compose, engagement and listing tables, which hold the labels
 * of the fields these messages speak of, and no key stands in two of the four.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Limits are written into the sentences, not passed in, so changing one means editing all seven
 * languages: one question, two options for a choice question, two for a poll.
 * questionOptionsPlaceholder in the engagement table repeats the two. The range message objects to
 * a minimum above the maximum, not to equal ones: by its wording 5000 to 5000 is fine and 5001 to
 * 5000 is not. Of the event's times, the start alone has a message here, since the others are
 * labelled optional.
 */
export default defineTexts('composePage', {
  boardRequired: {
    'zh-CN': '请选择分类', 'en-US': 'Choose a board', 'ja-JP': '掲示板を選択してください', 'vi-VN': 'Vui lòng chọn bảng tin',
    'zh-TW': '請選擇看板', 'ko-KR': '게시판을 선택해 주세요', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  discoverIntentRequired: {
    'zh-CN': '请选择发布目的', 'en-US': 'Choose a purpose', 'ja-JP': '目的を選択してください', 'vi-VN': 'Vui lòng chọn mục đích',
    'zh-TW': '請選擇發布目的', 'ko-KR': '목적을 선택해 주세요', 'ne-NP': 'उद्देश्य छान्नुहोस्',
  },
  discoverSubcategoryRequired: {
    'zh-CN': '请选择细分类', 'en-US': 'Choose a category', 'ja-JP': 'カテゴリを選択してください', 'vi-VN': 'Vui lòng chọn danh mục',
    'zh-TW': '請選擇子分類', 'ko-KR': '분류를 선택해 주세요', 'ne-NP': 'वर्ग छान्नुहोस्',
  },
  discoverAmountInvalid: {
    'zh-CN': '请输入正确的金额', 'en-US': 'Enter a valid amount', 'ja-JP': '正しい金額を入力してください', 'vi-VN': 'Vui lòng nhập số tiền hợp lệ',
    'zh-TW': '請輸入正確的金額', 'ko-KR': '올바른 금액을 입력해 주세요', 'ne-NP': 'सही रकम लेख्नुहोस्',
  },
  discoverAmountRangeInvalid: {
    'zh-CN': '最低金额不能高于最高金额', 'en-US': 'The minimum can’t be above the maximum', 'ja-JP': '下限は上限以下にしてください', 'vi-VN': 'Mức thấp nhất không được lớn hơn mức cao nhất',
    'zh-TW': '最低金額不能高於最高金額', 'ko-KR': '최저 금액은 최고 금액보다 클 수 없습니다', 'ne-NP': 'न्यूनतम रकम अधिकतमभन्दा बढी हुन मिल्दैन',
  },
  titleRequired: {
    'zh-CN': '请输入标题', 'en-US': 'Enter a title', 'ja-JP': 'タイトルを入力してください', 'vi-VN': 'Vui lòng nhập tiêu đề',
    'zh-TW': '請輸入標題', 'ko-KR': '제목을 입력해 주세요', 'ne-NP': 'शीर्षक लेख्नुहोस्',
  },
  peopleCountRequired: {
    'zh-CN': '请输入人数', 'en-US': 'Enter the number of people', 'ja-JP': '定員を入力してください', 'vi-VN': 'Vui lòng nhập số người',
    'zh-TW': '請輸入人數', 'ko-KR': '인원을 입력해 주세요', 'ne-NP': 'सहभागी संख्या लेख्नुहोस्',
  },
  questionRequired: {
    'zh-CN': '请至少输入 1 个问题', 'en-US': 'Enter at least one question', 'ja-JP': '質問を1つ以上入力してください', 'vi-VN': 'Vui lòng nhập ít nhất 1 câu hỏi',
    'zh-TW': '請至少輸入 1 個問題', 'ko-KR': '질문을 1개 이상 입력해 주세요', 'ne-NP': 'कम्तीमा 1 प्रश्न लेख्नुहोस्',
  },
  questionOptionsRequired: {
    'zh-CN': '选择题至少需要 2 个选项', 'en-US': 'A choice question needs at least two options', 'ja-JP': '選択式の質問には選択肢が2つ以上必要です', 'vi-VN': 'Câu hỏi lựa chọn cần ít nhất 2 phương án',
    'zh-TW': '選擇題至少需要 2 個選項', 'ko-KR': '객관식 질문에는 선택지가 2개 이상 필요합니다', 'ne-NP': 'छनोट गर्ने प्रश्नमा कम्तीमा 2 विकल्प चाहिन्छ',
  },
  activityStartRequired: {
    'zh-CN': '请输入活动开始时间', 'en-US': 'Choose when the event starts', 'ja-JP': 'イベントの開始日時を選択してください', 'vi-VN': 'Vui lòng chọn thời gian bắt đầu sự kiện',
    'zh-TW': '請選擇活動開始時間', 'ko-KR': '모임 시작 시간을 선택해 주세요', 'ne-NP': 'कार्यक्रम सुरु हुने समय छान्नुहोस्',
  },
  pollOptionsRequired: {
    'zh-CN': '投票至少需要 2 个选项', 'en-US': 'A poll needs at least two options', 'ja-JP': '投票には選択肢が2つ以上必要です', 'vi-VN': 'Bình chọn cần ít nhất 2 phương án',
    'zh-TW': '投票至少需要 2 個選項', 'ko-KR': '투표에는 선택지가 2개 이상 필요합니다', 'ne-NP': 'मतदानमा कम्तीमा 2 विकल्प चाहिन्छ',
  },
})
