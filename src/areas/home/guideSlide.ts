import { recordOf, textOf } from '@/lib/fields'

interface GuideSlide {
  title: string
  subtitle: string
  color: string
  picture: string
}

/** Title, subtitle and colour of a slide share the advert's link field. */
export function guideSlide(advert: unknown): GuideSlide {
  const { url, media } = recordOf(advert)
  const [title = '', subtitle = '', color = ''] = textOf(url).split('/')
  return { title, subtitle, color, picture: textOf(media) }
}
