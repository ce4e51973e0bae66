import { defineTexts } from '@/i18n/defineTexts'

/** The licence-conversion quiz. Its questions stand in quiz/bank. */
export default defineTexts('gaimen', {
  title: {
    'zh-CN': '外国驾照换领题库', 'en-US': 'License Conversion Quiz', 'ja-JP': '外免切替 問題集', 'vi-VN': 'Ôn thi đổi bằng lái',
    'zh-TW': '外國駕照換領題庫', 'ko-KR': '외국 면허 전환 문제집', 'ne-NP': 'लाइसेन्स परिवर्तन क्विज',
  },
  heroTitle: {
    'zh-CN': '备战换领驾照的知识确认', 'en-US': 'Get ready for the knowledge test', 'ja-JP': '知識確認に備えよう', 'vi-VN': 'Chuẩn bị cho bài kiểm tra kiến thức',
    'zh-TW': '準備換領駕照的知識確認', 'ko-KR': '지식 확인 시험에 대비하세요', 'ne-NP': 'ज्ञान परीक्षाको तयारी गर्नुहोस्',
  },
  heroDesc: {
    'zh-CN': '按 2025 年 10 月起的 50 题标准练习', 'en-US': 'Practice the 50-question standard effective since October 2025', 'ja-JP': '2025年10月からの50問基準に沿って練習', 'vi-VN': 'Luyện theo chuẩn 50 câu áp dụng từ tháng 10/2025',
    'zh-TW': '依 2025 年 10 月起的 50 題標準練習', 'ko-KR': '2025년 10월부터 적용된 50문항 기준으로 연습', 'ne-NP': 'अक्टोबर 2025 देखि लागू 50 प्रश्नको मापदण्डअनुसार अभ्यास',
  },
  rulesBadge: {
    'zh-CN': '2025年10月新制度', 'en-US': 'New rules of October 2025', 'ja-JP': '2025年10月新制度', 'vi-VN': 'Quy định mới tháng 10/2025',
    'zh-TW': '2025年10月新制度', 'ko-KR': '2025년 10월 새 제도', 'ne-NP': 'अक्टोबर 2025 को नयाँ नियम',
  },
  questionCount: {
    'zh-CN': '题数', 'en-US': 'Questions', 'ja-JP': '問題数', 'vi-VN': 'Số câu',
    'zh-TW': '題數', 'ko-KR': '문항 수', 'ne-NP': 'प्रश्न',
  },
  timeLimit: {
    'zh-CN': '限时（分钟）', 'en-US': 'Minutes', 'ja-JP': '制限時間（分）', 'vi-VN': 'Số phút',
    'zh-TW': '限時（分鐘）', 'ko-KR': '제한 시간(분)', 'ne-NP': 'मिनेट',
  },
  passLine: {
    'zh-CN': '及格题数', 'en-US': 'To pass', 'ja-JP': '合格ライン', 'vi-VN': 'Điểm đạt',
    'zh-TW': '及格題數', 'ko-KR': '합격선', 'ne-NP': 'उत्तीर्ण अङ्क',
  },
  localBadge: {
    'zh-CN': '无需登录，在本机评分', 'en-US': 'No sign-in needed; scored on this device', 'ja-JP': 'ログイン不要・この端末で採点', 'vi-VN': 'Không cần đăng nhập, chấm điểm ngay trên máy',
    'zh-TW': '無需登入，在本機評分', 'ko-KR': '로그인 없이 이 기기에서 채점', 'ne-NP': 'लगइन चाहिँदैन, यही डिभाइसमा अङ्क गणना',
  },
  continueTitle: {
    'zh-CN': '继续上次答题', 'en-US': 'Pick up where you left off', 'ja-JP': '前回の続き', 'vi-VN': 'Bài đang làm dở',
    'zh-TW': '繼續上次作答', 'ko-KR': '지난번에 이어서', 'ne-NP': 'अधुरो अभ्यास',
  },
  continueDesc: {
    'zh-CN': '{mode} · 已答 {current}/{total} 题', 'en-US': '{mode} · {current} of {total} answered', 'ja-JP': '{mode} · {total}問中{current}問回答', 'vi-VN': '{mode} · đã trả lời {current}/{total} câu',
    'zh-TW': '{mode} · 已答 {current}/{total} 題', 'ko-KR': '{mode} · {total}문항 중 {current}문항 답함', 'ne-NP': '{mode} · {total} मध्ये {current} उत्तर दिइयो',
  },
  continueAction: {
    'zh-CN': '继续', 'en-US': 'Continue', 'ja-JP': '再開する', 'vi-VN': 'Làm tiếp',
    'zh-TW': '繼續', 'ko-KR': '계속하기', 'ne-NP': 'जारी राख्नुहोस्',
  },
  replaceSessionTitle: {
    'zh-CN': '要重新开始吗？', 'en-US': 'Start a new one?', 'ja-JP': '新しく始めますか？', 'vi-VN': 'Bắt đầu bài mới?',
    'zh-TW': '要重新開始嗎？', 'ko-KR': '새로 시작할까요?', 'ne-NP': 'नयाँ सुरु गर्ने?',
  },
  replaceSessionContent: {
    'zh-CN': '{mode}已答 {current}/{total} 题。重新开始将覆盖该进度。', 'en-US': 'You answered {current} of {total} in {mode}. Starting again will replace that progress.', 'ja-JP': '{mode}は{total}問中{current}問まで回答済みです。新しく始めると、この進捗は上書きされます。', 'vi-VN': 'Bạn đã trả lời {current}/{total} câu trong phần {mode}. Bắt đầu bài mới sẽ ghi đè tiến độ này.',
    'zh-TW': '{mode}已答 {current}/{total} 題。重新開始將覆蓋該進度。', 'ko-KR': '{mode}에서 {total}문항 중 {current}문항에 답했습니다. 새로 시작하면 이 진행 상황을 덮어씁니다.', 'ne-NP': '{mode}मा {total} मध्ये {current} को उत्तर दिनुभएको छ। नयाँ सुरु गर्दा यो प्रगति मेटिन्छ।',
  },
  keepSession: {
    'zh-CN': '保留进度', 'en-US': 'Keep progress', 'ja-JP': '進捗を残す', 'vi-VN': 'Giữ tiến độ',
    'zh-TW': '保留進度', 'ko-KR': '그대로 두기', 'ne-NP': 'प्रगति राख्ने',
  },
  restartSession: {
    'zh-CN': '重新开始', 'en-US': 'Start new', 'ja-JP': '新しく始める', 'vi-VN': 'Làm bài mới',
    'zh-TW': '重新開始', 'ko-KR': '새로 시작', 'ne-NP': 'नयाँ सुरु गर्ने',
  },
  modeTitle: {
    'zh-CN': '选择练习方式', 'en-US': 'Choose how to practice', 'ja-JP': '練習方法を選ぶ', 'vi-VN': 'Chọn cách luyện tập',
    'zh-TW': '選擇練習方式', 'ko-KR': '연습 방법 선택', 'ne-NP': 'अभ्यासको तरिका छान्नुहोस्',
  },
  mockTitle: {
    'zh-CN': '全真模拟考试', 'en-US': 'Full mock exam', 'ja-JP': '本番形式の模擬試験', 'vi-VN': 'Thi thử đầy đủ',
    'zh-TW': '全真模擬考試', 'ko-KR': '실전 모의고사', 'ne-NP': 'पूरा नमुना परीक्षा',
  },
  mockDesc: {
    'zh-CN': '按官方类别比例出 50 题，限时 30 分钟', 'en-US': '50 questions in the official topic distribution, timed for 30 minutes', 'ja-JP': '公式の分野配分で50問を出題・制限時間30分', 'vi-VN': '50 câu theo tỷ lệ chủ đề chính thức, làm trong 30 phút',
    'zh-TW': '依官方類別比例出 50 題，限時 30 分鐘', 'ko-KR': '공식 분야 배분으로 50문항 출제, 제한 시간 30분', 'ne-NP': 'आधिकारिक विषय अनुपातमा 50 प्रश्न, समय 30 मिनेट',
  },
  mockAction: {
    'zh-CN': '开始考试', 'en-US': 'Start the exam', 'ja-JP': '試験を始める', 'vi-VN': 'Bắt đầu thi',
    'zh-TW': '開始考試', 'ko-KR': '시험 시작', 'ne-NP': 'परीक्षा सुरु गर्नुहोस्',
  },
  practiceTitle: {
    'zh-CN': '按类别练习', 'en-US': 'Practice by topic', 'ja-JP': '分野別に練習', 'vi-VN': 'Luyện theo chủ đề',
    'zh-TW': '依類別練習', 'ko-KR': '분야별로 연습', 'ne-NP': 'विषयअनुसार अभ्यास',
  },
  practiceDesc: {
    'zh-CN': '答题后立即显示解析', 'en-US': 'See the explanation right after each answer', 'ja-JP': '回答するとすぐに解説を表示します', 'vi-VN': 'Xem giải thích ngay sau mỗi câu',
    'zh-TW': '作答後立即顯示解析', 'ko-KR': '답하면 바로 해설이 나옵니다', 'ne-NP': 'हरेक उत्तरपछि तुरुन्तै व्याख्या देखिन्छ',
  },
  wrongTitle: {
    'zh-CN': '复习错题', 'en-US': 'Review your mistakes', 'ja-JP': '間違えた問題の復習', 'vi-VN': 'Ôn lại câu sai',
    'zh-TW': '複習錯題', 'ko-KR': '틀린 문제 복습', 'ne-NP': 'गल्तीको पुनरावलोकन',
  },
  wrongDesc: {
    'zh-CN': '集中复习本次浏览器会话中答错的题', 'en-US': 'Focus on questions missed in this browser session', 'ja-JP': 'このブラウザセッションで間違えた問題を集中復習', 'vi-VN': 'Tập trung ôn các câu sai trong phiên trình duyệt này',
    'zh-TW': '集中複習本次瀏覽器工作階段中答錯的題目', 'ko-KR': '이번 브라우저 세션에서 틀린 문제를 집중 복습', 'ne-NP': 'यसपटक बिग्रिएका प्रश्नमा ध्यान दिनुहोस्',
  },
  wrongCount: {
    'zh-CN': '待复习 {count} 题', 'en-US': '{count} to review', 'ja-JP': '復習する問題 {count}問', 'vi-VN': '{count} câu cần ôn',
    'zh-TW': '待複習 {count} 題', 'ko-KR': '복습할 문제 {count}문항', 'ne-NP': 'पुनरावलोकन गर्न {count} प्रश्न',
  },
  wrongEmpty: {
    'zh-CN': '暂无需要复习的错题', 'en-US': 'Nothing to review yet', 'ja-JP': '復習する問題はまだありません', 'vi-VN': 'Chưa có câu nào cần ôn',
    'zh-TW': '目前沒有需要複習的錯題', 'ko-KR': '아직 복습할 문제가 없습니다', 'ne-NP': 'पुनरावलोकन गर्नुपर्ने प्रश्न छैन',
  },
  categoryCommon: {
    'zh-CN': '信号与通用守则', 'en-US': 'Signals & common conduct', 'ja-JP': '信号・共通の心得', 'vi-VN': 'Tín hiệu và quy tắc chung',
    'zh-TW': '號誌與通用守則', 'ko-KR': '신호·공통 수칙', 'ne-NP': 'ट्राफिक बत्ती र साझा नियम',
  },
  categoryBeforeDriving: {
    'zh-CN': '驾驶前须知', 'en-US': 'Before driving', 'ja-JP': '運転前の心得', 'vi-VN': 'Trước khi lái xe',
    'zh-TW': '駕駛前須知', 'ko-KR': '운전 전 수칙', 'ne-NP': 'गाडी चलाउनुअघि',
  },
  categoryDriving: {
    'zh-CN': '汽车驾驶方法', 'en-US': 'Driving methods', 'ja-JP': '自動車の運転方法', 'vi-VN': 'Cách lái ô tô',
    'zh-TW': '汽車駕駛方法', 'ko-KR': '자동차 운전 방법', 'ne-NP': 'गाडी चलाउने तरिका',
  },
  categoryHazards: {
    'zh-CN': '危险路段等', 'en-US': 'Hazardous situations', 'ja-JP': '危険な場所など', 'vi-VN': 'Tình huống nguy hiểm',
    'zh-TW': '危險路段等', 'ko-KR': '위험한 장소 등', 'ne-NP': 'जोखिमपूर्ण अवस्था',
  },
  categoryExpressway: {
    'zh-CN': '高速公路', 'en-US': 'Expressways', 'ja-JP': '高速道路', 'vi-VN': 'Đường cao tốc',
    'zh-TW': '高速公路', 'ko-KR': '고속도로', 'ne-NP': 'एक्सप्रेसवे',
  },
  categoryMotorcycle: {
    'zh-CN': '摩托车', 'en-US': 'Motorcycles', 'ja-JP': '二輪車', 'vi-VN': 'Xe máy',
    'zh-TW': '機車', 'ko-KR': '이륜차', 'ne-NP': 'मोटरसाइकल',
  },
  categoryEmergency: {
    'zh-CN': '事故与灾害', 'en-US': 'Accidents & disasters', 'ja-JP': '事故・災害', 'vi-VN': 'Tai nạn và thiên tai',
    'zh-TW': '事故與災害', 'ko-KR': '사고·재해', 'ne-NP': 'दुर्घटना र विपद्',
  },
  categoryOwner: {
    'zh-CN': '车主责任', 'en-US': 'Owner duties', 'ja-JP': '所有者の責任', 'vi-VN': 'Trách nhiệm của chủ xe',
    'zh-TW': '車主責任', 'ko-KR': '소유자의 책임', 'ne-NP': 'गाडीधनीको दायित्व',
  },
  officialQuestions: {
    'zh-CN': '模拟考试 {count} 题', 'en-US': '{count} in a mock', 'ja-JP': '模擬試験 {count}問', 'vi-VN': 'Thi thử {count} câu',
    'zh-TW': '模擬考試 {count} 題', 'ko-KR': '모의고사 {count}문항', 'ne-NP': 'परीक्षामा {count}',
  },
  bankQuestions: {
    'zh-CN': '题库 {count} 题', 'en-US': '{count} in bank', 'ja-JP': '問題集 {count}問', 'vi-VN': 'Bộ đề {count} câu',
    'zh-TW': '題庫 {count} 題', 'ko-KR': '문제집 {count}문항', 'ne-NP': 'सङ्ग्रहमा {count}',
  },
  categoryAccuracy: {
    'zh-CN': '正确率 {accuracy}%', 'en-US': 'Accuracy {accuracy}%', 'ja-JP': '正答率 {accuracy}%', 'vi-VN': 'Đúng {accuracy}%',
    'zh-TW': '正確率 {accuracy}%', 'ko-KR': '정답률 {accuracy}%', 'ne-NP': 'सही {accuracy}%',
  },
  categoryAttempts: {
    'zh-CN': '{correct}/{total} 题', 'en-US': '{correct}/{total}', 'ja-JP': '{correct}/{total}問', 'vi-VN': '{correct}/{total} câu',
    'zh-TW': '{correct}/{total} 題', 'ko-KR': '{correct}/{total}문항', 'ne-NP': '{correct}/{total}',
  },
  notPracticed: {
    'zh-CN': '尚未练习', 'en-US': 'Not practiced', 'ja-JP': '未練習', 'vi-VN': 'Chưa luyện',
    'zh-TW': '尚未練習', 'ko-KR': '연습 전', 'ne-NP': 'अभ्यास बाँकी',
  },
  recentTitle: {
    'zh-CN': '最近的模拟考试', 'en-US': 'Recent mock exams', 'ja-JP': '最近の模擬試験', 'vi-VN': 'Các lần thi thử gần đây',
    'zh-TW': '最近的模擬考試', 'ko-KR': '최근 모의고사', 'ne-NP': 'हालका नमुना परीक्षा',
  },
  recentEmpty: {
    'zh-CN': '完成模拟考试后，这里会显示最近 5 次的成绩。', 'en-US': 'Your five most recent mock results will appear here.', 'ja-JP': '模擬試験を完了すると、直近5回の結果が表示されます。', 'vi-VN': 'Kết quả 5 lần thi thử gần nhất sẽ hiện ở đây.',
    'zh-TW': '完成模擬考試後，這裡會顯示最近 5 次的成績。', 'ko-KR': '모의고사를 마치면 최근 5회의 결과가 표시됩니다.', 'ne-NP': 'पछिल्ला 5 नमुना परीक्षाका नतिजा यहाँ देखिनेछन्।',
  },
  scoreLine: {
    'zh-CN': '{score}/{total} 题', 'en-US': '{score}/{total}', 'ja-JP': '{score}/{total}問', 'vi-VN': '{score}/{total} câu',
    'zh-TW': '{score}/{total} 題', 'ko-KR': '{score}/{total}문항', 'ne-NP': '{score}/{total}',
  },
  passedShort: {
    'zh-CN': '及格', 'en-US': 'Passed', 'ja-JP': '合格', 'vi-VN': 'Đạt',
    'zh-TW': '及格', 'ko-KR': '합격', 'ne-NP': 'उत्तीर्ण',
  },
  failedShort: {
    'zh-CN': '不及格', 'en-US': 'Failed', 'ja-JP': '不合格', 'vi-VN': 'Chưa đạt',
    'zh-TW': '不及格', 'ko-KR': '불합격', 'ne-NP': 'अनुत्तीर्ण',
  },
  clearRecords: {
    'zh-CN': '清除答题记录', 'en-US': 'Clear records', 'ja-JP': '記録を消去', 'vi-VN': 'Xóa dữ liệu luyện tập',
    'zh-TW': '清除作答紀錄', 'ko-KR': '기록 지우기', 'ne-NP': 'रेकर्ड मेटाउनुहोस्',
  },
  clearTitle: {
    'zh-CN': '要清除答题记录吗？', 'en-US': 'Clear your records?', 'ja-JP': '記録を消去しますか？', 'vi-VN': 'Xóa dữ liệu luyện tập?',
    'zh-TW': '要清除作答紀錄嗎？', 'ko-KR': '기록을 지울까요?', 'ne-NP': 'रेकर्ड मेटाउने?',
  },
  clearContent: {
    'zh-CN': '要清除未完成的考试、最近成绩和错题记录吗？', 'en-US': 'Clear the unfinished test, recent scores, and missed-question records?', 'ja-JP': '未完了の試験、最近の成績、間違い記録をすべて消去しますか？', 'vi-VN': 'Xóa bài đang làm dở, điểm gần đây và danh sách câu sai?',
    'zh-TW': '要清除未完成的考試、最近成績和錯題紀錄嗎？', 'ko-KR': '끝내지 않은 시험, 최근 성적, 오답 기록을 모두 지울까요?', 'ne-NP': 'अधुरो परीक्षा, हालका अङ्क र बिग्रिएका प्रश्नको रेकर्ड सबै मेटाउने?',
  },
  cancel: {
    'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy',
    'zh-TW': '取消', 'ko-KR': '취소', 'ne-NP': 'रद्द गर्नुहोस्',
  },
  confirmClear: {
    'zh-CN': '清除', 'en-US': 'Clear', 'ja-JP': '消去する', 'vi-VN': 'Xóa',
    'zh-TW': '清除', 'ko-KR': '지우기', 'ne-NP': 'मेटाउनुहोस्',
  },
  cleared: {
    'zh-CN': '答题记录已清除', 'en-US': 'Records cleared', 'ja-JP': '記録を消去しました', 'vi-VN': 'Đã xóa dữ liệu luyện tập',
    'zh-TW': '作答紀錄已清除', 'ko-KR': '기록을 지웠습니다', 'ne-NP': 'रेकर्ड मेटाइयो',
  },
  privacyTitle: {
    'zh-CN': '关于记录的保存', 'en-US': 'How your records are kept', 'ja-JP': '記録の保存について', 'vi-VN': 'Cách lưu dữ liệu',
    'zh-TW': '關於紀錄的儲存', 'ko-KR': '기록 저장 안내', 'ne-NP': 'रेकर्ड कसरी राखिन्छ',
  },
  privacyDesc: {
    'zh-CN': '应用只在打开期间保留记录，不会发送到 KOBANEST 服务器。关闭应用后记录会消失。', 'en-US': 'The app keeps your records only while it is open and sends nothing to KOBANEST servers. They are gone once it closes.', 'ja-JP': '記録はアプリを開いている間だけ端末に残り、KOBANESTのサーバーには送信しません。アプリを閉じると消えます。', 'vi-VN': 'Ứng dụng chỉ giữ dữ liệu khi đang mở và không gửi gì đến máy chủ KOBANEST. Dữ liệu sẽ mất khi đóng ứng dụng.',
    'zh-TW': 'App 只在開啟期間保留紀錄，不會傳送到 KOBANEST 伺服器。關閉 App 後紀錄會消失。', 'ko-KR': '앱은 열려 있는 동안에만 기록을 보관하며 KOBANEST 서버로 전송하지 않습니다. 앱을 닫으면 기록이 사라집니다.', 'ne-NP': 'एप खुला रहँदा मात्र रेकर्ड राखिन्छ र KOBANEST को सर्भरमा केही पठाइँदैन। एप बन्द गरेपछि रेकर्ड हराउँछ।',
  },
  privacyDescWeb: {
    'zh-CN': '网页版使用不设有效期的会话 Cookie，浏览器每次访问 KOBANEST 网站时都会一并发送该 Cookie。关闭浏览器或清除缓存后记录可能消失。', 'en-US': 'The web version uses a session cookie with no expiry, which your browser sends along with every request to the KOBANEST site. Records may disappear after the browser closes or cache is cleared.', 'ja-JP': 'Web版は有効期限を設定しないセッションCookieを使用します。このCookieは、ブラウザがKOBANESTのサイトと通信するたびに一緒に送信されます。ブラウザ終了やキャッシュ削除で消える場合があります。', 'vi-VN': 'Bản web dùng cookie phiên không đặt thời hạn; trình duyệt gửi kèm cookie này mỗi lần kết nối đến trang KOBANEST. Dữ liệu có thể mất khi đóng trình duyệt hoặc xóa bộ nhớ đệm.',
    'zh-TW': '網頁版使用不設有效期限的工作階段 Cookie，瀏覽器每次連線到 KOBANEST 網站時都會一併傳送該 Cookie。關閉瀏覽器或清除快取後紀錄可能消失。', 'ko-KR': '웹 버전은 유효 기간이 없는 세션 쿠키를 사용하며, 브라우저가 KOBANEST 사이트와 통신할 때마다 이 쿠키를 함께 보냅니다. 브라우저를 닫거나 캐시를 지우면 기록이 사라질 수 있습니다.', 'ne-NP': 'वेब संस्करणले म्याद नतोकिएको सेसन कुकी प्रयोग गर्छ, जुन ब्राउजरले KOBANEST साइटमा हरेक अनुरोधसँगै पठाउँछ। ब्राउजर बन्द गर्दा वा क्यास मेटाउँदा रेकर्ड हराउन सक्छ।',
  },
  disclaimerTitle: {
    'zh-CN': '使用须知', 'en-US': 'Please note', 'ja-JP': 'ご利用にあたって', 'vi-VN': 'Lưu ý',
    'zh-TW': '使用須知', 'ko-KR': '이용 안내', 'ne-NP': 'ध्यान दिनुहोस्',
  },
  disclaimer: {
    'zh-CN': '本工具为原创模拟练习，并非官方试题。请务必同时确认警察机关的最新说明。', 'en-US': 'This is original practice content, not official exam questions. Always check the latest police guidance.', 'ja-JP': '本ツールはオリジナルの模擬練習で、公式問題ではありません。必ず警察機関の最新案内も確認してください。', 'vi-VN': 'Đây là nội dung luyện tập tự biên soạn, không phải đề thi chính thức. Hãy luôn xem hướng dẫn mới nhất của cảnh sát.',
    'zh-TW': '本工具為原創模擬練習，並非官方試題。請務必同時確認警察機關的最新說明。', 'ko-KR': '이 도구는 자체 제작한 모의 연습이며 공식 문제가 아닙니다. 경찰 기관의 최신 안내도 반드시 확인해 주세요.', 'ne-NP': 'यो आफैँ तयार गरिएको अभ्यास हो, आधिकारिक परीक्षाका प्रश्न होइनन्। प्रहरीको पछिल्लो जानकारी पनि अवश्य हेर्नुहोस्।',
  },
  officialFormat: {
    'zh-CN': '官方出题标准', 'en-US': 'Official question standard', 'ja-JP': '公式の出題基準', 'vi-VN': 'Chuẩn ra đề chính thức',
    'zh-TW': '官方出題標準', 'ko-KR': '공식 출제 기준', 'ne-NP': 'आधिकारिक प्रश्न मापदण्ड',
  },
  officialRules: {
    'zh-CN': '官方交通规则教本', 'en-US': 'Official rules of the road', 'ja-JP': '交通の方法に関する教則', 'vi-VN': 'Quy tắc giao thông chính thức',
    'zh-TW': '官方交通規則教本', 'ko-KR': '공식 교통 규칙 교본', 'ne-NP': 'आधिकारिक सडक नियम',
  },
  reviewedAt: {
    'zh-CN': '题目依据 2024 年 11 月 1 日版的官方交通规则教本编写。', 'en-US': 'The questions follow the official rules of the road, November 1, 2024 edition.', 'ja-JP': '問題は「交通の方法に関する教則」2024年11月1日版に基づいています。', 'vi-VN': 'Câu hỏi dựa theo quy tắc giao thông bản ngày 1/11/2024.',
    'zh-TW': '題目依據 2024 年 11 月 1 日版的官方交通規則教本編寫。', 'ko-KR': '문제는 2024년 11월 1일판 공식 교통 규칙 교본을 따릅니다.', 'ne-NP': 'प्रश्नहरू सडक नियमको 1 नोभेम्बर 2024 को संस्करणमा आधारित छन्।',
  },
  language: {
    'zh-CN': '题目语言', 'en-US': 'Quiz language', 'ja-JP': '問題の言語', 'vi-VN': 'Ngôn ngữ câu hỏi',
    'zh-TW': '題目語言', 'ko-KR': '문제 언어', 'ne-NP': 'प्रश्नको भाषा',
  },
  languageFailed: {
    'zh-CN': '无法加载该语言，请检查网络', 'en-US': 'Couldn’t load that language. Check your connection', 'ja-JP': '言語を読み込めませんでした。通信状況を確認してください', 'vi-VN': 'Không tải được ngôn ngữ này. Hãy kiểm tra kết nối',
    'zh-TW': '無法載入該語言，請檢查網路', 'ko-KR': '언어를 불러오지 못했습니다. 연결을 확인해 주세요', 'ne-NP': 'भाषा लोड भएन। इन्टरनेट जाँच्नुहोस्',
  },
  practiceMode: {
    'zh-CN': '分类练习', 'en-US': 'Topic practice', 'ja-JP': '分野別練習', 'vi-VN': 'Luyện theo chủ đề',
    'zh-TW': '分類練習', 'ko-KR': '분야별 연습', 'ne-NP': 'विषयगत अभ्यास',
  },
  mockMode: {
    'zh-CN': '模拟考试', 'en-US': 'Mock exam', 'ja-JP': '模擬試験', 'vi-VN': 'Thi thử',
    'zh-TW': '模擬考試', 'ko-KR': '모의고사', 'ne-NP': 'नमुना परीक्षा',
  },
  wrongMode: {
    'zh-CN': '错题复习', 'en-US': 'Mistake review', 'ja-JP': '間違い復習', 'vi-VN': 'Ôn câu sai',
    'zh-TW': '錯題複習', 'ko-KR': '오답 복습', 'ne-NP': 'गल्ती पुनरावलोकन',
  },
  questionProgress: {
    'zh-CN': '第{current}题 / 共{total}题', 'en-US': 'Question {current} of {total}', 'ja-JP': '{current}問目 / 全{total}問', 'vi-VN': 'Câu {current}/{total}',
    'zh-TW': '第{current}題 / 共{total}題', 'ko-KR': '{current}번 / 총 {total}문항', 'ne-NP': 'प्रश्न {current} / {total}',
  },
  timeRemaining: {
    'zh-CN': '剩余 {time}', 'en-US': '{time} left', 'ja-JP': '残り {time}', 'vi-VN': 'Còn {time}',
    'zh-TW': '剩餘 {time}', 'ko-KR': '남은 시간 {time}', 'ne-NP': '{time} बाँकी',
  },
  trueLabel: {
    'zh-CN': '○ 正确', 'en-US': '○ True', 'ja-JP': '○ 正しい', 'vi-VN': '○ Đúng',
    'zh-TW': '○ 正確', 'ko-KR': '○ 맞다', 'ne-NP': '○ ठीक',
  },
  falseLabel: {
    'zh-CN': '× 错误', 'en-US': '× False', 'ja-JP': '× 誤り', 'vi-VN': '× Sai',
    'zh-TW': '× 錯誤', 'ko-KR': '× 틀리다', 'ne-NP': '× बेठीक',
  },
  answerCorrect: {
    'zh-CN': '答对了', 'en-US': 'You got it right', 'ja-JP': '正解です', 'vi-VN': 'Bạn trả lời đúng',
    'zh-TW': '答對了', 'ko-KR': '정답입니다', 'ne-NP': 'तपाईंको उत्तर मिल्यो',
  },
  answerIncorrect: {
    'zh-CN': '答错了', 'en-US': 'You got it wrong', 'ja-JP': '不正解です', 'vi-VN': 'Bạn trả lời chưa đúng',
    'zh-TW': '答錯了', 'ko-KR': '오답입니다', 'ne-NP': 'तपाईंको उत्तर मिलेन',
  },
  correctAnswer: {
    'zh-CN': '正确答案：{answer}', 'en-US': 'Correct answer: {answer}', 'ja-JP': '正解：{answer}', 'vi-VN': 'Đáp án: {answer}',
    'zh-TW': '正確答案：{answer}', 'ko-KR': '정답: {answer}', 'ne-NP': 'सही उत्तर: {answer}',
  },
  explanationTitle: {
    'zh-CN': '解析', 'en-US': 'Explanation', 'ja-JP': '解説', 'vi-VN': 'Giải thích',
    'zh-TW': '解析', 'ko-KR': '해설', 'ne-NP': 'व्याख्या',
  },
  sourceTitle: {
    'zh-CN': '规则出处', 'en-US': 'Source', 'ja-JP': '根拠となる教則', 'vi-VN': 'Căn cứ',
    'zh-TW': '規則出處', 'ko-KR': '근거 규칙', 'ne-NP': 'स्रोत',
  },
  previousQuestion: {
    'zh-CN': '上一题', 'en-US': 'Previous', 'ja-JP': '前の問題', 'vi-VN': 'Câu trước',
    'zh-TW': '上一題', 'ko-KR': '이전 문제', 'ne-NP': 'अघिल्लो',
  },
  markForReview: {
    'zh-CN': '标记此题', 'en-US': 'Mark', 'ja-JP': 'あとで見直す', 'vi-VN': 'Đánh dấu',
    'zh-TW': '標記此題', 'ko-KR': '검토 표시', 'ne-NP': 'चिन्ह लगाउने',
  },
  markedForReview: {
    'zh-CN': '已标记', 'en-US': 'Marked', 'ja-JP': '見直し対象', 'vi-VN': 'Đã đánh dấu',
    'zh-TW': '已標記', 'ko-KR': '표시함', 'ne-NP': 'चिन्ह लगाइयो',
  },
  answerSheet: {
    'zh-CN': '答题卡', 'en-US': 'Answers', 'ja-JP': '回答一覧', 'vi-VN': 'Phiếu trả lời',
    'zh-TW': '答題卡', 'ko-KR': '답안지', 'ne-NP': 'उत्तरपत्र',
  },
  answerSheetTitle: {
    'zh-CN': '答题卡', 'en-US': 'Answer sheet', 'ja-JP': '回答一覧', 'vi-VN': 'Phiếu trả lời',
    'zh-TW': '答題卡', 'ko-KR': '답안지', 'ne-NP': 'उत्तरपत्र',
  },
  answerSheetSummary: {
    'zh-CN': '已答 {answered}/{total} 题 · 标记 {marked} 题', 'en-US': '{answered} of {total} answered · {marked} marked', 'ja-JP': '{total}問中{answered}問回答 · 見直し{marked}問', 'vi-VN': 'Đã trả lời {answered}/{total} · đánh dấu {marked}',
    'zh-TW': '已答 {answered}/{total} 題 · 標記 {marked} 題', 'ko-KR': '{total}문항 중 {answered}문항 답함 · 검토 {marked}문항', 'ne-NP': '{total} मध्ये {answered} उत्तर दिइयो · {marked} मा चिन्ह',
  },
  answeredLegend: {
    'zh-CN': '已作答', 'en-US': 'Answered', 'ja-JP': '回答済み', 'vi-VN': 'Đã trả lời',
    'zh-TW': '已作答', 'ko-KR': '답함', 'ne-NP': 'उत्तर दिइएको',
  },
  currentLegend: {
    'zh-CN': '当前题目', 'en-US': 'Current', 'ja-JP': '現在の問題', 'vi-VN': 'Câu hiện tại',
    'zh-TW': '目前題目', 'ko-KR': '현재 문제', 'ne-NP': 'अहिलेको',
  },
  markedLegend: {
    'zh-CN': '已标记', 'en-US': 'Marked', 'ja-JP': '見直し', 'vi-VN': 'Đã đánh dấu',
    'zh-TW': '已標記', 'ko-KR': '검토', 'ne-NP': 'चिन्ह लगाइएको',
  },
  goToUnanswered: {
    'zh-CN': '前往未答题（{count}）', 'en-US': 'Go to unanswered ({count})', 'ja-JP': '未回答へ（{count}）', 'vi-VN': 'Đến câu chưa làm ({count})',
    'zh-TW': '前往未答題（{count}）', 'ko-KR': '안 푼 문제로 ({count})', 'ne-NP': 'बाँकी प्रश्नमा जाने ({count})',
  },
  allAnswered: {
    'zh-CN': '已全部作答', 'en-US': 'All answered', 'ja-JP': '全問回答済み', 'vi-VN': 'Đã trả lời hết',
    'zh-TW': '已全部作答', 'ko-KR': '모두 답했습니다', 'ne-NP': 'सबैको उत्तर दिइयो',
  },
  nextQuestion: {
    'zh-CN': '下一题', 'en-US': 'Next question', 'ja-JP': '次の問題', 'vi-VN': 'Câu tiếp theo',
    'zh-TW': '下一題', 'ko-KR': '다음 문제', 'ne-NP': 'अर्को प्रश्न',
  },
  reviewAndSubmit: {
    'zh-CN': '检查并交卷', 'en-US': 'Review and submit', 'ja-JP': '確認して提出', 'vi-VN': 'Kiểm tra và nộp bài',
    'zh-TW': '檢查並交卷', 'ko-KR': '확인 후 제출', 'ne-NP': 'जाँचेर बुझाउनुहोस्',
  },
  selectAnswer: {
    'zh-CN': '请先选择答案', 'en-US': 'Choose an answer first', 'ja-JP': '答えを選んでください', 'vi-VN': 'Hãy chọn đáp án trước',
    'zh-TW': '請先選擇答案', 'ko-KR': '답을 선택해 주세요', 'ne-NP': 'पहिले उत्तर छान्नुहोस्',
  },
  answeredSummary: {
    'zh-CN': '已答 {answered}/{total} 题', 'en-US': '{answered} of {total} answered', 'ja-JP': '{total}問中{answered}問回答済み', 'vi-VN': 'Đã trả lời {answered}/{total} câu',
    'zh-TW': '已答 {answered}/{total} 題', 'ko-KR': '{total}문항 중 {answered}문항 답함', 'ne-NP': '{total} मध्ये {answered} उत्तर दिइयो',
  },
  exitTitle: {
    'zh-CN': '要暂停答题吗？', 'en-US': 'Leave this quiz?', 'ja-JP': '回答を中断しますか？', 'vi-VN': 'Tạm dừng làm bài?',
    'zh-TW': '要暫停作答嗎？', 'ko-KR': '풀이를 중단할까요?', 'ne-NP': 'अभ्यासबाट बाहिरिने?',
  },
  exitContent: {
    'zh-CN': '进度已临时保存。要返回题库首页吗？', 'en-US': 'Your progress is temporarily saved. Return to the quiz home?', 'ja-JP': '進捗は一時保存されています。問題集のホームへ戻りますか？', 'vi-VN': 'Tiến độ đã được lưu tạm. Quay về trang đầu của bộ đề?',
    'zh-TW': '進度已暫時儲存。要返回題庫首頁嗎？', 'ko-KR': '진행 상황은 임시 저장되어 있습니다. 문제집 홈으로 돌아갈까요?', 'ne-NP': 'प्रगति अस्थायी रूपमा सेभ छ। क्विजको होम पेजमा फर्कने?',
  },
  exitConfirm: {
    'zh-CN': '返回题库首页', 'en-US': 'Leave', 'ja-JP': 'ホームへ戻る', 'vi-VN': 'Quay về',
    'zh-TW': '返回題庫首頁', 'ko-KR': '홈으로', 'ne-NP': 'फर्कनुहोस्',
  },
  confirmSubmitTitle: {
    'zh-CN': '要交卷吗？', 'en-US': 'Submit your answers?', 'ja-JP': '回答を提出しますか？', 'vi-VN': 'Nộp bài?',
    'zh-TW': '要交卷嗎？', 'ko-KR': '답안을 제출할까요?', 'ne-NP': 'उत्तर बुझाउने?',
  },
  confirmSubmitContent: {
    'zh-CN': '还有 {count} 题未作答，未答题将按答错计。要交卷吗？', 'en-US': '{count} {count|question is|questions are} unanswered and will count as incorrect. Submit anyway?', 'ja-JP': '未回答が{count}問あります。未回答は不正解になります。提出しますか？', 'vi-VN': 'Còn {count} câu chưa trả lời và sẽ bị tính là sai. Vẫn nộp bài?',
    'zh-TW': '還有 {count} 題未作答，未答題將以答錯計。要交卷嗎？', 'ko-KR': '답하지 않은 문제가 {count}문항 있으며 오답으로 처리됩니다. 제출할까요?', 'ne-NP': '{count} प्रश्नको उत्तर बाँकी छ, ती गलत गनिनेछन्। तैपनि बुझाउने?',
  },
  confirmSubmitMarked: {
    'zh-CN': '有 {count} 题已标记待检查。要直接交卷吗？', 'en-US': '{count} {count|question is|questions are} marked for review. Submit now?', 'ja-JP': '見直しに設定した問題が{count}問あります。このまま提出しますか？', 'vi-VN': 'Có {count} câu được đánh dấu để xem lại. Nộp bài ngay?',
    'zh-TW': '有 {count} 題已標記待檢查。要直接交卷嗎？', 'ko-KR': '검토 표시한 문제가 {count}문항 있습니다. 이대로 제출할까요?', 'ne-NP': '{count} प्रश्नमा फेरि हेर्ने चिन्ह छ। अहिले बुझाउने?',
  },
  confirmSubmitMixed: {
    'zh-CN': '还有 {unanswered} 题未作答，{marked} 题已标记。未答题将按答错计。要交卷吗？', 'en-US': '{unanswered} {unanswered|question is|questions are} unanswered and {marked} {marked|is|are} marked. Unanswered questions count as incorrect. Submit anyway?', 'ja-JP': '未回答が{unanswered}問、見直しが{marked}問あります。未回答は不正解になります。提出しますか？', 'vi-VN': 'Còn {unanswered} câu chưa trả lời và {marked} câu được đánh dấu. Câu chưa trả lời bị tính là sai. Vẫn nộp bài?',
    'zh-TW': '還有 {unanswered} 題未作答，{marked} 題已標記。未答題將以答錯計。要交卷嗎？', 'ko-KR': '답하지 않은 문제가 {unanswered}문항, 검토 표시가 {marked}문항 있습니다. 답하지 않은 문제는 오답으로 처리됩니다. 제출할까요?', 'ne-NP': '{unanswered} प्रश्नको उत्तर बाँकी छ र {marked} मा चिन्ह छ। उत्तर नदिएका प्रश्न गलत गनिन्छन्। तैपनि बुझाउने?',
  },
  confirmSubmitAll: {
    'zh-CN': '所有题目均已作答。要交卷吗？', 'en-US': 'All questions are answered. Submit now?', 'ja-JP': '全問回答済みです。このまま提出しますか？', 'vi-VN': 'Bạn đã trả lời tất cả các câu. Nộp bài ngay?',
    'zh-TW': '所有題目皆已作答。要交卷嗎？', 'ko-KR': '모든 문제에 답했습니다. 이대로 제출할까요?', 'ne-NP': 'सबै प्रश्नको उत्तर दिइयो। अहिले बुझाउने?',
  },
  continueChecking: {
    'zh-CN': '继续检查', 'en-US': 'Keep checking', 'ja-JP': '確認を続ける', 'vi-VN': 'Xem lại tiếp',
    'zh-TW': '繼續檢查', 'ko-KR': '계속 확인', 'ne-NP': 'अझै जाँच्ने',
  },
  submitNow: {
    'zh-CN': '交卷', 'en-US': 'Submit', 'ja-JP': '提出する', 'vi-VN': 'Nộp bài',
    'zh-TW': '交卷', 'ko-KR': '제출', 'ne-NP': 'बुझाउनुहोस्',
  },
  timeUp: {
    'zh-CN': '时间已到，已自动交卷。', 'en-US': 'Time is up. Your exam was submitted automatically.', 'ja-JP': '制限時間になったため、自動提出しました。', 'vi-VN': 'Đã hết giờ. Bài thi được nộp tự động.',
    'zh-TW': '時間已到，已自動交卷。', 'ko-KR': '제한 시간이 되어 자동으로 제출했습니다.', 'ne-NP': 'समय सकियो। परीक्षा आफैँ बुझाइयो।',
  },
  passedTitle: {
    'zh-CN': '达到及格线', 'en-US': 'You reached the pass mark', 'ja-JP': '合格ラインに到達しました', 'vi-VN': 'Bạn đã đạt điểm đỗ',
    'zh-TW': '達到及格標準', 'ko-KR': '합격선에 도달했습니다', 'ne-NP': 'उत्तीर्ण अङ्क पुग्यो',
  },
  failedTitle: {
    'zh-CN': '未达到及格线', 'en-US': 'You didn’t reach the pass mark', 'ja-JP': '合格ラインに届きませんでした', 'vi-VN': 'Bạn chưa đạt điểm đỗ',
    'zh-TW': '未達到及格標準', 'ko-KR': '합격선에 미치지 못했습니다', 'ne-NP': 'उत्तीर्ण अङ्क पुगेन',
  },
  practiceCompletedTitle: {
    'zh-CN': '练习完成', 'en-US': 'Practice complete', 'ja-JP': '練習が終わりました', 'vi-VN': 'Đã luyện xong',
    'zh-TW': '練習完成', 'ko-KR': '연습을 마쳤습니다', 'ne-NP': 'अभ्यास सकियो',
  },
  resultScore: {
    'zh-CN': '共 {total} 题，答对 {score} 题', 'en-US': '{score} correct out of {total}', 'ja-JP': '{total}問中{score}問正解', 'vi-VN': 'Đúng {score} trên {total} câu',
    'zh-TW': '共 {total} 題，答對 {score} 題', 'ko-KR': '{total}문항 중 {score}문항 정답', 'ne-NP': '{total} मध्ये {score} सही',
  },
  resultMockHint: {
    'zh-CN': '正式考试的标准是 50 题中答对 45 题及以上。', 'en-US': 'The official standard is at least 45 correct out of 50.', 'ja-JP': '本番基準は50問中45問以上の正解です。', 'vi-VN': 'Chuẩn chính thức là đúng ít nhất 45 trên 50 câu.',
    'zh-TW': '正式考試的標準是 50 題中答對 45 題以上。', 'ko-KR': '실제 시험 기준은 50문항 중 45문항 이상 정답입니다.', 'ne-NP': 'आधिकारिक मापदण्डअनुसार 50 मध्ये कम्तीमा 45 सही हुनुपर्छ।',
  },
  resultPracticeHint: {
    'zh-CN': '反复练习，争取全部答对。', 'en-US': 'Keep practicing and aim to get every question right.', 'ja-JP': '全問正解を目指して、繰り返し練習しましょう。', 'vi-VN': 'Hãy luyện nhiều lần để trả lời đúng tất cả.',
    'zh-TW': '反覆練習，爭取全部答對。', 'ko-KR': '모두 맞히는 것을 목표로 반복해서 연습하세요.', 'ne-NP': 'सबै उत्तर मिलाउने लक्ष्य राखेर अभ्यास गरिरहनुहोस्।',
  },
  duration: {
    'zh-CN': '用时 {time}', 'en-US': 'Time {time}', 'ja-JP': '所要時間 {time}', 'vi-VN': 'Thời gian {time}',
    'zh-TW': '用時 {time}', 'ko-KR': '소요 시간 {time}', 'ne-NP': 'लागेको समय {time}',
  },
  wrongReviewTitle: {
    'zh-CN': '本次错题', 'en-US': 'Missed questions', 'ja-JP': '間違えた問題', 'vi-VN': 'Các câu sai',
    'zh-TW': '本次錯題', 'ko-KR': '틀린 문제', 'ne-NP': 'बिग्रिएका प्रश्न',
  },
  noMistakes: {
    'zh-CN': '没有错题', 'en-US': 'No mistakes', 'ja-JP': '間違いはありません', 'vi-VN': 'Không sai câu nào',
    'zh-TW': '沒有錯題', 'ko-KR': '틀린 문제가 없습니다', 'ne-NP': 'कुनै गल्ती छैन',
  },
  backHome: {
    'zh-CN': '返回题库首页', 'en-US': 'Quiz home', 'ja-JP': '問題集のホームへ', 'vi-VN': 'Về trang đầu',
    'zh-TW': '返回題庫首頁', 'ko-KR': '문제집 홈으로', 'ne-NP': 'क्विजको होम पेज',
  },
  retryWrong: {
    'zh-CN': '重做错题', 'en-US': 'Retry missed questions', 'ja-JP': '間違えた問題を解き直す', 'vi-VN': 'Làm lại câu sai',
    'zh-TW': '重做錯題', 'ko-KR': '틀린 문제 다시 풀기', 'ne-NP': 'बिग्रिएका प्रश्न फेरि गर्ने',
  },
  restartMock: {
    'zh-CN': '再考一次', 'en-US': 'Take another mock', 'ja-JP': 'もう一度模擬試験', 'vi-VN': 'Thi thử lần nữa',
    'zh-TW': '再考一次', 'ko-KR': '모의고사 다시 보기', 'ne-NP': 'फेरि नमुना परीक्षा दिने',
  },
  categoryAnalysisTitle: {
    'zh-CN': '各类别成绩', 'en-US': 'Results by topic', 'ja-JP': '分野別の成績', 'vi-VN': 'Kết quả theo chủ đề',
    'zh-TW': '各類別成績', 'ko-KR': '분야별 성적', 'ne-NP': 'विषयअनुसार नतिजा',
  },
  categoryAnalysisDesc: {
    'zh-CN': '未答题按答错计', 'en-US': 'Unanswered questions count as incorrect', 'ja-JP': '未回答は不正解として数えます', 'vi-VN': 'Câu chưa trả lời được tính là sai',
    'zh-TW': '未答題以答錯計', 'ko-KR': '답하지 않은 문제는 오답으로 셉니다', 'ne-NP': 'उत्तर नदिएका प्रश्न गलत गनिन्छन्',
  },
  categoryScore: {
    'zh-CN': '{correct}/{total} 题 · {accuracy}%', 'en-US': '{correct}/{total} · {accuracy}%', 'ja-JP': '{correct}/{total}問 · {accuracy}%', 'vi-VN': '{correct}/{total} câu · {accuracy}%',
    'zh-TW': '{correct}/{total} 題 · {accuracy}%', 'ko-KR': '{correct}/{total}문항 · {accuracy}%', 'ne-NP': '{correct}/{total} · {accuracy}%',
  },
  weakCategoryTitle: {
    'zh-CN': '建议加强的类别', 'en-US': 'Topics to practice next', 'ja-JP': '次に練習したい分野', 'vi-VN': 'Chủ đề nên luyện tiếp',
    'zh-TW': '建議加強的類別', 'ko-KR': '다음에 연습할 분야', 'ne-NP': 'अब अभ्यास गर्ने विषय',
  },
  weakCategoryDesc: {
    'zh-CN': '按本次正确率从低到高排列', 'en-US': 'Lowest accuracy in this round first', 'ja-JP': '今回の正答率が低い順に表示しています', 'vi-VN': 'Xếp từ tỷ lệ đúng thấp nhất trong lần này',
    'zh-TW': '依本次正確率由低到高排列', 'ko-KR': '이번 정답률이 낮은 순서입니다', 'ne-NP': 'यसपटक सबैभन्दा कम मिलेको विषय पहिले',
  },
  practiceThisCategory: {
    'zh-CN': '练习此类别', 'en-US': 'Practice this topic', 'ja-JP': 'この分野を練習', 'vi-VN': 'Luyện chủ đề này',
    'zh-TW': '練習此類別', 'ko-KR': '이 분야 연습', 'ne-NP': 'यो विषय अभ्यास गर्ने',
  },
})
