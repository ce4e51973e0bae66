/*
 * Registers the wording of a screen where a member enters a friend's invite code, and exports the
 * result of defineTexts. The texts run from the pitch and the two reward amounts, through hints
 * for different reward setups, to the input card, the reasons a code can't be added, the rules and
 * the outcome. The hints separate a capped inviter reward, an uncapped one, paused rewards, and a
 * reward for only one side, so each needs different values. Several messages match ones in
 * authLinkEmail, and a change to a shared rule such as the binding period has to be made in both
 * sets.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The six-character rule, capital letters or digits, is spelled out in cardSubtitle and
 * inviteInvalid, and the sample 87EXHT obeys it, so all three must change together. dailyCapReset
 * needs both {score} and {cap}: with 10 and 1 the English reads "+10 for up to 1 invite a day",
 * with a cap of 5 "5 invites". It names midnight in Japan time because the reader's own midnight
 * may differ. inviteeRewardPrefix and inviterRewardPrefix are bare lead-ins for a result; some
 * locales end in a space that must survive trimming, while Chinese and Japanese use a full-width
 * colon without one.
 */
export default defineTexts('authPerfectPage', {
  navTitle: {
    'zh-CN': '填写邀请码', 'en-US': 'Invite code', 'ja-JP': '招待コードの入力', 'vi-VN': 'Nhập mã mời',
    'zh-TW': '填寫邀請碼', 'ko-KR': '초대 코드 입력', 'ne-NP': 'निमन्त्रणा कोड',
  },
  giftLabel: {
    'zh-CN': '好友邀请专享', 'en-US': 'Invited by a friend', 'ja-JP': '友だち招待特典', 'vi-VN': 'Ưu đãi bạn bè giới thiệu',
    'zh-TW': '好友邀請專享', 'ko-KR': '친구 초대 혜택', 'ne-NP': 'साथीको निमन्त्रणा',
  },
  heroTitle: {
    'zh-CN': '填写邀请码，双方一起得积分', 'en-US': 'Enter a code and you both get points', 'ja-JP': '招待コードで、ふたりともポイント獲得', 'vi-VN': 'Nhập mã mời, cả hai cùng nhận điểm',
    'zh-TW': '填寫邀請碼，雙方一起得點數', 'ko-KR': '초대 코드를 입력하고 함께 포인트 받기', 'ne-NP': 'कोड राख्नुहोस्, दुवैले पोइन्ट पाउनुहोस्',
  },
  heroSubtitle: {
    'zh-CN': '完成绑定后奖励自动到账，每位新用户仅可绑定一次', 'en-US': 'Points are added automatically. Each new member can use one code', 'ja-JP': '登録するとポイントが自動で入ります。登録できるのはおひとり1回です', 'vi-VN': 'Điểm thưởng tự động được cộng. Mỗi thành viên mới chỉ thêm mã một lần',
    'zh-TW': '完成綁定後獎勵自動入帳，每位新會員僅可綁定一次', 'ko-KR': '등록하면 자동으로 적립됩니다. 신규 회원당 한 번만 등록할 수 있습니다', 'ne-NP': 'पोइन्ट आफैँ थपिन्छ। नयाँ सदस्यले एक पटक मात्र कोड राख्न सक्छन्',
  },
  youReceive: {
    'zh-CN': '你获得', 'en-US': 'You get', 'ja-JP': 'あなた', 'vi-VN': 'Bạn nhận',
    'zh-TW': '你獲得', 'ko-KR': '내가 받는 포인트', 'ne-NP': 'तपाईंलाई',
  },
  friendReceives: {
    'zh-CN': '好友获得', 'en-US': 'Your friend gets', 'ja-JP': '友だち', 'vi-VN': 'Người mời nhận',
    'zh-TW': '好友獲得', 'ko-KR': '친구가 받는 포인트', 'ne-NP': 'साथीलाई',
  },
  dailyCapReset: {
    'zh-CN': '好友的 +{score} 奖励限每天前 {cap} 位，日本时间 0 点重置', 'en-US': 'Your friend earns +{score} for up to {cap} {cap|invite|invites} a day. The count resets at midnight, Japan time', 'ja-JP': '友だちの+{score}は1日先着{cap}人まで。日本時間0時にリセットされます', 'vi-VN': 'Người mời nhận +{score} cho {cap} người đầu tiên mỗi ngày, tính lại lúc 0 giờ Nhật Bản',
    'zh-TW': '好友的 +{score} 獎勵限每天前 {cap} 位，日本時間 0 點重置', 'ko-KR': '친구의 +{score} 보상은 하루 선착순 {cap}명까지이며 일본 시간 0시에 초기화됩니다', 'ne-NP': 'साथीले दिनको पहिलो {cap} जनासम्म +{score} पाउँछन्। जापान समय राति 12 बजे नयाँ गन्ती सुरु हुन्छ',
  },
  uncappedHint: {
    'zh-CN': '好友可获得 +{inviter} 积分', 'en-US': 'Your friend earns +{inviter} {inviter|point|points}', 'ja-JP': '友だちは+{inviter}ポイントを獲得します', 'vi-VN': 'Người mời nhận +{inviter} điểm',
    'zh-TW': '好友可獲得 +{inviter} 點', 'ko-KR': '친구는 +{inviter}포인트를 받습니다', 'ne-NP': 'साथीले +{inviter} पोइन्ट पाउँछन्',
  },
  rewardsPausedHint: {
    'zh-CN': '积分奖励暂未启用，仍可绑定邀请关系', 'en-US': 'Point rewards are paused, but you can still add your friend’s code', 'ja-JP': 'ポイント特典は停止中ですが、招待コードの登録はできます', 'vi-VN': 'Tạm ngừng thưởng điểm, bạn vẫn có thể thêm mã mời',
    'zh-TW': '點數獎勵暫未啟用，仍可綁定邀請關係', 'ko-KR': '포인트 보상은 중단되었지만 초대 코드는 등록할 수 있습니다', 'ne-NP': 'पोइन्ट पुरस्कार रोकिएको छ, तर कोड राख्न सकिन्छ',
  },
  inviterOnlyHint: {
    'zh-CN': '朋友每日前 {cap} 位邀请可获得 +{inviter} 积分', 'en-US': 'Your friend earns +{inviter} {inviter|point|points} for up to {cap} {cap|invite|invites} a day', 'ja-JP': '友だちは1日先着{cap}人まで+{inviter}ポイントを獲得します', 'vi-VN': 'Người mời nhận +{inviter} điểm cho {cap} người đầu tiên mỗi ngày',
    'zh-TW': '好友每天前 {cap} 位邀請可獲得 +{inviter} 點', 'ko-KR': '친구는 하루 선착순 {cap}명까지 +{inviter}포인트를 받습니다', 'ne-NP': 'साथीले दिनको पहिलो {cap} जनासम्म +{inviter} पोइन्ट पाउँछन्',
  },
  inviteeOnlyHint: {
    'zh-CN': '填写邀请码可获得 +{invitee} 积分', 'en-US': 'You get +{invitee} {invitee|point|points} for entering a code', 'ja-JP': '招待コードを入力すると+{invitee}ポイント', 'vi-VN': 'Nhập mã mời để nhận +{invitee} điểm',
    'zh-TW': '填寫邀請碼可獲得 +{invitee} 點', 'ko-KR': '초대 코드를 입력하면 +{invitee}포인트를 받습니다', 'ne-NP': 'कोड राख्दा +{invitee} पोइन्ट पाइन्छ',
  },
  cardTitle: {
    'zh-CN': '输入好友邀请码', 'en-US': 'Your friend’s invite code', 'ja-JP': '友だちの招待コード', 'vi-VN': 'Mã mời của bạn bè',
    'zh-TW': '輸入好友邀請碼', 'ko-KR': '친구의 초대 코드', 'ne-NP': 'साथीको निमन्त्रणा कोड',
  },
  cardSubtitle: {
    'zh-CN': '邀请码由 6 位数字或大写字母组成', 'en-US': '6 capital letters or digits', 'ja-JP': '英大文字と数字の6文字です', 'vi-VN': 'Gồm 6 chữ in hoa hoặc chữ số',
    'zh-TW': '由 6 位大寫字母或數字組成', 'ko-KR': '영문 대문자와 숫자 6자리입니다', 'ne-NP': 'अङ्ग्रेजी ठूला अक्षर वा अङ्क, जम्मा 6 वटा',
  },
  inputPlaceholder: {
    'zh-CN': '例如 87EXHT', 'en-US': 'e.g. 87EXHT', 'ja-JP': '例：87EXHT', 'vi-VN': 'Ví dụ: 87EXHT',
    'zh-TW': '例如 87EXHT', 'ko-KR': '예: 87EXHT', 'ne-NP': 'जस्तै 87EXHT',
  },
  safetyNote: {
    'zh-CN': '请确认邀请码来自你认识的好友，绑定后无法更改', 'en-US': 'Make sure the code is from someone you know. It can’t be changed later', 'ja-JP': '知っている友だちのコードか確認してください。登録後は変更できません', 'vi-VN': 'Hãy chắc chắn mã là của người bạn quen. Không thể thay đổi sau khi thêm',
    'zh-TW': '請確認邀請碼來自你認識的好友，綁定後無法更改', 'ko-KR': '아는 친구의 코드인지 확인해 주세요. 등록 후에는 바꿀 수 없습니다', 'ne-NP': 'चिनेको साथीको कोड हो भनी पक्का गर्नुहोस्। पछि बदल्न मिल्दैन',
  },
  claimButton: {
    'zh-CN': '确认并领取 +{score} pt', 'en-US': 'Confirm and get +{score} pt', 'ja-JP': '登録して+{score}ptを受け取る', 'vi-VN': 'Xác nhận và nhận +{score} pt',
    'zh-TW': '確認並領取 +{score} pt', 'ko-KR': '등록하고 +{score}pt 받기', 'ne-NP': 'पुष्टि गरी +{score} pt लिनुहोस्',
  },
  submitButton: {
    'zh-CN': '确认绑定', 'en-US': 'Add the code', 'ja-JP': 'コードを登録', 'vi-VN': 'Thêm mã mời',
    'zh-TW': '確認綁定', 'ko-KR': '코드 등록', 'ne-NP': 'कोड राख्नुहोस्',
  },
  claimUnavailable: {
    'zh-CN': '当前无法绑定邀请码', 'en-US': 'Codes can’t be added now', 'ja-JP': '現在は登録できません', 'vi-VN': 'Hiện không thể thêm mã mời',
    'zh-TW': '目前無法綁定邀請碼', 'ko-KR': '지금은 등록할 수 없습니다', 'ne-NP': 'अहिले कोड राख्न मिल्दैन',
  },
  claimAlreadyBoundHint: {
    'zh-CN': '该账号已经绑定过邀请码。', 'en-US': 'This account already has an invite code.', 'ja-JP': 'このアカウントには招待コードが登録済みです。', 'vi-VN': 'Tài khoản này đã có mã mời.',
    'zh-TW': '此帳號已經綁定過邀請碼。', 'ko-KR': '이미 초대 코드가 등록된 계정입니다.', 'ne-NP': 'यो खातामा कोड पहिल्यै राखिएको छ।',
  },
  claimExpiredHint: {
    'zh-CN': '已超过注册后 {window} 天的绑定期限。', 'en-US': 'More than {window} {window|day has|days have} passed since you joined.', 'ja-JP': '登録から{window}日の期限が過ぎています。', 'vi-VN': 'Đã quá hạn {window} ngày kể từ khi đăng ký.',
    'zh-TW': '已超過註冊後 {window} 天的綁定期限。', 'ko-KR': '가입 후 {window}일의 등록 기한이 지났습니다.', 'ne-NP': 'दर्ता भएको {window} दिनको म्याद सकियो।',
  },
  claimUnavailableHint: {
    'zh-CN': '邀请活动暂不可用。', 'en-US': 'Invitations are not open at the moment.', 'ja-JP': '招待キャンペーンは現在ご利用いただけません。', 'vi-VN': 'Chương trình giới thiệu hiện không khả dụng.',
    'zh-TW': '邀請活動目前無法使用。', 'ko-KR': '초대 이벤트를 지금은 이용할 수 없습니다.', 'ne-NP': 'निमन्त्रणा कार्यक्रम अहिले उपलब्ध छैन।',
  },
  skipButton: {
    'zh-CN': '暂不填写，返回首页', 'en-US': 'Skip for now', 'ja-JP': '入力せずにホームへ', 'vi-VN': 'Bỏ qua, về trang chủ',
    'zh-TW': '暫不填寫，返回首頁', 'ko-KR': '건너뛰고 홈으로', 'ne-NP': 'अहिले होइन, होममा जानुहोस्',
  },
  ruleTitle: {
    'zh-CN': '奖励说明', 'en-US': 'About the reward', 'ja-JP': '特典について', 'vi-VN': 'Về phần thưởng',
    'zh-TW': '獎勵說明', 'ko-KR': '보상 안내', 'ne-NP': 'पुरस्कारबारे',
  },
  ruleWindowExpired: {
    'zh-CN': '已超过注册后 {window} 天的绑定期限。', 'en-US': 'More than {window} {window|day has|days have} passed since you joined.', 'ja-JP': '登録から{window}日の期限が過ぎています。', 'vi-VN': 'Đã quá hạn {window} ngày kể từ khi đăng ký.',
  },
  ruleWindowRemaining: {
    'zh-CN': '注册后 {window} 天内可绑定，目前还剩 {days} 天。', 'en-US': 'You can add a code within {window} {window|day|days} of joining. Days left: {days}.', 'ja-JP': '登録から{window}日以内に入力できます。残り{days}日です。', 'vi-VN': 'Có thể thêm mã trong {window} ngày sau khi đăng ký, còn {days} ngày.',
  },
  ruleWindow: {
    'zh-CN': '新用户可在注册后 {window} 天内完成邮箱验证并绑定邀请码。', 'en-US': 'New members can verify their email and add an invite code within {window} {window|day|days} of joining.', 'ja-JP': '新規登録から{window}日以内に、メールアドレスの確認と招待コードの登録ができます。', 'vi-VN': 'Thành viên mới có thể xác minh email và thêm mã mời trong {window} ngày sau khi đăng ký.',
  },
  ruleVerified: {
    'zh-CN': '仅限已完成邮箱验证的新用户领取。', 'en-US': 'For new members with a verified email only.', 'ja-JP': 'メールアドレスを確認済みの新規登録の方が対象です。', 'vi-VN': 'Chỉ dành cho thành viên mới đã xác minh email.',
    'zh-TW': '僅限已完成電子郵件驗證的新會員領取。', 'ko-KR': '이메일 인증을 마친 신규 회원만 받을 수 있습니다.', 'ne-NP': 'इमेल पुष्टि गरेका नयाँ सदस्यका लागि मात्र।',
  },
  ruleOnce: {
    'zh-CN': '同一账号、设备或邮箱不能重复领取。', 'en-US': 'Once for each account, device and email.', 'ja-JP': '同じアカウント・端末・メールアドレスでは1回限りです。', 'vi-VN': 'Mỗi tài khoản, thiết bị hoặc email chỉ nhận một lần.',
    'zh-TW': '同一帳號、裝置或電子郵件不能重複領取。', 'ko-KR': '같은 계정, 기기, 이메일로는 한 번만 받을 수 있습니다.', 'ne-NP': 'एउटै खाता, फोन वा इमेलबाट एक पटक मात्र।',
  },
  ruleSafety: {
    'zh-CN': '异常注册或其他违规行为不会发放奖励。', 'en-US': 'No reward for fake accounts or other abuse.', 'ja-JP': '不正な登録などの違反があった場合、特典は付与されません。', 'vi-VN': 'Không trao thưởng cho tài khoản giả hoặc hành vi vi phạm khác.',
    'zh-TW': '異常註冊或其他違規行為不會發放獎勵。', 'ko-KR': '비정상 가입이나 기타 위반 행위에는 보상이 지급되지 않습니다.', 'ne-NP': 'नक्कली खाता वा अन्य दुरुपयोगमा पुरस्कार दिइँदैन।',
  },
  submitLoading: {
    'zh-CN': '提交中...', 'en-US': 'Sending...', 'ja-JP': '送信しています...', 'vi-VN': 'Đang gửi...',
  },
  inviteRequired: {
    'zh-CN': '请输入邀请码', 'en-US': 'Enter an invite code', 'ja-JP': '招待コードを入力してください', 'vi-VN': 'Vui lòng nhập mã mời',
    'zh-TW': '請輸入邀請碼', 'ko-KR': '초대 코드를 입력해 주세요', 'ne-NP': 'निमन्त्रणा कोड लेख्नुहोस्',
  },
  inviteInvalid: {
    'zh-CN': '邀请码需为 6 位数字或大写字母', 'en-US': 'An invite code has 6 characters: capital letters and digits', 'ja-JP': '招待コードは英大文字と数字の6文字です', 'vi-VN': 'Mã mời gồm 6 ký tự: chữ in hoa và chữ số',
  },
  inviteIncorrect: {
    'zh-CN': '邀请码不正确', 'en-US': 'This invite code is incorrect', 'ja-JP': '招待コードが正しくありません', 'vi-VN': 'Mã mời không đúng',
    'zh-TW': '邀請碼不正確', 'ko-KR': '초대 코드가 올바르지 않습니다', 'ne-NP': 'निमन्त्रणा कोड मिलेन',
  },
  bindSuccessTitle: {
    'zh-CN': '绑定完成', 'en-US': 'All done', 'ja-JP': '登録しました', 'vi-VN': 'Đã thêm mã mời',
    'zh-TW': '綁定完成', 'ko-KR': '등록되었습니다', 'ne-NP': 'सम्पन्न भयो',
  },
  bindSuccessMessage: {
    'zh-CN': '邀请码已绑定', 'en-US': 'The invite code is added', 'ja-JP': '招待コードを登録しました', 'vi-VN': 'Mã mời đã được thêm',
    'zh-TW': '邀請碼已綁定', 'ko-KR': '초대 코드를 등록했습니다', 'ne-NP': 'निमन्त्रणा कोड राखियो',
  },
  inviteeRewardPrefix: {
    'zh-CN': '你：', 'en-US': 'You: ', 'ja-JP': 'あなた：', 'vi-VN': 'Bạn: ',
    'zh-TW': '你：', 'ko-KR': '나: ', 'ne-NP': 'तपाईं: ',
  },
  inviterRewardPrefix: {
    'zh-CN': '好友：', 'en-US': 'Your friend: ', 'ja-JP': '友だち：', 'vi-VN': 'Người mời: ',
    'zh-TW': '好友：', 'ko-KR': '친구: ', 'ne-NP': 'साथी: ',
  },
  goHomeButton: {
    'zh-CN': '去首页', 'en-US': 'Continue', 'ja-JP': 'はじめる', 'vi-VN': 'Tiếp tục',
  },
  rewardSuccess: {
    'zh-CN': '+{score} pt', 'en-US': '+{score} pt', 'ja-JP': '+{score} pt', 'vi-VN': '+{score} pt',
  },
  rewardCapReached: {
    'zh-CN': '今日奖励名额已满', 'en-US': 'no rewards left today', 'ja-JP': '本日の特典は上限に達しました', 'vi-VN': 'đã hết lượt thưởng hôm nay',
    'zh-TW': '今日獎勵名額已滿', 'ko-KR': '오늘의 보상 한도에 도달했습니다', 'ne-NP': 'आजको पुरस्कार सकियो',
  },
  rewardDisabled: {
    'zh-CN': '奖励暂未启用', 'en-US': 'rewards are paused', 'ja-JP': '特典は現在停止しています', 'vi-VN': 'tạm ngừng thưởng',
  },
  rewardPending: {
    'zh-CN': '奖励处理中', 'en-US': 'on its way', 'ja-JP': '特典を処理しています', 'vi-VN': 'đang xử lý thưởng',
  },
})
