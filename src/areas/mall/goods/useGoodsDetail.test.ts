import { expect, test } from 'vitest'
import { effectScope } from 'vue'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { useGoodsDetail } from './useGoodsDetail'

test('a reload keeps the fields that it lacks, but no former original', async () => {
  let data: object = { id: 1, title: 'Cup', sales: 7, translation_original: { title: '湯のみ' } }
  fakeNetwork(() => ({ code: 1, data }))
  const record = effectScope().run(() =>
    useGoodsDetail(
      'goods',
      () => ({ id: '1' }),
      () => ({}),
    ),
  )
  await record?.load()
  expect(record?.data?.original).toBeDefined()
  data = { title: '湯のみ' }
  await record?.load()
  expect(record?.data).toMatchObject({ id: '1', title: '湯のみ', sales: 7, original: undefined })
})
