/*
 * Loads what the theme screen shows in a single request: the user's account number, avatar and
 * nickname, the theme in use and the themes to choose from. The reply passes through `withData`,
 * which hands it to a callback that reads each field with the helpers from `fields`. `readTheme`
 * serves both the current theme and the list, so the two have the same shape and the same fallback
 * colour.
 */
import { post } from '@/app/http/request'
import { payloadOf, withData } from '@/app/http/results'
import { type Id, idOf, isRecord, listOf, recordOf, textOf } from '@/lib/fields'

/**
 * Used wherever the server gives a theme no colour, so a theme can be painted without a further
 * check.
 */
export const DEFAULT_THEME_COLOR = '#e9dacd'

/**
 * A theme after reading, with every field filled by a helper rather than taken raw from the
 * server.
 */
export interface Theme {
  id: Id
  name: string
  image: string
  /**
   * Not empty when it comes from `readTheme`, which puts the default in place of an empty text.
   */
  color: string
}

/**
 * Accepts an unknown value, because nothing about the server's reply is guaranteed by the types.
 */
function readTheme(item: unknown): Theme {
  const { id, name, image, color } = recordOf(item)
  // `||` rather than `??` matters here: an empty string is not nullish, so `??` would let it
  // through as the colour.
  return { id: idOf(id), name: textOf(name), image: textOf(image), color: textOf(color) || DEFAULT_THEME_COLOR }
}

/**
 * The request carries no body. Callers receive whatever `withData` makes of the reply, with the
 * object built below as its data.
 */
export const fetchThemes = async () =>
  withData(await post('/kobanest/find/user/getTheme', undefined, { quiet: true }), (data, body) => {
    const payload = payloadOf(data, body)
    // Avatar and nickname sit in a nested `user` record, while the account number lies beside it
    // on the payload itself.
    const { avatar, nickname } = recordOf(payload.user)
    // The current theme has no record of its own: its id, name, image and colour are top-level
    // fields of the payload, next to `user` and `list`, which is why the whole payload goes to
    // `readTheme`. List entries that are not records are filtered out first, so they do not turn
    // up as themes made of fallback values.
    return {
      accountNo: textOf(payload.user_no),
      avatar: textOf(avatar),
      nickname: textOf(nickname),
      current: readTheme(payload),
      list: listOf(payload.list).filter(isRecord).map(readTheme),
    }
  })
