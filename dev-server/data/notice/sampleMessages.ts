// The conversations that the first sample user starts with.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sampleUserId, sampleUserIds } from '../account/users'
import { addTranslations } from '../common/dictionary'
import { DAY } from '../common/times'

/**
 * Stands in the place of a user id in from and to. Code that deals with peers compares with it
 * first, since the desk has rules and answers of its own.
 */
export const SERVICE_DESK = 8080001
/** The sample conversation with Chen is one with his shop. */
export const SAMPLE_SHOP = 2

/**
 * One object per message, shared by both sides: there is no copy for the sender and another for
 * the receiver.
 */
export interface ChatMessage {
  /**
   * Rises with time across all conversations; lastMessageId and the order of conversationsOf
   * depend on it.
   */
  id: number
  from: number
  to: number
  /**
   * The content depends on the type: a text has { text }, a picture of type 'img' has { url, w, h
   * }.
   */
  message: { type: string; content: Record<string, unknown> }
  /** Seconds */
  createtime: number
  /**
   * Whether the receiver has read it.
   */
  read: boolean
  /**
   * Taken over from what is passed to addMessage; the sample messages have none.
   */
  requestId?: string
  /** Who has deleted the conversation since. */
  deletedBy: number[]
}

// biome-ignore format: one text a line
addTranslations([
  ['你好！有的，100 克起售。今天店里刚到新货。', 'Hello! Yes, from 100 g. A fresh batch came in today.', 'こんにちは！あります。100gからです。今日お店に新しく入りました。', 'Xin chào! Có ạ, bán từ 100 g. Hôm nay shop vừa về hàng mới.', '你好！有的，100 克起售。今天店裡剛到新貨。', '안녕하세요! 100g부터 판매합니다. 오늘 새로 들어왔습니다.', 'नमस्ते! छ, 100 ग्रामदेखि पाइन्छ। आज पसलमा ताजा आएको छ।'],
  ['谢谢你的消息！', 'Thanks for your message!', 'メッセージありがとうございます！', 'Cảm ơn bạn đã nhắn tin!', '謝謝你的訊息！', '메시지 감사합니다!', 'सन्देशका लागि धन्यवाद!'],
  ['明白了，我确认后再联系你。', 'Got it. I’ll check and get back to you.', 'わかりました。確認してまた連絡しますね。', 'Mình hiểu rồi. Mình kiểm tra rồi báo lại nhé.', '了解，我確認後再聯絡你。', '알겠습니다. 확인하고 다시 연락드릴게요.', 'बुझेँ। हेरेर फेरि खबर गर्छु।'],
  ['感谢咨询。有现货，明天可以发货。', 'Thank you for asking. It is in stock, and we can ship tomorrow.', 'お問い合わせありがとうございます。在庫があり、明日発送できます。', 'Cảm ơn bạn đã hỏi. Hàng còn sẵn, mai shop gửi được ạ.', '感謝詢問。有現貨，明天可以出貨。', '문의 감사합니다. 재고가 있어 내일 발송할 수 있습니다.', 'सोध्नुभएकोमा धन्यवाद। सामान छ, भोलि पठाउन सक्छौँ।'],
  ['已收到你的咨询，客服会在一个工作日内回复。', 'We have your question, and will answer within one working day.', 'お問い合わせを受け付けました。担当者が1営業日以内にご返信します。', 'Chúng tôi đã nhận câu hỏi và sẽ trả lời trong một ngày làm việc.', '已收到你的詢問，客服會在一個工作天內回覆。', '문의가 접수되었습니다. 영업일 기준 하루 안에 답변드리겠습니다.', 'तपाईंको प्रश्न प्राप्त भयो। एक कार्यदिनभित्र जवाफ दिनेछौँ।'],
  ['你好，电饭锅还在。', 'Hello, the rice cooker is still available.', 'こんにちは。炊飯器はまだあります。', 'Chào bạn, nồi cơm điện vẫn còn nhé.', '你好，電鍋還在。', '안녕하세요, 밥솥 아직 있어요.', 'नमस्ते, राइस कुकर अझै छ।'],
  ['周六下午在车站交给你可以吗？', 'Shall we meet at the station on Saturday afternoon?', '土曜日の午後、駅で受け渡しでもいいですか？', 'Chiều thứ Bảy mình giao ở nhà ga được không?', '週六下午在車站面交可以嗎？', '토요일 오후에 역에서 전달해도 될까요?', 'शनिबार दिउँसो स्टेसनमा भेटौँ?'],
])

/** What the stand-in answers in turn, in the language of the one it plays. */
export const ANSWERS = {
  person: ['メッセージありがとうございます！', 'わかりました。確認してまた連絡しますね。'],
  shop: [
    'お問い合わせありがとうございます。在庫があり、明日発送できます。',
    'わかりました。確認してまた連絡しますね。',
  ],
  service: ['お問い合わせを受け付けました。担当者が1営業日以内にご返信します。'],
}

/** ">" is a line of the sample user's own, "[name]" a picture. */
const smallTalk = [
  '>おはようございます。今週の日本語教室は何時からですか？',
  '10時からです。場所はいつもの公民館の2階です。',
  '>ありがとうございます。宿題は第12課までですよね。',
  'はい。難しかったら、できたところまでで大丈夫ですよ。',
  '>敬語がまだ苦手です…',
  '日本人でも迷います。仕事のメールを持ってきてくれたら、一緒に見ましょう。',
  '>助かります！',
]

// biome-ignore format: one conversation a line
const written: [peer: string, minutesAgo: number, unread: number, lines: string[]][] = [
  ['xiaomei', 6, 2, ['>こんにちは。炊飯器はまだありますか？', '你好，电饭锅还在。', '[cooker]', '>きれいですね。ゆずってください！', '好的，给你留着。', '周六下午在车站交给你可以吗？']],
  ['takumi', 50, 1, [...Array.from({ length: 11 }, () => smallTalk).flat(), '[sakura]', '教室の前の桜です。来週は外でやりましょうか。']],
  ['chen', 120, 0, ['>こんにちは。クミンの量り売りはありますか？', 'नमस्ते! छ, 100 ग्रामदेखि पाइन्छ। आज पसलमा ताजा आएको छ।', '>[food]', '>昨日作りました。おいしかったです！土曜日の受取でお願いします。']],
  ['thuthuy', 190, 0, ['Linh ơi, cuối tuần đi chợ đồ cũ không?', '>Đi chứ! Mấy giờ vậy chị?', '9 giờ sáng ở cổng công viên nhé.']],
  ['sunita', 1500, 0, ['मोमोको रेसिपी पठाइदिऊँ?', '>ぜひお願いします！', '[momo]']],
  ['minjun', 2900, 0, ['자전거 등록 방법 알려주셔서 감사합니다!', '>どういたしまして。']],
  ['emma', 4400, 0, ['Is the riverside run still on for Sunday?', '>Yes, 7 a.m. at the bridge.']],
  ['service', 5000, 0, ['>登録したメールアドレスを変更できますか？', 'はい。「設定」の「アカウントとセキュリティ」から変更できます。']],
  ...['lan', 'kenta', 'maria', 'jisoo', 'yating', 'bikash', 'david', 'olga', 'haruka', 'lucas', 'hoa', 'anjali'].map(
    (peer, i): [string, number, number, string[]] => [peer, 9000 + 4000 * i, 0, ['>先日はありがとうございました。', ['こちらこそ！', 'Any time!', 'また何かあれば聞いてください。'][i % 3]]],
  ),
]

/**
 * Expects the line without its leading ">", as the pattern for pictures starts at the first
 * character.
 */
function messageOf(line: string): ChatMessage['message'] {
  // The whole line has to be one bracketed word: "[cooker]" becomes /uploads/cooker.svg, while
  // brackets within a sentence stay text.
  const picture = /^\[(\w+)\]$/.exec(line)?.[1]
  if (picture) return { type: 'img', content: { url: `/uploads/${picture}.svg`, w: 400, h: 300 } }
  return { type: 'text', content: { text: line } }
}

/**
 * Flattens the conversations into one list, sorts it by time and only then numbers it from 5001.
 * Numbering before sorting would break the rule that ids rise with time.
 */
export function sampleMessages(): ChatMessage[] {
  const self = sampleUserId('linh')
  const now = nowInSeconds()
  return written
    .flatMap(([name, minutesAgo, unread, lines]) => {
      // 'service' is meant to be missing from the sample users and so falls through to the desk. A
      // misspelt name would end up there as well.
      const peer = sampleUserIds.get(name) ?? SERVICE_DESK
      return lines.map((line, i) => {
        // Decides the direction here, and below whether the first character has to be cut off.
        const own = line.startsWith('>')
        // Lines are dated backwards from the last one, which is exactly minutesAgo old; each line
        // before it is 100 seconds older, and each full seven lines add a day. Takumi has 11 * 7 +
        // 2 = 79 lines, so his first has back = 78: eleven days, 7800 seconds and 50 minutes ago.
        const back = lines.length - 1 - i
        // Seven lines to a day.
        const createtime = now - 60 * minutesAgo - 100 * back - DAY * Math.floor(back / 7)
        const [from, to] = own ? [self, peer] : [peer, self]
        // The last `unread` lines are the unread ones: for xiaomei, with 2, those with back 0 and
        // 1. They should be the peer's lines, since an unread line of the user's own would count
        // as unread for the peer instead.
        return { from, to, message: messageOf(line.slice(own ? 1 : 0)), createtime, read: back >= unread }
      })
    })
    .sort((a, b) => a.createtime - b.createtime)
    .map((message, i) => ({ ...message, id: 5001 + i, deletedBy: [] }))
}
