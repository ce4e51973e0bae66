/*
 * Turns the response for a custom page into a record that can be rendered, or into the text that
 * explains its absence. `customPageId` finds the id for the request, and `pageOrReason` judges the
 * result and passes usable data to `readCustomPage`.
 */
import { pickResponseMessage } from '@/app/http/apiError'
import type { Result } from '@/app/http/results'
import { type PageBuilderBlock, readBlock } from '@/areas/mall/blocks/block'
import { backgroundImage, cssValue, type Style } from '@/areas/mall/blocks/looks'
import texts from '@/areas/mall/texts/customPage'
import { useText } from '@/i18n/useText'
import { type Id, idOf, isRecord, recordOf, textOf } from '@/lib/fields'
import { getParam, safeDecodeURIComponent } from '@/lib/query'

/**
 * `barStyle` carries the text colour as `--ink`, next to the bar's background.
 */
export interface CustomPageRecord {
  title: string
  shareTitle: string
  barStyle: Style
  hasDarkBar: boolean
  pageStyle: Style
  blocks: PageBuilderBlock[]
}

const t = useText(texts)

/** A scanned code brings the id in its `scene`, which wins. */
export const customPageId = (query: Record<string, string>): Id =>
  idOf('scene' in query ? getParam(safeDecodeURIComponent(query.scene)).id : query.id)

function readCustomPage(page: unknown, item: unknown[]): CustomPageRecord {
  const params = recordOf(recordOf(page).params)
  const style = recordOf(recordOf(page).style)
  // Only this exact text counts as a dark bar; any other value, or none, gives dark ink.
  const hasDarkBar = style.navigationBarTextStyle === '#ffffff'
  return {
    title: textOf(params.navigationBarTitleText),
    shareTitle: textOf(params.share_title),
    hasDarkBar,
    barStyle: {
      '--ink': hasDarkBar ? '#ffffff' : '#333333',
      backgroundColor: cssValue(style.navigationBarBackgroundColor),
      backgroundImage: backgroundImage(style.navigationBackgroundImage, 414, 0),
    },
    pageStyle: {
      backgroundColor: cssValue(style.pageBackgroundColor),
      backgroundImage: backgroundImage(style.pageBackgroundImage, 0, 50),
    },
    blocks: item.map(readBlock),
  }
}

/** The page, or the reason why there is none. */
export function pageOrReason(result: Result<unknown>): CustomPageRecord | string {
  if (result.ok && isRecord(result.data)) {
    const { page, item } = result.data
    // Both parts are required, but an empty `item` list is valid and gives a page without blocks.
    return page && Array.isArray(item) ? readCustomPage(page, item) : t('invalidData')
  }
  if (!result.ok && result.why === 'unreachable') return t('networkError')
  // The server's own message wins. Without one, an HTTP status of 200 means that the page is
  // unavailable, and another status, such as 502, that the trouble is temporary.
  return (
    pickResponseMessage(result.body) || t(result.ok || result.status === 200 ? 'unavailable' : 'temporarilyUnavailable')
  )
}
