// The slides that greet a new user. Title, subtitle and colour share one field, as the advert editor has no others.

import type { Words } from '../../routes'

/**
 * In each text a slash parts the title from the subtitle. Neither may contain another slash, or
 * the joined field would have one part too many; the same goes for the colour. The media path has
 * its own field, so its slashes do no harm.
 */
const slides: { words: Words; color: string; media: string }[] = [
  {
    words: {
      'ja-JP': 'となりに、先輩がいる/手続きも暮らしも、経験した人に聞けます',
      'en-US': 'Someone has been here before/Ask people who have stood at the same counter',
      'zh-CN': '身边总有前辈/手续和生活，问问走过同样路的人',
      'vi-VN': 'Luôn có người đi trước/Hỏi người từng làm thủ tục và sống như bạn',
      'zh-TW': '身邊總有前輩/手續和生活，問問走過同樣路的人',
      'ko-KR': '먼저 걸어간 선배가 곁에/서류도 생활도 같은 길을 걸은 사람에게 물어보세요',
      'ne-NP': 'अनुभवी साथीहरू यहीँ छन्/कागजपत्र र जीवनबारे उनीहरूलाई सोध्नुहोस्',
    },
    color: '#e3edff',
    media: '/uploads/town.svg',
  },
  {
    words: {
      'ja-JP': 'ふるさとの味を、玄関まで/スパイスもお米も、近くの店から届きます',
      'en-US': 'The taste of home, at your door/Spices and rice from shops nearby',
      'zh-CN': '家乡的味道，送到门口/香料和大米，来自附近的店',
      'vi-VN': 'Hương vị quê nhà, tận cửa/Gia vị và gạo từ cửa hàng gần bạn',
      'zh-TW': '家鄉的味道，送到門口/香料和米，來自附近的商店',
      'ko-KR': '고향의 맛을 현관까지/향신료도 쌀도 가까운 가게에서 옵니다',
      'ne-NP': 'घरको स्वाद, ढोकैमा/मसला र चामल नजिकैको पसलबाट',
    },
    color: '#fdf2de',
    media: '/uploads/spice.svg',
  },
  {
    words: {
      'ja-JP': '7つの言語で、ひとつの町/読めない投稿も、ワンタップで翻訳',
      'en-US': 'Seven languages, one town/Any post in your language, with one tap',
      'zh-CN': '七种语言，一座小城/看不懂的帖子，一点即译',
      'vi-VN': 'Bảy ngôn ngữ, một thành phố/Chạm một lần để dịch bài viết bất kỳ',
      'zh-TW': '七種語言，一座小城/看不懂的貼文，一點就翻譯',
      'ko-KR': '일곱 언어, 하나의 마을/읽을 수 없는 글도 한 번 누르면 번역',
      'ne-NP': 'सात भाषा, एउटै सहर/जुनसुकै पोस्ट एक पटक थिचे अनुवाद',
    },
    color: '#e3f5ed',
    media: '/uploads/lantern.svg',
  },
]

/**
 * Joins text and colour with one more slash, so the first slide in English gives "Someone has been
 * here before/Ask people who have stood at the same counter/#e3edff". A language without its own
 * text gets the English one. Ids follow the position, 401 to 403, and change when slides are
 * reordered.
 */
export const guideAdverts = (lang: string) =>
  slides.map(({ words, color, media }, i) => ({
    id: 401 + i,
    url: `${words[lang] ?? words['en-US']}/${color}`,
    media,
  }))
