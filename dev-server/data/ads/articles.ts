// Articles of adverts that have no web page of their own, as the editor saves them.

import type { Words } from '../../routes'

/**
 * The type stays private to the module; other code reaches it through the type of advertArticles.
 */
interface Article {
  /**
   * Has to be unique, because the list is a plain array and nothing here would notice a duplicate.
   * The activity list has an entry with the id 301 too, which bears the Japanese title of the
   * first article and has no url of its own.
   */
  id: number
  /**
   * Plain text without markup, keyed by language code. It isn't repeated inside the content, so
   * whoever shows an article has to print both.
   */
  title: Words
  /**
   * HTML, under the same language codes as the title. The texts are template literals, so their
   * line breaks and indentation belong to the string; between block elements a browser doesn't
   * show them. A literal backtick or "${" in a text would have to be escaped.
   */
  content: Words
}

/**
 * Both articles are written out in all seven languages, and nothing ties the versions together. A
 * new price therefore has to be entered seven times, and for the SIM in the titles as well: 990
 * yen appears in each title and again in each list. Number formats differ by language, so a search
 * for "1,980" misses the Vietnamese "1.980". The pictures and the link are the same in every
 * version of an article, while the layout differs between the two: the first opens with its
 * picture, the second with a paragraph.
 */
export const advertArticles: Article[] = [
  {
    id: 301,
    title: {
      'ja-JP': '外国人のためのSIM 月990円',
      'en-US': 'SIM for ¥990 a month',
      'zh-CN': '外国人专用 SIM 卡 每月 990 日元',
      'vi-VN': 'SIM 990 yên mỗi tháng',
      'zh-TW': '外國人專用 SIM 卡 每月 990 日圓',
      'ko-KR': '외국인을 위한 SIM 월 990엔',
      'ne-NP': 'सिम, महिनाको 990 येन',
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
        <ul><li>3 GB 流量：每月 990 日元</li><li>20 GB 流量：每月 1,980 日元</li><li>国际电话 10 分钟免费（尼泊尔、越南、中国、韩国）</li></ul>
        <p>我们用七种语言为你服务。<a href="https://sim.example/apply">了解详情</a></p>`,
      'vi-VN': `<img src="/uploads/sim.svg"><h2>Chỉ cần thẻ cư trú</h2>
        <p>Không cần thẻ tín dụng hay tài khoản ngân hàng Nhật. Trả tiền hằng tháng tại cửa hàng tiện lợi.</p>
        <ul><li>3 GB: 990 yên/tháng</li><li>20 GB: 1.980 yên/tháng</li><li>Miễn phí 10 phút gọi quốc tế (Nepal, Việt Nam, Trung Quốc, Hàn Quốc)</li></ul>
        <p>Chúng tôi trả lời bằng bảy ngôn ngữ. <a href="https://sim.example/apply">Xem chi tiết</a></p>`,
      'zh-TW': `<img src="/uploads/sim.svg"><h2>只要在留卡就能申請</h2>
        <p>不需要信用卡，也不需要日本的銀行帳戶。每月在便利商店付款即可。</p>
        <ul><li>3 GB 流量：每月 990 日圓</li><li>20 GB 流量：每月 1,980 日圓</li><li>國際電話 10 分鐘免費（尼泊爾、越南、中國、韓國）</li></ul>
        <p>我們用七種語言為你服務。<a href="https://sim.example/apply">了解詳情</a></p>`,
      'ko-KR': `<img src="/uploads/sim.svg"><h2>재류카드만 있으면 신청할 수 있습니다</h2>
        <p>신용카드도 일본 은행 계좌도 필요 없습니다. 매달 편의점에서 결제하면 됩니다.</p>
        <ul><li>데이터 3GB: 월 990엔</li><li>데이터 20GB: 월 1,980엔</li><li>국제전화 10분 무료(네팔, 베트남, 중국, 한국)</li></ul>
        <p>7개 언어로 상담해 드립니다. <a href="https://sim.example/apply">자세히 보기</a></p>`,
      'ne-NP': `<img src="/uploads/sim.svg"><h2>रेसिडेन्स कार्ड भए पुग्छ</h2>
        <p>क्रेडिट कार्ड वा जापानको बैंक खाता चाहिँदैन। हरेक महिना कन्भिनियन्स स्टोरमा तिर्नुहोस्।</p>
        <ul><li>3 GB: महिनाको 990 येन</li><li>20 GB: महिनाको 1,980 येन</li><li>नेपाल, भियतनाम, चीन र कोरियामा 10 मिनेट फ्री कल</li></ul>
        <p>हामी सात भाषामा जवाफ दिन्छौं। <a href="https://sim.example/apply">थप हेर्नुहोस्</a></p>`,
    },
  },
  {
    id: 302,
    title: {
      'ja-JP': '引越しの荷物、箱ひとつから',
      'en-US': 'Moving? Send a single box',
      'zh-CN': '搬家，一个箱子也运',
      'vi-VN': 'Chuyển nhà, một thùng cũng chở',
      'zh-TW': '搬家，一箱也運',
      'ko-KR': '이삿짐, 한 상자부터',
      'ne-NP': 'घर सर्दै? एउटा बाकस पनि पुर्‍याउँछौं',
    },
    content: {
      'ja-JP': `<p>家具つきの部屋から部屋へ、箱ひとつ1,200円で運びます。</p><img src="/uploads/boxes.svg">
        <p>土曜日と日曜日も同じ料金です。段ボールは無料でお届けします。</p>`,
      'en-US': `<p>From one furnished room to the next: ¥1,200 a box.</p><img src="/uploads/boxes.svg">
        <p>Saturdays and Sundays cost the same, and the boxes are free.</p>`,
      'zh-CN': `<p>从一间带家具的房间到下一间，每箱 1,200 日元。</p><img src="/uploads/boxes.svg">
        <p>周六周日同价，纸箱免费送上门。</p>`,
      'vi-VN': `<p>Từ phòng có sẵn đồ này sang phòng khác: 1.200 yên một thùng.</p><img src="/uploads/boxes.svg">
        <p>Thứ bảy và chủ nhật giá không đổi, thùng giấy miễn phí.</p>`,
      'zh-TW': `<p>從一間附家具的房間到下一間，每箱 1,200 日圓。</p><img src="/uploads/boxes.svg">
        <p>週六、週日同價，紙箱免費送到府上。</p>`,
      'ko-KR': `<p>가구 딸린 방에서 다음 방까지 한 상자에 1,200엔으로 옮겨 드립니다.</p><img src="/uploads/boxes.svg">
        <p>토요일과 일요일도 같은 요금입니다. 상자는 무료로 보내 드립니다.</p>`,
      'ne-NP': `<p>फर्निचर भएको एउटा कोठाबाट अर्कोमा: एक बाकसको 1,200 येन।</p><img src="/uploads/boxes.svg">
        <p>शनिबार र आइतबार पनि उही दाम। बाकस फ्री।</p>`,
    },
  },
]
