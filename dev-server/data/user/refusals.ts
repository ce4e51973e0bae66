// What the back-end says to a profile, a check-in or a document that it does not take.

import type { Words } from '../../routes'

export const badNickname: Words = {
  'zh-CN': '昵称须为 1 到 30 个字符',
  'en-US': 'A nickname has 1 to 30 characters',
  'ja-JP': 'ニックネームは1〜30文字で入力してください',
  'vi-VN': 'Biệt danh cần từ 1 đến 30 ký tự',
  'zh-TW': '暱稱須為 1 到 30 個字元',
  'ko-KR': '닉네임은 1~30자로 입력해 주세요',
  'ne-NP': 'उपनाम 1 देखि 30 अक्षरको हुनुपर्छ',
}

export const takenNickname: Words = {
  'zh-CN': '该昵称已被使用',
  'en-US': 'This nickname is taken',
  'ja-JP': 'このニックネームはすでに使われています',
  'vi-VN': 'Biệt danh này đã có người dùng',
  'zh-TW': '這個暱稱已有人使用',
  'ko-KR': '이미 사용 중인 닉네임입니다',
  'ne-NP': 'यो उपनाम अरूले लिइसक्यो',
}

export const longBio: Words = {
  'zh-CN': '简介不能超过 200 个字符',
  'en-US': 'A bio has at most 200 characters',
  'ja-JP': '自己紹介は200文字以内で入力してください',
  'vi-VN': 'Phần giới thiệu tối đa 200 ký tự',
  'zh-TW': '自我介紹不能超過 200 個字元',
  'ko-KR': '자기소개는 200자 이내로 입력해 주세요',
  'ne-NP': 'परिचय बढीमा 200 अक्षरको हुनुपर्छ',
}

export const badBirthday: Words = {
  'zh-CN': '生日不能晚于今天',
  'en-US': 'A date of birth can’t be in the future',
  'ja-JP': '生年月日に未来の日付は選べません',
  'vi-VN': 'Ngày sinh không thể ở tương lai',
  'zh-TW': '生日不能晚於今天',
  'ko-KR': '생년월일은 미래 날짜일 수 없습니다',
  'ne-NP': 'जन्म मिति भविष्यको हुन सक्दैन',
}

export const unknownArea: Words = {
  'zh-CN': '地区不存在',
  'en-US': 'This area does not exist',
  'ja-JP': 'この地域は見つかりません',
  'vi-VN': 'Không tìm thấy địa phương này',
  'zh-TW': '找不到這個地區',
  'ko-KR': '지역을 찾을 수 없습니다',
  'ne-NP': 'यो ठाउँ भेटिएन',
}

export const alreadySigned: Words = {
  'zh-CN': '今天已经签到过了',
  'en-US': 'You have already checked in today',
  'ja-JP': '今日はチェックイン済みです',
  'vi-VN': 'Hôm nay bạn đã điểm danh rồi',
  'zh-TW': '今天已經簽到過了',
  'ko-KR': '오늘은 이미 출석했습니다',
  'ne-NP': 'आज चेक-इन गरिसक्नुभयो',
}

export const documentLocked: Words = {
  'zh-CN': '该证件正在审核或已通过',
  'en-US': 'This document is in review or approved already',
  'ja-JP': 'この書類は審査中、または承認済みです',
  'vi-VN': 'Giấy tờ này đang xét duyệt hoặc đã được duyệt',
  'zh-TW': '這份證件正在審核或已通過',
  'ko-KR': '이미 심사 중이거나 승인된 서류입니다',
  'ne-NP': 'यो कागजात जाँचमा छ वा स्वीकृत भइसक्यो',
}

export const badDocument: Words = {
  'zh-CN': '证件类型或照片不正确',
  'en-US': 'The kind of document or its photos are not right',
  'ja-JP': '書類の種類または写真が正しくありません',
  'vi-VN': 'Loại giấy tờ hoặc ảnh không đúng',
  'zh-TW': '證件類型或照片不正確',
  'ko-KR': '서류 종류 또는 사진이 올바르지 않습니다',
  'ne-NP': 'कागजातको प्रकार वा फोटो मिलेन',
}

export const notAllowed: Words = {
  'zh-CN': '暂无权限',
  'en-US': 'You do not have permission',
  'ja-JP': '権限がありません',
  'vi-VN': 'Bạn không có quyền',
  'zh-TW': '沒有權限',
  'ko-KR': '권한이 없습니다',
  'ne-NP': 'तपाईंलाई अनुमति छैन',
}
