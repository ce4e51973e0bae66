import { inLanguage } from '../../routes'
import { sample, type World } from '../../world'

/** "absent" plays a server that knows no list of tools. */
export const toolList = sample(() => ({ list: 'full' }))

const tools = [
  {
    name: 'hsp-calculator',
    route: '/pages/user/tools/hspCalculator',
    title: { 'ja-JP': '高度人材ポイント計算', 'zh-CN': '高度人才打分器', 'en-US': 'HSP Points Calculator' },
  },
  {
    name: 'gaimen-quiz',
    route: '/pages/user/tools/gaimenQuiz',
    title: { 'ja-JP': '外免切替 問題集', 'zh-CN': '外免切替题库', 'en-US': 'License Conversion Quiz' },
  },
]

/** Each tool as a page of the app, and again in its framing web page. */
export function toolAdverts(world: World, appOrigin: string, lang: string) {
  const { list } = toolList(world)
  if (list !== 'full') return list === 'empty' ? [] : undefined
  return tools.flatMap(({ name, route, title }, i) => [
    {
      id: 801 + i,
      module: 'tool_list',
      weigh: 20 - i,
      title: inLanguage(title, lang),
      media: `/static/images/tools/${name}-banner.svg`,
      url: route,
    },
    {
      id: 811 + i,
      module: 'tool_list',
      weigh: 10 - i,
      title: `${inLanguage(title, lang)} (Web)`,
      media: `/uploads/${name}-framed.svg`,
      url: `${appOrigin}/static/pages/tools/${name}.html`,
    },
  ])
}
