/*
 * Turns ambassador data into list items, one kind for the ranking and one for the people a member
 * has invited. Both take plain fields and hand back a finished element, and both get their picture
 * from the same helper, which shows an initial until there is a usable image. Optional parts
 * become empty values among an element's children.
 */
import { element } from '@/areas/campaign/webPage/elements'
import { isForumAvatarPlaceholder, resolveForumAvatarInitial } from '@/lib/avatar'
import type { InviteePage, Ranking } from './api'
import { formatNumber, t } from './language'

function avatarOf(url: string, label: string): HTMLElement {
  const initial = resolveForumAvatarInitial(label)
  const avatar = element('span', 'k-avatar', initial)
  avatar.setAttribute('aria-hidden', 'true')
  if (isForumAvatarPlaceholder(url, import.meta.env.VITE_AVATAR_GENERATOR_HOST)) return avatar
  const image = Object.assign(element('img', ''), { alt: '', loading: 'lazy', referrerPolicy: 'no-referrer', src: url })
  // An image that fails to load gives way to the initial again, so the circle doesn't stay empty.
  image.addEventListener('error', () => avatar.replaceChildren(initial))
  avatar.replaceChildren(image)
  return avatar
}

export function rankingRow({ rank, name, avatar, inviteCount, rewardScore }: Ranking['entries'][number]): HTMLElement {
  const shownName = name || t('memberName')
  const reward = rewardScore > 0 ? element('small', 'note', `${t('reward')} ${formatNumber(rewardScore)}\u00a0pt`) : ''
  return element(
    'li',
    `row place-${rank}`,
    element('span', 'rank', String(rank)),
    avatarOf(avatar, shownName),
    element('span', 'row-main', element('b', 'k-two', shownName), reward),
    element(
      'span',
      'count',
      element('b', 'k-num', formatNumber(inviteCount)),
      element('small', 'note', t('validUnit')),
    ),
  )
}

export function inviteeRow({ avatar, label, maskedEmail, invitedAt }: InviteePage['items'][number]): HTMLElement {
  const since = invitedAt && element('small', 'note', t('invitedAt') + invitedAt)
  const main = element('span', 'row-main', maskedEmail || t('emailUnavailable'), since)
  return element('li', 'row', avatarOf(avatar, label), main)
}
