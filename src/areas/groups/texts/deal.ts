import { defineTexts } from '@/i18n/defineTexts'

/** The page of a group deal. */
export default defineTexts('groupPage', {
  peopleGrouping: {
    'zh-CN': '{count} 人正在拼团', 'en-US': '{count} {count|person is|people are} in open groups', 'ja-JP': '{count}人が共同購入中', 'vi-VN': '{count} người đang mua chung',
    'zh-TW': '{count} 人正在團購', 'ko-KR': '{count}명이 공동구매 중', 'ne-NP': '{count} जना समूहमा किन्दै छन्',
  },
  joinDirectly: {
    'zh-CN': '可直接参加', 'en-US': 'You can join right away', 'ja-JP': 'すぐに参加できます', 'vi-VN': 'Có thể tham gia ngay',
    'zh-TW': '可直接參加', 'ko-KR': '바로 참여할 수 있습니다', 'ne-NP': 'तुरुन्तै सहभागी हुन सकिन्छ',
  },
  joiningNamedGroup: {
    'zh-CN': '正在参加 {nickname} 的拼团', 'en-US': 'You are joining {nickname}’s group', 'ja-JP': '{nickname}さんのグループに参加します', 'vi-VN': 'Bạn đang tham gia nhóm của {nickname}',
    'zh-TW': '正在參加 {nickname} 的團購', 'ko-KR': '{nickname} 님의 그룹에 참여합니다', 'ne-NP': 'तपाईं {nickname} को समूहमा सहभागी हुँदै हुनुहुन्छ',
  },
  groupLeader: {
    'zh-CN': '团长', 'en-US': 'Leader', 'ja-JP': 'リーダー', 'vi-VN': 'Trưởng nhóm',
    'zh-TW': '團長', 'ko-KR': '리더', 'ne-NP': 'अगुवा',
  },
  needPeopleToGroup: {
    'zh-CN': '还差 {count} 人成团', 'en-US': '{count} more needed', 'ja-JP': 'あと{count}人で成立', 'vi-VN': 'Còn thiếu {count} người',
    'zh-TW': '還差 {count} 人成團', 'ko-KR': '{count}명 더 모이면 성사', 'ne-NP': 'अझै {count} जना चाहिन्छ',
  },
  needPeopleForLadder: {
    'zh-CN': '还差 {count} 人阶梯拼团成团', 'en-US': '{count} more needed for this tier', 'ja-JP': '人数割引の成立まであと{count}人', 'vi-VN': 'Nhóm theo bậc còn thiếu {count} người',
    'zh-TW': '還差 {count} 人階梯團購成團', 'ko-KR': '인원별 할인 성사까지 {count}명', 'ne-NP': 'यो तहका लागि अझै {count} जना चाहिन्छ',
  },
  goGroupOrder: {
    'zh-CN': '参加拼团', 'en-US': 'Join', 'ja-JP': '参加する', 'vi-VN': 'Tham gia',
    'zh-TW': '參加團購', 'ko-KR': '참여하기', 'ne-NP': 'जोडिनुहोस्',
  },
  selectedJoin: {
    'zh-CN': '已选择', 'en-US': 'Selected', 'ja-JP': '選択中', 'vi-VN': 'Đã chọn',
    'zh-TW': '已選擇', 'ko-KR': '선택됨', 'ne-NP': 'छानिएको',
  },
  groupedCount: {
    'zh-CN': '已拼团 {count} 件', 'en-US': '{count} bought in groups', 'ja-JP': 'これまでに{count}点が共同購入されました', 'vi-VN': 'Đã mua chung {count} sản phẩm',
    'zh-TW': '已團購 {count} 件', 'ko-KR': '지금까지 {count}개 공동구매', 'ne-NP': 'समूहमा {count} वटा किनिएको',
  },
  buyAlone: {
    'zh-CN': '单独购买', 'en-US': 'Buy alone', 'ja-JP': '単独購入', 'vi-VN': 'Mua riêng',
    'zh-TW': '單獨購買', 'ko-KR': '혼자 구매', 'ne-NP': 'एक्लै किन्ने',
  },
  joinGroupNow: {
    'zh-CN': '立即拼团', 'en-US': 'Group buy', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '立即團購', 'ko-KR': '공동구매', 'ne-NP': 'समूहमा किन्ने',
  },
  ladderGroupLabel: {
    'zh-CN': '阶梯拼团', 'en-US': 'Tiered group deal', 'ja-JP': '人数割引の共同購入', 'vi-VN': 'Mua chung theo bậc',
    'zh-TW': '階梯團購', 'ko-KR': '인원별 할인 공동구매', 'ne-NP': 'तहगत समूह खरिद',
  },
  joinNamedLadderGroup: {
    'zh-CN': '参加 {nickname} 的阶梯拼团', 'en-US': 'Joining {nickname}’s tiered group', 'ja-JP': '{nickname}さんの人数割引グループに参加', 'vi-VN': 'Tham gia nhóm theo bậc của {nickname}',
    'zh-TW': '參加 {nickname} 的階梯團購', 'ko-KR': '{nickname} 님의 인원별 할인 그룹에 참여', 'ne-NP': '{nickname} को तहगत समूहमा सहभागी',
  },
  ladderPeopleGroup: {
    'zh-CN': '{count} 人团', 'en-US': 'Group of {count}', 'ja-JP': '{count}人グループ', 'vi-VN': 'Nhóm {count} người',
    'zh-TW': '{count} 人團', 'ko-KR': '{count}인 그룹', 'ne-NP': '{count} जनाको समूह',
  },
  selectLadderPeople: {
    'zh-CN': '请选择阶梯拼团人数', 'en-US': 'Please choose a group size', 'ja-JP': 'グループの人数を選んでください', 'vi-VN': 'Vui lòng chọn số người của nhóm',
    'zh-TW': '請選擇階梯團購人數', 'ko-KR': '그룹 인원을 선택해 주세요', 'ne-NP': 'समूहको आकार छान्नुहोस्',
  },
  sharedJoinTitle: {
    'zh-CN': '加入好友拼团', 'en-US': 'Join your friend’s group', 'ja-JP': '友だちの共同購入に参加', 'vi-VN': 'Tham gia nhóm của bạn bè',
    'zh-TW': '加入好友團購', 'ko-KR': '친구의 공동구매에 참여', 'ne-NP': 'साथीको समूहमा जोडिनुहोस्',
  },
  sharedJoinContent: {
    'zh-CN': '是否加入 {nickname} 的拼团？还差 {count} 人成团。', 'en-US': 'Join {nickname}’s group? It needs {count} more {count|person|people}.', 'ja-JP': '{nickname}さんのグループに参加しますか？あと{count}人で成立します。', 'vi-VN': 'Tham gia nhóm của {nickname}? Còn thiếu {count} người.',
    'zh-TW': '是否加入 {nickname} 的團購？還差 {count} 人成團。', 'ko-KR': '{nickname} 님의 그룹에 참여할까요? {count}명 더 모이면 성사됩니다.', 'ne-NP': '{nickname} को समूहमा जोडिने? अझै {count} जना चाहिन्छ।',
  },
  sharedJoinConfirm: {
    'zh-CN': '加入拼团', 'en-US': 'Join group', 'ja-JP': '参加する', 'vi-VN': 'Tham gia',
    'zh-TW': '加入團購', 'ko-KR': '참여하기', 'ne-NP': 'जोडिनुहोस्',
  },
  sharedJoinCancel: {
    'zh-CN': '暂不加入', 'en-US': 'Not now', 'ja-JP': '今はしない', 'vi-VN': 'Để sau',
    'zh-TW': '暫不加入', 'ko-KR': '나중에', 'ne-NP': 'अहिले होइन',
  },
  sharedGroupUnavailableTitle: {
    'zh-CN': '好友拼团不可加入', 'en-US': 'This group can’t be joined', 'ja-JP': 'このグループには参加できません', 'vi-VN': 'Không thể tham gia nhóm này',
    'zh-TW': '無法加入好友團購', 'ko-KR': '참여할 수 없는 그룹입니다', 'ne-NP': 'यो समूहमा जोडिन मिल्दैन',
  },
  sharedGroupUnavailableContent: {
    'zh-CN': '该拼团已结束、已满或已失效，请选择页面中的其他拼团，或重新发起拼团。', 'en-US': 'It has ended, is full or is no longer valid. Choose another group on this page, or start your own.', 'ja-JP': '終了したか、満員か、無効になっています。このページのほかのグループを選ぶか、新しく始めてください。', 'vi-VN': 'Nhóm đã kết thúc, đủ người hoặc hết hiệu lực. Hãy chọn nhóm khác trên trang này hoặc mở nhóm mới.',
    'zh-TW': '此團已結束、已滿或已失效，請選擇頁面中的其他團，或重新發起團購。', 'ko-KR': '종료되었거나 인원이 찼거나 유효하지 않습니다. 이 페이지의 다른 그룹을 고르거나 새로 시작해 주세요.', 'ne-NP': 'यो समूह सकिएको, भरिएको वा अमान्य छ। यस पेजको अर्को समूह छान्नुहोस् वा नयाँ सुरु गर्नुहोस्।',
  },
  sharedGroupUnavailableConfirm: {
    'zh-CN': '我知道了', 'en-US': 'Got it', 'ja-JP': 'わかりました', 'vi-VN': 'Đã hiểu',
    'zh-TW': '我知道了', 'ko-KR': '확인', 'ne-NP': 'बुझेँ',
  },
  goPublish: {
    'zh-CN': '发布到论坛', 'en-US': 'Post to the forum', 'ja-JP': 'フォーラムに投稿', 'vi-VN': 'Đăng lên diễn đàn',
    'zh-TW': '發布到論壇', 'ko-KR': '포럼에 올리기', 'ne-NP': 'फोरममा पोस्ट गर्नुहोस्',
  },
  forumGroupSubtitle: {
    'zh-CN': '拼团咨询、开箱反馈、参团募集都在这里', 'en-US': 'Questions, unboxings and calls to join', 'ja-JP': '質問、届いた感想、メンバー募集はこちら', 'vi-VN': 'Hỏi đáp, mở hộp và tìm người mua chung',
    'zh-TW': '團購諮詢、開箱心得、揪團都在這裡', 'ko-KR': '문의, 개봉 후기, 멤버 모집은 여기에서', 'ne-NP': 'प्रश्न, अनुभव र सदस्य खोजी यहाँ',
  },
  forumGroupEmptyTitle: {
    'zh-CN': '还没有相关讨论', 'en-US': 'No discussions yet', 'ja-JP': 'まだ投稿がありません', 'vi-VN': 'Chưa có thảo luận nào',
    'zh-TW': '還沒有相關討論', 'ko-KR': '아직 관련 글이 없습니다', 'ne-NP': 'अहिलेसम्म छलफल छैन',
  },
  forumGroupEmpty: {
    'zh-CN': '参团、收货或开箱后，欢迎分享真实体验。', 'en-US': 'Tell others how it went once you have joined or unpacked.', 'ja-JP': '参加したり商品が届いたりしたら、感想を聞かせてください。', 'vi-VN': 'Sau khi tham gia hoặc nhận hàng, hãy chia sẻ trải nghiệm của bạn.',
    'zh-TW': '參團、收貨或開箱後，歡迎分享真實體驗。', 'ko-KR': '참여하거나 상품을 받은 뒤 솔직한 후기를 들려주세요.', 'ne-NP': 'जोडिएपछि वा सामान पाएपछि आफ्नो अनुभव सुनाउनुहोस्।',
  },
  forumGroupPublish: {
    'zh-CN': '分享拼团体验', 'en-US': 'Share your experience', 'ja-JP': '共同購入の感想を投稿', 'vi-VN': 'Chia sẻ trải nghiệm mua chung',
    'zh-TW': '分享團購體驗', 'ko-KR': '공동구매 후기 쓰기', 'ne-NP': 'आफ्नो अनुभव लेख्नुहोस्',
  },
  forumGroupPublishFirst: {
    'zh-CN': '发布第一条拼团体验', 'en-US': 'Write the first post', 'ja-JP': '最初の感想を投稿', 'vi-VN': 'Viết bài đầu tiên',
    'zh-TW': '發布第一則團購體驗', 'ko-KR': '첫 후기 쓰기', 'ne-NP': 'पहिलो अनुभव लेख्नुहोस्',
  },
})
