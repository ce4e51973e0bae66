import { beforeEach, expect, it } from 'vitest'
import { hideToast } from '@/app/toast'
import { currentDialog } from '@/platform/dialogs'
import { restoreSession } from '@/session/session'
import { type FakeCall, type FakeResponse, fakeNetwork } from '../../tests/fakeNetwork'
import { useCommonStore } from './common'

const settings = {
  appConfig: { domain: 'x' },
  appStyle: null,
  modulesData: { homeModules: { item: [{ style: { width: '10px' } }] } },
}
let up = true
let calls: FakeCall[]

beforeEach(() => {
  hideToast()
  up = true
  calls = fakeNetwork(({ path }) => {
    if (!up) return undefined
    const data = path.endsWith('/init')
      ? settings
      : { syspopup: 'Closed on Monday', data: { pageAdverts: [1], firstAdverts: 'none' } }
    return { code: 1, data } as FakeResponse
  })
})
const asked = () => calls.map(({ path }) => path.split('/').pop())

it('restores the session first, then loads settings and adverts once', async () => {
  const common = useCommonStore()
  const start = common.init(restoreSession)
  await common.loadSettings()
  expect(asked()).toEqual(['check'])
  await start
  await common.loadSettings()
  expect(asked()).toEqual(['check', 'adverts', 'init'])
  expect(calls[2].body.version).toMatch(/^\d+\.\d+/)
  expect(common).toMatchObject({
    appConfig: { domain: 'x' },
    appStyle: {},
    adData: { pageAdverts: [1], firstAdverts: [], otherAdverts: [] },
  })
  expect(common.modulesData).toMatchObject({ homeModules: { item: [{ style: { width: '20rpx' } }] } })
  expect(currentDialog()?.request).toMatchObject({ text: 'Closed on Monday' })
  currentDialog()?.settle(0 as never)
})

it('asks for them again after a start without a connection', async () => {
  const common = useCommonStore()
  up = false
  await common.init(restoreSession)
  await common.loadSettings()
  up = true
  await common.loadSettings()
  expect(common.appConfig).toEqual({ domain: 'x' })
  currentDialog()?.settle(0 as never)
})
