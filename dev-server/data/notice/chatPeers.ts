// The other side of a conversation: whether they may be written to, and how sample people answer.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { isOnline } from '../../socket'
import { sample, type World } from '../../world'
import { sampleUserIds, userOf } from '../account/users'
import { translate } from '../common/dictionary'
import { spam } from '../common/refusals'
import { has } from '../forum/relations'
import { addMessage, markRead, messages } from './conversations'
import { ANSWERS, type ChatMessage, SERVICE_DESK } from './sampleMessages'
import { shopOfChat } from './shopChats'

/**
 * In seconds, as it is subtracted from nowInSeconds.
 */
const REPEAT_WINDOW = 60

/** Throws when the message may not be sent. */
export function checkMessage(world: World, { from, to, message }: Pick<ChatMessage, 'from' | 'to' | 'message'>): void {
  // Returns before the other rules, so the desk takes pictures, repeats and several unanswered
  // messages in a row.
  if (to === SERVICE_DESK) return
  if (to === from || !userOf(world, to)) throw spam('invalid_recipient')
  if (has(world, 'blocks', to, from) || has(world, 'blocks', from, to)) throw spam('peer_blocked')

  // Sent to anybody, so the same text to different people counts as a repeat below.
  const sent = messages(world).filter((other) => other.from === from)
  // One message from the other side, ever, is enough to be known; a customer knows the owner of an
  // opened shop chat from the start.
  const known = shopOfChat(world, from, to) || messages(world).some((other) => other.from === to && other.to === from)
  if (!known && message.type !== 'text') throw spam('stranger_text_only')
  if (!known && sent.some((other) => other.to === to)) throw spam('awaiting_reply')

  const since = nowInSeconds() - REPEAT_WINDOW
  const same = sent.filter((other) => other.createtime > since && other.message.content.text === message.content.text)
  // The third equal text within the window is refused. Pictures have no text and would all look
  // equal, hence the type check. The oldest match comes first, so the second argument is the
  // seconds until it leaves the window: sent at 970 and repeated at 1000, that is 970 - 940 = 30.
  if (message.type === 'text' && same.length >= 2) throw spam('duplicate_content', same[0].createtime - since)
}

const NEVER_ANSWERS = sampleUserIds.get('quiet')
const samplePeople = new Set(sampleUserIds.values())
const answering = sample(() => new Set<string>())

/** Sample people read and answer, once for several messages in a row; not while somebody is signed in as them. */
export function answerLater(world: World, { from, to }: ChatMessage): void {
  const pair = `${from}:${to}`
  const playedByUs = to === SERVICE_DESK || (samplePeople.has(to) && to !== NEVER_ANSWERS && !isOnline(world, to))
  if (!playedByUs) return
  // Comes before the check for a pending answer, so that later messages of a row are marked read
  // too.
  setTimeout(() => markRead(world, to, from), 300)
  if (answering(world).has(pair)) return
  answering(world).add(pair)
  setTimeout(() => {
    answering(world).delete(pair)
    const answers = to === SERVICE_DESK ? ANSWERS.service : shopOfChat(world, from, to) ? ANSWERS.shop : ANSWERS.person
    // Counts what the peer has written to this user so far, samples included, to take the answers
    // in turn: after xiaomei's four sample lines, 4 % 2 = 0 picks the first one.
    const earlier = messages(world).filter((other) => other.from === to && other.to === from).length
    const text = translate(answers[earlier % answers.length], String(userOf(world, to)?.writes ?? 'ja-JP'))
    addMessage(world, { from: to, to: from, message: { type: 'text', content: { text } } })
  }, 2000)
}
