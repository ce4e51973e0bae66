import { flushPromises, mount } from '@vue/test-utils'
import { expect, it, vi } from 'vitest'
import { currentDialog } from '@/platform/dialogs'
import { fakeShell } from '../../../../tests/fakeShell'
import QuelShare from './QuelShare.vue'
import { buildShareRequest, posterCodePaths, type SharedPage, sharedPageLink } from './sharedPage'
import { titleLines } from './titleLines'

const shared: SharedPage = {
  page: 'pages/x',
  scene: { i: 5, gr: 9, u: 7 },
  title: 'Tea',
  text: '',
  image: '',
  price: '',
  marketPrice: '',
}

it('spells out the group in a link, and the id in a code', () => {
  expect(sharedPageLink(shared, 'https://a.example/#/')).toBe('https://a.example/#/pages/x?i=5&groups_id=9&u=7')
  expect(decodeURIComponent(posterCodePaths(shared, { poster_qrcode: '2' }, 75)[0])).toBe(
    '/kobanest/common/qrcode?width=75&page=pages/x?id=5&gr=9&u=7',
  )
})

it.each([
  ['0', ['qrcode', 'mpQrcode']],
  ['2', ['qrcode']],
  ['3', ['mpQrcode']],
])('the setting "%s" draws %j', (poster_qrcode, codes) =>
  expect(posterCodePaths(shared, { poster_qrcode }, 75).map((path) => /(\w+)\?/.exec(path)?.[1])).toEqual(codes),
)

it.each([
  ['abcde', ['abcde']],
  ['abcdefghij', ['abcde', 'fghij']],
  ['abcdefghijk', ['abcde', 'fgh...']],
  ['abcdकि', ['abcd', 'कि']],
])('breaks the title %s', (title, lines) => expect(titleLines(title, (line) => line.length <= 5)).toEqual(lines))

it.each([
  ['weixin', 1, { summary: 'Details' }],
  ['qq', 1, { summary: 'Details', title: 'Tea', href: 'link' }],
  [
    'weixin',
    5,
    { imageUrl: 'logo', title: 'Tea', miniProgram: { id: 'mp', path: 'pages/x', webUrl: 'link', type: 0 } },
  ],
  ['weixin', 9, {}],
])('sends %s a share of type %i', (provider, type, fields) => {
  const settings = { poster_details: 'Details', logo: 'logo', mp_weixin_id: 'mp' }
  const request = buildShareRequest(shared, { provider, type }, { link: 'link', settings, thumbnail: String })
  expect(request).toEqual({ provider, scene: 'session', type, ...fields })
})

function dismissMessage(): string | undefined {
  const open = currentDialog()
  if (open?.kind !== 'dialog') return undefined
  open.settle('dismissed')
  return open.request.text
}

it('offers the networks of the shell, and sends only what has a picture', async () => {
  const calls = fakeShell(
    { os: 'android' },
    { 'share.getProviders': () => ['qq', 'other', 'weixin'], 'share.send': vi.fn() },
  )
  const panel = mount(QuelShare, { props: { page: 'pages/x', shareTitle: 'Tea', nativeShareEnabled: true } })
  await flushPromises()
  const entries = panel.findAll('.entries button')
  expect(entries.map((entry) => entry.text())).toEqual(['WeChat', 'Moments', 'QQ', 'Poster', 'Copy link'])

  await entries[1].trigger('click')
  expect(dismissMessage()).toBe('There is no picture to share')
  await panel.setProps({ image: '/tea.png' })
  await entries[1].trigger('click')
  await flushPromises()
  expect(calls.slice(1)).toMatchObject([
    { operation: 'share.send', argument: { provider: 'weixin', scene: 'timeline' } },
  ])
  expect(dismissMessage()).toBe('Shared')
  expect(panel.emitted('close')).toHaveLength(1)
  panel.unmount()
})
