import { defineTexts } from '@/i18n/defineTexts'

/** What authors and moderators do with a post. */
export default defineTexts('postManage', {
  editPost: {
    'zh-CN': '编辑帖子', 'en-US': 'Edit post', 'ja-JP': '投稿を編集', 'vi-VN': 'Sửa bài viết',
    'zh-TW': '編輯貼文', 'ko-KR': '글 수정', 'ne-NP': 'पोस्ट सम्पादन गर्नुहोस्',
  },
  delete: {
    'zh-CN': '删除帖子', 'en-US': 'Delete post', 'ja-JP': '投稿を削除', 'vi-VN': 'Xóa bài viết',
    'zh-TW': '刪除貼文', 'ko-KR': '글 삭제', 'ne-NP': 'पोस्ट मेटाउनुहोस्',
  },
  deleteConfirmTitle: {
    'zh-CN': '删除确认', 'en-US': 'Delete post', 'ja-JP': '削除の確認', 'vi-VN': 'Xác nhận xóa',
    'zh-TW': '確認刪除', 'ko-KR': '삭제 확인', 'ne-NP': 'मेटाउने पुष्टि',
  },
  deleteConfirmDesc: {
    'zh-CN': '确认删除该帖子吗？', 'en-US': 'Delete this post?', 'ja-JP': 'この投稿を削除しますか？', 'vi-VN': 'Xóa bài viết này?',
    'zh-TW': '確定要刪除這則貼文嗎？', 'ko-KR': '이 글을 삭제하시겠습니까?', 'ne-NP': 'यो पोस्ट मेटाउने हो?',
  },
  deleteOwnPostConfirmDesc: {
    'zh-CN': '删除后帖子将不再公开显示，确定删除吗？', 'en-US': 'Nobody will see this post anymore. Delete it?', 'ja-JP': '削除すると投稿は公開されなくなります。削除しますか？', 'vi-VN': 'Sau khi xóa, bài viết sẽ không còn hiển thị. Bạn muốn xóa?',
    'zh-TW': '刪除後貼文將不再公開顯示，確定要刪除嗎？', 'ko-KR': '삭제하면 글이 더 이상 공개되지 않습니다. 삭제하시겠습니까?', 'ne-NP': 'मेटाएपछि यो पोस्ट कसैले देख्ने छैन। मेटाउने हो?',
  },
  deleted: {
    'zh-CN': '已删除', 'en-US': 'Deleted', 'ja-JP': '削除しました', 'vi-VN': 'Đã xóa',
    'zh-TW': '已刪除', 'ko-KR': '삭제했습니다', 'ne-NP': 'मेटाइयो',
  },
  deleteFailed: {
    'zh-CN': '删除帖子失败', 'en-US': 'Couldn’t delete the post', 'ja-JP': '投稿の削除に失敗しました', 'vi-VN': 'Không xóa được bài viết',
    'zh-TW': '刪除貼文失敗', 'ko-KR': '글을 삭제하지 못했습니다', 'ne-NP': 'पोस्ट मेटाउन सकिएन',
  },
  pin: {
    'zh-CN': '置顶', 'en-US': 'Pin', 'ja-JP': '固定する', 'vi-VN': 'Ghim',
    'zh-TW': '置頂', 'ko-KR': '고정', 'ne-NP': 'पिन गर्नुहोस्',
  },
  pinConfirmTitle: {
    'zh-CN': '置顶确认', 'en-US': 'Pin post', 'ja-JP': '固定の確認', 'vi-VN': 'Xác nhận ghim',
    'zh-TW': '確認置頂', 'ko-KR': '고정 확인', 'ne-NP': 'पिन गर्ने पुष्टि',
  },
  pinConfirmDesc: {
    'zh-CN': '确认置顶该帖子吗？', 'en-US': 'Pin this post to the top?', 'ja-JP': 'この投稿を固定しますか？', 'vi-VN': 'Ghim bài viết này lên đầu?',
    'zh-TW': '確定要置頂這則貼文嗎？', 'ko-KR': '이 글을 고정하시겠습니까?', 'ne-NP': 'यो पोस्ट माथि पिन गर्ने हो?',
  },
  pinned: {
    'zh-CN': '已置顶', 'en-US': 'Pinned', 'ja-JP': '固定しました', 'vi-VN': 'Đã ghim',
    'zh-TW': '已置頂', 'ko-KR': '고정했습니다', 'ne-NP': 'पिन गरियो',
  },
  pinFailed: {
    'zh-CN': '置顶失败', 'en-US': 'Couldn’t pin the post', 'ja-JP': '固定に失敗しました', 'vi-VN': 'Không ghim được',
    'zh-TW': '置頂失敗', 'ko-KR': '고정하지 못했습니다', 'ne-NP': 'पिन गर्न सकिएन',
  },
  unpin: {
    'zh-CN': '取消置顶', 'en-US': 'Unpin', 'ja-JP': '固定解除', 'vi-VN': 'Bỏ ghim',
    'zh-TW': '取消置頂', 'ko-KR': '고정 해제', 'ne-NP': 'पिन हटाउनुहोस्',
  },
  unpinConfirmTitle: {
    'zh-CN': '取消置顶确认', 'en-US': 'Unpin post', 'ja-JP': '固定解除の確認', 'vi-VN': 'Xác nhận bỏ ghim',
    'zh-TW': '確認取消置頂', 'ko-KR': '고정 해제 확인', 'ne-NP': 'पिन हटाउने पुष्टि',
  },
  unpinConfirmDesc: {
    'zh-CN': '确认取消该帖置顶吗？', 'en-US': 'Unpin this post?', 'ja-JP': 'この投稿の固定を解除しますか？', 'vi-VN': 'Bỏ ghim bài viết này?',
    'zh-TW': '確定要取消置頂這則貼文嗎？', 'ko-KR': '이 글의 고정을 해제하시겠습니까?', 'ne-NP': 'यो पोस्टको पिन हटाउने हो?',
  },
  unpinned: {
    'zh-CN': '已取消置顶', 'en-US': 'Unpinned', 'ja-JP': '固定を解除しました', 'vi-VN': 'Đã bỏ ghim',
    'zh-TW': '已取消置頂', 'ko-KR': '고정을 해제했습니다', 'ne-NP': 'पिन हटाइयो',
  },
  unpinFailed: {
    'zh-CN': '取消置顶失败', 'en-US': 'Couldn’t unpin the post', 'ja-JP': '固定解除に失敗しました', 'vi-VN': 'Không bỏ ghim được',
    'zh-TW': '取消置頂失敗', 'ko-KR': '고정을 해제하지 못했습니다', 'ne-NP': 'पिन हटाउन सकिएन',
  },
  lock: {
    'zh-CN': '锁定帖子', 'en-US': 'Lock post', 'ja-JP': '投稿をロック', 'vi-VN': 'Khóa bài viết',
    'zh-TW': '鎖定貼文', 'ko-KR': '글 잠금', 'ne-NP': 'पोस्ट लक गर्नुहोस्',
  },
  lockConfirmTitle: {
    'zh-CN': '锁定确认', 'en-US': 'Lock post', 'ja-JP': 'ロックの確認', 'vi-VN': 'Xác nhận khóa',
    'zh-TW': '確認鎖定', 'ko-KR': '잠금 확인', 'ne-NP': 'लक गर्ने पुष्टि',
  },
  lockConfirmDesc: {
    'zh-CN': '确认锁定该帖子吗？', 'en-US': 'Lock this post?', 'ja-JP': 'この投稿をロックしますか？', 'vi-VN': 'Khóa bài viết này?',
    'zh-TW': '確定要鎖定這則貼文嗎？', 'ko-KR': '이 글을 잠그시겠습니까?', 'ne-NP': 'यो पोस्ट लक गर्ने हो?',
  },
  locked: {
    'zh-CN': '已锁定帖子', 'en-US': 'Post locked', 'ja-JP': '投稿をロックしました', 'vi-VN': 'Đã khóa bài viết',
    'zh-TW': '已鎖定貼文', 'ko-KR': '글을 잠갔습니다', 'ne-NP': 'पोस्ट लक गरियो',
  },
  lockFailed: {
    'zh-CN': '锁定失败', 'en-US': 'Couldn’t lock the post', 'ja-JP': 'ロックに失敗しました', 'vi-VN': 'Không khóa được',
    'zh-TW': '鎖定失敗', 'ko-KR': '잠그지 못했습니다', 'ne-NP': 'लक गर्न सकिएन',
  },
  unlock: {
    'zh-CN': '解除锁定', 'en-US': 'Unlock', 'ja-JP': 'ロック解除', 'vi-VN': 'Mở khóa',
    'zh-TW': '解除鎖定', 'ko-KR': '잠금 해제', 'ne-NP': 'लक खोल्नुहोस्',
  },
  unlockConfirmTitle: {
    'zh-CN': '解除锁定确认', 'en-US': 'Unlock post', 'ja-JP': 'ロック解除の確認', 'vi-VN': 'Xác nhận mở khóa',
    'zh-TW': '確認解除鎖定', 'ko-KR': '잠금 해제 확인', 'ne-NP': 'लक खोल्ने पुष्टि',
  },
  unlockConfirmDesc: {
    'zh-CN': '确认解除该帖锁定吗？', 'en-US': 'Unlock this post?', 'ja-JP': 'この投稿のロックを解除しますか？', 'vi-VN': 'Mở khóa bài viết này?',
    'zh-TW': '確定要解除這則貼文的鎖定嗎？', 'ko-KR': '이 글의 잠금을 해제하시겠습니까?', 'ne-NP': 'यो पोस्टको लक खोल्ने हो?',
  },
  unlocked: {
    'zh-CN': '已解除锁定', 'en-US': 'Post unlocked', 'ja-JP': 'ロックを解除しました', 'vi-VN': 'Đã mở khóa',
    'zh-TW': '已解除鎖定', 'ko-KR': '잠금을 해제했습니다', 'ne-NP': 'लक खोलियो',
  },
  unlockFailed: {
    'zh-CN': '解除锁定失败', 'en-US': 'Couldn’t unlock the post', 'ja-JP': 'ロック解除に失敗しました', 'vi-VN': 'Không mở khóa được',
    'zh-TW': '解除鎖定失敗', 'ko-KR': '잠금을 해제하지 못했습니다', 'ne-NP': 'लक खोल्न सकिएन',
  },
  setFeatured: {
    'zh-CN': '设为精选', 'en-US': 'Feature', 'ja-JP': '注目に設定', 'vi-VN': 'Đặt nổi bật',
    'zh-TW': '設為精選', 'ko-KR': '추천 설정', 'ne-NP': 'विशेष बनाउनुहोस्',
  },
  setFeaturedConfirmTitle: {
    'zh-CN': '设为精选确认', 'en-US': 'Feature post', 'ja-JP': '注目設定の確認', 'vi-VN': 'Xác nhận đặt nổi bật',
    'zh-TW': '確認設為精選', 'ko-KR': '추천 설정 확인', 'ne-NP': 'विशेष बनाउने पुष्टि',
  },
  setFeaturedConfirmDesc: {
    'zh-CN': '确认将该帖设为精选吗？', 'en-US': 'Feature this post?', 'ja-JP': 'この投稿を注目に設定しますか？', 'vi-VN': 'Đặt bài viết này làm bài nổi bật?',
    'zh-TW': '確定要將這則貼文設為精選嗎？', 'ko-KR': '이 글을 추천 글로 설정하시겠습니까?', 'ne-NP': 'यो पोस्टलाई विशेष बनाउने हो?',
  },
  featuredSet: {
    'zh-CN': '已设为精选', 'en-US': 'Post featured', 'ja-JP': '注目に設定しました', 'vi-VN': 'Đã đặt nổi bật',
    'zh-TW': '已設為精選', 'ko-KR': '추천 글로 설정했습니다', 'ne-NP': 'विशेष बनाइयो',
  },
  setFeaturedFailed: {
    'zh-CN': '设为精选失败', 'en-US': 'Couldn’t feature the post', 'ja-JP': '注目設定に失敗しました', 'vi-VN': 'Không đặt nổi bật được',
    'zh-TW': '設為精選失敗', 'ko-KR': '추천 글로 설정하지 못했습니다', 'ne-NP': 'विशेष बनाउन सकिएन',
  },
  unsetFeatured: {
    'zh-CN': '取消精选', 'en-US': 'Unfeature', 'ja-JP': '注目解除', 'vi-VN': 'Bỏ nổi bật',
    'zh-TW': '取消精選', 'ko-KR': '추천 해제', 'ne-NP': 'विशेषबाट हटाउनुहोस्',
  },
  unsetFeaturedConfirmTitle: {
    'zh-CN': '取消精选确认', 'en-US': 'Unfeature post', 'ja-JP': '注目解除の確認', 'vi-VN': 'Xác nhận bỏ nổi bật',
    'zh-TW': '確認取消精選', 'ko-KR': '추천 해제 확인', 'ne-NP': 'विशेषबाट हटाउने पुष्टि',
  },
  unsetFeaturedConfirmDesc: {
    'zh-CN': '确认取消该帖精选吗？', 'en-US': 'Stop featuring this post?', 'ja-JP': 'この投稿の注目設定を解除しますか？', 'vi-VN': 'Bỏ nổi bật bài viết này?',
    'zh-TW': '確定要取消這則貼文的精選嗎？', 'ko-KR': '이 글의 추천을 해제하시겠습니까?', 'ne-NP': 'यो पोस्टलाई विशेषबाट हटाउने हो?',
  },
  featuredUnset: {
    'zh-CN': '已取消精选', 'en-US': 'No longer featured', 'ja-JP': '注目を解除しました', 'vi-VN': 'Đã bỏ nổi bật',
    'zh-TW': '已取消精選', 'ko-KR': '추천을 해제했습니다', 'ne-NP': 'विशेषबाट हटाइयो',
  },
  unsetFeaturedFailed: {
    'zh-CN': '取消精选失败', 'en-US': 'Couldn’t unfeature the post', 'ja-JP': '注目解除に失敗しました', 'vi-VN': 'Không bỏ nổi bật được',
    'zh-TW': '取消精選失敗', 'ko-KR': '추천을 해제하지 못했습니다', 'ne-NP': 'विशेषबाट हटाउन सकिएन',
  },
  move: {
    'zh-CN': '移动', 'en-US': 'Move', 'ja-JP': '移動する', 'vi-VN': 'Di chuyển',
    'zh-TW': '移動', 'ko-KR': '이동', 'ne-NP': 'सार्नुहोस्',
  },
  selectCategory: {
    'zh-CN': '选择分类', 'en-US': 'Move to another board', 'ja-JP': 'カテゴリを選択', 'vi-VN': 'Chuyển sang bảng tin khác',
    'zh-TW': '移到其他看板', 'ko-KR': '다른 게시판으로 이동', 'ne-NP': 'अर्को बोर्डमा सार्नुहोस्',
  },
  boardLabel: {
    'zh-CN': '版块', 'en-US': 'Board', 'ja-JP': '掲示板', 'vi-VN': 'Bảng tin',
    'zh-TW': '看板', 'ko-KR': '게시판', 'ne-NP': 'बोर्ड',
  },
  chooseBoard: {
    'zh-CN': '选择版块', 'en-US': 'Choose a board', 'ja-JP': '掲示板を選択', 'vi-VN': 'Chọn bảng tin',
    'zh-TW': '選擇看板', 'ko-KR': '게시판 선택', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  chooseBoardPlaceholder: {
    'zh-CN': '请选择', 'en-US': 'Choose', 'ja-JP': '選択してください', 'vi-VN': 'Vui lòng chọn',
    'zh-TW': '請選擇', 'ko-KR': '선택해 주세요', 'ne-NP': 'छान्नुहोस्',
  },
  noBoards: {
    'zh-CN': '暂无可选版块', 'en-US': 'No boards to choose from', 'ja-JP': '選択可能な掲示板はありません', 'vi-VN': 'Không có bảng tin để chọn',
    'zh-TW': '沒有可選的看板', 'ko-KR': '선택할 수 있는 게시판이 없습니다', 'ne-NP': 'छान्न मिल्ने बोर्ड छैन',
  },
  targetBoardRequired: {
    'zh-CN': '请选择要移动到的版块', 'en-US': 'Choose the board to move it to', 'ja-JP': '移動先の掲示板を選択してください', 'vi-VN': 'Vui lòng chọn bảng tin muốn chuyển đến',
    'zh-TW': '請選擇要移到的看板', 'ko-KR': '이동할 게시판을 선택해 주세요', 'ne-NP': 'कुन बोर्डमा सार्ने, छान्नुहोस्',
  },
  alreadyInBoard: {
    'zh-CN': '帖子已在当前版块', 'en-US': 'The post is already on this board', 'ja-JP': '投稿はすでに現在の掲示板にあります', 'vi-VN': 'Bài viết đã ở bảng tin này',
    'zh-TW': '貼文已在目前的看板', 'ko-KR': '이미 이 게시판에 있는 글입니다', 'ne-NP': 'पोस्ट पहिल्यै यही बोर्डमा छ',
  },
  moveSuccess: {
    'zh-CN': '已移动', 'en-US': 'Post moved', 'ja-JP': '移動しました', 'vi-VN': 'Đã di chuyển',
    'zh-TW': '已移動', 'ko-KR': '이동했습니다', 'ne-NP': 'पोस्ट सारियो',
  },
  moveFailed: {
    'zh-CN': '移动失败', 'en-US': 'Couldn’t move the post', 'ja-JP': '移動に失敗しました', 'vi-VN': 'Không di chuyển được',
    'zh-TW': '移動失敗', 'ko-KR': '이동하지 못했습니다', 'ne-NP': 'पोस्ट सार्न सकिएन',
  },
  renameTitle: {
    'zh-CN': '修改标题', 'en-US': 'Change title', 'ja-JP': 'タイトルを変更', 'vi-VN': 'Đổi tiêu đề',
    'zh-TW': '修改標題', 'ko-KR': '제목 변경', 'ne-NP': 'शीर्षक बदल्नुहोस्',
  },
  titleLabel: {
    'zh-CN': '标题', 'en-US': 'Title', 'ja-JP': 'タイトル', 'vi-VN': 'Tiêu đề',
    'zh-TW': '標題', 'ko-KR': '제목', 'ne-NP': 'शीर्षक',
  },
  enterTitle: {
    'zh-CN': '请输入标题', 'en-US': 'Enter a title', 'ja-JP': 'タイトルを入力してください', 'vi-VN': 'Nhập tiêu đề',
    'zh-TW': '請輸入標題', 'ko-KR': '제목을 입력해 주세요', 'ne-NP': 'शीर्षक लेख्नुहोस्',
  },
  confirm: {
    'zh-CN': '确定', 'en-US': 'Save', 'ja-JP': '確定', 'vi-VN': 'Lưu',
    'zh-TW': '確定', 'ko-KR': '저장', 'ne-NP': 'सेभ गर्नुहोस्',
  },
  renameSuccess: {
    'zh-CN': '标题已更新', 'en-US': 'Title updated', 'ja-JP': 'タイトルを更新しました', 'vi-VN': 'Đã cập nhật tiêu đề',
    'zh-TW': '標題已更新', 'ko-KR': '제목을 변경했습니다', 'ne-NP': 'शीर्षक बदलियो',
  },
  renameFailed: {
    'zh-CN': '标题更新失败', 'en-US': 'Couldn’t update the title', 'ja-JP': 'タイトルの更新に失敗しました', 'vi-VN': 'Không cập nhật được tiêu đề',
    'zh-TW': '標題更新失敗', 'ko-KR': '제목을 변경하지 못했습니다', 'ne-NP': 'शीर्षक बदल्न सकिएन',
  },
  mutualStatusOngoing: {
    'zh-CN': '求助中', 'en-US': 'Needs help', 'ja-JP': '相談中', 'vi-VN': 'Đang cần giúp',
    'zh-TW': '求助中', 'ko-KR': '도움 요청 중', 'ne-NP': 'सहयोग चाहिएको',
  },
  mutualStatusResolved: {
    'zh-CN': '已解决', 'en-US': 'Resolved', 'ja-JP': '解決済み', 'vi-VN': 'Đã giải quyết',
    'zh-TW': '已解決', 'ko-KR': '해결됨', 'ne-NP': 'समाधान भयो',
  },
  mutualMarkResolved: {
    'zh-CN': '标记已解决', 'en-US': 'Mark as resolved', 'ja-JP': '解決済みにする', 'vi-VN': 'Đánh dấu đã giải quyết',
    'zh-TW': '標記為已解決', 'ko-KR': '해결됨으로 표시', 'ne-NP': 'समाधान भएको जनाउनुहोस्',
  },
  mutualMarkResolvedConfirm: {
    'zh-CN': '确认将该咨询标记为已解决吗？', 'en-US': 'Mark this request as resolved?', 'ja-JP': 'この相談を解決済みにしますか？', 'vi-VN': 'Đánh dấu yêu cầu này là đã giải quyết?',
    'zh-TW': '確定要將這則求助標記為已解決嗎？', 'ko-KR': '이 요청을 해결됨으로 표시하시겠습니까?', 'ne-NP': 'यो अनुरोध समाधान भएको जनाउने हो?',
  },
  bestAnswerConfirmTitle: {
    'zh-CN': '选择最佳答案', 'en-US': 'Choose the best answer', 'ja-JP': 'ベストアンサーに選ぶ', 'vi-VN': 'Chọn câu trả lời hay nhất',
    'zh-TW': '選擇最佳解答', 'ko-KR': '베스트 답변 선택', 'ne-NP': 'उत्कृष्ट जवाफ छान्नुहोस्',
  },
  bestAnswerConfirmContent: {
    'zh-CN': '确认将「{name}」的回答设为最佳答案吗？', 'en-US': 'Make the answer by “{name}” the best answer?', 'ja-JP': '「{name}」さんの回答をベストアンサーにしますか？', 'vi-VN': 'Chọn câu trả lời của “{name}” là hay nhất?',
    'zh-TW': '確定要將「{name}」的回答設為最佳解答嗎？', 'ko-KR': '‘{name}’ 님의 답변을 베스트 답변으로 선택하시겠습니까?', 'ne-NP': '“{name}” को जवाफलाई उत्कृष्ट जवाफ बनाउने हो?',
  },
  bestAnswerSuccess: {
    'zh-CN': '已设置', 'en-US': 'Best answer chosen', 'ja-JP': '設定しました', 'vi-VN': 'Đã chọn',
    'zh-TW': '已設定', 'ko-KR': '선택했습니다', 'ne-NP': 'उत्कृष्ट जवाफ छानियो',
  },
  bestAnswerFailed: {
    'zh-CN': '设置失败', 'en-US': 'Couldn’t choose this answer', 'ja-JP': '設定に失敗しました', 'vi-VN': 'Không chọn được',
    'zh-TW': '設定失敗', 'ko-KR': '선택하지 못했습니다', 'ne-NP': 'छान्न सकिएन',
  },
  listingStatusUpdateFailed: {
    'zh-CN': '状态更新失败，请稍后重试', 'en-US': 'Couldn’t update the status. Please try again later', 'ja-JP': '状態を更新できませんでした', 'vi-VN': 'Không cập nhật được trạng thái. Vui lòng thử lại sau',
    'zh-TW': '狀態更新失敗，請稍後再試', 'ko-KR': '상태를 변경하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'स्थिति बदल्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
