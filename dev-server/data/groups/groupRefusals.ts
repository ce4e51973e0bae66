// Why a group deal can't be bought that way.

import type { Words } from '../../routes'

/**
 * Also the answer to an unknown group id and to a group that buys other goods.
 */
export const groupClosed: Words = {
  'zh-CN': '该拼团已满或已结束',
  'en-US': 'This group is full or has ended',
  'ja-JP': 'このグループは満員か、すでに終了しています',
  'vi-VN': 'Nhóm này đã đủ người hoặc đã kết thúc',
  'zh-TW': '此團已滿或已結束',
  'ko-KR': '인원이 찼거나 종료된 그룹입니다',
  'ne-NP': 'यो समूह भरिएको वा सकिएको छ',
}

/**
 * Checked after `groupClosed`, so a member of a full group is told that it is closed.
 */
export const alreadyMember: Words = {
  'zh-CN': '您已参加该拼团',
  'en-US': 'You are in this group already',
  'ja-JP': 'このグループには参加済みです',
  'vi-VN': 'Bạn đã tham gia nhóm này',
  'zh-TW': '您已參加此團',
  'ko-KR': '이미 참여한 그룹입니다',
  'ne-NP': 'तपाईं यो समूहमा हुनुहुन्छ',
}

export const notSoldAlone: Words = {
  'zh-CN': '该商品不支持单独购买',
  'en-US': 'This deal is only sold to groups',
  'ja-JP': 'この商品は単独では購入できません',
  'vi-VN': 'Sản phẩm này không bán lẻ',
  'zh-TW': '此商品不能單獨購買',
  'ko-KR': '단독 구매할 수 없는 상품입니다',
  'ne-NP': 'यो सामान एक्लै किन्न मिल्दैन',
}

/**
 * Only for deals that have tiers; without any, a group starts with no tier.
 */
export const tierRequired: Words = {
  'zh-CN': '请选择拼团人数',
  'en-US': 'Please choose a group size',
  'ja-JP': 'グループの人数を選んでください',
  'vi-VN': 'Vui lòng chọn số người',
  'zh-TW': '請選擇團購人數',
  'ko-KR': '그룹 인원을 선택해 주세요',
  'ne-NP': 'समूहको आकार छान्नुहोस्',
}

/**
 * The limit covers earlier group orders too: with a limit of 3 and 2 bought, asking for 2 more
 * makes 4 and is refused.
 */
export const overLimit = (limit: number): Words => ({
  'zh-CN': `该商品每人限购 ${limit} 件`,
  'en-US': `This deal is limited to ${limit} per person`,
  'ja-JP': `お一人様${limit}点までです`,
  'vi-VN': `Mỗi người chỉ được mua ${limit} sản phẩm`,
  'zh-TW': `此商品每人限購 ${limit} 件`,
  'ko-KR': `1인당 ${limit}개까지 구매할 수 있습니다`,
  'ne-NP': `एक जनाले ${limit} वटा मात्र किन्न पाइन्छ`,
})
