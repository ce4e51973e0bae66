import { isKnownText, translate } from '../../data/common/dictionary'
import { Refusal, routes, text } from '../../routes'

export default routes({
  // With `cache_only` the server gives what somebody has had translated before, and nothing new.
  'POST /common/translation': ({ body, lang }) => {
    if (!Array.isArray(body.texts)) throw new Refusal('缺少翻译内容')
    const target = text(body.lang) || lang
    return {
      translations: body.texts
        .map(text)
        .map((one) => (body.cache_only && !isKnownText(one) ? '' : translate(one, target))),
    }
  },
})
