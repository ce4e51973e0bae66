import { advertArticles } from '../../data/ads/articles'
import { number, Refusal, routes, type Words } from '../../routes'

export default routes({
  'GET /kobanest/article/adDetails': ({ body, lang }) => {
    const article = advertArticles.find(({ id }) => id === number(body.id))
    if (!article)
      throw new Refusal({ 'ja-JP': '記事が見つかりません', 'en-US': 'No such article', 'zh-CN': '文章不存在' })
    const words = (words: Words) => words[lang] ?? words['en-US']
    return { id: article.id, title: words(article.title), content: words(article.content) }
  },
})
