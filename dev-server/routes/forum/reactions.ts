/*
 * Switches likes and favourites and hands out translations of posts, comments, news and board
 * intros. `turn` returns the new state of a like or favourite, and the count on the post moves
 * with it. One translation route makes translations and keeps those of posts and comments on the
 * item itself; the other only reads what is kept there.
 */
import { translate } from '../../data/common/dictionary'
import { boards, introOf } from '../../data/forum/boards'
import { comments } from '../../data/forum/comments'
import { postOf } from '../../data/forum/posts'
import { missingComment, missingPost } from '../../data/forum/refusals'
import { turn } from '../../data/forum/relations'
import { newsTranslation, requireNews } from '../../data/home/news'
import { notify } from '../../data/notice/notices'
import { number, Refusal, routes, signedIn, text } from '../../routes'

export default routes({
  'POST /bbs/post/like': signedIn(({ world, user, body }) => {
    const post = postOf(world, body.post_id)
    if (!post) throw new Refusal(missingPost)
    const on = turn(world, 'likes', user.id, post.id)
    // The count is a number of its own beside the stored likes, so both have to change together.
    post.likes += on ? 1 : -1
    // Taking a like back sends no notice.
    if (on) notify(world, { modules: 'bbs_post_like', to: post.userId, from: user.id, postId: post.id })
    return { is_like: on ? 1 : 0, likes: post.likes }
  }),

  'POST /favorite/toggle': signedIn(({ world, user, body }) => {
    // Any other kind of target ends up as a missing post.
    const post = text(body.target_type) === 'post' ? postOf(world, body.target_id) : undefined
    if (!post) throw new Refusal(missingPost)
    const on = turn(world, 'favorites', user.id, post.id)
    post.favorites += on ? 1 : -1
    return { favorite: on ? 1 : 0 }
  }),

  'POST /bbs/common/cachedTranslations': ({ world, body, lang }) => {
    const ids = Array.isArray(body.ids) ? body.ids : []
    // Without a language in the request, the language of the call is used.
    const target = text(body.lang) || lang
    // Comments keep only a text per language, so it is given an empty title to take the same shape
    // as a post's translation.
    const ofComment = (id: unknown) => {
      const content = comments(world).find((comment) => comment.id === number(id))?.translations?.[target]
      return content && { title: '', content }
    }
    const held = ids.map((id) => [
      id,
      text(body.type) === 'comment' ? ofComment(id) : postOf(world, id)?.translations[target],
    ])
    // Ids without a stored translation are left out, and nothing is translated here.
    return { translations: Object.fromEntries(held.filter(([, translation]) => translation)) }
  },

  'POST /bbs/common/translation': ({ world, body, lang }) => {
    const target = text(body.lang) || lang
    if (text(body.type) === 'news') return newsTranslation(requireNews(world, body.id), target)
    // The intro is translated on each call and not kept. An unknown board gives an empty text
    // where a missing comment or post is refused.
    if (text(body.type) === 'category') {
      const board = boards.find(({ id }) => id === number(body.id))
      return { intro: board ? translate(introOf(world, board), target) : '' }
    }
    if (text(body.type) === 'comment') {
      const comment = comments(world).find(({ id }) => id === number(body.id))
      if (!comment) throw new Refusal(missingComment)
      // The stored translations are spread last and win over the new one, so a language already
      // there keeps its text.
      comment.translations = { [target]: translate(comment.content, target), ...comment.translations }
      return { title: '', content: comment.translations[target] }
    }
    const post = postOf(world, body.id)
    if (!post) throw new Refusal(missingPost)
    // Same order as for comments: an existing `en-US` entry stays, and a missing one is added
    // beside the others.
    post.translations = {
      [target]: { title: translate(post.title, target), content: translate(post.content, target) },
      ...post.translations,
    }
    return post.translations[target]
  },
})
