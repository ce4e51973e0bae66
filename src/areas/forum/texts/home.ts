/*
 * Holds the wording of the forum's front page in seven languages: the search box hint, the notice
 * label, the headings for boards, regional boards and the nationwide forum, and a post count. It
 * is plain data passed once to defineTexts under the name 'forumHome', and the result is the
 * default export.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Each entry carries the same seven locales, so a new key needs all of them to match. In
 * postCount, {count} must keep its spelling in every language; only English adds
 * {count|post|posts}, because its noun changes between 1 post and 5 posts. zenkokuDesc tells
 * readers that anyone can view the forum, so its wording depends on that access rule.
 */
export default defineTexts('forumHome', {
  searchPlaceholder: {
    'zh-CN': '搜索帖子、分类、地区', 'en-US': 'Search posts, boards and regions', 'ja-JP': '投稿・掲示板・地域を検索', 'vi-VN': 'Tìm bài viết, bảng tin, khu vực',
    'zh-TW': '搜尋貼文、看板、地區', 'ko-KR': '글, 게시판, 지역 검색', 'ne-NP': 'पोस्ट, बोर्ड र क्षेत्र खोज्नुहोस्',
  },
  announcement: {
    'zh-CN': '公告', 'en-US': 'Notice', 'ja-JP': 'お知らせ', 'vi-VN': 'Thông báo',
    'zh-TW': '公告', 'ko-KR': '공지', 'ne-NP': 'सूचना',
  },
  categoriesSection: {
    'zh-CN': '板块', 'en-US': 'Boards', 'ja-JP': '掲示板', 'vi-VN': 'Bảng tin',
    'zh-TW': '看板', 'ko-KR': '게시판', 'ne-NP': 'बोर्डहरू',
  },
  regionalCategoriesSection: {
    'zh-CN': '地区板块', 'en-US': 'Local boards', 'ja-JP': '地域の掲示板', 'vi-VN': 'Bảng tin khu vực',
    'zh-TW': '地區看板', 'ko-KR': '지역 게시판', 'ne-NP': 'क्षेत्रीय बोर्डहरू',
  },
  postCount: {
    'zh-CN': '{count} 条', 'en-US': '{count} {count|post|posts}', 'ja-JP': '{count}件', 'vi-VN': '{count} bài',
    'zh-TW': '{count} 則', 'ko-KR': '{count}건', 'ne-NP': '{count} पोस्ट',
  },
  zenkokuSection: {
    'zh-CN': '全国', 'en-US': 'Nationwide', 'ja-JP': '全国', 'vi-VN': 'Toàn quốc',
    'zh-TW': '全國', 'ko-KR': '전국', 'ne-NP': 'देशभर',
  },
  zenkokuForum: {
    'zh-CN': '全国论坛', 'en-US': 'All-Japan forum', 'ja-JP': '全国フォーラム', 'vi-VN': 'Diễn đàn toàn quốc',
    'zh-TW': '全國論壇', 'ko-KR': '전국 포럼', 'ne-NP': 'जापानभरिको फोरम',
  },
  zenkokuDesc: {
    'zh-CN': '所有大区通用的话题汇总（任何人可见）', 'en-US': 'Topics for every region in one place. Open to everyone', 'ja-JP': 'すべてのエリアに共通する話題のまとめ（誰でも見られます）', 'vi-VN': 'Chủ đề chung của mọi khu vực, ai cũng xem được',
    'zh-TW': '各地區共通話題的總整理（人人可看）', 'ko-KR': '모든 지역에 공통된 이야기 모음 (누구나 볼 수 있습니다)', 'ne-NP': 'सबै क्षेत्रका साझा विषयहरू एकै ठाउँमा (सबैले हेर्न सक्छन्)',
  },
  regionsSection: {
    'zh-CN': '地区聚合', 'en-US': 'By region', 'ja-JP': '地域ごとのまとめ', 'vi-VN': 'Theo khu vực',
    'zh-TW': '各地區貼文', 'ko-KR': '지역별 모음', 'ne-NP': 'क्षेत्रअनुसार',
  },
})
