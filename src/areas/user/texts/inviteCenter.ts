/*
 * Supplies the wording of the invitation page in seven languages: the rewards on offer, the daily
 * quota, the user's code with its copy and share actions, the three steps and the rules. Reward
 * amounts, limits and the code itself are placeholders, so the figures come from the caller and
 * the same sentence fits any setting. Several texts are alternatives for one spot, and which one
 * applies depends on the reward scheme and on what is left of the quota. The share texts are
 * written for the friend who receives them, the rest for the inviter.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Plus signs and most units stand in the texts, so values go in as bare numbers: 10, 20 and 30
 * give "1st +10 · 2nd +20 · 3rd onward +30" in `tierSummary`. `tierSummary` and `ruleTier`
 * describe tiered rewards; `channelSummary` and `channelRule` describe partner rewards over two
 * levels. The `FriendOnly` variants leave out the inviter's share, so they suit a case where the
 * inviter earns nothing. `quotaUnlimited`, `quotaFull` and `quotaRemaining` exclude one another,
 * and `ruleCap` contradicts the first. The reset at midnight Japan time is fixed wording, not a
 * placeholder. In `shareMessage`, "you" is the friend and "my" the inviter.
 */
export default defineTexts('inviteCenterPage', {
  navTitle: {
    'zh-CN': '邀请好友', 'en-US': 'Invite Friends', 'ja-JP': '友だちを招待', 'vi-VN': 'Mời bạn bè',
    'zh-TW': '邀請好友', 'ko-KR': '친구 초대', 'ne-NP': 'साथी बोलाउनुहोस्',
  },
  giftLabel: {
    'zh-CN': '邀请有礼', 'en-US': 'Invite & Earn', 'ja-JP': '招待特典', 'vi-VN': 'Quà mời bạn',
    'zh-TW': '邀請有禮', 'ko-KR': '초대 혜택', 'ne-NP': 'निमन्त्रणा उपहार',
  },
  heroTitle: {
    'zh-CN': '邀请好友，一起赚积分', 'en-US': 'Invite friends, earn points together', 'ja-JP': '友だちを招待して、一緒にポイントをためよう', 'vi-VN': 'Mời bạn bè, cùng nhận điểm',
    'zh-TW': '邀請好友，一起賺點數', 'ko-KR': '친구를 초대하고 함께 포인트를 받으세요', 'ne-NP': 'साथीलाई बोलाउनुहोस्, सँगै पोइन्ट कमाउनुहोस्',
  },
  heroSubtitle: {
    'zh-CN': '每位好友固定获得 +{invitee} pt；你按成功邀请人数获得 {tiers} 阶梯奖励。', 'en-US': 'Each friend gets +{invitee} pt. Your successful invites earn tiered rewards of {tiers} pt.', 'ja-JP': '友だちには毎回+{invitee}pt。あなたには招待した人数に応じて{tiers}ptを贈ります。', 'vi-VN': 'Mỗi người bạn nhận +{invitee} pt. Bạn nhận {tiers} pt theo số người mời thành công.',
    'zh-TW': '每位好友固定獲得 +{invitee} pt；你依成功邀請人數獲得 {tiers} 階梯獎勵。', 'ko-KR': '친구는 +{invitee}pt, 나는 초대한 인원에 따라 {tiers}pt를 받습니다.', 'ne-NP': 'हरेक साथीले +{invitee} pt पाउँछन्। तपाईंले सफल निमन्त्रणाको संख्याअनुसार {tiers} pt पाउनुहुन्छ।',
  },
  heroSubtitleFriendOnly: {
    'zh-CN': '好友完成邮箱验证后，每位可获得 +{invitee} pt。', 'en-US': 'Each friend gets +{invitee} pt after email verification.', 'ja-JP': '友だちはメール認証を終えると+{invitee}ptを受け取れます。', 'vi-VN': 'Mỗi người bạn nhận +{invitee} pt sau khi xác minh email.',
    'zh-TW': '好友完成電子郵件驗證後，每位可獲得 +{invitee} pt。', 'ko-KR': '친구가 이메일 인증을 마치면 +{invitee}pt를 받습니다.', 'ne-NP': 'इमेल पुष्टि गरेपछि हरेक साथीले +{invitee} pt पाउँछन्।',
  },
  friendReward: {
    'zh-CN': '每位好友获得', 'en-US': 'Each friend gets', 'ja-JP': '友だちがもらえる', 'vi-VN': 'Mỗi người bạn nhận',
    'zh-TW': '每位好友獲得', 'ko-KR': '친구가 받는 보상', 'ne-NP': 'हरेक साथीले पाउने',
  },
  nextMyReward: {
    'zh-CN': '下一位你获得', 'en-US': 'Your next reward', 'ja-JP': '次にあなたがもらえる', 'vi-VN': 'Phần thưởng kế tiếp của bạn',
    'zh-TW': '下一位你獲得', 'ko-KR': '나의 다음 보상', 'ne-NP': 'तपाईंको अर्को पुरस्कार',
  },
  tierSummary: {
    'zh-CN': '你的奖励：第 1 人 +{first} · 第 2 人 +{second} · 第 3 人起 +{later}', 'en-US': 'Your rewards: 1st +{first} · 2nd +{second} · 3rd onward +{later}', 'ja-JP': 'あなたの特典：1人目 +{first} · 2人目 +{second} · 3人目から +{later}', 'vi-VN': 'Thưởng của bạn: người thứ nhất +{first} · thứ hai +{second} · từ thứ ba +{later}',
    'zh-TW': '你的獎勵：第 1 人 +{first} · 第 2 人 +{second} · 第 3 人起 +{later}', 'ko-KR': '나의 보상: 첫 번째 +{first} · 두 번째 +{second} · 세 번째부터 +{later}', 'ne-NP': 'तपाईंको पुरस्कार: पहिलो +{first} · दोस्रो +{second} · तेस्रोदेखि +{later}',
  },
  channelSummary: {
    'zh-CN': '渠道奖励：直接邀请 +{direct} · 二级邀请 +{indirect} · 三级起无奖励', 'en-US': 'Partner rewards: direct +{direct} · second level +{indirect} · no rewards from level 3', 'ja-JP': 'パートナー特典：直接招待 +{direct} · 2次招待 +{indirect} · 3次以降はなし', 'vi-VN': 'Thưởng đối tác: trực tiếp +{direct} · cấp hai +{indirect} · từ cấp ba không có thưởng',
    'zh-TW': '合作夥伴獎勵：直接邀請 +{direct} · 第二層邀請 +{indirect} · 第三層起無獎勵', 'ko-KR': '파트너 보상: 직접 초대 +{direct} · 2단계 +{indirect} · 3단계부터 보상 없음', 'ne-NP': 'साझेदार पुरस्कार: सिधा +{direct} · दोस्रो तह +{indirect} · तेस्रो तहदेखि छैन',
  },
  rewardPaused: {
    'zh-CN': '邀请人积分奖励暂时停止', 'en-US': 'Inviter point rewards are currently paused.', 'ja-JP': '招待した人へのポイント付与は一時停止中です', 'vi-VN': 'Thưởng điểm cho người mời đang tạm dừng',
    'zh-TW': '邀請人點數獎勵暫時停止', 'ko-KR': '초대한 사람의 포인트 보상이 일시 중단되었습니다', 'ne-NP': 'बोलाउनेले पाउने पोइन्ट अहिलेलाई रोकिएको छ',
  },
  quotaUnlimited: {
    'zh-CN': '有效邀请奖励不设每日人数上限', 'en-US': 'No daily limit on valid invitation rewards', 'ja-JP': '招待特典に1日の人数上限はありません', 'vi-VN': 'Không giới hạn số lượt mời được thưởng mỗi ngày',
    'zh-TW': '有效邀請獎勵沒有每日人數上限', 'ko-KR': '초대 보상에 하루 인원 제한이 없습니다', 'ne-NP': 'निमन्त्रणाको पुरस्कारमा दैनिक सीमा छैन',
  },
  quotaFull: {
    'zh-CN': '你今天的邀请奖励名额已用完；好友仍可获得 +{invitee}', 'en-US': 'Your inviter quota is full today; friends can still get +{invitee}.', 'ja-JP': '今日の招待特典は上限に達しました。友だちは引き続き+{invitee}を受け取れます', 'vi-VN': 'Bạn đã hết lượt thưởng hôm nay; bạn bè vẫn nhận +{invitee}',
    'zh-TW': '你今天的邀請獎勵名額已用完；好友仍可獲得 +{invitee}', 'ko-KR': '오늘의 초대 보상 한도에 도달했습니다. 친구는 계속 +{invitee}pt를 받습니다', 'ne-NP': 'आजको पुरस्कारको सीमा पुग्यो; साथीले अझै +{invitee} पाउँछन्',
  },
  quotaRemaining: {
    'zh-CN': '今天还可奖励 {remaining} 位有效好友 · 下一位 +{next} pt · 日本时间 0 点重置', 'en-US': '{remaining} valid friend rewards left today · next +{next} pt · resets at midnight Japan time', 'ja-JP': '今日はあと{remaining}人まで · 次は+{next}pt · 日本時間0時にリセット', 'vi-VN': 'Hôm nay còn {remaining} lượt thưởng · lượt kế tiếp +{next} pt · đặt lại lúc 0 giờ (giờ Nhật)',
    'zh-TW': '今天還可獎勵 {remaining} 位有效好友 · 下一位 +{next} pt · 日本時間 0 點重置', 'ko-KR': '오늘 {remaining}명 남음 · 다음 +{next}pt · 일본 시간 0시에 초기화', 'ne-NP': 'आज {remaining} जनाको पुरस्कार बाँकी · अर्को +{next} pt · जापानको मध्यरातमा रिसेट',
  },
  myCode: {
    'zh-CN': '我的邀请码', 'en-US': 'My invitation code', 'ja-JP': 'あなたの招待コード', 'vi-VN': 'Mã mời của tôi',
    'zh-TW': '我的邀請碼', 'ko-KR': '내 초대 코드', 'ne-NP': 'मेरो निमन्त्रणा कोड',
  },
  codeHint: {
    'zh-CN': '让好友注册后填写此邀请码', 'en-US': 'Ask your friend to enter this code after registering.', 'ja-JP': '友だちの登録後に、このコードを入力してもらってください', 'vi-VN': 'Nhờ bạn bè nhập mã này sau khi đăng ký',
    'zh-TW': '請好友註冊後填寫此邀請碼', 'ko-KR': '친구가 가입한 뒤 이 코드를 입력하도록 알려 주세요', 'ne-NP': 'दर्ता गरेपछि यो कोड हाल्न साथीलाई भन्नुहोस्',
  },
  codeValid: {
    'zh-CN': '长期有效', 'en-US': 'No expiry', 'ja-JP': '無期限', 'vi-VN': 'Không hết hạn',
    'zh-TW': '長期有效', 'ko-KR': '기한 없음', 'ne-NP': 'म्याद सकिँदैन',
  },
  copyCode: {
    'zh-CN': '复制', 'en-US': 'Copy', 'ja-JP': 'コピー', 'vi-VN': 'Sao chép',
    'zh-TW': '複製', 'ko-KR': '복사', 'ne-NP': 'कपी',
  },
  shareNow: {
    'zh-CN': '分享给好友', 'en-US': 'Share with friends', 'ja-JP': '友だちに共有する', 'vi-VN': 'Chia sẻ với bạn bè',
    'zh-TW': '分享給好友', 'ko-KR': '친구에게 공유', 'ne-NP': 'साथीलाई सेयर गर्नुहोस्',
  },
  copyLink: {
    'zh-CN': '复制邀请链接', 'en-US': 'Copy invitation link', 'ja-JP': '招待リンクをコピー', 'vi-VN': 'Sao chép liên kết mời',
    'zh-TW': '複製邀請連結', 'ko-KR': '초대 링크 복사', 'ne-NP': 'निमन्त्रणा लिङ्क कपी गर्नुहोस्',
  },
  shareTip: {
    'zh-CN': '复制后发送到 LINE、微信或其他聊天工具', 'en-US': 'Send it through LINE, WeChat, or another chat app.', 'ja-JP': 'コピーしてLINEやWeChatなどで送れます', 'vi-VN': 'Sao chép rồi gửi qua LINE, WeChat hoặc ứng dụng trò chuyện khác',
    'zh-TW': '複製後傳送到 LINE、微信或其他聊天工具', 'ko-KR': '복사해서 LINE, WeChat 등 채팅 앱으로 보내 주세요', 'ne-NP': 'कपी गरेर LINE, WeChat वा अरू च्याट एपबाट पठाउनुहोस्',
  },
  tapToRetry: {
    'zh-CN': '邀请码加载失败，点击重试', 'en-US': 'Failed to load the code. Tap to retry.', 'ja-JP': '招待コードを読み込めませんでした。タップして再試行', 'vi-VN': 'Không tải được mã mời. Chạm để thử lại',
    'zh-TW': '邀請碼載入失敗，點一下重試', 'ko-KR': '초대 코드를 불러오지 못했습니다. 눌러서 다시 시도', 'ne-NP': 'कोड लोड भएन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  howTitle: {
    'zh-CN': '怎样获得奖励', 'en-US': 'How rewards work', 'ja-JP': '特典のもらい方', 'vi-VN': 'Cách nhận thưởng',
    'zh-TW': '如何獲得獎勵', 'ko-KR': '보상 받는 방법', 'ne-NP': 'पुरस्कार कसरी पाइन्छ',
  },
  stepShareTitle: {
    'zh-CN': '分享邀请链接', 'en-US': 'Share your invitation', 'ja-JP': '招待リンクを共有', 'vi-VN': 'Chia sẻ liên kết mời',
    'zh-TW': '分享邀請連結', 'ko-KR': '초대 링크 공유', 'ne-NP': 'निमन्त्रणा सेयर गर्नुहोस्',
  },
  stepShareDesc: {
    'zh-CN': '把链接或邀请码发给还未注册的好友', 'en-US': 'Send your link or code to a friend who has not registered.', 'ja-JP': 'まだ登録していない友だちにリンクかコードを送ります', 'vi-VN': 'Gửi liên kết hoặc mã cho người bạn chưa đăng ký',
    'zh-TW': '把連結或邀請碼傳給還沒註冊的好友', 'ko-KR': '아직 가입하지 않은 친구에게 링크나 코드를 보냅니다', 'ne-NP': 'दर्ता नगरेको साथीलाई लिङ्क वा कोड पठाउनुहोस्',
  },
  stepVerifyTitle: {
    'zh-CN': '好友验证邮箱', 'en-US': 'Friend verifies email', 'ja-JP': '友だちがメール認証', 'vi-VN': 'Bạn bè xác minh email',
    'zh-TW': '好友驗證電子郵件', 'ko-KR': '친구가 이메일 인증', 'ne-NP': 'साथीले इमेल पुष्टि गर्छन्',
  },
  stepVerifyDesc: {
    'zh-CN': '好友注册后绑定邮箱并填写你的邀请码', 'en-US': 'Your friend registers, verifies email, and enters your code.', 'ja-JP': '友だちが登録してメールを認証し、あなたのコードを入力します', 'vi-VN': 'Bạn bè đăng ký, xác minh email rồi nhập mã của bạn',
    'zh-TW': '好友註冊後綁定電子郵件並填寫你的邀請碼', 'ko-KR': '친구가 가입 후 이메일을 인증하고 내 코드를 입력합니다', 'ne-NP': 'साथीले दर्ता गरी इमेल पुष्टि गर्छन् र तपाईंको कोड हाल्छन्',
  },
  stepRewardTitle: {
    'zh-CN': '积分自动到账', 'en-US': 'Points arrive automatically', 'ja-JP': 'ポイントを自動で付与', 'vi-VN': 'Điểm được cộng tự động',
    'zh-TW': '點數自動入帳', 'ko-KR': '포인트 자동 지급', 'ne-NP': 'पोइन्ट आफैँ आउँछ',
  },
  stepRewardDesc: {
    'zh-CN': '邀请有效后，双方奖励自动发放', 'en-US': 'Both rewards are issued after the invitation becomes valid.', 'ja-JP': '招待が有効になると、2人に特典が届きます', 'vi-VN': 'Cả hai nhận thưởng khi lời mời hợp lệ',
    'zh-TW': '邀請生效後，雙方獎勵自動發放', 'ko-KR': '초대가 확정되면 두 사람 모두에게 보상이 지급됩니다', 'ne-NP': 'निमन्त्रणा मान्य भएपछि दुवैले पुरस्कार पाउनुहुन्छ',
  },
  rulesTitle: {
    'zh-CN': '活动说明', 'en-US': 'Program rules', 'ja-JP': '招待のルール', 'vi-VN': 'Thể lệ chương trình',
    'zh-TW': '活動說明', 'ko-KR': '이용 안내', 'ne-NP': 'नियमहरू',
  },
  ruleWindow: {
    'zh-CN': '新用户可在注册后 {days} 天内完成邮箱验证并绑定邀请码。', 'en-US': 'New users can verify email and link a code within {days} days after registration.', 'ja-JP': '新規ユーザーは登録から{days}日以内にメール認証と招待コードの入力ができます。', 'vi-VN': 'Người dùng mới có thể xác minh email và nhập mã mời trong vòng {days} ngày sau khi đăng ký.',
    'zh-TW': '新使用者可在註冊後 {days} 天內完成電子郵件驗證並綁定邀請碼。', 'ko-KR': '신규 사용자는 가입 후 {days}일 이내에 이메일 인증과 초대 코드 입력을 할 수 있습니다.', 'ne-NP': 'नयाँ प्रयोगकर्ताले दर्ता गरेको {days} दिनभित्र इमेल पुष्टि गरी कोड हाल्न सक्छन्।',
  },
  ruleEmail: {
    'zh-CN': '新用户需绑定并验证邮箱，才算有效邀请。', 'en-US': 'New users must link and verify an email to count as valid.', 'ja-JP': '新規ユーザーがメールアドレスを登録・認証すると、招待が有効になります。', 'vi-VN': 'Lời mời chỉ hợp lệ khi người dùng mới liên kết và xác minh email.',
    'zh-TW': '新使用者需綁定並驗證電子郵件，才算有效邀請。', 'ko-KR': '신규 사용자가 이메일을 등록하고 인증해야 유효한 초대가 됩니다.', 'ne-NP': 'नयाँ प्रयोगकर्ताले इमेल जोडेर पुष्टि गरेपछि मात्र निमन्त्रणा मान्य हुन्छ।',
  },
  ruleUnique: {
    'zh-CN': '每位新用户只能绑定一次邀请码。', 'en-US': 'Each new user can link only one invitation code.', 'ja-JP': '招待コードを入力できるのは1人1回です。', 'vi-VN': 'Mỗi người dùng mới chỉ được nhập mã mời một lần.',
    'zh-TW': '每位新使用者只能綁定一次邀請碼。', 'ko-KR': '초대 코드는 한 사람당 한 번만 입력할 수 있습니다.', 'ne-NP': 'हरेक नयाँ प्रयोगकर्ताले एक पटक मात्र कोड हाल्न पाउँछन्।',
  },
  ruleTier: {
    'zh-CN': '邀请人第 1 人获得 {first} 分，第 2 人 {second} 分，第 3 人及以后每人 {later} 分。', 'en-US': 'Inviters earn {first} points for the 1st friend, {second} for the 2nd, and {later} for the 3rd and every friend after that.', 'ja-JP': '招待した人には、1人目で{first}ポイント、2人目で{second}ポイント、3人目からは1人につき{later}ポイントを付与します。', 'vi-VN': 'Người mời nhận {first} điểm cho người thứ nhất, {second} cho người thứ hai và {later} cho mỗi người từ thứ ba trở đi.',
    'zh-TW': '邀請第 1 人可得 {first} 點，第 2 人可得 {second} 點，第 3 人起每人可得 {later} 點。', 'ko-KR': '초대한 사람은 첫 번째 친구에 {first}포인트, 두 번째에 {second}포인트, 세 번째부터는 한 명당 {later}포인트를 받습니다.', 'ne-NP': 'बोलाउनेले पहिलो साथीमा {first}, दोस्रोमा {second} र तेस्रोदेखि हरेकमा {later} पोइन्ट पाउँछन्।',
  },
  channelRule: {
    'zh-CN': '渠道人员直接邀请每人 +{direct} pt；直接邀请的用户再邀请新人，你获得 +{indirect} pt；第三级及以后不再向你发放奖励。', 'en-US': 'Earn +{direct} pt per direct invitation and +{indirect} pt when someone you directly invited invites a new user. You receive no rewards from level 3 onward.', 'ja-JP': '直接招待は1人につき+{direct}pt、その人がさらに招待すると+{indirect}ptを付与します。3次以降の特典はありません。', 'vi-VN': 'Bạn nhận +{direct} pt cho mỗi lượt mời trực tiếp và +{indirect} pt khi người đó mời thêm người mới. Từ cấp ba trở đi không có thưởng.',
    'zh-TW': '合作夥伴直接邀請每人 +{direct} pt；你直接邀請的使用者再邀請新人，你獲得 +{indirect} pt；第三層起不再發放獎勵給你。', 'ko-KR': '직접 초대는 한 명당 +{direct}pt, 그 사람이 다시 초대하면 +{indirect}pt를 받습니다. 3단계부터는 보상이 없습니다.', 'ne-NP': 'सिधा बोलाएको हरेक व्यक्तिमा +{direct} pt र उनले अर्कोलाई बोलाउँदा +{indirect} pt पाउनुहुन्छ। तेस्रो तहदेखि पुरस्कार छैन।',
  },
  ruleCap: {
    'zh-CN': '邀请人每天最多奖励前 {cap} 位有效好友。', 'en-US': 'Inviters are rewarded for at most the first {cap} valid friends per day.', 'ja-JP': '招待した人への特典は1日{cap}人までです。', 'vi-VN': 'Mỗi ngày người mời được thưởng tối đa cho {cap} lời mời hợp lệ đầu tiên.',
    'zh-TW': '邀請人每天最多可獲得前 {cap} 位有效好友的獎勵。', 'ko-KR': '초대한 사람의 보상은 하루 {cap}명까지입니다.', 'ne-NP': 'बोलाउनेले दिनमा बढीमा {cap} जना साथीको पुरस्कार पाउँछन्।',
  },
  ruleSafety: {
    'zh-CN': '异常注册、重复设备或其他违规行为不会发放奖励。', 'en-US': 'Abnormal registrations, repeated devices, and other violations are not rewarded.', 'ja-JP': '不正な登録、同じ端末での重複登録、その他の違反には特典を付与しません。', 'vi-VN': 'Đăng ký bất thường, trùng thiết bị hoặc vi phạm khác sẽ không được thưởng.',
    'zh-TW': '異常註冊、重複裝置或其他違規行為不會發放獎勵。', 'ko-KR': '비정상 가입, 중복 기기, 기타 위반 행위에는 보상을 지급하지 않습니다.', 'ne-NP': 'शङ्कास्पद दर्ता, एउटै डिभाइसको दोहोरो प्रयोग वा अरू उल्लङ्घनमा पुरस्कार दिइँदैन।',
  },
  shareTitle: {
    'zh-CN': '来 KOBANEST，一起领取积分奖励', 'en-US': 'Join KOBANEST and claim point rewards together', 'ja-JP': 'KOBANESTで一緒にポイントをもらおう', 'vi-VN': 'Tham gia KOBANEST, cùng nhận điểm thưởng',
    'zh-TW': '來 KOBANEST，一起領取點數獎勵', 'ko-KR': 'KOBANEST에서 함께 포인트를 받으세요', 'ne-NP': 'KOBANEST मा आउनुहोस्, सँगै पोइन्ट लिऔँ',
  },
  shareMessage: {
    'zh-CN': '使用邀请码 {code} 注册并完成邮箱验证，你可获得 +{invitee} pt，我的下一位邀请奖励为 +{inviter} pt。', 'en-US': 'Register with code {code} and verify your email: you get +{invitee} pt and my next invite reward is +{inviter} pt.', 'ja-JP': '招待コード{code}で登録してメール認証すると、あなたに+{invitee}pt、私に+{inviter}ptが届きます。', 'vi-VN': 'Đăng ký với mã {code} và xác minh email: bạn nhận +{invitee} pt, mình nhận +{inviter} pt.',
    'zh-TW': '使用邀請碼 {code} 註冊並完成電子郵件驗證，你可獲得 +{invitee} pt，我的下一位邀請獎勵為 +{inviter} pt。', 'ko-KR': '초대 코드({code})로 가입하고 이메일을 인증하면 +{invitee}pt를 받고, 저도 +{inviter}pt를 받습니다.', 'ne-NP': 'कोड {code} राखेर दर्ता गरी इमेल पुष्टि गर्नुहोस्: तपाईंले +{invitee} pt र मैले +{inviter} pt पाउँछौँ।',
  },
  shareMessageFriendOnly: {
    'zh-CN': '使用邀请码 {code} 注册并完成邮箱验证，你可获得 +{invitee} pt。', 'en-US': 'Register with code {code} and verify your email to get +{invitee} pt.', 'ja-JP': '招待コード{code}で登録してメール認証すると、+{invitee}ptがもらえます。', 'vi-VN': 'Đăng ký với mã {code} và xác minh email để nhận +{invitee} pt.',
    'zh-TW': '使用邀請碼 {code} 註冊並完成電子郵件驗證，你可獲得 +{invitee} pt。', 'ko-KR': '초대 코드({code})로 가입하고 이메일을 인증하면 +{invitee}pt를 받습니다.', 'ne-NP': 'कोड {code} राखेर दर्ता गरी इमेल पुष्टि गरेर +{invitee} pt पाउनुहोस्।',
  },
  codeLoading: {
    'zh-CN': '邀请码获取中', 'en-US': 'Loading invitation code', 'ja-JP': '招待コードを取得中です', 'vi-VN': 'Đang tải mã mời',
    'zh-TW': '正在取得邀請碼', 'ko-KR': '초대 코드를 불러오는 중입니다', 'ne-NP': 'निमन्त्रणा कोड लोड हुँदैछ',
  },
  codeCopied: {
    'zh-CN': '邀请码已复制', 'en-US': 'Invitation code copied', 'ja-JP': '招待コードをコピーしました', 'vi-VN': 'Đã sao chép mã mời',
    'zh-TW': '已複製邀請碼', 'ko-KR': '초대 코드를 복사했습니다', 'ne-NP': 'निमन्त्रणा कोड कपी भयो',
  },
  linkCopied: {
    'zh-CN': '邀请链接已复制，快发给好友吧', 'en-US': 'Invitation link copied. Send it to a friend!', 'ja-JP': '招待リンクをコピーしました。友だちに送りましょう', 'vi-VN': 'Đã sao chép liên kết mời. Hãy gửi cho bạn bè',
    'zh-TW': '已複製邀請連結，快傳給好友吧', 'ko-KR': '초대 링크를 복사했습니다. 친구에게 보내 주세요', 'ne-NP': 'लिङ्क कपी भयो। साथीलाई पठाउनुहोस्',
  },
  shareTextCopied: {
    'zh-CN': '分享文案已复制，快发给好友吧', 'en-US': 'Share message copied. Send it to a friend.', 'ja-JP': '招待メッセージをコピーしました。友だちに送りましょう', 'vi-VN': 'Đã sao chép lời mời. Hãy gửi cho bạn bè',
    'zh-TW': '已複製分享文字，快傳給好友吧', 'ko-KR': '초대 메시지를 복사했습니다. 친구에게 보내 주세요', 'ne-NP': 'सन्देश कपी भयो। साथीलाई पठाउनुहोस्',
  },
})
