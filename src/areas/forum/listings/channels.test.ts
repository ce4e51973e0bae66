import { describe, expect, it } from 'vitest'
import { buildChannelRoute } from '@/links/discover'
import { findChannelForCategory, getChannelByCode, resolveDiscoverPostChannel } from './channels'

describe('a board that is a channel', () => {
  it.each([
    [{ code: ' CARS ' }, 'cars'],
    [{ name: '不動産賃貸・売買' }, 'housing'],
    [{ code: 'jobs', name: '助け合い' }, 'jobs'],
    [{ name: 'Jobs', title: '助け合い' }, 'jobs'],
    [{ name: '中古車' }, undefined],
    [{ name: '助け合い広場' }, undefined],
    [null, undefined],
  ])('%o is %s', (board, code) => expect(findChannelForCategory(board)?.code).toBe(code))

  it.each([
    [{ category: { code: 'housing' } }, 'housing'],
    [{ category_code: 'housing' }, 'housing'],
    [{ category: 7, category_name: '互助' }, 'tasukeai'],
    ['cars', undefined],
  ])('the post %o is on %s', (post, code) => expect(resolveDiscoverPostChannel(post)?.code).toBe(code))

  it('is second-hand when a link names none', () => expect(getChannelByCode('CARS').code).toBe('second'))

  it('leads to its page, narrowed where asked', () =>
    expect(buildChannelRoute('housing', { intent: 'offer', subcategory: '' })).toBe(
      '/pages/discover/channel?channel=housing&intent=offer',
    ))
})
