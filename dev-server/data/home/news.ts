// News articles, the newest first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal } from '../../routes'
import { sample, type World } from '../../world'
import { addTranslations, translate } from '../common/dictionary'

export interface SampleNews {
  id: number
  title: string
  category: string
  source: string
  /** Whether it links to an original. */
  linked: boolean
  /** Paragraphs; one that begins with "/" is a picture. */
  paragraphs: string[]
  top: boolean
  /** Seconds */
  time: number
  views: number
  /** Without those in `reactions`. */
  counts: { like: number; dislike: number }
  /** By user id. */
  reactions: Map<number, 'like' | 'dislike'>
}

/** Category, source, title, then the paragraphs. */
const ARTICLES = `
手続き | くらし通信 | 年末年始の窓口、休みは12月29日から | 多くの市区町村で、窓口は12月29日から1月3日まで休みになります。 | /town | 住民票の写しは、マイナンバーカードがあればコンビニでも取れます。
Weather | Harbor Daily | Heavy snow expected along the northern coast this weekend | Trains may stop from Saturday evening. Keep water, food and a charged phone at home. | /snow
生活 | 东瀛生活报 | 大件垃圾网上预约新增中文页面 | 预约时请准备好物品的长、宽、高，并在便利店购买处理券。 | /bins
Việc làm | Bản tin Hoa Anh Đào | Lương tối thiểu tăng: hãy kiểm tra phiếu lương của bạn | Mức lương mới áp dụng cho cả người làm thêm. Nếu thấy thấp hơn, hãy hỏi quầy tư vấn lao động.
防災 | くらし通信 | 避難所の案内板、やさしい日本語と6言語に | 新しい案内板には絵記号と二次元コードがつき、避難所までの道を地図で見られます。 | /coast
생활 | 이웃 소식 | 자전거 보험 가입, 이사 전에 확인하세요 | 많은 지역에서 자전거 보험 가입이 의무입니다. 화재 보험에 포함된 경우도 있습니다. | /bike
समुदाय | हिमाल खबर | सप्ताहन्तमा निःशुल्क जापानी भाषा कक्षा सुरु | कक्षा हरेक आइतबार बिहान 10 बजे सामुदायिक भवनमा हुन्छ। बालबालिका पनि ल्याउन सकिन्छ।
住まい | 住まいの便り | 保証人なしで借りられる部屋、相談会を開催
Health | Harbor Daily | Night clinics add telephone interpreters | Tell the reception your language, and an interpreter joins by phone at no charge.
子育て | まちの広報 | 保育園の二次募集、申込みは1月から | 就労証明書は勤務先に書いてもらいます。時間がかかることがあるので、早めに頼みましょう。 | /paper
美食 | 島嶼週報 | 亞洲食材市集本週登場，超過四十個攤位 | 現場有清真與素食攤位，入場免費。 | /market | 會場沒有停車位，請搭乘大眾運輸。 | /spice
交通 | まちの広報 | 外国免許の切り替え、予約がオンラインに | 予約には免許証の翻訳文と住民票が必要です。 | /car
Money | Harbor Daily | Text messages about unpaid bills are a scam, police warn
税金 | くらし通信 | はじめての確定申告 | 確定申告の受付は2月16日から3月15日までです。副業の所得がある人や、年の途中で退職した人は確認しましょう。 | /papers | 必要なものは、**源泉徴収票**、マイナンバーカード、銀行口座の3つです。 | 書き方の例は https://news.example/tax-guide で読めます。
生活 | 东瀛生活报 | 冬季电费上涨，五个省电小办法 | 每两周清洗一次空调滤网，并把窗帘拉到地面。 | /room
Đời sống | Bản tin Hoa Anh Đào | Chợ Tết cộng đồng tìm tình nguyện viên | Ban tổ chức cần người phiên dịch và hướng dẫn khách trong hai ngày cuối tuần. | /lantern
医療 | まちの広報 | 健康診断の受診券、期限は3月末まで | 国民健康保険に入っている40歳以上の人が対象です。
Study | Harbor Daily | Libraries lend graded readers for learners of Japanese | A residence card is all you need to get a library card.
취업 | 이웃 소식 | 유학생 합동 기업 설명회, 참가 신청 시작 | 60개 기업이 참가하며 이력서 상담도 받을 수 있습니다.
くらし | 住まいの便り | 引っ越しの繁忙期、見積もりは2月までに | 3月後半は料金が高くなります。平日を選ぶと安くなることがあります。 | /boxes
खाना | हिमाल खबर | मम महोत्सवमा बीस पसल सहभागी | महोत्सव स्टेसन अगाडिको पार्कमा दुई दिन चल्नेछ। | /momo
手续 | 东瀛生活报 | 手机合约到期前，别忘了更新在留卡信息 | 更新在留期间后，银行和手机公司也需要登记新的期限。 | /sim
季節 | くらし通信 | 桜の開花、来春は平年並みの見込み | 公園によっては火を使えません。ごみは持ち帰りましょう。 | /sakura
Food | Harbor Daily | Community kitchen serves its ten thousandth meal | Children eat for free every Wednesday, and adults pay 300 yen. | /rice
お知らせ | まちの広報 | 多言語の相談窓口が土曜日も開きます | 予約はいりません。電話でも相談できます。`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))

const WITHOUT_ORIGINAL = [13, 9, 1]

export const news = sample((): SampleNews[] =>
  ARTICLES.map(([category, source, title, ...paragraphs], i) => {
    const id = ARTICLES.length - i
    return {
      id,
      title,
      category,
      source,
      linked: !WITHOUT_ORIGINAL.includes(id),
      paragraphs,
      top: id % 6 === 0,
      time: nowInSeconds() - 3600 - i * 41_300,
      views: 120 + ((id * 397) % 2400),
      counts: { like: (id * 7) % 50, dislike: id % 5 },
      reactions: new Map(),
    }
  }),
)

export function requireNews(world: World, id: unknown): SampleNews {
  const article = news(world).find((one) => one.id === Number(id))
  if (article) return article
  throw new Refusal({
    'ja-JP': 'この記事は見つかりません',
    'en-US': 'This article was not found',
    'zh-CN': '新闻不存在',
  })
}

const isPicture = (paragraph: string) => paragraph.startsWith('/')

export const newsHtml = ({ paragraphs }: SampleNews): string =>
  paragraphs.map((one) => (isPicture(one) ? `<img src="/uploads${one}.svg" alt="">` : `<p>${one}</p>`)).join('')

export const newsTranslation = ({ title, paragraphs }: SampleNews, lang: string) => ({
  title: translate(title, lang),
  content: translate(
    paragraphs
      .filter((one) => !isPicture(one))
      .join('\n')
      .replaceAll('**', ''),
    lang,
  ),
})

addTranslations([
  [
    '第一次报税',
    'Your first tax return',
    'はじめての確定申告',
    'Lần đầu khai thuế',
    '第一次報稅',
    '처음 하는 확정 신고',
    'पहिलो पटक कर विवरण बुझाउँदा',
  ],
  [
    '年末年初窗口12月29日起休息',
    'City offices close for the holidays on December 29',
    '年末年始の窓口、休みは12月29日から',
    'Cơ quan hành chính nghỉ Tết từ ngày 29/12',
    '年末年初窗口12月29日起休息',
    '연말연시 창구, 12월 29일부터 휴무',
    'नयाँ वर्षको बिदामा कार्यालय डिसेम्बर 29 देखि बन्द',
  ],
])
