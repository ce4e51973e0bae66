/*
 * Holds the wording for a personal details screen in seven languages: field labels, the
 * placeholder for a blank field, gender choices, a date pattern and the short messages shown
 * around an avatar upload or a save. Nothing is computed here; the whole table goes to defineTexts
 * and its result is the default export. The name it is registered under is 'settingUserPage',
 * which differs from the file name, so search for that string when tracing its use.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Dotted keys such as 'toasts.saving' are single quoted property names, not nested objects, so
 * plain property access by dots will not reach them in this literal. In birthdayFormat the order
 * and separators belong to the language, while {year}, {month} and {day} are slots that must keep
 * the same spelling in each translation. With 1990, 5 and 3 filled in, en-US reads 1990-5-3, vi-VN
 * reads 3/5/1990 and ja-JP reads 1990年5月3日. The patterns add no leading zeros; those would have to
 * come from the values. saveRetryFailed differs from saveFailed by also asking the user to try
 * again later.
 */
export default defineTexts('settingUserPage', {
  title: {
    'zh-CN': '个人信息', 'en-US': 'Personal Info', 'ja-JP': '個人情報', 'vi-VN': 'Thông tin cá nhân',
    'zh-TW': '個人資料', 'ko-KR': '개인 정보', 'ne-NP': 'व्यक्तिगत विवरण',
  },
  changeAvatar: {
    'zh-CN': '更换头像', 'en-US': 'Change Avatar', 'ja-JP': 'プロフィール画像を変更', 'vi-VN': 'Đổi ảnh đại diện',
    'zh-TW': '更換大頭貼', 'ko-KR': '프로필 사진 변경', 'ne-NP': 'प्रोफाइल फोटो बदल्नुहोस्',
  },
  nickname: {
    'zh-CN': '昵称', 'en-US': 'Nickname', 'ja-JP': 'ニックネーム', 'vi-VN': 'Biệt danh',
    'zh-TW': '暱稱', 'ko-KR': '닉네임', 'ne-NP': 'उपनाम',
  },
  signature: {
    'zh-CN': '个人简介', 'en-US': 'Bio', 'ja-JP': '自己紹介', 'vi-VN': 'Giới thiệu',
    'zh-TW': '自我介紹', 'ko-KR': '자기소개', 'ne-NP': 'परिचय',
  },
  region: {
    'zh-CN': '地区', 'en-US': 'Region', 'ja-JP': '地域', 'vi-VN': 'Địa phương',
    'zh-TW': '地區', 'ko-KR': '지역', 'ne-NP': 'ठाउँ',
  },
  gender: {
    'zh-CN': '性别', 'en-US': 'Gender', 'ja-JP': '性別', 'vi-VN': 'Giới tính',
    'zh-TW': '性別', 'ko-KR': '성별', 'ne-NP': 'लिङ्ग',
  },
  birthday: {
    'zh-CN': '生日', 'en-US': 'Date of Birth', 'ja-JP': '生年月日', 'vi-VN': 'Ngày sinh',
    'zh-TW': '生日', 'ko-KR': '생년월일', 'ne-NP': 'जन्म मिति',
  },
  notFilled: {
    'zh-CN': '未填写', 'en-US': 'Not set', 'ja-JP': '未設定', 'vi-VN': 'Chưa đặt',
    'zh-TW': '未填寫', 'ko-KR': '설정 안 함', 'ne-NP': 'राखिएको छैन',
  },
  save: {
    'zh-CN': '保存', 'en-US': 'Save', 'ja-JP': '保存', 'vi-VN': 'Lưu',
    'zh-TW': '儲存', 'ko-KR': '저장', 'ne-NP': 'सेभ गर्नुहोस्',
  },
  chooseRegion: {
    'zh-CN': '选择地区', 'en-US': 'Choose Region', 'ja-JP': '地域を選択', 'vi-VN': 'Chọn địa phương',
    'zh-TW': '選擇地區', 'ko-KR': '지역 선택', 'ne-NP': 'ठाउँ छान्नुहोस्',
  },
  birthdayFormat: {
    'zh-CN': '{year}年{month}月{day}日', 'en-US': '{year}-{month}-{day}', 'ja-JP': '{year}年{month}月{day}日', 'vi-VN': '{day}/{month}/{year}',
    'zh-TW': '{year}年{month}月{day}日', 'ko-KR': '{year}년 {month}월 {day}일', 'ne-NP': '{year}-{month}-{day}',
  },
  'genderOptions.male': {
    'zh-CN': '男', 'en-US': 'Male', 'ja-JP': '男性', 'vi-VN': 'Nam',
    'zh-TW': '男', 'ko-KR': '남성', 'ne-NP': 'पुरुष',
  },
  'genderOptions.female': {
    'zh-CN': '女', 'en-US': 'Female', 'ja-JP': '女性', 'vi-VN': 'Nữ',
    'zh-TW': '女', 'ko-KR': '여성', 'ne-NP': 'महिला',
  },
  'genderOptions.secret': {
    'zh-CN': '保密', 'en-US': 'Private', 'ja-JP': '非公開', 'vi-VN': 'Không công khai',
    'zh-TW': '不公開', 'ko-KR': '비공개', 'ne-NP': 'गोप्य',
  },
  'toasts.uploading': {
    'zh-CN': '上传中...', 'en-US': 'Uploading...', 'ja-JP': 'アップロード中...', 'vi-VN': 'Đang tải lên...',
    'zh-TW': '上傳中...', 'ko-KR': '업로드 중...', 'ne-NP': 'अपलोड हुँदै...',
  },
  'toasts.uploadFailed': {
    'zh-CN': '上传失败', 'en-US': 'Upload failed', 'ja-JP': 'アップロードに失敗しました', 'vi-VN': 'Tải lên không thành công',
    'zh-TW': '上傳失敗', 'ko-KR': '업로드하지 못했습니다', 'ne-NP': 'अपलोड गर्न सकिएन',
  },
  'toasts.avatarUpdated': {
    'zh-CN': '头像已更新', 'en-US': 'Avatar updated', 'ja-JP': 'プロフィール画像を更新しました', 'vi-VN': 'Đã cập nhật ảnh đại diện',
    'zh-TW': '大頭貼已更新', 'ko-KR': '프로필 사진을 변경했습니다', 'ne-NP': 'प्रोफाइल फोटो बदलियो',
  },
  'toasts.saving': {
    'zh-CN': '保存中...', 'en-US': 'Saving...', 'ja-JP': '保存中...', 'vi-VN': 'Đang lưu...',
    'zh-TW': '儲存中...', 'ko-KR': '저장 중...', 'ne-NP': 'सेभ हुँदै...',
  },
  'toasts.saveFailed': {
    'zh-CN': '保存失败', 'en-US': 'Save failed', 'ja-JP': '保存に失敗しました', 'vi-VN': 'Không lưu được',
    'zh-TW': '儲存失敗', 'ko-KR': '저장하지 못했습니다', 'ne-NP': 'सेभ गर्न सकिएन',
  },
  'toasts.saveSuccess': {
    'zh-CN': '已保存', 'en-US': 'Saved', 'ja-JP': '保存しました', 'vi-VN': 'Đã lưu',
    'zh-TW': '已儲存', 'ko-KR': '저장했습니다', 'ne-NP': 'सेभ भयो',
  },
  'toasts.saveRetryFailed': {
    'zh-CN': '保存失败，请稍后重试',
    'en-US': 'Save failed, please try again later',
    'ja-JP': '保存に失敗しました。しばらくしてから再試行してください',
    'vi-VN': 'Không lưu được. Vui lòng thử lại sau',
    'zh-TW': '儲存失敗，請稍後再試',
    'ko-KR': '저장하지 못했습니다. 잠시 후 다시 시도해 주세요',
    'ne-NP': 'सेभ गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
