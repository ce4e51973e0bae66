/*
 * Holds the wording of a search over forum posts and people, in seven languages. The entries cover
 * the input box, one tab for each kind of result with its own message for no matches, the labels
 * on a person found, and a heading for popular searches. It is plain data with no logic, so which
 * message appears when is decided by the code that reads it.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The first argument, searchPage, differs from the file's name. None of these strings has a slot
 * in braces, so userIdLabel is the bare label without the ID. Despite its ending, userBioEmpty is
 * no "nothing found" message like postsEmpty and usersEmpty: it reads "View profile".
 */
export default defineTexts('searchPage', {
  searchPlaceholder: {
    'zh-CN': '搜索帖子或用户昵称', 'en-US': 'Search posts or people', 'ja-JP': '投稿・ユーザーを検索', 'vi-VN': 'Tìm bài viết, người dùng',
    'zh-TW': '搜尋貼文或使用者暱稱', 'ko-KR': '글 또는 사용자 검색', 'ne-NP': 'पोस्ट वा प्रयोगकर्ता खोज्नुहोस्',
  },
  searchHint: {
    'zh-CN': '输入关键词搜索帖子或用户', 'en-US': 'Type a word to find posts or people', 'ja-JP': 'キーワードを入力して投稿やユーザーを検索', 'vi-VN': 'Nhập từ khóa để tìm bài viết hoặc người dùng',
    'zh-TW': '輸入關鍵字搜尋貼文或使用者', 'ko-KR': '검색어로 글이나 사용자를 찾을 수 있습니다', 'ne-NP': 'शब्द लेखेर पोस्ट वा प्रयोगकर्ता खोज्नुहोस्',
  },
  postsTab: {
    'zh-CN': '帖子', 'en-US': 'Posts', 'ja-JP': '投稿', 'vi-VN': 'Bài viết',
    'zh-TW': '貼文', 'ko-KR': '게시글', 'ne-NP': 'पोस्ट',
  },
  usersTab: {
    'zh-CN': '用户', 'en-US': 'People', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  postsEmpty: {
    'zh-CN': '暂无相关帖子', 'en-US': 'No posts found', 'ja-JP': '該当する投稿はありません', 'vi-VN': 'Không tìm thấy bài viết nào',
    'zh-TW': '找不到相關貼文', 'ko-KR': '관련 글이 없습니다', 'ne-NP': 'कुनै पोस्ट भेटिएन',
  },
  usersEmpty: {
    'zh-CN': '暂无相关用户', 'en-US': 'No people found', 'ja-JP': '該当するユーザーはいません', 'vi-VN': 'Không tìm thấy người dùng nào',
    'zh-TW': '找不到相關使用者', 'ko-KR': '관련 사용자가 없습니다', 'ne-NP': 'कुनै प्रयोगकर्ता भेटिएन',
  },
  userBioEmpty: {
    'zh-CN': '查看个人主页', 'en-US': 'View profile', 'ja-JP': 'プロフィールを見る', 'vi-VN': 'Xem trang cá nhân',
    'zh-TW': '查看個人主頁', 'ko-KR': '프로필 보기', 'ne-NP': 'प्रोफाइल हेर्नुहोस्',
  },
  userIdLabel: {
    'zh-CN': '用户ID', 'en-US': 'User ID', 'ja-JP': 'ユーザーID', 'vi-VN': 'ID người dùng',
    'zh-TW': '使用者 ID', 'ko-KR': '사용자 ID', 'ne-NP': 'प्रयोगकर्ता ID',
  },
  hotTitle: {
    'zh-CN': '热门搜索', 'en-US': 'Popular searches', 'ja-JP': '人気のキーワード', 'vi-VN': 'Tìm kiếm phổ biến',
    'zh-TW': '熱門搜尋', 'ko-KR': '인기 검색어', 'ne-NP': 'लोकप्रिय खोज',
  },
  keywordRequired: {
    'zh-CN': '请输入搜索关键词', 'en-US': 'Type something to search for', 'ja-JP': '検索キーワードを入力してください', 'vi-VN': 'Vui lòng nhập từ khóa',
    'zh-TW': '請輸入搜尋關鍵字', 'ko-KR': '검색어를 입력해 주세요', 'ne-NP': 'खोज्ने शब्द लेख्नुहोस्',
  },
})
