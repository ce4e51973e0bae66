import { defineTexts } from '@/i18n/defineTexts'

/** A member's level and what they have done in the forum. */
export default defineTexts('forumPage', {
  viewBadges: {
    'zh-CN': '查看勋章', 'en-US': 'See badges', 'ja-JP': 'バッジを見る', 'vi-VN': 'Huy hiệu',
    'zh-TW': '查看勳章', 'ko-KR': '배지 보기', 'ne-NP': 'ब्याच हेर्नुहोस्',
  },
  chipBadge: {
    'zh-CN': '勋章', 'en-US': 'Badge', 'ja-JP': 'バッジ', 'vi-VN': 'Huy hiệu',
    'zh-TW': '勳章', 'ko-KR': '배지', 'ne-NP': 'ब्याच',
  },
  chipComments: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  chipLikes: {
    'zh-CN': '获赞', 'en-US': 'Likes', 'ja-JP': 'いいね', 'vi-VN': 'Lượt thích',
    'zh-TW': '獲讚', 'ko-KR': '좋아요', 'ne-NP': 'लाइक',
  },
  chipFeatured: {
    'zh-CN': '精选', 'en-US': 'Featured', 'ja-JP': '注目', 'vi-VN': 'Nổi bật',
    'zh-TW': '精選', 'ko-KR': '추천', 'ne-NP': 'विशेष',
  },
  medalMaxLevel: {
    'zh-CN': '已达最高等级 ・ XP {exp}', 'en-US': 'Highest level · XP {exp}', 'ja-JP': '最高レベルに到達・XP {exp}', 'vi-VN': 'Đã đạt cấp cao nhất · XP {exp}',
    'zh-TW': '已達最高等級 · XP {exp}', 'ko-KR': '최고 레벨 달성 · XP {exp}', 'ne-NP': 'सबैभन्दा माथिल्लो तह · XP {exp}',
  },
  medalProgressNext: {
    'zh-CN': 'XP {exp} / {req} ・ 距「{next}」还差 {gap}', 'en-US': 'XP {exp} / {req} · {gap} to “{next}”', 'ja-JP': 'XP {exp} / {req}・「{next}」まで{gap}', 'vi-VN': 'XP {exp} / {req} · còn {gap} đến “{next}”',
    'zh-TW': 'XP {exp} / {req} · 距「{next}」還差 {gap}', 'ko-KR': 'XP {exp} / {req} · ‘{next}’까지 {gap} 남음', 'ne-NP': 'XP {exp} / {req} · “{next}” सम्म {gap} बाँकी',
  },
  medalProgress: {
    'zh-CN': 'XP {exp} / {req} ・ 还差 {gap}', 'en-US': 'XP {exp} / {req} · {gap} to go', 'ja-JP': 'XP {exp} / {req}・あと{gap}', 'vi-VN': 'XP {exp} / {req} · còn {gap}',
    'zh-TW': 'XP {exp} / {req} · 還差 {gap}', 'ko-KR': 'XP {exp} / {req} · {gap} 남음', 'ne-NP': 'XP {exp} / {req} · {gap} बाँकी',
  },
  forumSnapshot: {
    'zh-CN': '论坛足迹', 'en-US': 'Forum snapshot', 'ja-JP': 'フォーラムでの活動', 'vi-VN': 'Dấu ấn diễn đàn',
    'zh-TW': '論壇足跡', 'ko-KR': '포럼 활동 요약', 'ne-NP': 'फोरमको झलक',
  },
  badgesDesc: {
    'zh-CN': '{name} 的成就与社区贡献', 'en-US': 'What {name} has achieved and given to the community', 'ja-JP': '{name}の実績とコミュニティ貢献のまとめです', 'vi-VN': 'Thành tích và đóng góp của {name} cho cộng đồng',
    'zh-TW': '{name} 的成就與社群貢獻', 'ko-KR': '{name} 님의 활동과 커뮤니티 기여 요약입니다', 'ne-NP': '{name} का उपलब्धि र समुदायमा योगदान',
  },
  badgeGridComments: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  badgeGridLikes: {
    'zh-CN': '获赞', 'en-US': 'Likes received', 'ja-JP': 'もらったいいね', 'vi-VN': 'Lượt thích nhận được',
    'zh-TW': '獲讚', 'ko-KR': '받은 좋아요', 'ne-NP': 'पाएका लाइक',
  },
  badgeGridFeatured: {
    'zh-CN': '精选帖子', 'en-US': 'Featured posts', 'ja-JP': '注目の投稿', 'vi-VN': 'Bài nổi bật',
    'zh-TW': '精選貼文', 'ko-KR': '추천 글', 'ne-NP': 'विशेष पोस्ट',
  },
  badgeGridJoined: {
    'zh-CN': '参与活动', 'en-US': 'Events joined', 'ja-JP': '参加したイベント', 'vi-VN': 'Sự kiện đã tham gia',
    'zh-TW': '參與活動', 'ko-KR': '참여한 모임', 'ne-NP': 'सहभागी कार्यक्रम',
  },
  badgeGridModerated: {
    'zh-CN': '版主身份', 'en-US': 'Boards moderated', 'ja-JP': '担当する掲示板', 'vi-VN': 'Bảng tin quản lý',
    'zh-TW': '擔任版主', 'ko-KR': '관리하는 게시판', 'ne-NP': 'मोडरेट गर्ने बोर्ड',
  },
  badgeGridFollowers: {
    'zh-CN': '粉丝', 'en-US': 'Followers', 'ja-JP': 'フォロワー', 'vi-VN': 'Người theo dõi',
    'zh-TW': '粉絲', 'ko-KR': '팔로워', 'ne-NP': 'फलोअर',
  },
})
