import { expect, test, vi } from 'vitest'
import type { DialogResult } from '@/platform/dialogs'
import { useUserStore } from '@/stores/user'
import { type FakeResponse, fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import { readAddress } from './addressRecord'
import { useAddressEditor } from './useAddressEditor'

const saved = {
  id: 7,
  name: 'Linh',
  mobile: '09011112222',
  default: '1',
  postcode: '8500057',
  country: '日本',
  province: '長崎県',
  city: '長崎市',
  citycode: '42',
  district: '大黒町',
  adcode: '421',
  formatted_address: '長崎県長崎市大黒町',
  address: '3-1',
  address_name: 'Station',
  address_full: '502',
  location: 'L',
  createtime: 5,
}
const areas: Record<string, object[]> = {
  0: [{ id: 13, name: '東京都' }],
  13: [{ id: 131, name: '新宿区' }],
  131: [
    { id: 1311, name: '百人町' },
    { id: 1312, name: '大久保' },
  ],
}

async function openEditor(answerZip: () => Promise<FakeResponse> | FakeResponse) {
  const calls = fakeNetwork(({ path, body }) => {
    if (path.endsWith('areaByZip')) return answerZip()
    if (path.endsWith('common/area')) return { code: 1, data: areas[String(body.pid)] }
    return { code: 1, data: {} }
  })
  useUserStore().$patch({ id: 1, token: 'T', isLogin: true })
  let editor!: ReturnType<typeof useAddressEditor>
  await mountInPage({
    setup() {
      editor = useAddressEditor(readAddress(saved))
      return () => null
    },
  })
  return { editor, sent: () => calls.filter(({ path }) => path.endsWith('address/address')).map(({ body }) => body) }
}

test('a save asks before it sends the region of a new postal code, with every field', async () => {
  let found = (_: FakeResponse) => {}
  const { editor, sent } = await openEditor(() => new Promise((done) => (found = done)))
  const { values } = editor.form
  Object.assign(values, { name: 'Sunita ', mobile: '090-1111-2222', addressFull: 'B1' })
  const save = async (zipcode: string, town_id: number, reply: DialogResult) => {
    values.zipcode = zipcode
    const saving = editor.confirm()
    await vi.waitFor(() => expect(editor.zip.busy).toBe(true))
    expect([sent(), editor.saving.value, question()]).toEqual([[], true, undefined])
    found({ code: 1, data: { prefecture_id: 13, city_id: 131, town_id } })
    await vi.waitFor(() => expect(question()?.text).toContain(editor.record.value.formattedAddress))
    answer(reply)
    await saving
  }
  await save('1690072', 1312, 'cancelled')
  expect([sent(), values.zipcode, values.name]).toEqual([[], '1690072', 'Sunita '])
  await save(' 1690073 ', 1311, 'confirmed')
  const region = {
    province: '東京都',
    city: '新宿区',
    citycode: '131',
    district: '百人町',
    adcode: '1311',
    formatted_address: '東京都新宿区百人町',
    location: '',
  }
  const data = { ...saved, ...region, name: 'Sunita', postcode: '1690073', address_full: 'B1' }
  expect(sent()).toEqual([{ type: 'edit', data, sms_code: '' }])
})

test('an unknown postal code is told once, and then saved with the region at hand', async () => {
  const { editor, sent } = await openEditor(() => ({ code: 1, data: {} }))
  editor.form.values.zipcode = '9999999'
  await editor.confirm()
  expect([sent(), editor.zip.error]).toEqual([[], expect.stringContaining('postal')])
  await editor.confirm()
  expect(sent()).toMatchObject([{ data: { postcode: '9999999', city: '長崎市' } }])
})

test('a region that was picked by hand stands against the postal code', async () => {
  const { editor, sent } = await openEditor(() => ({ code: 1, data: {} }))
  editor.form.values.zipcode = '1690073'
  const { members } = readAddress({ ...saved, city: '北区' })
  editor.successSelectAddress(members as unknown as Parameters<typeof editor.successSelectAddress>[0])
  await editor.confirm()
  expect(sent()).toMatchObject([{ data: { postcode: '1690073', city: '北区' } }])
})
