import { describe, expect, test } from 'vitest'
import { oss } from '@/app/pictureUrls'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fetchNewsComments, fetchNewsDetail, fetchNewsList } from './api'
import { contentBlocksOf } from './contentBlocks'
import { readNewsComment, replyTargetOf } from './newsComment'
import { cleanTickerText } from './newsDetail'
import { applyReaction, readReactionAnswer } from './reactions'

const text = (words: string) => ({ type: 'text', text: words })
const image = (src: string) => ({ type: 'image', src })
const answerWith = (data: unknown) => fakeNetwork(() => ({ code: 1, data }))

describe('the body', () => {
  test.each([
    ['<p> One </p><P>two<BR/>three</P>', [text('One\ntwo\nthree')]],
    ['<p>a</p><img alt="" src=/x.png><p>b</p>', [text('a'), image(oss('/x.png', 800)), text('b')]],
    ['<br><br />&nbsp;', []],
    ['<b>1</b> &amp;lt; 2 > 0', [text('1 < 2 > 0')]],
    ['<IMG src="wait.gif" data-src=\'//a.example/p?x=1&amp;y=2\'>', [image('https://a.example/p?x=1&y=2')]],
    [
      '<style>p { color: red }</style><!-- <p>old</p> --><p>It&amp;#8217;s &eacute;t&#xE9;</p><script>1 > 0',
      [text('It’s été')],
    ],
    ['<img src="https://a.example/p?src=feed">', [image('https://a.example/p?src=feed')]],
    ['<img src="//a.example/p?x=1&amp;timestamp=2&region=3">', [image('https://a.example/p?x=1&timestamp=2&region=3')]],
    ['a<img alt="none">b', [text('ab')]],
    [
      '<table><tr>\n<th>東京</th>\n<td><p>1,226</p></td>\n<td>1,163</td>\n</tr><tr><td>x<td>y</table>z',
      [text('東京\u20031,226\u20031,163\nx\u2003y\nz')],
    ],
    ['<b>When</b><p class="a">Monday<dl><dt>Where<dd>Here', [text('When\nMonday\nWhere\nHere')]],
    ['<ruby>雪<rt>ゆき</rt>雨<rp>(</rp><rt>あめ</rt><rp>)</rp></ruby>', [text('雪（ゆき）雨（あめ）')]],
    [
      '<img src="data:image/gif;base64,R0" data-src="/a.png"><noscript><img src="/a-big.png"></noscript><p>A</p>',
      [image(oss('/a.png', 800)), text('A')],
    ],
    [
      '<img src="data:image/gif;base64,R0"><noscript><img src="/a.png"></noscript><img src="wait.gif" data-original=/b.png>',
      [image(oss('/a.png', 800)), image(oss('/b.png', 800))],
    ],
    ['<img srcset="/a.png, /b.png 2x">', [image(oss('/a.png', 800))]],
    [
      'a<img src="/x.gif" width="1" height="1">b<img src="/y.png" width="0" height="0" style="width:100%">',
      [text('ab'), image(oss('/y.png', 800))],
    ],
  ])('%s', (html, blocks) => expect(contentBlocksOf(html)).toEqual(blocks))

  test.each(['<', '<img ', '<br ', ' ', '<style>', '<!--', '<style></style', '&amp'])(
    'a flood of "%s" is cut at once',
    (piece) => {
      expect(contentBlocksOf(`Snow ${piece.repeat(200_000)}x>end`)[0]).toMatchObject({ type: 'text' })
    },
  )
})

test.each([
  [' Snow ahead ', 'Snow ahead'],
  ['- -', ''],
  ['NULL', ''],
  ['？ 继续阅读：https://a.example', ''],
  ['Read\n More : http://a.example', ''],
  ['Read more books', 'Read more books'],
])('the ticker shows %j as %j', (written, shown) => expect(cleanTickerText(written)).toBe(shown))

test('an article under other names, in a second envelope', async () => {
  answerWith({
    res: {
      news: { title: 'Snow', summary: 'Cold', reads: '1.2万', likes: 0, praise: 9, is_like: '?', liked: 'Yes' },
      latest_news: { id: 3, title: 'Rain' },
      prev: [],
      prev_info: { news_id: 1, name: 'Sun' },
      comment: 4,
      comment_list: [{ message: 'Brr' }],
    },
  })
  expect(await fetchNewsDetail('2')).toMatchObject({
    data: {
      contentBlocks: [text('Cold')],
      readCount: '1.2万',
      likeCount: 0,
      isLiked: true,
      tickerText: 'Rain',
      pageInfo: { current: '1', total: 1 },
      prevArticle: { id: '1', title: 'Sun' },
      nextArticle: undefined,
      comments: [{ text: 'Brr' }],
    },
  })
})

test.each([
  ['like', {}, [true, 6, false, 0]],
  ['like', { likes: '20', fabulous: 0 }, [true, 20, false, 0]],
  ['like', { status: 0 }, [false, 5, true, 1]],
  ['dislike', {}, [false, 5, false, 0]],
  ['dislike', { disliked: 'y' }, [false, 5, true, 1]],
  ['dislike', { is_dislike: '', status: 1 }, [false, 5, false, 0]],
] as const)('%s on a disliked article, answered %j', (side, answer, [isLiked, likeCount, isDisliked, dzCount]) => {
  const before = { isLiked: false, likeCount: 5, isDisliked: true, dzCount: 1 }
  const after = applyReaction(before, side, readReactionAnswer(answer, side))
  expect(after).toEqual({ isLiked, likeCount, isDisliked, dzCount })
})

test.each([
  [{ id: 7 }, 7],
  [{ comment_id: 7, reply_comment_id: '0', pid: 3 }, 3],
  [{ reply_comment_id: 3 }, 0],
])('a reply to %j goes to %i', (row, target) => expect(replyTargetOf(readNewsComment(row, 4))).toBe(target))

test('comments count their floors within the page, and quote only what they answer', async () => {
  const quoted = { user: { name: 'Mai' }, content: 'Hi' }
  answerWith({ comment_list: [null, { id: 2, reply_comment: quoted }, { id: 3, pid: 1, parent_comment: quoted }] })
  expect(await fetchNewsComments('1', 2)).toMatchObject({
    data: {
      more: false,
      rows: [
        { id: '', floor: '1' },
        { floor: '2', quote: undefined },
        { floor: '3', quote: { userName: 'Mai', text: 'Hi' } },
      ],
    },
  })
})

test.each([
  [{ total: 25 }, 2, true],
  [{ total: 25 }, 3, false],
  [{ total: 25, page_no: 3 }, 2, false],
  [{ total: 25, last_page: 2 }, 2, false],
  [{}, 1, false],
])('a list with %j goes on after page %i: %s', async (paging, page, more) => {
  const calls = answerWith({
    ...paging,
    items: [{ news_id: 4, subject: 'Snow', from: 'Daily', addtime_text: 'today' }],
  })
  expect(await fetchNewsList(page)).toMatchObject({
    data: { more, rows: [{ id: '4', title: 'Snow', meta: 'Daily · today' }] },
  })
  expect(calls[0].body).toEqual({ page: String(page), limit: '10', is_top: '' })
})
