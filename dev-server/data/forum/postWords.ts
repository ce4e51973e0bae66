// What the back-end says when people respond to a post or manage it.

import type { Words } from '../../routes'

/**
 * About the person, whatever state the post is in. Every message here has the same seven
 * languages, so a new one should be given in all of them.
 */
export const notAllowed: Words = {
  'zh-CN': '你没有权限执行此操作',
  'en-US': 'You are not allowed to do this',
  'ja-JP': 'この操作を行う権限がありません',
  'vi-VN': 'Bạn không có quyền thực hiện thao tác này',
  'zh-TW': '你沒有權限執行此操作',
  'ko-KR': '이 작업을 할 권한이 없습니다',
  'ne-NP': 'तपाईंलाई यो गर्ने अनुमति छैन',
}

/**
 * About the state of the post, so it suits somebody who would otherwise be allowed to act.
 */
export const notPossible: Words = {
  'zh-CN': '当前状态下无法执行此操作',
  'en-US': 'This is not possible right now',
  'ja-JP': '現在の状態ではこの操作はできません',
  'vi-VN': 'Hiện không thể thực hiện thao tác này',
  'zh-TW': '目前的狀態無法執行此操作',
  'ko-KR': '현재 상태에서는 할 수 없습니다',
  'ne-NP': 'अहिले यो गर्न मिल्दैन',
}

/**
 * About time: it tells people that responses aren't taken now, not that the places have run out.
 */
export const notOpen: Words = {
  'zh-CN': '当前不在受理时间内',
  'en-US': 'Responses are not being accepted',
  'ja-JP': '現在は受け付けていません',
  'vi-VN': 'Hiện không nhận phản hồi',
  'zh-TW': '目前不在受理時間內',
  'ko-KR': '지금은 접수 기간이 아닙니다',
  'ne-NP': 'अहिले जवाफ लिइँदैन',
}

/**
 * About capacity, and final in tone; somebody who still gets onto the waitlist should see
 * `putOnWaitlist` instead.
 */
export const noPlaceLeft: Words = {
  'zh-CN': '名额已满',
  'en-US': 'No places are left',
  'ja-JP': '定員に達しました',
  'vi-VN': 'Đã hết chỗ',
  'zh-TW': '名額已滿',
  'ko-KR': '정원이 찼습니다',
  'ne-NP': 'सिट बाँकी छैन',
}

/**
 * Says that the response is fixed, so it would mislead wherever an answer can be edited or a vote
 * cast again.
 */
export const respondedAlready: Words = {
  'zh-CN': '你已提交过，无法修改',
  'en-US': 'You have responded already, and can’t change it',
  'ja-JP': 'すでに送信済みのため、変更できません',
  'vi-VN': 'Bạn đã gửi rồi và không thể thay đổi',
  'zh-TW': '你已送出過，無法修改',
  'ko-KR': '이미 제출하여 변경할 수 없습니다',
  'ne-NP': 'तपाईंले पहिल्यै पठाइसक्नुभयो, बदल्न मिल्दैन',
}

/**
 * Names no field, so it fits any form but leaves people to find the mistake themselves.
 */
export const invalidInput: Words = {
  'zh-CN': '填写内容有误',
  'en-US': 'Please check what you entered',
  'ja-JP': '入力内容を確認してください',
  'vi-VN': 'Vui lòng kiểm tra nội dung đã nhập',
  'zh-TW': '填寫內容有誤',
  'ko-KR': '입력 내용을 확인해 주세요',
  'ne-NP': 'लेखेको कुरा जाँच्नुहोस्',
}

export const answersReceived: Words = {
  'zh-CN': '提交成功',
  'en-US': 'Thank you for your answers',
  'ja-JP': '回答を送信しました',
  'vi-VN': 'Đã gửi câu trả lời',
  'zh-TW': '已送出回答',
  'ko-KR': '답변을 제출했습니다',
  'ne-NP': 'जवाफ पठाइयो',
}

/**
 * Promises a place. Somebody who is only waiting for one must not be shown this.
 */
export const signedUp: Words = {
  'zh-CN': '报名成功',
  'en-US': 'You are signed up',
  'ja-JP': '申し込みました',
  'vi-VN': 'Đăng ký thành công',
  'zh-TW': '報名成功',
  'ko-KR': '신청했습니다',
  'ne-NP': 'दर्ता भयो',
}

/**
 * The counterpart of `signedUp` when the sign-up was accepted without a place.
 */
export const putOnWaitlist: Words = {
  'zh-CN': '已加入候补',
  'en-US': 'You are on the waitlist',
  'ja-JP': 'キャンセル待ちに登録しました',
  'vi-VN': 'Bạn đã vào danh sách chờ',
  'zh-TW': '已加入候補',
  'ko-KR': '대기 명단에 등록했습니다',
  'ne-NP': 'तपाईं प्रतीक्षा सूचीमा पर्नुभयो',
}

/**
 * Speaks of a sign-up, so it fits an activity but not a withdrawn vote or survey answer.
 */
export const signUpCancelled: Words = {
  'zh-CN': '已取消报名',
  'en-US': 'Sign-up canceled',
  'ja-JP': '申込を取り消しました',
  'vi-VN': 'Đã hủy đăng ký',
  'zh-TW': '已取消報名',
  'ko-KR': '신청을 취소했습니다',
  'ne-NP': 'दर्ता रद्द भयो',
}

export const voteCounted: Words = {
  'zh-CN': '投票成功',
  'en-US': 'Vote counted',
  'ja-JP': '投票しました',
  'vi-VN': 'Đã bình chọn',
  'zh-TW': '投票成功',
  'ko-KR': '투표했습니다',
  'ne-NP': 'मत दर्ता भयो',
}

/**
 * A bare statement that names neither poll, survey nor activity, so one text can serve all three.
 */
export const ended: Words = {
  'zh-CN': '已结束',
  'en-US': 'Ended',
  'ja-JP': '終了しました',
  'vi-VN': 'Đã kết thúc',
  'zh-TW': '已結束',
  'ko-KR': '종료했습니다',
  'ne-NP': 'अन्त्य भयो',
}

/**
 * Doesn't say what was changed, so it can follow different kinds of edits.
 */
export const updated: Words = {
  'zh-CN': '已更新',
  'en-US': 'Updated',
  'ja-JP': '更新しました',
  'vi-VN': 'Đã cập nhật',
  'zh-TW': '已更新',
  'ko-KR': '변경했습니다',
  'ne-NP': 'अपडेट भयो',
}
