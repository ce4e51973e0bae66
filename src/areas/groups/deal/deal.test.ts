import { expect, test } from 'vitest'
import { nextTick, shallowRef } from 'vue'
import { useGroupChoice } from '@/areas/groups/screens/goods/useGroupChoice'
import { readGoodsDetail } from '@/areas/mall/goods/goodsDetail'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'
import { extractGroupPointsConfig } from '@/areas/order/checkout/pointsConfig'
import { dealUnitPrice } from './dealPrice'
import { readDealGroups, readDealTerms } from './groupDeal'
import { resolveSharedGroupEntry } from './invitation'
import { resolveGroupPurchaseMode } from './purchaseMode'

const open = { id: 8, group_no: 'T8', user_id: 5, is_ladder: 1, ladder_id: 2 }

test.each([
  ['group', undefined, 2680, 2190],
  ['group', 85, 2680, 1862],
  ['group', 0, 2680, 2190],
  ['alone', 85, 2680, 2680],
  ['alone', undefined, 0, 2190],
] as const)(
  'bought as %s at %s %%, with %i as the price alone, a piece costs %i',
  (mode, discount, marketPrice, price) => {
    expect(dealUnitPrice({ price: 2190, marketPrice }, mode, discount === undefined ? undefined : { discount })).toBe(
      price,
    )
  },
)

test('only a deal that allows it is bought alone', () => {
  expect([1, '1', 0, 2].map((flag) => resolveGroupPurchaseMode('addToCart', flag))).toEqual([
    'alone',
    'alone',
    'group',
    'group',
  ])
})

test('only the number 0 means no purchase limit', () => {
  expect([0, undefined, '0', 2].map((purchase_limit) => readDealTerms({ purchase_limit }).hasPurchaseLimit)).toEqual([
    false,
    false,
    true,
    true,
  ])
})

// biome-ignore format: a table
test.each<[string, reference: string, groups: object, user: object | undefined, active: boolean, prompts: boolean]>([
  ['a guest, by id', '8', {}, undefined, true, true],
  ['a stranger, by number', ' T8 ', {}, { isLogin: 1, id: 6 }, true, true],
  ['the leader', '8', {}, { isLogin: true, id: '5' }, true, false],
  ['the leader, signed out', '8', {}, { isLogin: false, id: 5 }, true, true],
  ['a member', '8', { choiceList: { ...open, has_joined: '1' } }, { isLogin: true, id: 6 }, true, false],
  ['a closed group', '8', { type: 1 }, undefined, false, false],
  ['another group', '9', {}, undefined, false, false],
  ['no group', '0', { choiceList: { id: 0 } }, undefined, false, false],
])('invitation: %s', (_, sharedGroupId, changes, user, active, shouldPrompt) => {
  const groups = readDealGroups({ type: '2', choiceList: open, ...changes })
  expect(resolveSharedGroupEntry({ sharedGroupId, groups, user })).toMatchObject({ active, shouldPrompt })
})

function ladderDeal(groups = {}) {
  const row = {
    is_ladder: 1,
    sku: [1000, 1500].map((price, i) => ({ id: i + 1, price, market_price: price + 300 })),
    groups: { list: [open], ladder: [90, 70].map((discount, i) => ({ id: i + 1, discount })), ...groups },
  }
  return { ...readGoodsDetail(row, 'groups'), ...readDealTerms(row) }
}

test('a joined group’s tier decides price and coupons, for as long as the group is open', async () => {
  const deal = shallowRef(ladderDeal())
  const sku = shallowRef<GoodsSku>()
  const terms = useGroupChoice(
    () => deal.value,
    () => sku.value,
  )
  const after = async (change: () => unknown) => {
    change()
    await nextTick()
    return [terms.shownPrice, terms.couponPrice, terms.ladderId]
  }
  expect(await after(() => terms.setMode('alone'))).toEqual(['1300-1800', undefined, ''])
  expect(await after(() => Object.assign(sku, { value: deal.value.skus[1] }))).toEqual(['1800', 1800, ''])
  terms.setMode('group')
  expect(await after(() => terms.ladderClick(terms.tiers[0]))).toEqual([1350, 1350, '1'])
  expect(await after(() => deal.value.groups?.list.map(terms.join))).toEqual([1050, 1050, '2'])
  expect(await after(() => terms.ladderClick(terms.tiers[0]))).toEqual([1050, 1050, '2'])

  deal.value = ladderDeal({ type: 2, choiceList: open })
  expect(terms.group?.id).toBe('8')
  deal.value = ladderDeal({ type: 1 })
  expect([terms.group, terms.ladderId]).toEqual([undefined, ''])
})

test.each([
  [{ userinfo: { score: 900 } }, { balance: 0, maxLimit: 0, rate: 100, used: 0 }],
  [{ orderData: { lists: [{ score: 200 }, { score: 500 }] } }, { balance: 500 }],
  [
    { use_score: 300, max_score: 100 },
    { balance: 300, maxLimit: 300, used: 300 },
  ],
])('the points of a deal’s quote %j', (quote, settings) => {
  expect(extractGroupPointsConfig(quote)).toMatchObject(settings)
})
