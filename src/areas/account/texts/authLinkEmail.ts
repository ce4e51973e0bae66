/*
 * Registers the wording of an email verification screen that can also take a friend's invite code,
 * and exports what defineTexts returns. Each entry maps locale codes to one message, and the
 * entries follow the flow: input checks, headings, step names, invite help, submit labels, then
 * results. The heading texts cover three situations, namely a reward on offer, a reward that is
 * unavailable, and plain account protection. Email verification and code binding are worded as
 * separate outcomes, so the first can succeed while the second still waits. There is no logic
 * here; numbers and results enter through named placeholders.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Placeholder names such as {score}, {window} and {days} must stay identical in every locale of an
 * entry and match what the caller supplies. The en-US texts also use a three-part form, value
 * name, singular, plural: in inviteExpiredHelp a window of 1 reads "More than 1 day has passed"
 * and 7 reads "More than 7 days have passed", so the verb belongs inside the choice.
 * myRewardResult and friendRewardResult wrap another message as {result}, which is why the English
 * outcome texts start in lower case: "You: no rewards left today". The zh-TW wording differs in
 * vocabulary from zh-CN, so converting characters is no substitute.
 */
export default defineTexts('authLinkEmail', {
  emailLabel: {
    'zh-CN': '邮箱地址', 'en-US': 'Email address', 'ja-JP': 'メールアドレス', 'vi-VN': 'Địa chỉ email',
    'zh-TW': '電子郵件地址', 'ko-KR': '이메일 주소', 'ne-NP': 'इमेल ठेगाना',
  },
  emailPlaceholder: {
    'zh-CN': '请输入邮箱地址', 'en-US': 'Enter your email address', 'ja-JP': 'メールアドレスを入力', 'vi-VN': 'Nhập địa chỉ email',
    'zh-TW': '請輸入電子郵件地址', 'ko-KR': '이메일 주소를 입력해 주세요', 'ne-NP': 'इमेल ठेगाना लेख्नुहोस्',
  },
  emailRequired: {
    'zh-CN': '请输入邮箱地址', 'en-US': 'Enter your email address', 'ja-JP': 'メールアドレスを入力してください', 'vi-VN': 'Vui lòng nhập địa chỉ email',
    'ko-KR': '이메일 주소를 입력해 주세요',
  },
  emailInvalid: {
    'zh-CN': '邮箱格式不正确', 'en-US': 'Enter a valid email address', 'ja-JP': 'メールアドレスの形式が正しくありません', 'vi-VN': 'Địa chỉ email không hợp lệ',
    'zh-TW': '電子郵件格式不正確', 'ko-KR': '이메일 형식이 올바르지 않습니다', 'ne-NP': 'इमेल ठेगाना मिलेन',
  },
  codeRequired: {
    'zh-CN': '请输入邮箱验证码', 'en-US': 'Enter the code from the email', 'ja-JP': 'メールの認証コードを入力してください', 'vi-VN': 'Vui lòng nhập mã xác minh trong email',
    'zh-TW': '請輸入電子郵件驗證碼', 'ko-KR': '메일로 받은 인증 코드를 입력해 주세요', 'ne-NP': 'इमेलमा आएको कोड लेख्नुहोस्',
  },
  codeIncomplete: {
    'zh-CN': '请输入完整验证码', 'en-US': 'Enter the whole code', 'ja-JP': '認証コードを最後まで入力してください', 'vi-VN': 'Vui lòng nhập đầy đủ mã xác minh',
    'zh-TW': '請輸入完整驗證碼', 'ko-KR': '인증 코드를 모두 입력해 주세요', 'ne-NP': 'पूरा कोड लेख्नुहोस्',
  },
  networkRetry: {
    'zh-CN': '网络错误，请重试', 'en-US': 'Network error. Please try again', 'ja-JP': '通信エラーです。もう一度お試しください', 'vi-VN': 'Lỗi mạng. Vui lòng thử lại',
    'zh-TW': '網路錯誤，請重試', 'ko-KR': '네트워크 오류입니다. 다시 시도해 주세요', 'ne-NP': 'नेटवर्कमा समस्या भयो। फेरि प्रयास गर्नुहोस्',
  },
  rewardNavTitle: {
    'zh-CN': '领取邀请奖励', 'en-US': 'Claim your invite reward', 'ja-JP': '招待特典を受け取る', 'vi-VN': 'Nhận thưởng giới thiệu',
    'zh-TW': '領取邀請獎勵', 'ko-KR': '초대 보상 받기', 'ne-NP': 'निमन्त्रणा पुरस्कार लिनुहोस्',
  },
  navTitle: {
    'zh-CN': '验证邮箱', 'en-US': 'Verify your email', 'ja-JP': 'メールアドレスの確認', 'vi-VN': 'Xác minh email',
    'zh-TW': '驗證電子郵件', 'ko-KR': '이메일 인증', 'ne-NP': 'इमेल पुष्टि',
  },
  giftLabel: {
    'zh-CN': '新用户专享', 'en-US': 'For new members', 'ja-JP': '新規登録の方へ', 'vi-VN': 'Dành cho thành viên mới',
    'zh-TW': '新會員專屬', 'ko-KR': '신규 회원 전용', 'ne-NP': 'नयाँ सदस्यका लागि',
  },
  rewardTitle: {
    'zh-CN': '验证邮箱，领取 +{score} 积分', 'en-US': 'Verify your email and get +{score} {score|point|points}', 'ja-JP': 'メールアドレスを確認して+{score}ポイント', 'vi-VN': 'Xác minh email, nhận +{score} điểm',
    'zh-TW': '驗證電子郵件，領取 +{score} 點', 'ko-KR': '이메일을 인증하고 +{score}포인트 받기', 'ne-NP': 'इमेल पुष्टि गरी +{score} पोइन्ट पाउनुहोस्',
  },
  rewardUnavailableTitle: {
    'zh-CN': '邀请奖励资格不可用，仍可完成邮箱验证', 'en-US': 'No invite reward, but you can still verify your email', 'ja-JP': '招待特典は対象外ですが、メールアドレスの確認はできます', 'vi-VN': 'Không có thưởng giới thiệu, nhưng bạn vẫn có thể xác minh email',
    'zh-TW': '無法領取邀請獎勵，仍可完成電子郵件驗證', 'ko-KR': '초대 보상은 받을 수 없지만 이메일 인증은 가능합니다', 'ne-NP': 'पुरस्कार उपलब्ध छैन, तर इमेल पुष्टि गर्न सकिन्छ',
  },
  secureTitle: {
    'zh-CN': '验证邮箱，保护你的账号', 'en-US': 'Verify your email to protect your account', 'ja-JP': 'メールアドレスを確認して、アカウントを守りましょう', 'vi-VN': 'Xác minh email để bảo vệ tài khoản',
    'zh-TW': '驗證電子郵件，保護你的帳號', 'ko-KR': '이메일을 인증해 계정을 보호해 주세요', 'ne-NP': 'इमेल पुष्टि गरी खाता सुरक्षित राख्नुहोस्',
  },
  rewardSubtitle: {
    'zh-CN': '验证成功并绑定好友邀请码后，奖励将自动到账', 'en-US': 'Points are added automatically once your email and your friend’s code are confirmed', 'ja-JP': 'メールアドレスと招待コードの確認が済むと、ポイントが自動で加算されます', 'vi-VN': 'Điểm thưởng sẽ tự động được cộng sau khi xác minh email và mã mời',
    'zh-TW': '驗證成功並綁定好友邀請碼後，獎勵將自動入帳', 'ko-KR': '이메일 인증과 친구 초대 코드 등록이 끝나면 포인트가 자동으로 적립됩니다', 'ne-NP': 'इमेल र साथीको कोड पुष्टि भएपछि पोइन्ट आफैँ थपिन्छ',
  },
  rewardUnavailableSubtitle: {
    'zh-CN': '本次不会提交邀请码，邮箱验证后仍可正常使用账号', 'en-US': 'The invite code will not be sent. Your account works as usual once your email is verified', 'ja-JP': '招待コードは送信されません。確認後はアカウントを通常どおりお使いいただけます', 'vi-VN': 'Mã mời sẽ không được gửi. Sau khi xác minh email, bạn vẫn dùng tài khoản bình thường',
    'zh-TW': '本次不會送出邀請碼，驗證後仍可正常使用帳號', 'ko-KR': '초대 코드는 제출되지 않으며, 인증 후 계정을 정상적으로 이용할 수 있습니다', 'ne-NP': 'निमन्त्रणा कोड पठाइने छैन। इमेल पुष्टि भएपछि खाता सामान्य रूपमा चल्छ',
  },
  secureSubtitle: {
    'zh-CN': '邮箱仅用于账号验证、安全通知和找回账号', 'en-US': 'We use it only to verify your account, for security notices and to recover your account', 'ja-JP': '本人確認、セキュリティのお知らせ、アカウントの復旧だけに使います', 'vi-VN': 'Email chỉ dùng để xác minh tài khoản, gửi thông báo bảo mật và khôi phục tài khoản',
    'zh-TW': '電子郵件僅用於帳號驗證、安全通知和找回帳號', 'ko-KR': '이메일은 계정 인증, 보안 알림, 계정 복구에만 사용됩니다', 'ne-NP': 'इमेल खाता पुष्टि, सुरक्षा सूचना र खाता फिर्ता पाउन मात्र प्रयोग हुन्छ',
  },
  inviteCodeFromFriend: {
    'zh-CN': '好友邀请码', 'en-US': 'Friend’s invite code', 'ja-JP': '友だちの招待コード', 'vi-VN': 'Mã mời của bạn bè',
    'zh-TW': '好友邀請碼', 'ko-KR': '친구 초대 코드', 'ne-NP': 'साथीको निमन्त्रणा कोड',
  },
  stepEmail: {
    'zh-CN': '验证邮箱', 'en-US': 'Verify email', 'ja-JP': 'メール確認', 'vi-VN': 'Xác minh email',
  },
  stepInvite: {
    'zh-CN': '确认邀请码', 'en-US': 'Invite code', 'ja-JP': '招待コード', 'vi-VN': 'Mã mời',
    'zh-TW': '確認邀請碼', 'ko-KR': '초대 코드', 'ne-NP': 'निमन्त्रणा कोड',
  },
  stepReward: {
    'zh-CN': '积分到账', 'en-US': 'Get points', 'ja-JP': 'ポイント獲得', 'vi-VN': 'Nhận điểm',
    'zh-TW': '點數入帳', 'ko-KR': '포인트 적립', 'ne-NP': 'पोइन्ट प्राप्ति',
  },
  formTitle: {
    'zh-CN': '完成邮箱验证', 'en-US': 'Finish verifying your email', 'ja-JP': 'メールアドレスを確認する', 'vi-VN': 'Hoàn tất xác minh email',
    'zh-TW': '完成電子郵件驗證', 'ko-KR': '이메일 인증 완료하기', 'ne-NP': 'इमेल पुष्टि पूरा गर्नुहोस्',
  },
  formSubtitle: {
    'zh-CN': '验证码将发送到你的邮箱，有效期内完成验证即可', 'en-US': 'We send a code to your address. Enter it before it expires', 'ja-JP': 'メールに届く認証コードを、有効期限内に入力してください', 'vi-VN': 'Chúng tôi gửi mã đến email của bạn. Hãy nhập mã trước khi hết hạn',
    'zh-TW': '驗證碼將傳送到你的信箱，請在有效期限內完成驗證', 'ko-KR': '메일로 보내 드리는 코드를 유효 시간 안에 입력해 주세요', 'ne-NP': 'तपाईंको इमेलमा कोड आउँछ। म्याद सकिनुअघि लेख्नुहोस्',
  },
  inviteLabel: {
    'zh-CN': '好友邀请码', 'en-US': 'Friend’s invite code', 'ja-JP': '友だちの招待コード', 'vi-VN': 'Mã mời của bạn bè',
  },
  inviteDetected: {
    'zh-CN': '已识别', 'en-US': 'Found', 'ja-JP': '入力済み', 'vi-VN': 'Đã nhận',
    'zh-TW': '已識別', 'ko-KR': '입력됨', 'ne-NP': 'भेटियो',
  },
  inviteOptional: {
    'zh-CN': '选填', 'en-US': 'Optional', 'ja-JP': '任意', 'vi-VN': 'Không bắt buộc',
    'zh-TW': '選填', 'ko-KR': '선택', 'ne-NP': 'ऐच्छिक',
  },
  invitePlaceholder: {
    'zh-CN': '选填，6 位数字或大写字母', 'en-US': '6 letters or digits', 'ja-JP': '英大文字と数字で6文字', 'vi-VN': '6 chữ hoặc số',
    'zh-TW': '6 位大寫字母或數字', 'ko-KR': '영문 대문자·숫자 6자리', 'ne-NP': '6 अक्षर वा अङ्क',
  },
  inviteInvalid: {
    'zh-CN': '邀请码需为 6 位数字或大写字母', 'en-US': 'An invite code has 6 characters: capital letters and digits', 'ja-JP': '招待コードは英大文字と数字の6文字です', 'vi-VN': 'Mã mời gồm 6 ký tự: chữ in hoa và chữ số',
    'zh-TW': '邀請碼為 6 位大寫字母或數字', 'ko-KR': '초대 코드는 영문 대문자와 숫자 6자리입니다', 'ne-NP': 'निमन्त्रणा कोडमा अङ्ग्रेजी ठूला अक्षर र अङ्क गरी 6 वटा हुन्छन्',
  },
  inviteBlockedHelp: {
    'zh-CN': '该邀请码当前无法领取奖励，本次仅完成邮箱验证。', 'en-US': 'This code brings no reward now. Only your email will be verified.', 'ja-JP': 'この招待コードでは特典を受け取れません。メールアドレスの確認だけを行います。', 'vi-VN': 'Mã mời này hiện không có thưởng. Lần này chỉ xác minh email.',
    'zh-TW': '此邀請碼目前無法領取獎勵，本次僅完成電子郵件驗證。', 'ko-KR': '이 초대 코드로는 보상을 받을 수 없습니다. 이메일 인증만 진행합니다.', 'ne-NP': 'यो कोडबाट अहिले पुरस्कार पाइँदैन। इमेल पुष्टि मात्र हुन्छ।',
  },
  inviteNoRewardHelp: {
    'zh-CN': '可绑定好友邀请码，但新用户积分奖励暂时停止。', 'en-US': 'You can add a friend’s code, but there are no points for new members at the moment.', 'ja-JP': '招待コードは登録できますが、新規登録ポイントは現在停止しています。', 'vi-VN': 'Bạn có thể thêm mã mời, nhưng hiện tạm ngừng thưởng điểm cho thành viên mới.',
    'zh-TW': '可綁定好友邀請碼，但新會員點數獎勵暫時停止。', 'ko-KR': '친구 초대 코드를 등록할 수 있지만 신규 회원 포인트는 일시 중단되었습니다.', 'ne-NP': 'साथीको कोड राख्न सकिन्छ, तर नयाँ सदस्यको पोइन्ट अहिले रोकिएको छ।',
  },
  inviteHelp: {
    'zh-CN': '有好友邀请码时填写；验证成功后你获得 +{invitee}，好友获得 +{inviter} 积分。', 'en-US': 'If a friend invited you, enter their code: you get +{invitee} {invitee|point|points} and your friend +{inviter}.', 'ja-JP': '招待された方は入力してください。確認後、あなたに+{invitee}、友だちに+{inviter}ポイントが入ります。', 'vi-VN': 'Nếu được bạn bè mời, hãy nhập mã: bạn nhận +{invitee} điểm, người mời nhận +{inviter} điểm.',
    'zh-TW': '有好友邀請碼時填寫；驗證成功後你獲得 +{invitee} 點，好友獲得 +{inviter} 點。', 'ko-KR': '친구에게 초대받았다면 입력해 주세요. 인증 후 나는 +{invitee}, 친구는 +{inviter}포인트를 받습니다.', 'ne-NP': 'साथीले बोलाएको भए कोड लेख्नुहोस्: तपाईंलाई +{invitee}, साथीलाई +{inviter} पोइन्ट।',
  },
  inviteExpiredHelp: {
    'zh-CN': '已超过注册后 {window} 天的绑定期限，本次仅完成邮箱验证。', 'en-US': 'More than {window} {window|day has|days have} passed since you joined. Only your email will be verified.', 'ja-JP': '登録から{window}日の期限が過ぎているため、メールアドレスの確認だけを行います。', 'vi-VN': 'Đã quá hạn {window} ngày kể từ khi đăng ký. Lần này chỉ xác minh email.',
    'zh-TW': '已超過註冊後 {window} 天的綁定期限，本次僅完成電子郵件驗證。', 'ko-KR': '가입 후 {window}일의 등록 기한이 지나 이메일 인증만 진행합니다.', 'ne-NP': 'दर्ता भएको {window} दिनको म्याद सकियो। इमेल पुष्टि मात्र हुन्छ।',
  },
  inviteWindowRemaining: {
    'zh-CN': '注册后 {window} 天内可绑定，目前还剩 {days} 天。', 'en-US': 'You can add a code within {window} {window|day|days} of joining. Days left: {days}.', 'ja-JP': '登録から{window}日以内に入力できます。残り{days}日です。', 'vi-VN': 'Có thể thêm mã trong {window} ngày sau khi đăng ký, còn {days} ngày.',
    'zh-TW': '註冊後 {window} 天內可綁定，目前還剩 {days} 天。', 'ko-KR': '가입 후 {window}일 안에 등록할 수 있으며 {days}일 남았습니다.', 'ne-NP': 'दर्ता भएको {window} दिनभित्र राख्न मिल्छ, {days} दिन बाँकी।',
  },
  inviteWindowRule: {
    'zh-CN': '新用户可在注册后 {window} 天内完成邮箱验证并绑定邀请码。', 'en-US': 'New members can verify their email and add an invite code within {window} {window|day|days} of joining.', 'ja-JP': '新規登録から{window}日以内に、メールアドレスの確認と招待コードの登録ができます。', 'vi-VN': 'Thành viên mới có thể xác minh email và thêm mã mời trong {window} ngày sau khi đăng ký.',
    'zh-TW': '新會員可在註冊後 {window} 天內完成電子郵件驗證並綁定邀請碼。', 'ko-KR': '신규 회원은 가입 후 {window}일 안에 이메일 인증과 초대 코드 등록을 할 수 있습니다.', 'ne-NP': 'नयाँ सदस्यले दर्ता भएको {window} दिनभित्र इमेल पुष्टि गरी कोड राख्न सक्छन्।',
  },
  privacyNote: {
    'zh-CN': '邮箱不会公开展示，我们会妥善保护你的个人信息', 'en-US': 'Your email is never shown to others, and we keep your data safe', 'ja-JP': 'メールアドレスは公開されません。個人情報は大切に保護します', 'vi-VN': 'Email không hiển thị công khai, thông tin cá nhân của bạn được bảo vệ',
    'zh-TW': '電子郵件不會公開顯示，我們會妥善保護你的個人資料', 'ko-KR': '이메일은 공개되지 않으며 개인정보는 안전하게 보호됩니다', 'ne-NP': 'इमेल सार्वजनिक हुँदैन, तपाईंको विवरण सुरक्षित रहन्छ',
  },
  submitAndClaim: {
    'zh-CN': '验证并领取 +{score} pt', 'en-US': 'Verify and get +{score} pt', 'ja-JP': '確認して+{score}ptを受け取る', 'vi-VN': 'Xác minh và nhận +{score} pt',
    'zh-TW': '驗證並領取 +{score} pt', 'ko-KR': '인증하고 +{score}pt 받기', 'ne-NP': 'पुष्टि गरी +{score} pt लिनुहोस्',
  },
  submitSecure: {
    'zh-CN': '验证邮箱并继续', 'en-US': 'Verify and continue', 'ja-JP': '確認して続ける', 'vi-VN': 'Xác minh và tiếp tục',
    'zh-TW': '驗證電子郵件並繼續', 'ko-KR': '인증하고 계속하기', 'ne-NP': 'पुष्टि गरी अगाडि बढ्नुहोस्',
  },
  submitLoading: {
    'zh-CN': '提交中...', 'en-US': 'Sending...', 'ja-JP': '送信しています...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '제출 중...', 'ne-NP': 'पठाउँदै...',
  },
  saveFailed: {
    'zh-CN': '保存失败，请重试', 'en-US': 'Couldn’t save. Please try again', 'ja-JP': '保存できませんでした。もう一度お試しください', 'vi-VN': 'Không lưu được. Vui lòng thử lại',
    'zh-TW': '儲存失敗，請重試', 'ko-KR': '저장하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'सेभ हुन सकेन। फेरि प्रयास गर्नुहोस्',
  },
  saveSuccess: {
    'zh-CN': '保存成功', 'en-US': 'Saved', 'ja-JP': '保存しました', 'vi-VN': 'Đã lưu',
    'zh-TW': '儲存成功', 'ko-KR': '저장했습니다', 'ne-NP': 'सेभ भयो',
  },
  emailVerifiedTitle: {
    'zh-CN': '邮箱验证成功', 'en-US': 'Your email is verified', 'ja-JP': 'メールアドレスを確認しました', 'vi-VN': 'Đã xác minh email',
    'zh-TW': '電子郵件驗證成功', 'ko-KR': '이메일 인증이 완료되었습니다', 'ne-NP': 'इमेल पुष्टि भयो',
  },
  inviteRetryAfterEmail: {
    'zh-CN': '邮箱已验证，但邀请码尚未绑定。可在下一页修改后重试，无需重新获取邮箱验证码。', 'en-US': 'The invite code was not added yet. You can correct it on the next page without a new email code.', 'ja-JP': '招待コードはまだ登録されていません。次のページで修正できます。メールの認証コードは不要です。', 'vi-VN': 'Mã mời chưa được thêm. Bạn có thể sửa ở trang tiếp theo mà không cần mã email mới.',
    'zh-TW': '電子郵件已驗證，但邀請碼尚未綁定。可在下一頁修改後重試，無需重新取得驗證碼。', 'ko-KR': '초대 코드는 아직 등록되지 않았습니다. 다음 페이지에서 이메일 코드 없이 수정할 수 있습니다.', 'ne-NP': 'निमन्त्रणा कोड अझै राखिएको छैन। अर्को पेजमा नयाँ इमेल कोडबिना सच्याउन सकिन्छ।',
  },
  retryInvite: {
    'zh-CN': '修改邀请码', 'en-US': 'Correct the code', 'ja-JP': '招待コードを修正', 'vi-VN': 'Sửa mã mời',
    'zh-TW': '修改邀請碼', 'ko-KR': '초대 코드 수정', 'ne-NP': 'कोड सच्याउनुहोस्',
  },
  claimSuccessTitle: {
    'zh-CN': '领取完成', 'en-US': 'All done', 'ja-JP': '受け取りが完了しました', 'vi-VN': 'Hoàn tất',
    'zh-TW': '領取完成', 'ko-KR': '완료되었습니다', 'ne-NP': 'सम्पन्न भयो',
  },
  verifySuccessMessage: {
    'zh-CN': '邮箱验证和邀请码绑定已完成', 'en-US': 'Your email is verified and the invite code is added', 'ja-JP': 'メールアドレスの確認と招待コードの登録が完了しました', 'vi-VN': 'Đã xác minh email và thêm mã mời',
    'zh-TW': '電子郵件驗證和邀請碼綁定已完成', 'ko-KR': '이메일 인증과 초대 코드 등록을 마쳤습니다', 'ne-NP': 'इमेल पुष्टि भयो र निमन्त्रणा कोड राखियो',
  },
  myRewardResult: {
    'zh-CN': '你：{result}', 'en-US': 'You: {result}', 'ja-JP': 'あなた：{result}', 'vi-VN': 'Bạn: {result}',
    'zh-TW': '你：{result}', 'ko-KR': '나: {result}', 'ne-NP': 'तपाईं: {result}',
  },
  friendRewardResult: {
    'zh-CN': '好友：{result}', 'en-US': 'Your friend: {result}', 'ja-JP': '友だち：{result}', 'vi-VN': 'Người mời: {result}',
    'zh-TW': '好友：{result}', 'ko-KR': '친구: {result}', 'ne-NP': 'साथी: {result}',
  },
  goHome: {
    'zh-CN': '去首页', 'en-US': 'Continue', 'ja-JP': 'はじめる', 'vi-VN': 'Tiếp tục',
    'zh-TW': '前往首頁', 'ko-KR': '시작하기', 'ne-NP': 'अगाडि बढ्नुहोस्',
  },
  rewardSuccess: {
    'zh-CN': '+{score} pt', 'en-US': '+{score} pt', 'ja-JP': '+{score} pt', 'vi-VN': '+{score} pt',
    'zh-TW': '+{score} pt', 'ko-KR': '+{score} pt', 'ne-NP': '+{score} pt',
  },
  rewardCapReached: {
    'zh-CN': '今日奖励名额已满', 'en-US': 'no rewards left today', 'ja-JP': '本日の特典は上限に達しました', 'vi-VN': 'đã hết lượt thưởng hôm nay',
    'zh-TW': '今日獎勵名額已滿', 'ko-KR': '오늘의 보상 한도에 도달했습니다', 'ne-NP': 'आजको पुरस्कार सकियो',
  },
  rewardDisabled: {
    'zh-CN': '奖励暂未启用', 'en-US': 'rewards are paused', 'ja-JP': '特典は現在停止しています', 'vi-VN': 'tạm ngừng thưởng',
    'zh-TW': '獎勵暫未啟用', 'ko-KR': '보상이 일시 중단되었습니다', 'ne-NP': 'पुरस्कार अहिले रोकिएको छ',
  },
  rewardPending: {
    'zh-CN': '奖励处理中', 'en-US': 'on its way', 'ja-JP': '特典を処理しています', 'vi-VN': 'đang xử lý thưởng',
    'zh-TW': '獎勵處理中', 'ko-KR': '보상을 처리하고 있습니다', 'ne-NP': 'पुरस्कार प्रक्रियामा छ',
  },
  otherAccount: {
    'zh-CN': '使用其他账号登录', 'en-US': 'Sign in with another account', 'ja-JP': '別のアカウントでログイン', 'vi-VN': 'Đăng nhập bằng tài khoản khác',
    'zh-TW': '使用其他帳號登入', 'ko-KR': '다른 계정으로 로그인', 'ne-NP': 'अर्को खाताबाट लगइन',
  },
})
