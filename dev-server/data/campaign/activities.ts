/**
 * Builds the entries of the activity list, some of them with a campaign page on the main host
 * whose address ends in an empty token parameter.
 */
const campaignPage = (name: string) => `https://${process.env.VITE_MAIN_HOST}/static/pages/activity/${name}.html?token=`

/**
 * The entries aren't sorted here, and weigh is a string in one of them.
 */
export const activityAdverts = () =>
  [
    {
      id: 401,
      weigh: 90,
      title: '社区幸运抽奖',
      media: '/uploads/luckydraw.svg',
      url: campaignPage('daily-lucky-wheel'),
    },
    {
      id: 402,
      weigh: 80,
      title: '月度推广大使',
      media: '/static/images/activity/monthly-ambassador-banner.svg',
      url: campaignPage('monthly-ambassador'),
    },
    { id: 301, weigh: '5', title: '外国人のためのSIM 月990円', media: '/uploads/welcome.svg' },
    // Left over from an earlier campaign; the app never shows it.
    { id: 403, weigh: 99, title: '幸运大转盘', media: '/uploads/lantern.svg', url: campaignPage('lucky_wheel') },
  ].map((entry) => ({ ...entry, module: 'activity_list' }))
