/*
 * Registers the wording of an account deletion screen and exports what defineTexts returns. The
 * texts follow the order a member meets them: confirm identity with a code sent by email, read
 * what will be lost, confirm in a dialog, then see progress and the outcome. An account without an
 * email address has its own message, since the code is described as coming from an email. The
 * messages promise immediate and permanent deletion, so they must be reworded if deletion ever
 * gains a delay or a way back.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The key passed here is deleteAccountPage, not the file's name, so search for that string when
 * tracing lookups. noticeContent is the opening half of a sentence that warningItem1 to
 * warningItem3 complete: Japanese ends it with a comma and Korean with an open "if" clause, so it
 * can't stand alone or follow the items. navTitle and applyButton read the same in English but
 * differ in Japanese, where one is a noun phrase and the other an action; merging them would lose
 * that. English apostrophes are the curly kind, because a straight one would end the single-quoted
 * literal unless escaped.
 */
export default defineTexts('deleteAccountPage', {
  navTitle: {
    'zh-CN': '注销账号', 'en-US': 'Delete account', 'ja-JP': 'アカウントの削除', 'vi-VN': 'Xóa tài khoản',
  },
  title: {
    'zh-CN': '请先验证是你本人', 'en-US': 'First, confirm that it’s you', 'ja-JP': 'まず、ご本人の確認をします', 'vi-VN': 'Trước hết, hãy xác nhận là bạn',
    'zh-TW': '請先驗證是你本人', 'ko-KR': '먼저 본인 확인을 진행합니다', 'ne-NP': 'पहिले तपाईं नै हो भनी पुष्टि गर्नुहोस्',
  },
  email: {
    'zh-CN': '账号邮箱', 'en-US': 'Account email', 'ja-JP': '登録メールアドレス', 'vi-VN': 'Email của tài khoản',
    'zh-TW': '帳號電子郵件', 'ko-KR': '계정 이메일', 'ne-NP': 'खाताको इमेल',
  },
  emailMissing: {
    'zh-CN': '该账号尚未绑定邮箱', 'en-US': 'This account has no email address yet', 'ja-JP': 'このアカウントにはメールアドレスが登録されていません', 'vi-VN': 'Tài khoản này chưa có email',
  },
  codeRequired: {
    'zh-CN': '请输入验证码', 'en-US': 'Enter the code from the email', 'ja-JP': 'メールで届いた認証コードを入力してください', 'vi-VN': 'Vui lòng nhập mã trong email',
    'zh-TW': '請輸入郵件中的驗證碼', 'ko-KR': '메일로 받은 인증 코드를 입력해 주세요', 'ne-NP': 'इमेलमा आएको कोड लेख्नुहोस्',
  },
  codeIncomplete: {
    'zh-CN': '验证码不完整', 'en-US': 'Enter the whole code', 'ja-JP': '認証コードを最後まで入力してください', 'vi-VN': 'Vui lòng nhập đầy đủ mã',
    'zh-TW': '驗證碼不完整', 'ko-KR': '인증 코드를 모두 입력해 주세요', 'ne-NP': 'पूरा कोड लेख्नुहोस्',
  },
  noticeTitle: {
    'zh-CN': '注销后无法恢复', 'en-US': 'This can’t be undone', 'ja-JP': '削除すると元に戻せません', 'vi-VN': 'Không thể khôi phục sau khi xóa',
    'zh-TW': '刪除後無法復原', 'ko-KR': '삭제하면 되돌릴 수 없습니다', 'ne-NP': 'मेटाएपछि फेरि ल्याउन सकिँदैन',
  },
  noticeContent: {
    'zh-CN': '注销账号后：', 'en-US': 'When the account is deleted:', 'ja-JP': 'アカウントを削除すると、', 'vi-VN': 'Khi tài khoản bị xóa:',
    'zh-TW': '刪除帳號後：', 'ko-KR': '계정을 삭제하면', 'ne-NP': 'खाता मेटाएपछि:',
  },
  warningItem1: {
    'zh-CN': '你的资料、积分和优惠券会被清除', 'en-US': 'Profile, points and coupons are erased', 'ja-JP': 'プロフィール、ポイント、クーポンが消えます', 'vi-VN': 'Hồ sơ, điểm và phiếu giảm giá của bạn bị xóa',
    'zh-TW': '你的個人資料、點數和優惠券會被清除', 'ko-KR': '프로필, 포인트, 쿠폰이 모두 사라집니다', 'ne-NP': 'तपाईंको प्रोफाइल, पोइन्ट र कुपन मेटिन्छन्',
  },
  warningItem2: {
    'zh-CN': '你将无法再查看订单和聊天记录', 'en-US': 'Orders and chats can no longer be seen', 'ja-JP': '注文履歴とチャットを見られなくなります', 'vi-VN': 'Bạn không còn xem được đơn hàng và tin nhắn',
    'zh-TW': '你將無法再查看訂單和聊天紀錄', 'ko-KR': '주문 내역과 채팅을 더 이상 볼 수 없습니다', 'ne-NP': 'अर्डर र कुराकानी फेरि हेर्न मिल्दैन',
  },
  warningItem3: {
    'zh-CN': '你将无法再用该账号登录', 'en-US': 'You can’t sign in with it again', 'ja-JP': 'このアカウントではログインできなくなります', 'vi-VN': 'Bạn không thể đăng nhập bằng tài khoản này nữa',
    'zh-TW': '你將無法再用此帳號登入', 'ko-KR': '이 계정으로 다시 로그인할 수 없습니다', 'ne-NP': 'यो खाताबाट फेरि लगइन गर्न मिल्दैन',
  },
  applyButton: {
    'zh-CN': '注销账号', 'en-US': 'Delete account', 'ja-JP': 'アカウントを削除', 'vi-VN': 'Xóa tài khoản',
  },
  modalTitle: {
    'zh-CN': '确定注销账号吗？', 'en-US': 'Delete the account?', 'ja-JP': 'アカウントを削除しますか？', 'vi-VN': 'Xóa tài khoản?',
    'zh-TW': '確定刪除帳號嗎？', 'ko-KR': '계정을 삭제할까요?', 'ne-NP': 'खाता मेटाउने?',
  },
  modalText: {
    'zh-CN': '账号会立即注销，且无法恢复。', 'en-US': 'Your account will be deleted immediately and can’t be restored.', 'ja-JP': 'すぐに削除され、元に戻すことはできません。', 'vi-VN': 'Tài khoản bị xóa ngay và không thể khôi phục.',
    'zh-TW': '帳號會立即刪除，且無法復原。', 'ko-KR': '계정이 바로 삭제되며 되돌릴 수 없습니다.', 'ne-NP': 'खाता तुरुन्तै मेटिन्छ र फेरि ल्याउन सकिँदैन।',
  },
  confirmDelete: {
    'zh-CN': '注销', 'en-US': 'Delete', 'ja-JP': '削除する', 'vi-VN': 'Xóa',
    'zh-TW': '刪除', 'ko-KR': '삭제', 'ne-NP': 'मेटाउनुहोस्',
  },
  submitting: {
    'zh-CN': '正在注销...', 'en-US': 'Deleting...', 'ja-JP': '削除しています...', 'vi-VN': 'Đang xóa...',
    'zh-TW': '刪除中...', 'ko-KR': '삭제 중...', 'ne-NP': 'मेटाउँदै...',
  },
  deleteSuccess: {
    'zh-CN': '账号已注销', 'en-US': 'Your account has been deleted', 'ja-JP': 'アカウントを削除しました', 'vi-VN': 'Đã xóa tài khoản',
    'zh-TW': '帳號已刪除', 'ko-KR': '계정을 삭제했습니다', 'ne-NP': 'खाता मेटाइयो',
  },
  deleteFailed: {
    'zh-CN': '注销失败，请稍后重试', 'en-US': 'The account couldn’t be deleted. Please try again later', 'ja-JP': '削除できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không xóa được tài khoản. Vui lòng thử lại sau',
    'zh-TW': '刪除失敗，請稍後再試', 'ko-KR': '계정을 삭제하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'खाता मेटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
