import { describe, expect, it } from 'vitest'
import { convertHomeModules } from './homeModules'
import { assignKnownKeys, assignUser, createStatisticsInitialState, createUserInitialState, NO_GENDER } from './records'
import { readUserPayload } from './userPayload'

describe('a record', () => {
  it('takes what it knows, in its own kinds, and shares nothing', () => {
    const boards = [{ id: 1 }]
    const user = assignKnownKeys(createUserInitialState(), {
      id: '5',
      group_id: null,
      nickname: null,
      email: { a: 1 },
      mobile: 901234,
      has_moderator_scope: 1,
      managed_categories: boards,
      moderator_categories: null,
      unknown: 1,
    })
    boards[0].id = 2
    expect(user).toEqual({
      ...createUserInitialState(),
      id: 5,
      group_id: 0,
      mobile: '901234',
      has_moderator_scope: true,
      managed_categories: [{ id: 1 }],
    })
  })

  it('keeps a section when something else comes', () => {
    const counters = createStatisticsInitialState()
    expect(assignKnownKeys(counters, { order: '', logistics: 3 })).toEqual(createStatisticsInitialState())
  })
})

it.each([
  [
    'other names of the region',
    { provinceId: 13, region: '', region_text: ' 東京 ' },
    { province_id: 13, region: '東京' },
  ],
  ['a group in the raw record', { group_id: 0, raw: { group_id: '3' } }, { group_id: 3 }],
  ['no gender for a private one', { gender: null }, { gender: NO_GENDER }],
  ['nothing of what is absent', { nickname: 'Linh' }, { region: 'Osaka', group_id: 2, gender: 0 }],
])('takes %s for the user', (_, source, expected) => {
  const user = { ...createUserInitialState(), region: 'Osaka', group_id: 2, gender: 0 }
  expect(assignUser(user, source)).toMatchObject(expected)
})

it('leaves pushes on unless the user has switched them off', () => {
  const pushes = (source: object) => assignUser(createUserInitialState(), source).pushs
  expect([{ pushs: 0 }, { pushs: null }, {}, { pushs: false }].map(pushes)).toEqual([true, true, true, false])
})

describe('a user payload', () => {
  const at = (payload: object) => readUserPayload(payload, 1000)

  it.each([
    ['the token beside the user', { userinfo: { id: 1 }, access_token: 't' }, { id: 1, token: 't' }],
    ['its own token first', { userinfo: { token: 'own' }, token: 't' }, { token: 'own' }],
    ['an expiry from the lifetime', { expires_in: '600' }, { expires_in: 600, expiretime: 1600 }],
    ['a given expiry', { expires_in: 600, expiretime: 1200 }, { expires_in: 600, expiretime: 1200 }],
    [
      'the refresh pair beside the user',
      { userinfo: { account_refresh_token: 'old' }, account_refresh_token: ' new ', account_refresh_expires_at: '9' },
      { account_refresh_token: 'new', account_refresh_expires_at: 9 },
    ],
    ['a partial change as it is', { avatar: 'a.png' }, { avatar: 'a.png' }],
    ['nothing from nothing', [], {}],
  ])('gives %s', (_, payload, user) => {
    expect(at(payload)).toMatchObject(user)
    expect(Object.hasOwn(at(payload), 'expiretime')).toBe(Object.hasOwn(user, 'expiretime'))
  })
})

it('turns the design px of custom pages into units of the window, once in a value', () => {
  const convert = (value: unknown) => {
    const modules = { homeModules: { item: [{ type: 'banner', style: { value }, params: null }] } }
    return (convertHomeModules(modules) as typeof modules).homeModules.item[0].style.value
  }
  const list = [{ image: '12px.png' }]
  expect(['12px', '0.5px', '10px 20px', 5, 0, '', 'red', list].map(convert)).toEqual([
    '24rpx',
    '1rpx',
    '20rpx 20px',
    '5',
    0,
    '',
    'red',
    list,
  ])
  expect(convertHomeModules({ homeModules: null })).toEqual({ homeModules: null })
})
