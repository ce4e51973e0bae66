// Notices of towns, prefectures and their associations for foreign residents. Every place gets the ones below under its
// own name, spread over the last months; the translator knows them all.

import type { Translations } from '../../../src/i18n/languages'
import { addTranslations } from '../common/dictionary'
import { DAY } from '../common/times'
import { type Area, areaOf, areasIn, pathOf } from '../forum/areas'
import { placeName } from './placeNames'

type Category = 'くらし' | 'イベント' | 'お知らせ'
type Source = 'office' | 'association' | 'police'

interface Template {
  category: Category
  source: Source
  /** In the order of the dictionary: zh-CN, en-US, ja-JP, vi-VN, zh-TW, ko-KR, ne-NP. */
  title: Translations
  text: string
}

const templates: Template[] = [
  {
    category: 'お知らせ',
    source: 'office',
    title: [
      '{place}：个人编号卡周日也可办理',
      '{place}: My Number card counter open on Sunday',
      'マイナンバーカード休日窓口のご案内（{place}）',
      '{place}: quầy thẻ My Number mở cả chủ nhật',
      '{place}：個人編號卡週日也可辦理',
      '{place}: 마이넘버 카드 휴일 창구 안내',
      '{place}: माइनम्बर कार्डको काउन्टर आइतबार पनि खुला',
    ],
    text: '平日に来庁できない方のため、日曜日の午前9時から正午まで窓口を開きます。予約が必要です。在留カードと通知書をお持ちください。',
  },
  {
    category: 'くらし',
    source: 'association',
    title: [
      '{place}：为外国人提供的免费生活咨询（7 种语言）',
      '{place}: Free advice for foreign residents in 7 languages',
      '外国人のための無料生活相談会（{place}・7言語）',
      '{place}: tư vấn đời sống miễn phí cho người nước ngoài (7 ngôn ngữ)',
      '{place}：為外國人提供的免費生活諮詢（7 種語言）',
      '{place}: 외국인을 위한 무료 생활 상담회 (7개 언어)',
      '{place}: विदेशीका लागि निःशुल्क परामर्श (7 भाषा)',
    ],
    text: '在留資格、仕事、税金、子育てについて、専門の相談員と通訳が無料でお答えします。秘密は守られます。予約なしでもお越しいただけます。',
  },
  {
    category: 'くらし',
    source: 'office',
    title: [
      '{place}：跨年期间的垃圾收集日',
      '{place}: Garbage collection days over the New Year',
      '年末年始のごみ収集日について（{place}）',
      '{place}: lịch thu gom rác dịp năm mới',
      '{place}：跨年期間的垃圾收運日',
      '{place}: 연말연시 쓰레기 수거일',
      '{place}: नयाँ वर्षमा फोहोर उठाउने दिन',
    ],
    text: '12月31日から1月3日まで収集を休みます。前後の日は大変混み合います。粗大ごみは早めにお申し込みください。',
  },
  {
    category: 'イベント',
    source: 'association',
    title: [
      '{place}：日语聊天沙龙，初学者欢迎',
      '{place}: Japanese conversation salon, beginners welcome',
      'にほんごおしゃべりサロン はじめての方歓迎（{place}）',
      '{place}: câu lạc bộ nói tiếng Nhật, chào đón người mới',
      '{place}：日語聊天沙龍，初學者歡迎',
      '{place}: 일본어 이야기 살롱, 초보자 환영',
      '{place}: जापानी कुराकानी सलोन, नयाँलाई स्वागत',
    ],
    text: '地域のボランティアと日本語で楽しく話しましょう。毎週土曜日の午後2時から、参加費は100円です。お子さんと一緒でも参加できます。',
  },
  {
    category: 'お知らせ',
    source: 'office',
    title: [
      '{place}：国民健康保险费缴费单已寄出',
      '{place}: National Health Insurance bills are in the mail',
      '国民健康保険料の納付書を発送しました（{place}）',
      '{place}: đã gửi giấy nộp bảo hiểm y tế quốc dân',
      '{place}：國民健康保險費繳費單已寄出',
      '{place}: 국민건강보험료 납부서를 발송했습니다',
      '{place}: राष्ट्रिय स्वास्थ्य बीमाको बिल पठाइयो',
    ],
    text: '納付が難しいときは、分割や減額の相談ができます。期限を過ぎる前に、保険年金課の窓口へお越しください。',
  },
  {
    category: 'イベント',
    source: 'office',
    title: [
      '{place}：多语言防灾演练，可体验地震',
      '{place}: Disaster drill in several languages, with earthquake simulator',
      '多言語防災訓練 地震体験車も来ます（{place}）',
      '{place}: diễn tập phòng chống thiên tai đa ngôn ngữ',
      '{place}：多語言防災演練，可體驗地震',
      '{place}: 다국어 방재 훈련, 지진 체험차도 옵니다',
      '{place}: बहुभाषिक विपद् अभ्यास, भूकम्पको अनुभव पनि',
    ],
    text: '避難所の使い方、消火器の使い方、災害のときに役立つ日本語を学びます。参加した方に非常食をさしあげます。',
  },
  {
    category: 'くらし',
    source: 'office',
    title: [
      '{place}：公营住宅开始招租',
      '{place}: Applications for public housing are open',
      '公営住宅の入居者を募集します（{place}）',
      '{place}: nhận đơn thuê nhà ở công cộng',
      '{place}：公營住宅開始招租',
      '{place}: 공영주택 입주자를 모집합니다',
      '{place}: सार्वजनिक आवासका लागि आवेदन खुल्यो',
    ],
    text: '在留カードをお持ちで、収入などの条件に合う方が申し込めます。申込書は市役所と区役所で配っています。',
  },
  {
    category: 'お知らせ',
    source: 'police',
    title: [
      '{place}：谨防冒充入管局的诈骗电话',
      '{place}: Beware of calls that claim to come from immigration',
      '入管をかたる詐欺電話にご注意ください（{place}）',
      '{place}: cảnh giác cuộc gọi giả danh cục xuất nhập cảnh',
      '{place}：謹防冒充入管局的詐騙電話',
      '{place}: 출입국관리국을 사칭한 전화에 주의해 주세요',
      '{place}: अध्यागमनको नाममा आउने ठगी फोनबाट सावधान',
    ],
    text: '入管が電話でお金やカードの番号を聞くことはありません。おかしいと思ったら、電話を切って警察相談専用電話 #9110 へ連絡してください。',
  },
  {
    category: 'イベント',
    source: 'association',
    title: [
      '{place}：世界美食与舞蹈国际交流节',
      '{place}: International festival with food and dance from all over the world',
      '世界の料理とダンス 国際交流フェスタ（{place}）',
      '{place}: lễ hội giao lưu quốc tế, ẩm thực và khiêu vũ',
      '{place}：世界美食與舞蹈國際交流節',
      '{place}: 세계 음식과 춤, 국제교류 축제',
      '{place}: अन्तर्राष्ट्रिय मेला, खाना र नृत्य',
    ],
    text: 'ネパール、ベトナム、韓国など15の国と地域の屋台が並びます。民族衣装の試着もできます。入場は無料です。',
  },
  {
    category: 'くらし',
    source: 'office',
    title: [
      '{place}：外籍中小学生日语适应指导班入班说明会',
      '{place}: Briefing on Japanese classes for foreign pupils',
      // Longer than a line, and without a place to break it.
      '{place}外国籍児童生徒日本語適応指導教室入級説明会',
      '{place}: giới thiệu lớp tiếng Nhật cho học sinh người nước ngoài',
      '{place}：外籍中小學生日語適應指導班入班說明會',
      '{place}: 외국인 학생 일본어 적응 교실 설명회',
      '{place}: विदेशी विद्यार्थीका लागि जापानी कक्षाबारे जानकारी',
    ],
    text: '4月から日本語の教室に通いたい小学生と中学生、保護者の方のための説明会です。通訳がつきます。予約はいりません。',
  },
  {
    category: 'お知らせ',
    source: 'office',
    title: [
      '{place}：自来水管道工程造成的断水',
      '{place}: Water will be cut off during pipe works',
      '水道管工事による断水のお知らせ（{place}）',
      '{place}: cắt nước để sửa đường ống',
      '{place}：自來水管道工程造成的斷水',
      '{place}: 수도관 공사로 인한 단수 안내',
      '{place}: पाइप मर्मतका कारण पानी बन्द',
    ],
    text: '夜11時から翌朝5時まで水が出ません。飲み水とトイレの水を前もってためておいてください。工事のあと、水が濁ることがあります。',
  },
  {
    category: 'くらし',
    source: 'association',
    title: [
      '{place}：可用外语就诊的医院名单已更新',
      '{place}: New list of hospitals where your language is spoken',
      '外国語で診てもらえる病院の一覧を更新しました（{place}）',
      '{place}: danh sách bệnh viện khám bằng tiếng nước ngoài',
      '{place}：可用外語看診的醫院名單已更新',
      '{place}: 외국어 진료 병원 목록을 갱신했습니다',
      '{place}: विदेशी भाषामा जचाउन मिल्ने अस्पताल',
    ],
    text: '英語、中国語、ベトナム語、ネパール語、韓国語で受診できる病院を、科目と曜日で探せます。電話での医療通訳も無料です。',
  },
]

interface LocalNotice {
  id: number
  title: string
  /** On the source's own page only. */
  text: string
  category: Category
  pinned: boolean
  /** Unix seconds */
  pin_until: number
  publish_time: number
  source_label: string
  source_name: string
  source_url: string
}

function sourceOf(place: Area, source: Source): string {
  if (source === 'association') return `${place.name}国際交流協会`
  return source === 'police' ? `${pathOf(place)[1]?.name ?? place.name}警察` : place.name
}

function noticesOf(place: Area, now: number, origin: string): LocalNotice[] {
  // Neighbours don't all publish the same on the same day.
  const shift = place.id % templates.length
  return templates.map((_, i) => {
    const { title, text, category, source } = templates[(i + shift) % templates.length]
    const row = title.map((words, column) =>
      words.replace('{place}', placeName(place.name, [0, 2, 4].includes(column) ? 'ja' : 'en')),
    )
    addTranslations([row as unknown as Translations])
    const published = now - (i * 4 + (place.id % 3)) * DAY - 7200
    const name = sourceOf(place, source)
    const id = place.id * 100 + i
    return {
      id,
      title: row[2],
      text,
      category,
      pinned: i === 0,
      pin_until: i === 0 ? now + 3 * DAY : 0,
      publish_time: published,
      source_label: name,
      source_name: name,
      source_url: `${origin}/api/web/notice?id=${id}`,
    }
  })
}

/** What a place has, pinned ones first, then the newest; a town without notices of its own gets those of its region. */
export function localNews(selection: { region: Area; prefecture?: Area; city?: string }, now: number, origin: string) {
  const { region, prefecture, city } = selection
  const town = prefecture && areasIn(prefecture.id).find(({ name }) => name === city)
  // Villages publish on paper.
  const fallback = !!town && /[町村]$/.test(town.name)
  const places = fallback ? areasIn(region.id) : [town ?? prefecture ?? areasIn(region.id)].flat()
  const items = places
    .flatMap((place) => noticesOf(place, now, origin))
    .sort((a, b) => Number(b.pinned) - Number(a.pinned) || b.publish_time - a.publish_time)
  // One pinned notice is enough for a whole region.
  return { fallback, items: items.filter((item, i) => i === 0 || !item.pinned) }
}

/** Other towns to choose from: those of the prefecture, else the first of each prefecture. */
export function townsNear(region: Area, prefecture: Area | undefined, lang: string) {
  const towns = prefecture ? areasIn(prefecture.id) : areasIn(region.id).flatMap(({ id }) => areasIn(id).slice(0, 1))
  return towns.map(({ name, pid }) => ({ city: name, pref_id: pid, label: placeName(name, lang) }))
}

export const areaIn = (parent: Area | undefined, id: unknown): Area | undefined => {
  const area = areaOf(id)
  return area && area.pid === parent?.id ? area : undefined
}

export function noticeOf(id: unknown, now: number): LocalNotice | undefined {
  const place = areaOf(Math.floor(Number(id) / 100))
  return place && noticesOf(place, now, '').find((notice) => notice.id === Number(id))
}
