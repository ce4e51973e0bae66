import { defineTexts } from '@/i18n/defineTexts'

/** The page of one group. */
export default defineTexts('groupPage', {
  groupSuccess: {
    'zh-CN': '拼团成功', 'en-US': 'The group is complete', 'ja-JP': '共同購入が成立しました', 'vi-VN': 'Mua chung thành công',
    'zh-TW': '團購成功', 'ko-KR': '공동구매 성공', 'ne-NP': 'समूह पूरा भयो',
  },
  groupSuccessHintPrefix: {
    'zh-CN': '可在我的拼团订单中', 'en-US': 'In your group orders you can', 'ja-JP': '共同購入の注文一覧で', 'vi-VN': 'Trong đơn mua chung, bạn có thể',
    'zh-TW': '可在我的團購訂單中', 'ko-KR': '내 공동구매 주문에서', 'ne-NP': 'आफ्ना समूह अर्डरमा',
  },
  viewShipment: {
    'zh-CN': '查看配送状态', 'en-US': 'follow the delivery', 'ja-JP': '配送状況を見る', 'vi-VN': 'xem tình trạng giao hàng',
    'zh-TW': '查看配送狀態', 'ko-KR': '배송 상태 보기', 'ne-NP': 'डेलिभरीको अवस्था हेर्नुहोस्',
  },
  initiatedGroup: {
    'zh-CN': '发起了{count}人{type}', 'en-US': 'Started a group of {count} · {type}', 'ja-JP': '{type}（{count}人）を始めました', 'vi-VN': 'Đã mở nhóm {count} người · {type}',
    'zh-TW': '發起了 {count} 人{type}', 'ko-KR': '{count}인 {type}를 시작했습니다', 'ne-NP': '{count} जनाको {type} सुरु गर्नुभयो',
  },
  groupTag: {
    'zh-CN': '{count}人{type}', 'en-US': '{type} for {count}', 'ja-JP': '{type}・{count}人', 'vi-VN': '{type} {count} người',
    'zh-TW': '{count}人{type}', 'ko-KR': '{count}인 {type}', 'ne-NP': '{count} जनाको {type}',
  },
  specLabel: {
    'zh-CN': '规格', 'en-US': 'Options:', 'ja-JP': '仕様', 'vi-VN': 'Phân loại:',
    'zh-TW': '規格', 'ko-KR': '옵션', 'ne-NP': 'विकल्प:',
  },
  singleBuyPrice: {
    'zh-CN': '单买价', 'en-US': 'Alone', 'ja-JP': '単独価格', 'vi-VN': 'Giá mua riêng',
    'zh-TW': '單買價', 'ko-KR': '단독 구매가', 'ne-NP': 'एक्लै किन्दा',
  },
  inviteNeeded: {
    'zh-CN': '还差{count}人成团', 'en-US': '{count} more {count|person|people} needed', 'ja-JP': 'あと{count}人で成立します', 'vi-VN': 'Còn thiếu {count} người là đủ nhóm',
    'zh-TW': '還差 {count} 人成團', 'ko-KR': '{count}명만 더 모이면 성사됩니다', 'ne-NP': 'समूह पूरा हुन अझै {count} जना चाहिन्छ',
  },
  inviteShareText: {
    'zh-CN': '邀请 {count} 位好友，团满可拼团成功', 'en-US': '{count} more {count|friend|friends} and our group is complete', 'ja-JP': 'あと{count}人集まれば共同購入が成立します', 'vi-VN': 'Rủ thêm {count} người bạn là đủ nhóm',
    'zh-TW': '邀請 {count} 位好友，團滿即可成團', 'ko-KR': '친구 {count}명이 더 모이면 공동구매가 성사됩니다', 'ne-NP': 'अझै {count} जना साथी जोडिए समूह पूरा हुन्छ',
  },
  groupLeaderSuccess: {
    'zh-CN': '拼团已成立', 'en-US': 'All seats are taken', 'ja-JP': 'メンバーがそろいました', 'vi-VN': 'Nhóm đã đủ người',
    'zh-TW': '團購已成立', 'ko-KR': '인원이 모두 모였습니다', 'ne-NP': 'सबै सदस्य पुगे',
  },
  groupFailed: {
    'zh-CN': '该拼团未在有效期内达到人数，未能成团', 'en-US': 'This group didn’t fill up in time', 'ja-JP': '期限までに人数がそろわず、成立しませんでした', 'vi-VN': 'Nhóm không đủ người trước hạn nên mua chung không thành công',
    'zh-TW': '此團未在期限內達到人數，未能成團', 'ko-KR': '기한 내에 인원이 모이지 않아 성사되지 않았습니다', 'ne-NP': 'समयभित्र सदस्य नपुगेकाले समूह बनेन',
  },
  autoRefundBalance: {
    'zh-CN': '退款将自动退回原支付方式', 'en-US': 'The money goes back automatically the way it was paid', 'ja-JP': '代金は元のお支払い方法へ自動で返金されます', 'vi-VN': 'Tiền sẽ tự động hoàn về phương thức thanh toán ban đầu',
    'zh-TW': '退款將自動退回原付款方式', 'ko-KR': '결제 수단으로 자동 환불됩니다', 'ne-NP': 'पैसा तिरेकै माध्यममा आफैँ फिर्ता हुन्छ',
  },
  groupAgain: {
    'zh-CN': '再次拼团', 'en-US': 'Start another group', 'ja-JP': 'もう一度共同購入する', 'vi-VN': 'Mua chung lần nữa',
    'zh-TW': '再次團購', 'ko-KR': '다시 공동구매하기', 'ne-NP': 'फेरि समूह बनाउनुहोस्',
  },
  joinFriendGroup: {
    'zh-CN': '参与好友拼团', 'en-US': 'Join this group', 'ja-JP': 'このグループに参加する', 'vi-VN': 'Tham gia nhóm này',
    'zh-TW': '參加好友團購', 'ko-KR': '이 그룹에 참여하기', 'ne-NP': 'यो समूहमा जोडिनुहोस्',
  },
  startNewGroup: {
    'zh-CN': '发起新拼团', 'en-US': 'Start a new group', 'ja-JP': '新しいグループを始める', 'vi-VN': 'Mở nhóm mới',
    'zh-TW': '發起新團購', 'ko-KR': '새 그룹 시작하기', 'ne-NP': 'नयाँ समूह सुरु गर्नुहोस्',
  },
  gameplayTitle: {
    'zh-CN': '拼团流程', 'en-US': 'How it works', 'ja-JP': '共同購入の流れ', 'vi-VN': 'Cách mua chung',
    'zh-TW': '團購流程', 'ko-KR': '공동구매 진행 방법', 'ne-NP': 'समूह खरिद कसरी हुन्छ',
  },
  gameplayDesc: {
    'zh-CN': '选择商品 > 发起或参与拼团 > 邀请好友 > 人数达成即成团', 'en-US': 'Choose a product > start or join a group > invite friends > a full group gets the deal', 'ja-JP': '商品を選ぶ > グループを始める・参加する > 友だちを招待 > 人数がそろえば成立', 'vi-VN': 'Chọn sản phẩm > mở hoặc tham gia nhóm > mời bạn bè > đủ người là thành công',
    'zh-TW': '選擇商品 > 發起或參加團購 > 邀請好友 > 人數達成即成團', 'ko-KR': '상품 선택 > 그룹 시작 또는 참여 > 친구 초대 > 인원이 차면 성사', 'ne-NP': 'सामान छान्ने > समूह बनाउने वा जोडिने > साथी बोलाउने > सदस्य पुगेपछि पक्का',
  },
  teamEmpty: {
    'zh-CN': '暂无拼团信息', 'en-US': 'No such group', 'ja-JP': '共同購入の情報がありません', 'vi-VN': 'Không có thông tin nhóm',
    'zh-TW': '目前沒有團購資訊', 'ko-KR': '공동구매 정보가 없습니다', 'ne-NP': 'समूहको जानकारी छैन',
  },
  teamEmptyDesc: {
    'zh-CN': '拼团可能已结束，或链接参数不完整', 'en-US': 'It may have ended, or the link is incomplete', 'ja-JP': '終了したか、リンクが正しくない可能性があります', 'vi-VN': 'Nhóm có thể đã kết thúc hoặc liên kết không đầy đủ',
    'zh-TW': '團購可能已結束，或連結不完整', 'ko-KR': '종료되었거나 링크가 올바르지 않을 수 있습니다', 'ne-NP': 'समूह सकिएको वा लिङ्क अपूरो हुन सक्छ',
  },
})
