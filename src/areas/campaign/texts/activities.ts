import { defineTexts } from '@/i18n/defineTexts'

/** The list of running campaigns. */
export default defineTexts('activities', {
  activityCenter: {
    'zh-CN': '活动', 'en-US': 'Campaigns', 'ja-JP': 'イベント', 'vi-VN': 'Chương trình',
    'zh-TW': '活動', 'ko-KR': '이벤트', 'ne-NP': 'अभियान',
  },
  activityCenterDesc: {
    'zh-CN': '精彩活动与社区奖励', 'en-US': 'Campaigns and community rewards', 'ja-JP': '開催中のイベントとコミュニティ特典', 'vi-VN': 'Chương trình và phần thưởng cộng đồng',
    'zh-TW': '精彩活動與社群獎勵', 'ko-KR': '이벤트와 커뮤니티 혜택', 'ne-NP': 'अभियान र समुदायका पुरस्कार',
  },
  activityEmpty: {
    'zh-CN': '暂无活动', 'en-US': 'No campaigns right now', 'ja-JP': '開催中のイベントはありません', 'vi-VN': 'Hiện chưa có chương trình nào',
    'zh-TW': '目前沒有活動', 'ko-KR': '진행 중인 이벤트가 없습니다', 'ne-NP': 'अहिले कुनै अभियान छैन',
  },
  activityEmptyDesc: {
    'zh-CN': '新活动上线后会显示在这里', 'en-US': 'New campaigns will appear here', 'ja-JP': '新しいイベントはここに表示されます', 'vi-VN': 'Chương trình mới sẽ hiển thị tại đây',
    'zh-TW': '新活動上線後會顯示在這裡', 'ko-KR': '새 이벤트가 시작되면 여기에 표시됩니다', 'ne-NP': 'नयाँ अभियान यहाँ देखिनेछन्',
  },
})
