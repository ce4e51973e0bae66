import { defineTexts } from '@/i18n/defineTexts'

/** The page of a points gift, and what its service refuses with. */
export default defineTexts('pointsGift', {
  readyTitle: {
    'zh-CN': '这份心意，为你准备好了', 'en-US': 'Your gift is ready', 'ja-JP': 'あなたへの特典をご用意しました', 'vi-VN': 'Quà của bạn đã sẵn sàng',
    'zh-TW': '這份心意，為你準備好了', 'ko-KR': '선물이 준비되었습니다', 'ne-NP': 'तपाईंको उपहार तयार छ',
  },
  readyLoginHint: {
    'zh-CN': '无需输入密钥，登录后即可自动领取 1000 积分。', 'en-US': 'No code to enter. Sign in to automatically receive 1,000 points.', 'ja-JP': 'コードの入力は不要です。ログイン後、自動で1,000ポイントを受け取れます。', 'vi-VN': 'Không cần nhập mã. Đăng nhập để tự động nhận 1.000 điểm.',
    'zh-TW': '不必輸入兌換碼，登入後即可自動領取 1000 點。', 'ko-KR': '코드를 입력할 필요가 없습니다. 로그인하면 1,000포인트를 자동으로 받습니다.', 'ne-NP': 'कोड हाल्नु पर्दैन। लगइन गरेपछि 1,000 पोइन्ट आफैँ आउँछ।',
  },
  readyClaimHint: {
    'zh-CN': '福利密钥已自动识别，领取后积分将存入当前账号。', 'en-US': 'Your gift code is included. Points will be added to your current account.', 'ja-JP': '特典コードを確認しました。ポイントは現在のアカウントに付与されます。', 'vi-VN': 'Đã nhận diện mã quà tặng. Điểm sẽ được cộng vào tài khoản hiện tại.',
    'zh-TW': '已自動辨識兌換碼，領取後點數將存入目前的帳號。', 'ko-KR': '선물 코드를 확인했습니다. 포인트는 현재 계정에 적립됩니다.', 'ne-NP': 'उपहार कोड भेटियो। पोइन्ट अहिलेको खातामा थपिनेछ।',
  },
  title: {
    'zh-CN': '积分福利', 'en-US': 'Points gift', 'ja-JP': 'ポイント特典', 'vi-VN': 'Quà tặng điểm',
    'zh-TW': '點數福利', 'ko-KR': '포인트 선물', 'ne-NP': 'पोइन्ट उपहार',
  },
  brandTag: {
    'zh-CN': '好友专享福利', 'en-US': 'A gift for friends', 'ja-JP': '友だち限定の特典', 'vi-VN': 'Quà dành cho bạn bè',
    'zh-TW': '好友專享福利', 'ko-KR': '친구 전용 혜택', 'ne-NP': 'साथीका लागि उपहार',
  },
  eyebrow: {
    'zh-CN': '送你一份小心意', 'en-US': 'A LITTLE GIFT FOR YOU', 'ja-JP': 'あなたへ、ささやかな贈り物', 'vi-VN': 'MỘT MÓN QUÀ NHỎ CHO BẠN',
    'zh-TW': '送你一份小心意', 'ko-KR': '작은 마음을 전합니다', 'ne-NP': 'तपाईंलाई सानो उपहार',
  },
  headline: {
    'zh-CN': '一点心意，\n送给特别的你。', 'en-US': 'A little kindness,\njust for you.', 'ja-JP': 'ありがとうの気持ちを、\nあなたへ。', 'vi-VN': 'Một chút yêu thương,\ndành riêng cho bạn.',
    'zh-TW': '一點心意，\n送給特別的你。', 'ko-KR': '고마운 마음을 담아,\n특별한 당신에게.', 'ne-NP': 'थोरै माया,\nतपाईंकै लागि।',
  },
  subtitle: {
    'zh-CN': '送你 1000 积分，让美好从这里开始。', 'en-US': 'Start something good with 1,000 points.', 'ja-JP': '1,000ポイントで、ちょっと嬉しい毎日を。', 'vi-VN': 'Khởi đầu niềm vui với 1.000 điểm.',
    'zh-TW': '送你 1000 點，讓美好從這裡開始。', 'ko-KR': '1,000포인트로 기분 좋게 시작해 보세요.', 'ne-NP': '1,000 पोइन्टसँगै राम्रो सुरुवात गर्नुहोस्।',
  },
  campaignSummary: {
    'zh-CN': '专享福利 · 1000 积分（限 {count} 份）', 'en-US': '1,000 bonus points · Limited to {count} claims', 'ja-JP': '1,000ポイントプレゼント（限定{count}名）', 'vi-VN': 'Tặng 1.000 điểm · Giới hạn {count} phần',
    'zh-TW': '專享福利 · 1000 點（限 {count} 份）', 'ko-KR': '1,000포인트 선물 · 선착순 {count}명', 'ne-NP': '1,000 बोनस पोइन्ट · {count} जनालाई मात्र',
  },
  credited: {
    'zh-CN': '已存入你的账户', 'en-US': 'Added to your account', 'ja-JP': 'アカウントに付与しました', 'vi-VN': 'Đã cộng vào tài khoản của bạn',
    'zh-TW': '已存入你的帳號', 'ko-KR': '계정에 적립되었습니다', 'ne-NP': 'तपाईंको खातामा थपियो',
  },
  ticketCaption: {
    'zh-CN': '你的专属积分礼', 'en-US': 'Your points gift', 'ja-JP': 'あなたへのポイントギフト', 'vi-VN': 'Món quà điểm dành cho bạn',
    'zh-TW': '你的專屬點數禮', 'ko-KR': '나를 위한 포인트 선물', 'ne-NP': 'तपाईंको पोइन्ट उपहार',
  },
  points: {
    'zh-CN': '积分', 'en-US': 'points', 'ja-JP': 'ポイント', 'vi-VN': 'điểm',
    'zh-TW': '點', 'ko-KR': '포인트', 'ne-NP': 'पोइन्ट',
  },
  claimedNote: {
    'zh-CN': '心意已送达，去发现更多美好吧。', 'en-US': 'Your gift has arrived. Enjoy exploring!', 'ja-JP': 'ギフトを受け取って、楽しみを見つけよう。', 'vi-VN': 'Quà đã đến. Cùng khám phá thêm niềm vui nhé!',
    'zh-TW': '心意已送達，去發現更多美好吧。', 'ko-KR': '선물이 도착했습니다. 즐겁게 둘러보세요.', 'ne-NP': 'उपहार आइपुग्यो। रमाइलो गर्नुहोस्!',
  },
  ticketNote: {
    'zh-CN': '无需消费 · 登录即可领取', 'en-US': 'No purchase needed · Sign in to claim', 'ja-JP': '購入不要 · ログインして受け取る', 'vi-VN': 'Không cần mua hàng · Đăng nhập để nhận',
    'zh-TW': '不必消費 · 登入即可領取', 'ko-KR': '구매 없이 · 로그인하고 받기', 'ne-NP': 'किन्नु पर्दैन · लगइन गरेर लिनुहोस्',
  },
  claimedBadge: {
    'zh-CN': '领取成功 ✓', 'en-US': 'Claimed ✓', 'ja-JP': '受け取り完了 ✓', 'vi-VN': 'Đã nhận ✓',
    'zh-TW': '領取成功 ✓', 'ko-KR': '받기 완료 ✓', 'ne-NP': 'प्राप्त भयो ✓',
  },
  oncePerKey: {
    'zh-CN': '每个密钥限领一次', 'en-US': 'Once per code', 'ja-JP': '各コードにつき1回まで', 'vi-VN': 'Mỗi mã chỉ nhận một lần',
    'zh-TW': '每組兌換碼限領一次', 'ko-KR': '코드당 1회', 'ne-NP': 'एउटा कोडमा एक पटक',
  },
  quantity: {
    'zh-CN': '限量 {count} 份', 'en-US': '{count} {count|gift|gifts} in total', 'ja-JP': '限定{count}名', 'vi-VN': 'Tổng cộng {count} phần',
    'zh-TW': '限量 {count} 份', 'ko-KR': '총 {count}개 한정', 'ne-NP': 'जम्मा {count} उपहार',
  },
  remaining: {
    'zh-CN': '剩余 {count} 份', 'en-US': '{count} left', 'ja-JP': '残り{count}名', 'vi-VN': 'Còn {count} phần',
    'zh-TW': '剩餘 {count} 份', 'ko-KR': '{count}개 남음', 'ne-NP': '{count} बाँकी',
  },
  alreadyClaimed: {
    'zh-CN': '这份福利你已经领过啦', 'en-US': 'You have already claimed this gift', 'ja-JP': 'この特典は受け取り済みです', 'vi-VN': 'Bạn đã nhận món quà này rồi',
    'zh-TW': '這份福利你已經領過囉', 'ko-KR': '이미 받은 선물입니다', 'ne-NP': 'तपाईंले यो उपहार लिइसक्नुभएको छ',
  },
  success: {
    'zh-CN': '1000 积分到账啦！', 'en-US': '1,000 points are yours!', 'ja-JP': '1,000ポイントを受け取りました！', 'vi-VN': 'Bạn đã nhận 1.000 điểm!',
    'zh-TW': '1000 點入帳囉！', 'ko-KR': '1,000포인트를 받았습니다!', 'ne-NP': 'तपाईंले 1,000 पोइन्ट पाउनुभयो!',
  },
  balanceHint: {
    'zh-CN': '可在「我的 · 积分明细」查看本次奖励。', 'en-US': 'Find your reward under Me → Points.', 'ja-JP': 'マイページの「ポイント履歴」で確認できます。', 'vi-VN': 'Xem phần thưởng tại Hồ sơ → Lịch sử điểm.',
    'zh-TW': '可在「我的 · 點數明細」查看本次獎勵。', 'ko-KR': '‘마이’의 ‘포인트 내역’에서 확인할 수 있습니다.', 'ne-NP': '“मेरो” → “पोइन्ट विवरण” मा हेर्न सक्नुहुन्छ।',
  },
  viewPoints: {
    'zh-CN': '查看我的积分', 'en-US': 'View my points', 'ja-JP': 'ポイントを確認', 'vi-VN': 'Xem điểm của tôi',
    'zh-TW': '查看我的點數', 'ko-KR': '내 포인트 보기', 'ne-NP': 'मेरो पोइन्ट हेर्नुहोस्',
  },
  claimTitle: {
    'zh-CN': '用一枚密钥，开启小惊喜', 'en-US': 'A small surprise, unlocked with a code', 'ja-JP': 'コードを入力して、特典を受け取ろう', 'vi-VN': 'Nhập mã để mở món quà nhỏ',
    'zh-TW': '用一組兌換碼，開啟小驚喜', 'ko-KR': '코드를 입력하고 선물을 받으세요', 'ne-NP': 'कोड हालेर उपहार खोल्नुहोस्',
  },
  unavailableHint: {
    'zh-CN': '感谢你的关注，期待下次再见。', 'en-US': 'Thanks for stopping by. See you at the next giveaway.', 'ja-JP': 'ご覧いただきありがとうございます。次の特典をお楽しみに。', 'vi-VN': 'Cảm ơn bạn đã quan tâm. Hẹn gặp ở chương trình tiếp theo.',
    'zh-TW': '感謝你的關注，期待下次再見。', 'ko-KR': '관심 가져 주셔서 감사합니다. 다음 선물을 기대해 주세요.', 'ne-NP': 'आउनुभएकोमा धन्यवाद। अर्को उपहारमा भेटौँला।',
  },
  claimHint: {
    'zh-CN': '输入收到的福利密钥，1000 积分自动到账。', 'en-US': 'Enter your gift code to receive 1,000 points.', 'ja-JP': '受け取った特典コードを入力すると、1,000ポイントが付与されます。', 'vi-VN': 'Nhập mã quà tặng để nhận ngay 1.000 điểm.',
    'zh-TW': '輸入收到的兌換碼，1000 點自動入帳。', 'ko-KR': '받은 선물 코드를 입력하면 1,000포인트가 적립됩니다.', 'ne-NP': '1,000 पोइन्ट पाउन उपहार कोड हाल्नुहोस्।',
  },
  keyLabel: {
    'zh-CN': '福利密钥', 'en-US': 'Gift code', 'ja-JP': '特典コード', 'vi-VN': 'Mã quà tặng',
    'zh-TW': '兌換碼', 'ko-KR': '선물 코드', 'ne-NP': 'उपहार कोड',
  },
  keyPlaceholder: {
    'zh-CN': '请输入密钥', 'en-US': 'Enter code', 'ja-JP': 'コードを入力', 'vi-VN': 'Nhập mã',
    'zh-TW': '請輸入兌換碼', 'ko-KR': '코드 입력', 'ne-NP': 'कोड हाल्नुहोस्',
  },
  home: {
    'zh-CN': '首页', 'en-US': 'Home', 'ja-JP': 'ホーム', 'vi-VN': 'Trang chủ',
    'zh-TW': '首頁', 'ko-KR': '홈', 'ne-NP': 'होम',
  },
  hide: {
    'zh-CN': '隐藏', 'en-US': 'Hide', 'ja-JP': '隠す', 'vi-VN': 'Ẩn',
    'zh-TW': '隱藏', 'ko-KR': '숨기기', 'ne-NP': 'लुकाउनुहोस्',
  },
  show: {
    'zh-CN': '显示', 'en-US': 'Show', 'ja-JP': '表示', 'vi-VN': 'Hiện',
    'zh-TW': '顯示', 'ko-KR': '표시', 'ne-NP': 'देखाउनुहोस्',
  },
  checking: {
    'zh-CN': '正在确认你的福利…', 'en-US': 'Checking your gift…', 'ja-JP': '特典を確認中…', 'vi-VN': 'Đang kiểm tra quà…',
    'zh-TW': '正在確認你的福利…', 'ko-KR': '선물 확인 중…', 'ne-NP': 'उपहार जाँच्दै…',
  },
  claim: {
    'zh-CN': '领取 1000 积分', 'en-US': 'Claim 1,000 points', 'ja-JP': '1,000ポイントを受け取る', 'vi-VN': 'Nhận 1.000 điểm',
    'zh-TW': '領取 1000 點', 'ko-KR': '1,000포인트 받기', 'ne-NP': '1,000 पोइन्ट लिनुहोस्',
  },
  loginClaim: {
    'zh-CN': '登录并领取 1000 积分', 'en-US': 'Sign in to claim 1,000 points', 'ja-JP': 'ログインして1,000ポイントを受け取る', 'vi-VN': 'Đăng nhập và nhận 1.000 điểm',
    'zh-TW': '登入並領取 1000 點', 'ko-KR': '로그인하고 1,000포인트 받기', 'ne-NP': 'लगइन गरेर 1,000 पोइन्ट लिनुहोस्',
  },
  refresh: {
    'zh-CN': '刷新活动状态', 'en-US': 'Refresh gift status', 'ja-JP': '特典の状況を更新', 'vi-VN': 'Cập nhật trạng thái quà',
    'zh-TW': '重新整理活動狀態', 'ko-KR': '선물 상태 새로고침', 'ne-NP': 'उपहारको स्थिति फेरि हेर्नुहोस्',
  },
  rulesTitle: {
    'zh-CN': '一份小礼物，几句小约定', 'en-US': 'A little gift, a few simple rules', 'ja-JP': '特典のご案内', 'vi-VN': 'Món quà nhỏ và vài điều cần biết',
    'zh-TW': '一份小禮物，幾句小約定', 'ko-KR': '선물 이용 안내', 'ne-NP': 'सानो उपहार, केही सजिला नियम',
  },
  ruleOne: {
    'zh-CN': '每份 1000 积分，每个账号每个密钥只能领取一次。', 'en-US': 'Each gift is worth 1,000 points. Each account can claim each code once.', 'ja-JP': '1回につき1,000ポイント。同じコードは各アカウントで1回だけ受け取れます。', 'vi-VN': 'Mỗi phần quà gồm 1.000 điểm. Mỗi tài khoản chỉ được nhận mỗi mã một lần.',
    'zh-TW': '每份 1000 點，每個帳號每組兌換碼只能領取一次。', 'ko-KR': '선물 하나는 1,000포인트이며, 같은 코드는 계정당 한 번만 받을 수 있습니다.', 'ne-NP': 'हरेक उपहार 1,000 पोइन्टको हो। एउटा खाताले एउटा कोड एक पटक मात्र प्रयोग गर्न सक्छ।',
  },
  ruleTwo: {
    'zh-CN': '新老用户均可参与，登录后积分发放至当前账号。', 'en-US': 'New and existing users are welcome. Points go to the account you sign in with.', 'ja-JP': '新規・既存ユーザーともに参加できます。ログイン中のアカウントに付与されます。', 'vi-VN': 'Người dùng mới và cũ đều có thể tham gia. Điểm được cộng vào tài khoản đang đăng nhập.',
    'zh-TW': '新舊使用者皆可參加，登入後點數發放至目前的帳號。', 'ko-KR': '신규·기존 사용자 모두 참여할 수 있으며, 로그인한 계정에 적립됩니다.', 'ne-NP': 'नयाँ र पुराना सबै प्रयोगकर्ताले लिन सक्छन्। पोइन्ट लगइन गरेको खातामा जान्छ।',
  },
  ruleThree: {
    'zh-CN': '数量有限，领完即止。', 'en-US': 'Available while supplies last.', 'ja-JP': '数量限定のため、なくなり次第終了です。', 'vi-VN': 'Số lượng có hạn, kết thúc khi hết quà.',
    'zh-TW': '數量有限，領完為止。', 'ko-KR': '수량이 소진되면 종료됩니다.', 'ne-NP': 'उपहार बाँकी रहेसम्म मात्र।',
  },
  deadline: {
    'zh-CN': '截止 {date}。', 'en-US': 'Ends {date}.', 'ja-JP': '期限：{date}。', 'vi-VN': 'Hạn nhận: {date}.',
    'zh-TW': '截止 {date}。', 'ko-KR': '기한: {date}.', 'ne-NP': 'अन्तिम मिति: {date}।',
  },
  footer: {
    'zh-CN': '在日本的每一天，和 KOBANEST 一起。', 'en-US': 'Every day in Japan, with KOBANEST.', 'ja-JP': '日本での毎日を、KOBANESTと一緒に。', 'vi-VN': 'Mỗi ngày tại Nhật Bản, cùng KOBANEST.',
    'zh-TW': '在日本的每一天，和 KOBANEST 一起。', 'ko-KR': '일본에서의 매일을 KOBANEST와 함께.', 'ne-NP': 'जापानमा हरेक दिन, KOBANEST सँग।',
  },
  invalidLink: {
    'zh-CN': '活动链接无效', 'en-US': 'This gift link is invalid', 'ja-JP': '特典リンクが無効です', 'vi-VN': 'Liên kết quà tặng không hợp lệ',
    'zh-TW': '活動連結無效', 'ko-KR': '유효하지 않은 선물 링크입니다', 'ne-NP': 'यो उपहार लिङ्क मान्य छैन',
  },
  paused: {
    'zh-CN': '福利暂时休息中', 'en-US': 'This gift is temporarily paused', 'ja-JP': '特典は一時休止中です', 'vi-VN': 'Quà tặng đang tạm dừng',
    'zh-TW': '福利暫時休息中', 'ko-KR': '선물이 일시 중지되었습니다', 'ne-NP': 'यो उपहार केही समयका लागि रोकिएको छ',
  },
  expired: {
    'zh-CN': '本次活动已结束', 'en-US': 'This giveaway has ended', 'ja-JP': 'この特典は終了しました', 'vi-VN': 'Chương trình đã kết thúc',
    'zh-TW': '本次活動已結束', 'ko-KR': '종료된 이벤트입니다', 'ne-NP': 'यो अभियान सकियो',
  },
  soldOut: {
    'zh-CN': '这份心意已经送完啦', 'en-US': 'All gifts have been claimed', 'ja-JP': 'この特典はすべて配布されました', 'vi-VN': 'Tất cả quà đã được nhận',
    'zh-TW': '這份心意已經送完囉', 'ko-KR': '선물이 모두 소진되었습니다', 'ne-NP': 'सबै उपहार बाँडिइसके',
  },
  invalidKey: {
    'zh-CN': '请输入有效密钥（字母、数字、下划线或短横线）', 'en-US': 'Use a valid code with letters, numbers, underscores or hyphens', 'ja-JP': '英数字・アンダースコア・ハイフンで有効なコードを入力してください', 'vi-VN': 'Nhập mã hợp lệ gồm chữ, số, dấu gạch dưới hoặc gạch nối',
    'zh-TW': '請輸入有效的兌換碼（字母、數字、底線或連字號）', 'ko-KR': '영문, 숫자, 밑줄, 하이픈으로 된 올바른 코드를 입력해 주세요', 'ne-NP': 'अङ्ग्रेजी अक्षर, अङ्क, अन्डरस्कोर वा हाइफन भएको सही कोड हाल्नुहोस्',
  },
  wrongKey: {
    'zh-CN': '密钥不正确，请核对后重试', 'en-US': 'Incorrect code. Please check and try again', 'ja-JP': 'コードが正しくありません。ご確認ください', 'vi-VN': 'Mã không đúng. Vui lòng kiểm tra lại',
    'zh-TW': '兌換碼不正確，請核對後再試', 'ko-KR': '코드가 올바르지 않습니다. 확인 후 다시 시도해 주세요', 'ne-NP': 'कोड मिलेन। जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  notFound: {
    'zh-CN': '活动不存在', 'en-US': 'Gift not found', 'ja-JP': '特典が見つかりません', 'vi-VN': 'Không tìm thấy quà tặng',
    'zh-TW': '活動不存在', 'ko-KR': '선물을 찾을 수 없습니다', 'ne-NP': 'उपहार भेटिएन',
  },
  loginRequired: {
    'zh-CN': '请先登录', 'en-US': 'Please sign in first', 'ja-JP': 'ログインしてください', 'vi-VN': 'Vui lòng đăng nhập trước',
    'zh-TW': '請先登入', 'ko-KR': '먼저 로그인해 주세요', 'ne-NP': 'पहिले लगइन गर्नुहोस्',
  },
  accountUnavailable: {
    'zh-CN': '当前账号不可领取', 'en-US': 'This account cannot claim the gift', 'ja-JP': 'このアカウントでは受け取れません', 'vi-VN': 'Tài khoản này không thể nhận quà',
    'zh-TW': '目前的帳號無法領取', 'ko-KR': '이 계정으로는 받을 수 없습니다', 'ne-NP': 'यो खाताले उपहार लिन मिल्दैन',
  },
  balanceLimit: {
    'zh-CN': '账户积分已达上限', 'en-US': 'Your points balance has reached its limit', 'ja-JP': 'ポイント残高が上限に達しています', 'vi-VN': 'Số dư điểm đã đạt giới hạn',
    'zh-TW': '帳號點數已達上限', 'ko-KR': '포인트 잔액이 한도에 도달했습니다', 'ne-NP': 'तपाईंको पोइन्ट अधिकतम सीमामा पुग्यो',
  },
  serviceUnavailable: {
    'zh-CN': '福利服务暂时不可用，请稍后重试', 'en-US': 'Gifts are temporarily unavailable. Please try again later', 'ja-JP': '現在、特典を利用できません。しばらくしてからお試しください', 'vi-VN': 'Quà tặng tạm thời không khả dụng. Vui lòng thử lại sau',
    'zh-TW': '福利服務暫時無法使用，請稍後再試', 'ko-KR': '지금은 선물을 이용할 수 없습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'उपहार सेवा अहिले उपलब्ध छैन। केही समयपछि प्रयास गर्नुहोस्',
  },
  networkError: {
    'zh-CN': '网络连接失败，请稍后重试', 'en-US': 'Connection failed. Please try again later', 'ja-JP': '接続できません。しばらくしてからお試しください', 'vi-VN': 'Kết nối thất bại. Vui lòng thử lại sau',
    'zh-TW': '網路連線失敗，請稍後再試', 'ko-KR': '연결에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'जडान हुन सकेन। केही समयपछि प्रयास गर्नुहोस्',
  },
  rateLimited: {
    'zh-CN': '操作过于频繁，请稍后重试', 'en-US': 'Too many attempts. Please try again later', 'ja-JP': '操作が多すぎます。しばらくしてからお試しください', 'vi-VN': 'Quá nhiều lần thử. Vui lòng thử lại sau',
    'zh-TW': '操作過於頻繁，請稍後再試', 'ko-KR': '시도가 너무 많습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'धेरै पटक प्रयास भयो। केही समयपछि प्रयास गर्नुहोस्',
  },
})
