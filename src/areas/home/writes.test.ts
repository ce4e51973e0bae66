import { testWrites } from '../../../tests/writes'
import { reactToNews, sendNewsComment } from './news/api'

// biome-ignore format: a table
testWrites([
  [() => reactToNews('12', 'like'), 'POST /bbs/news/like', { news_id: 12 }],
  [() => reactToNews('12', 'dislike'), 'POST /bbs/news/dislike', { news_id: 12 }],
  [() => sendNewsComment({ newsId: '12', content: 'Hi', replyCommentId: 4, newestBefore: 0 }), 'POST /bbs/news_comment/submit', { content: 'Hi', news_id: 12, reply_comment_id: 4, mention_user_ids: [] }],
])
