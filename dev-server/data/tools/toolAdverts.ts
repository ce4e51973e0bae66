import { inLanguage, type Words } from '../../routes'
import { escaped } from '../../webPage'
import { sample, type World } from '../../world'

/** "absent" plays a server that knows no list of tools. */
export const toolList = sample(() => ({ list: 'full' }))

const tools: { route: string; title: Words; ground: string; ink: string; drawing: string }[] = [
  {
    route: '/pages/user/tools/hspCalculator',
    title: {
      'ja-JP': '高度人材ポイント計算',
      'zh-CN': '高度人才打分器',
      'en-US': 'HSP Points Calculator',
      'vi-VN': 'Tính điểm visa HSP',
      'zh-TW': '高度人才計分器',
      'ko-KR': '고도인재 포인트 계산',
      'ne-NP': 'HSP पोइन्ट क्याल्कुलेटर',
    },
    ground: '#e8f1ff',
    ink: '#274e9a',
    drawing: `<rect x="50" y="34" width="152" height="192" rx="22" fill="#fff"/>
      <rect x="68" y="52" width="116" height="46" rx="10" fill="#274e9a"/>
      <path d="M100 112v92M142 112v92M184 112v92" transform="translate(-16)" stroke="#dbe6fb" stroke-width="32"
        stroke-dasharray="24 10"/>
      <path d="M168 180v24" stroke="#236bff" stroke-width="32"/>`,
  },
  {
    route: '/pages/user/tools/gaimenQuiz',
    title: {
      'ja-JP': '外免切替 問題集',
      'zh-CN': '外免切替题库',
      'en-US': 'License Conversion Quiz',
      'vi-VN': 'Bộ câu hỏi đổi bằng lái',
      'zh-TW': '外國駕照換領題庫',
      'ko-KR': '외국 면허 전환 문제집',
      'ne-NP': 'लाइसेन्स परिवर्तन क्विज',
    },
    ground: '#dff6f5',
    ink: '#005f5e',
    drawing: `<g transform="translate(-8 40) scale(.66)">
      <path d="M50 206h290" stroke="#005f5e" stroke-width="6" stroke-linecap="round" stroke-dasharray="44 17"/>
      <path d="M64 142q0-18 20-22l22-4 26-42q7-11 20-11h76q13 0 21 11l31 43 28 6q18 4 18 22v20q0 10-10 10H74q-10
        0-10-10z" fill="#168381"/>
      <path d="M150 79h34v38h-58zM196 79h32l28 38h-60z" fill="#fff"/>
      <g fill="#fff" stroke="#17305f" stroke-width="14"><circle cx="124" cy="174" r="18"/>
      <circle cx="266" cy="174" r="18"/></g></g>`,
  },
]

export function toolAdverts(world: World, origin: string, lang: string) {
  const { list } = toolList(world)
  if (list !== 'full') return list === 'empty' ? [] : undefined
  return tools.map((tool, i) => ({
    id: 801 + i,
    module: 'tool_list',
    weigh: 20 - i,
    title: inLanguage(tool.title, lang),
    media: `${origin}/api/web/tool.svg?id=${i}&lang=${lang}`,
    url: tool.route,
  }))
}

/** The tool's picture with its name in it, in one language. */
export function toolPicture(id: number, lang: string): string | undefined {
  const tool = tools.at(id)
  return (
    tool &&
    `<svg xmlns="http://www.w3.org/2000/svg" width="690" height="260"><rect width="690" height="260" fill="${tool.ground}"/>
      ${tool.drawing}<foreignObject x="250" width="420" height="260"><p xmlns="http://www.w3.org/1999/xhtml" lang="${escaped(lang)}"
      style="display: flex; align-items: center; height: 260px; margin: 0; font: 700 40px/1.35 system-ui, sans-serif;
      color: ${tool.ink}; word-break: auto-phrase">${escaped(inLanguage(tool.title, lang))}</p></foreignObject></svg>`
  )
}
