/*
 * Supplies the wording around writing a post: the buttons, the fields common to posts, and the
 * dialogs for leaving, failing and finishing. Two flows run side by side. A new post goes from
 * publishAction through publishLoading to publishSuccess or publishPendingAudit, while an edit
 * goes from saveChanges through submitting to editPostSuccess. The draft and delivery dialogs put
 * into words what the stored draft helpers can report: a write that was refused, or a post whose
 * answer never came. Entries are plain data under the 'composePage' name, and the caller picks
 * which one fits the moment.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Leaving differs by flow: for a new post, discardDraft deletes the draft and keepDraft leaves it
 * for later, whereas leaving an edit offers no saving, just discarding or going on. An empty
 * naisho name does not make a post anonymous; the hint promises that the account nickname is
 * shown, so it must change along with that rule. Placeholders must keep their names in each
 * language but may move: {name} ends the English 'Remove {name}' and opens the Japanese text.
 * English mediaLostDesc also holds {count|file|files}, a singular and a plural for the count, as
 * in '1 file' and '3 files'.
 */
export default defineTexts('composePage', {
  publishTitle: {
    'zh-CN': '发布', 'en-US': 'New post', 'ja-JP': '新規投稿', 'vi-VN': 'Bài mới',
    'zh-TW': '發布', 'ko-KR': '글쓰기', 'ne-NP': 'नयाँ पोस्ट',
  },
  editPost: {
    'zh-CN': '编辑帖子', 'en-US': 'Edit post', 'ja-JP': '投稿を編集', 'vi-VN': 'Sửa bài',
    'zh-TW': '編輯貼文', 'ko-KR': '글 수정', 'ne-NP': 'सम्पादन',
  },
  cancel: {
    'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy',
    'zh-TW': '取消', 'ko-KR': '취소', 'ne-NP': 'रद्द',
  },
  publishAction: {
    'zh-CN': '发布', 'en-US': 'Post', 'ja-JP': '投稿する', 'vi-VN': 'Đăng',
    'zh-TW': '發布', 'ko-KR': '게시', 'ne-NP': 'पोस्ट',
  },
  saveChanges: {
    'zh-CN': '保存修改', 'en-US': 'Save', 'ja-JP': '保存', 'vi-VN': 'Lưu',
    'zh-TW': '儲存變更', 'ko-KR': '저장', 'ne-NP': 'सेभ',
  },
  loading: {
    'zh-CN': '加载中...', 'en-US': 'Loading…', 'ja-JP': '読み込み中…', 'vi-VN': 'Đang tải…',
    'zh-TW': '載入中…', 'ko-KR': '불러오는 중…', 'ne-NP': 'लोड हुँदै…',
  },
  submitting: {
    'zh-CN': '提交中...', 'en-US': 'Saving…', 'ja-JP': '保存中…', 'vi-VN': 'Đang lưu…',
    'zh-TW': '送出中…', 'ko-KR': '저장 중…', 'ne-NP': 'सेभ हुँदै…',
  },
  publishLoading: {
    'zh-CN': '发布中...', 'en-US': 'Posting…', 'ja-JP': '投稿中…', 'vi-VN': 'Đang đăng…',
    'zh-TW': '發布中…', 'ko-KR': '게시 중…', 'ne-NP': 'पोस्ट हुँदै…',
  },
  uploading: {
    'zh-CN': '上传中...', 'en-US': 'Uploading…', 'ja-JP': '送信中…', 'vi-VN': 'Đang tải lên…',
    'zh-TW': '上傳中…', 'ko-KR': '업로드 중…', 'ne-NP': 'अपलोड हुँदै…',
  },
  confirm: {
    'zh-CN': '确定', 'en-US': 'Done', 'ja-JP': '決定', 'vi-VN': 'Xong',
    'zh-TW': '確定', 'ko-KR': '확인', 'ne-NP': 'ठीक छ',
  },
  boardLabel: {
    'zh-CN': '分类', 'en-US': 'Board', 'ja-JP': '掲示板', 'vi-VN': 'Bảng tin',
    'zh-TW': '看板', 'ko-KR': '게시판', 'ne-NP': 'बोर्ड',
  },
  chooseBoard: {
    'zh-CN': '选择分类', 'en-US': 'Choose a board', 'ja-JP': '掲示板を選択', 'vi-VN': 'Chọn bảng tin',
    'zh-TW': '選擇看板', 'ko-KR': '게시판 선택', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  chooseBoardPlaceholder: {
    'zh-CN': '请选择分类', 'en-US': 'Choose a board', 'ja-JP': '掲示板を選択してください', 'vi-VN': 'Vui lòng chọn bảng tin',
    'zh-TW': '請選擇看板', 'ko-KR': '게시판을 선택해 주세요', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  boardsFailed: {
    'zh-CN': '分类加载失败', 'en-US': 'Couldn’t load the boards', 'ja-JP': '掲示板を読み込めませんでした', 'vi-VN': 'Không tải được danh sách bảng tin',
    'zh-TW': '看板載入失敗', 'ko-KR': '게시판을 불러오지 못했습니다', 'ne-NP': 'बोर्डहरू लोड भएनन्',
  },
  naishoDisplayNameLabel: {
    'zh-CN': '本帖显示名(可选)', 'en-US': 'Name for this post (optional)', 'ja-JP': 'この投稿での表示名（任意）', 'vi-VN': 'Tên hiển thị của bài này (tùy chọn)',
    'zh-TW': '這則貼文的顯示名稱（選填）', 'ko-KR': '이 글에 표시할 이름 (선택)', 'ne-NP': 'यस पोस्टमा देखिने नाम (ऐच्छिक)',
  },
  naishoDisplayNameHint: {
    'zh-CN': '可以设置匿名显示名。未填写时使用账号昵称发布。', 'en-US': 'Enter a name to stay anonymous. Without one, the post shows your nickname.', 'ja-JP': '匿名の表示名を設定できます。空欄の場合はアカウントのニックネームで投稿されます。', 'vi-VN': 'Bạn có thể đặt tên ẩn danh. Nếu để trống, bài sẽ hiện biệt danh của tài khoản.',
    'zh-TW': '可以設定匿名的顯示名稱。未填寫時會以帳號暱稱發布。', 'ko-KR': '익명으로 표시할 이름을 정할 수 있습니다. 비워 두면 계정 닉네임으로 게시됩니다.', 'ne-NP': 'पहिचान लुकाउन अर्को नाम राख्न सक्नुहुन्छ। खाली छोडे तपाईंको खाताको उपनाम देखिन्छ।',
  },
  anonymous: {
    'zh-CN': '匿名', 'en-US': 'Anonymous', 'ja-JP': '匿名', 'vi-VN': 'Ẩn danh',
  },
  naishoDisplayNamePlaceholder: {
    'zh-CN': '例如：路过的人 / 匿名', 'en-US': 'For example: Passerby, Anonymous', 'ja-JP': '例：通りすがり／匿名', 'vi-VN': 'Ví dụ: Người qua đường, Ẩn danh',
    'zh-TW': '例如：路過的人／匿名', 'ko-KR': '예: 지나가던 사람, 익명', 'ne-NP': 'जस्तै: बटुवा, अज्ञात',
  },
  titleLabel: {
    'zh-CN': '标题', 'en-US': 'Title', 'ja-JP': 'タイトル', 'vi-VN': 'Tiêu đề',
    'zh-TW': '標題', 'ko-KR': '제목', 'ne-NP': 'शीर्षक',
  },
  enterTitle: {
    'zh-CN': '请输入标题', 'en-US': 'Enter a title', 'ja-JP': 'タイトルを入力', 'vi-VN': 'Nhập tiêu đề',
    'zh-TW': '請輸入標題', 'ko-KR': '제목을 입력해 주세요', 'ne-NP': 'शीर्षक लेख्नुहोस्',
  },
  contentLabel: {
    'zh-CN': '内容', 'en-US': 'Text', 'ja-JP': '本文', 'vi-VN': 'Nội dung',
    'zh-TW': '內容', 'ko-KR': '내용', 'ne-NP': 'विवरण',
  },
  enterContent: {
    'zh-CN': '请输入内容', 'en-US': 'Write your post', 'ja-JP': '本文を入力', 'vi-VN': 'Nhập nội dung',
    'zh-TW': '請輸入內容', 'ko-KR': '내용을 입력해 주세요', 'ne-NP': 'विवरण लेख्नुहोस्',
  },
  bold: {
    'zh-CN': '加粗', 'en-US': 'Bold', 'ja-JP': '太字', 'vi-VN': 'In đậm',
    'zh-TW': '粗體', 'ko-KR': '굵게', 'ne-NP': 'बोल्ड',
  },
  italic: {
    'zh-CN': '斜体', 'en-US': 'Italic', 'ja-JP': '斜体', 'vi-VN': 'In nghiêng',
    'zh-TW': '斜體', 'ko-KR': '기울임꼴', 'ne-NP': 'इटालिक',
  },
  richLinkHint: {
    'zh-CN': 'URL 会自动转为链接', 'en-US': 'URLs become links', 'ja-JP': 'URLはリンクになります', 'vi-VN': 'URL tự thành liên kết',
    'zh-TW': '網址會自動轉為連結', 'ko-KR': 'URL은 링크로 바뀝니다', 'ne-NP': 'URL आफैँ लिङ्क बन्छ',
  },
  previewLabel: {
    'zh-CN': '预览', 'en-US': 'Preview', 'ja-JP': 'プレビュー', 'vi-VN': 'Xem trước',
    'zh-TW': '預覽', 'ko-KR': '미리보기', 'ne-NP': 'पूर्वावलोकन',
  },
  linkedProduct: {
    'zh-CN': '已关联商品', 'en-US': 'Linked product', 'ja-JP': '関連商品', 'vi-VN': 'Sản phẩm đính kèm',
    'zh-TW': '已連結商品', 'ko-KR': '연결된 상품', 'ne-NP': 'जोडिएको सामान',
  },
  tagsLabel: {
    'zh-CN': '标签', 'en-US': 'Tags', 'ja-JP': 'タグ', 'vi-VN': 'Thẻ',
    'zh-TW': '標籤', 'ko-KR': '태그', 'ne-NP': 'ट्याग',
  },
  tagInputPlaceholder: {
    'zh-CN': '输入标签，空格添加', 'en-US': 'Type a tag, then a space', 'ja-JP': '入力してスペースで追加', 'vi-VN': 'Nhập thẻ rồi nhấn dấu cách',
    'zh-TW': '輸入標籤，按空白鍵新增', 'ko-KR': '입력 후 띄어쓰기로 추가', 'ne-NP': 'ट्याग लेखेर स्पेस थिच्नुहोस्',
  },
  remove: {
    'zh-CN': '删除 {name}', 'en-US': 'Remove {name}', 'ja-JP': '{name}を削除', 'vi-VN': 'Xóa {name}',
    'zh-TW': '移除 {name}', 'ko-KR': '{name} 삭제', 'ne-NP': '{name} हटाउनुहोस्',
  },
  cancelPublishTitle: {
    'zh-CN': '取消发布', 'en-US': 'Stop writing?', 'ja-JP': '投稿をやめますか？', 'vi-VN': 'Dừng viết bài?',
    'zh-TW': '取消發布', 'ko-KR': '작성을 그만두시겠습니까?', 'ne-NP': 'लेख्न छोड्ने?',
  },
  cancelPublishDesc: {
    'zh-CN': '不保存会删除草稿并退出，保存会保留草稿。', 'en-US': 'Save the draft to go on later. If you don’t, it will be deleted.', 'ja-JP': '保存すると下書きが残ります。保存しない場合、下書きは削除されます。', 'vi-VN': 'Lưu bản nháp để viết tiếp sau. Nếu không lưu, bản nháp sẽ bị xóa.',
    'zh-TW': '不儲存會刪除草稿並離開，儲存則會保留草稿。', 'ko-KR': '저장하면 나중에 이어서 쓸 수 있습니다. 저장하지 않으면 작성한 내용이 삭제됩니다.', 'ne-NP': 'सेभ गरे ड्राफ्ट रहन्छ। सेभ नगरे ड्राफ्ट मेटिन्छ।',
  },
  discardDraft: {
    'zh-CN': '不保存', 'en-US': 'Don’t save', 'ja-JP': '保存しない', 'vi-VN': 'Không lưu',
    'zh-TW': '不儲存', 'ko-KR': '저장 안 함', 'ne-NP': 'सेभ नगर्नुहोस्',
  },
  keepDraft: {
    'zh-CN': '保存', 'en-US': 'Save', 'ja-JP': '保存する', 'vi-VN': 'Lưu',
    'zh-TW': '儲存', 'ko-KR': '저장', 'ne-NP': 'सेभ गर्नुहोस्',
  },
  draftNotKept: {
    'zh-CN': '草稿未能保存', 'en-US': 'The draft couldn’t be saved', 'ja-JP': '下書きを保存できませんでした', 'vi-VN': 'Không lưu được bản nháp',
    'zh-TW': '草稿未能儲存', 'ko-KR': '작성한 내용을 저장하지 못했습니다', 'ne-NP': 'ड्राफ्ट सेभ हुन सकेन',
  },
  draftNotKeptDesc: {
    'zh-CN': '应用的存储空间已满。请直接发布，或先复制内容再离开。', 'en-US': 'The app’s storage is full. Post now, or copy your text before you leave.', 'ja-JP': 'アプリの保存領域がいっぱいです。このまま投稿するか、文章をコピーしてから閉じてください。', 'vi-VN': 'Bộ nhớ của ứng dụng đã đầy. Hãy đăng ngay hoặc sao chép nội dung trước khi rời đi.',
    'zh-TW': '應用程式的儲存空間已滿。請直接發布，或先複製內容再離開。', 'ko-KR': '앱의 저장 공간이 가득 찼습니다. 지금 게시하거나 내용을 복사한 뒤 나가 주세요.', 'ne-NP': 'एपको भण्डारण भरिएको छ। अहिले नै पोस्ट गर्नुहोस्, वा छोड्नुअघि लेखेको कुरा कपी गर्नुहोस्।',
  },
  mediaLostTitle: {
    'zh-CN': '部分照片或视频未保留', 'en-US': 'Some photos or videos are missing', 'ja-JP': '一部の写真・動画がありません', 'vi-VN': 'Thiếu một số ảnh hoặc video',
    'zh-TW': '部分照片或影片未保留', 'ko-KR': '일부 사진이나 동영상이 없습니다', 'ne-NP': 'केही फोटो वा भिडियो छैनन्',
  },
  mediaLostDesc: {
    'zh-CN': '上次离开时还有 {count} 个文件没有上传完，请重新添加。', 'en-US': '{count} {count|file|files} had not been uploaded when the page closed. Please add them again.', 'ja-JP': '前回ページを閉じたとき、{count}件のアップロードが終わっていませんでした。もう一度追加してください。', 'vi-VN': 'Có {count} tệp chưa tải lên xong khi trang đóng. Vui lòng thêm lại.',
    'zh-TW': '上次離開時還有 {count} 個檔案沒有上傳完，請重新加入。', 'ko-KR': '지난번 페이지를 닫을 때 파일 {count}개의 업로드가 끝나지 않았습니다. 다시 추가해 주세요.', 'ne-NP': 'अघिल्लो पटक पेज बन्द हुँदा {count} वटा फाइल अपलोड भइसकेका थिएनन्। कृपया फेरि थप्नुहोस्।',
  },
  maybePublishedTitle: {
    'zh-CN': '这篇帖子可能已经发布', 'en-US': 'This post may be out already', 'ja-JP': 'この投稿はすでに公開されている可能性があります', 'vi-VN': 'Bài này có thể đã được đăng',
    'zh-TW': '這則貼文可能已經發布', 'ko-KR': '이 글은 이미 게시되었을 수 있습니다', 'ne-NP': 'यो पोस्ट पहिले नै प्रकाशित भइसकेको हुन सक्छ',
  },
  maybePublishedDesc: {
    'zh-CN': '上次发送时没有收到结果。再次发布前，请先查看你的帖子。', 'en-US': 'We couldn’t tell whether it arrived. Look at your posts before you send it again.', 'ja-JP': '投稿が届いたかどうかを確認できませんでした。もう一度投稿する前に、自分の投稿を確認してください。', 'vi-VN': 'Chưa rõ bài đã được gửi đi hay chưa. Hãy xem các bài của bạn trước khi đăng lại.',
    'zh-TW': '上次送出時沒有收到結果。再次發布前，請先查看你的貼文。', 'ko-KR': '글이 전송되었는지 확인하지 못했습니다. 다시 게시하기 전에 내 글을 확인해 주세요.', 'ne-NP': 'पोस्ट पुग्यो कि पुगेन, थाहा हुन सकेन। फेरि पठाउनुअघि आफ्ना पोस्ट हेर्नुहोस्।',
  },
  publishAgain: {
    'zh-CN': '再次发布', 'en-US': 'Post again', 'ja-JP': 'もう一度投稿', 'vi-VN': 'Đăng lại',
    'zh-TW': '再次發布', 'ko-KR': '다시 게시', 'ne-NP': 'फेरि पोस्ट गर्नुहोस्',
  },
  viewOwnPosts: {
    'zh-CN': '查看我的帖子', 'en-US': 'See my posts', 'ja-JP': '自分の投稿を見る', 'vi-VN': 'Xem bài của tôi',
    'zh-TW': '查看我的貼文', 'ko-KR': '내 글 보기', 'ne-NP': 'मेरा पोस्ट हेर्नुहोस्',
  },
  cancelEditPostTitle: {
    'zh-CN': '放弃修改', 'en-US': 'Discard your changes?', 'ja-JP': '変更を破棄しますか？', 'vi-VN': 'Bỏ các thay đổi?',
    'zh-TW': '放棄修改', 'ko-KR': '수정을 취소하시겠습니까?', 'ne-NP': 'परिवर्तन खारेज गर्ने?',
  },
  cancelEditPostDesc: {
    'zh-CN': '尚未保存的修改将会丢失。', 'en-US': 'Changes that you haven’t saved will be lost.', 'ja-JP': '保存していない変更は失われます。', 'vi-VN': 'Các thay đổi chưa lưu sẽ bị mất.',
    'zh-TW': '尚未儲存的修改將會遺失。', 'ko-KR': '저장하지 않은 내용은 사라집니다.', 'ne-NP': 'सेभ नगरिएका परिवर्तन हराउनेछन्।',
  },
  discardChanges: {
    'zh-CN': '放弃修改', 'en-US': 'Discard', 'ja-JP': '破棄する', 'vi-VN': 'Bỏ thay đổi',
    'zh-TW': '放棄修改', 'ko-KR': '수정 취소', 'ne-NP': 'खारेज गर्नुहोस्',
  },
  continueEditing: {
    'zh-CN': '继续编辑', 'en-US': 'Keep editing', 'ja-JP': '編集を続ける', 'vi-VN': 'Sửa tiếp',
    'zh-TW': '繼續編輯', 'ko-KR': '계속 수정', 'ne-NP': 'सम्पादन जारी राख्नुहोस्',
  },
  publishSuccess: {
    'zh-CN': '已发布', 'en-US': 'Posted', 'ja-JP': '投稿しました', 'vi-VN': 'Đã đăng',
    'zh-TW': '已發布', 'ko-KR': '게시했습니다', 'ne-NP': 'पोस्ट भयो',
  },
  publishPendingAudit: {
    'zh-CN': '发布成功，等待审核', 'en-US': 'Posted. It will appear after review', 'ja-JP': '投稿しました。審査後に公開されます', 'vi-VN': 'Đã đăng, đang chờ duyệt',
    'zh-TW': '發布成功，等待審核', 'ko-KR': '게시했습니다. 심사 후 공개됩니다', 'ne-NP': 'पोस्ट भयो। जाँचपछि देखिनेछ',
  },
  editPostSuccess: {
    'zh-CN': '帖子已更新', 'en-US': 'Post updated', 'ja-JP': '投稿を更新しました', 'vi-VN': 'Đã cập nhật bài viết',
    'zh-TW': '貼文已更新', 'ko-KR': '글을 수정했습니다', 'ne-NP': 'पोस्ट अपडेट भयो',
  },
  editPostForbidden: {
    'zh-CN': '当前帖子不可编辑', 'en-US': 'This post can’t be edited', 'ja-JP': 'この投稿は編集できません', 'vi-VN': 'Không thể sửa bài viết này',
    'zh-TW': '這則貼文無法編輯', 'ko-KR': '이 글은 수정할 수 없습니다', 'ne-NP': 'यो पोस्ट सम्पादन गर्न मिल्दैन',
  },
  editPostLoadFailed: {
    'zh-CN': '帖子加载失败', 'en-US': 'Couldn’t load the post', 'ja-JP': '投稿を読み込めませんでした', 'vi-VN': 'Không tải được bài viết',
    'zh-TW': '貼文載入失敗', 'ko-KR': '글을 불러오지 못했습니다', 'ne-NP': 'पोस्ट लोड भएन',
  },
  boardUnavailable: {
    'zh-CN': '原帖分类已不可用', 'en-US': 'This post’s board is no longer available', 'ja-JP': 'この投稿の掲示板は利用できなくなりました', 'vi-VN': 'Bảng tin của bài viết này không còn nữa',
    'zh-TW': '原貼文的看板已無法使用', 'ko-KR': '이 글의 게시판을 더 이상 사용할 수 없습니다', 'ne-NP': 'यो पोस्टको बोर्ड अब उपलब्ध छैन',
  },
})
