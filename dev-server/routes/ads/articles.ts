/*
 * Looks up one advert article by its numeric id, picks the caller's language and refuses an id
 * that no article has.
 */
import { advertArticles } from '../../data/ads/articles'
import { missingArticle } from '../../data/common/refusals'
import { number, Refusal, routes, type Words } from '../../routes'

export default routes({
  'GET /kobanest/article/adDetails': ({ body, lang }) => {
    const article = advertArticles.find(({ id }) => id === number(body.id))
    if (!article) throw new Refusal(missingArticle)
    // Title and content fall back to American English separately.
    const words = (words: Words) => words[lang] ?? words['en-US']
    return { id: article.id, title: words(article.title), content: words(article.content) }
  },
})
