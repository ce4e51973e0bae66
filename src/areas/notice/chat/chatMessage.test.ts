/*
 * Pins down how raw chat data become what the app shows: message rows, picture sizes, time labels,
 * a chat peer, and the conversation list after a live message. Each function is called directly
 * with plain values, and the clock and texts are passed in where needed. Most expectations use
 * `toMatchObject`, so a field that a case leaves out isn't checked.
 */
import { expect, it } from 'vitest'
import { getImageSizeRpx, normalizeMessageList, readChatMessage, shouldShowChatTime } from './chatMessage'
import { readChatPeer } from './chatPeer'
import { mergeRealtimeChatConversation, readConversation } from './conversation'

// All cases are read as user "12". A record's width that can't become a number gives 0 instead of
// throwing, and `isread` counts only on the user's own messages: the row from user 7 stays unread.
it.each([
  [{ message: { type: 'text', content: { text: {} } } }, { content: '' }],
  [{ message: { type: 'text', content: { text: 'Hi' } } }, { type: 'text', content: 'Hi' }],
  [{ message: { type: 'text', content: '{"text":"Hi"}' } }, { type: 'text', content: 'Hi' }],
  [
    { content: ' plain ', create_time: '9' },
    { type: 'text', content: ' plain ', createtime: 9 },
  ],
  [{ message: { type: 'text', content: 'https://a.test/' } }, { content: 'https://a.test/', image: undefined }],
  [{ content: 'uploads/a.png' }, { type: 'img', content: '', image: { url: 'uploads/a.png', width: 0, height: 0 } }],
  [
    { message: { type: 'img', content: { file: 'a', width: '30', h: 20 } } },
    { image: { url: 'a', width: 30, height: 20 } },
  ],
  [
    { message: { type: 'img', content: '{"url":"a","w":{"toString":1}}' } },
    { image: { url: 'a', width: 0, height: 0 } },
  ],
  [{ message_type: 'img', imageUrl: '/b.png' }, { image: { url: '/b.png' } }],
  [{ message: { type: 'voice', content: '{"url":"a.mp3"}' } }, { type: 'voice', content: '', image: undefined }],
  [
    { form_uid: 12, isread: '1', avatar: 'a' },
    { isRight: true, read: true, avatar: 'a' },
  ],
  [
    { form: { id: '12', avatar: 'b' }, avatar: 'a' },
    { isRight: true, read: false, avatar: 'b' },
  ],
  [
    { form_uid: 7, isread: 1 },
    { isRight: false, read: false },
  ],
])('reads %j', (record, row) => expect(readChatMessage(record, '12')).toMatchObject(row))

it('turns a list round, and drops what has no id', () => {
  // Ids 0 and null drop out, then 9, 7 is reversed to 7, 9.
  expect(normalizeMessageList([{ id: 9 }, { id: 0 }, null, { id: '7' }], '1').map(({ id }) => id)).toEqual(['7', '9'])
})

// The tighter limit sets the scale: 1080 by 1920 gives min(1, 400/1080, 480/1920) = 0.25, so 270
// by 480. The 1 keeps small pictures from growing.
it.each([
  [300, 200, { widthRpx: 300, heightRpx: 200 }],
  [1080, 1920, { widthRpx: 270, heightRpx: 480 }],
  [800, 400, { widthRpx: 400, heightRpx: 200 }],
  [300, 0, undefined],
])('shows a picture of %i by %i', (width, height, size) => expect(getImageSizeRpx(width, height)).toEqual(size))

/**
 * Built from local date parts, since the day check compares local dates; the cases so hold in any
 * time zone.
 */
const midnight = new Date(2026, 4, 2).getTime() / 1000
it.each([
  [undefined, midnight, true],
  [midnight, midnight + 300, false],
  [midnight, midnight + 301, true],
  [midnight - 60, midnight + 60, true],
  [midnight + 900, midnight, false],
  [midnight, 0, false],
])('after %s, %s gets a time label: %s', (previous, time, shown) => {
  expect(shouldShowChatTime(previous, time)).toBe(shown)
})

// A `shop_id` alone doesn't make a shop: the third peer has one, but its type is "user", so both
// ids stay empty.
it.each([
  [
    { target_type: 'Shop', user_id: 77, shop_id: 5, id: 12, shopname: 'A', name: 'B', logo: 'l', isOnline: 1 },
    { name: 'A', avatar: 'l', online: true, shopId: '5', ownerId: '77' },
  ],
  [{ data: { targetType: 'shop', shop: { id: 6 }, title: 'C' } }, { name: 'C', shopId: '6', ownerId: '' }],
  [
    { target_type: 'user', id: 3, user_id: 4, shop_id: 5 },
    { online: false, shopId: '', ownerId: '' },
  ],
])('reads the peer %j', (data, peer) => expect(readChatPeer(data)).toMatchObject(peer))

it('moves the conversation of a live message to the top', () => {
  // The first row has no id of its own and takes its user id, "1".
  const rows = [{ user_id: 1 }, { id: 5, user_id: 2, name: 'Shop', count: '2', latest_message_id: 40 }].flatMap(
    (row) => readConversation(row) ?? [],
  )
  const merge = (frame: object) =>
    mergeRealtimeChatConversation(rows, { type: 'chat', ...frame }, { text: (key) => key, now: 99 })

  // The frame names no shop and no row has id "2", so the sender's first known row, "5", is taken:
  // its count of 2 becomes 3.
  expect(merge({ id: 41, form_uid: 2, message: { type: 'IMG' } })).toMatchObject([
    { id: '5', name: 'Shop', badge: 3, latestMessageId: 41, content: 'previewImage', createtime: 99 },
    { userId: '1' },
  ])
  // A frame without an id resets the mark to 0, not to the earlier 40.
  expect(merge({ form_uid: 2 })[0].latestMessageId).toBe(0)
  expect(merge({ form: { id: 3, shopId: 8 }, message: { type: 'text', content: { text: 'Hi' } } })).toMatchObject([
    { id: '8', userId: '3', badge: 1, content: 'Hi' },
    {},
    {},
  ])
  // A person writes as themselves or for one of their shops.
  expect(merge({ form_uid: 1, form: { shop_id: 7 } }).map(({ id, userId }) => [id, userId])).toEqual([
    ['7', '1'],
    ['1', '1'],
    ['5', '2'],
  ])
  // `toBe` asks for the same array, not an equal copy.
  expect(merge({ type: 'service', form_uid: 2 })).toBe(rows)
})
