/*
 * Supplies the wording, in seven languages, of a prompt that tells a writer who began under one
 * name that the account name will be shown here instead, and asks them to go ahead on those terms.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * In text, {name} is the name the writing was started under, not the account name; each
 * translation carries this slot, so renaming it means changing all seven.
 */
export default defineTexts('publishedName', {
  title: {
    'zh-CN': '用账号昵称发布？', 'en-US': 'Publish under your account name?', 'ja-JP': 'アカウント名で投稿しますか？', 'vi-VN': 'Đăng bằng tên tài khoản?',
    'zh-TW': '以帳號暱稱發布？', 'ko-KR': '계정 이름으로 게시할까요?', 'ne-NP': 'खाताको नामबाट पोस्ट गर्ने?',
  },
  text: {
    'zh-CN': '你是以“{name}”的名义开始写的，但在这里会显示你的账号昵称。', 'en-US': 'You started this as “{name}”, but here it will show your account name.', 'ja-JP': '「{name}」として書き始めましたが、ここではアカウント名が表示されます。', 'vi-VN': 'Bạn đã bắt đầu viết với tên “{name}”, nhưng ở đây sẽ hiện tên tài khoản của bạn.',
    'zh-TW': '你是以「{name}」的名義開始寫的，但在這裡會顯示你的帳號暱稱。', 'ko-KR': '‘{name}’ 이름으로 쓰기 시작했지만, 여기에서는 계정 이름이 표시됩니다.', 'ne-NP': 'तपाईंले “{name}” नामबाट लेख्न सुरु गर्नुभएको थियो, तर यहाँ खाताको नाम देखिन्छ।',
  },
  confirm: {
    'zh-CN': '使用账号昵称', 'en-US': 'Use account name', 'ja-JP': 'アカウント名で投稿', 'vi-VN': 'Dùng tên tài khoản',
    'zh-TW': '使用帳號暱稱', 'ko-KR': '계정 이름 사용', 'ne-NP': 'खाताको नामबाट पोस्ट',
  },
})
