// Articles of adverts that have no web page of their own, as the editor saves them.
import type { Words } from '../../routes'

interface Article {
  id: number
  title: Words
  content: Words
}

export const advertArticles: Article[] = [
  {
    id: 301,
    title: {
      'ja-JP': '外国人のためのSIM 月990円',
      'en-US': 'A SIM for newcomers, ¥990 a month',
      'zh-CN': '外国人专用SIM卡 每月990日元',
    },
    content: {
      'ja-JP': `<img src="/uploads/sim.svg"><h2>在留カードだけで申し込めます</h2>
        <p>クレジットカードも日本の口座もいりません。コンビニで毎月お支払いいただけます。</p>
        <ul><li>データ 3GB：月990円</li><li>データ 20GB：月1,980円</li><li>国際電話 10分まで無料（ネパール、ベトナム、中国、韓国）</li></ul>
        <p>お申し込みとお問い合わせは7つの言語で受け付けています。<a href="https://sim.example/apply">くわしく見る</a></p>`,
      'en-US': `<img src="/uploads/sim.svg"><h2>All you need is your residence card</h2>
        <p>No credit card and no Japanese bank account. Pay at any convenience store, month by month.</p>
        <ul><li>3 GB: ¥990 a month</li><li>20 GB: ¥1,980 a month</li><li>10 free minutes to Nepal, Vietnam, China and Korea</li></ul>
        <p>We answer in seven languages. <a href="https://sim.example/apply">Find out more</a></p>`,
      'zh-CN': `<img src="/uploads/sim.svg"><h2>只需在留卡即可申请</h2>
        <p>无需信用卡，也无需日本银行账户。每月在便利店付款即可。</p>
        <ul><li>3GB流量：每月990日元</li><li>20GB流量：每月1980日元</li><li>国际电话10分钟免费（尼泊尔、越南、中国、韩国）</li></ul>
        <p>我们以七种语言为您服务。<a href="https://sim.example/apply">了解详情</a></p>`,
    },
  },
  {
    id: 302,
    title: { 'ja-JP': '引越しの荷物、箱ひとつから', 'en-US': 'Moving house? From a single box' },
    content: {
      'ja-JP': `<p>家具つきの部屋から部屋へ、箱ひとつ1,200円で運びます。</p><img src="/uploads/boxes.svg">
        <p>土曜日と日曜日も同じ料金です。段ボールは無料でお届けします。</p>`,
      'en-US': `<p>From one furnished room to the next: ¥1,200 a box.</p><img src="/uploads/boxes.svg">
        <p>Saturdays and Sundays cost the same, and the boxes are free.</p>`,
    },
  },
]
