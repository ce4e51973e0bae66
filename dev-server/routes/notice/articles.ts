import { missingArticle } from '../../data/common/refusals'
import { readArticles, systemArticles } from '../../data/notice/systemArticles'
import { helpArticles } from '../../data/user/helpArticles'
import { number, page, Refusal, routes } from '../../routes'

export default routes({
  'POST /kobanest/article/getList': ({ world, user, body }) => {
    const paging = { limit: 15, ...body }
    if (body.type === 'help') return page(helpArticles, paging)
    const rows = systemArticles(world).map(({ content, ...article }) => ({
      ...article,
      description: content.split('\n')[0],
      is_read: !user || readArticles(world, user.id).has(article.id) ? 1 : 0,
    }))
    return page(body.type === 'sys' ? rows : [], paging)
  },

  'GET /kobanest/article/details': ({ world, user, body }) => {
    const article = [...helpArticles, ...systemArticles(world)].find(({ id }) => id === number(body.id))
    if (!article) throw new Refusal(missingArticle)
    if (user) readArticles(world, user.id).add(article.id)
    return article
  },
})
