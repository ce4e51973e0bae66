import { FORUM_MEDIA_LIMIT } from '@/areas/forum/posts/forumMedia'
import texts from '@/areas/forum/texts/video'
import { findText, interpolateI18nText } from '@/i18n/catalog'

type VideoTextKey = keyof NonNullable<typeof texts.entries>

/** The native picker names its reasons by these keys too; one that we don't know shows as it is. */
export const forumVideoCopy = (key: VideoTextKey | (string & {})): string =>
  interpolateI18nText(findText(`${texts.section}.${key}`) ?? key, { count: FORUM_MEDIA_LIMIT })

export const forumVideoTileCopy = (status: string): string =>
  forumVideoCopy(status === 'ready' ? 'tileReady' : 'tileUploaded')
