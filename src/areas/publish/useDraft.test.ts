import { expect, test, vi } from 'vitest'
import { effectScope, nextTick, reactive } from 'vue'
import { currentDialog } from '@/platform/dialogs'
import type { ComposeMediaState } from './media/useComposeMedia'
import { useDraft } from './useDraft'

const KEY = 'draft'

/** A compose page in a tab of its own. */
function openTab(unsentCount = 0) {
  const form = reactive({ title: '' })
  const media = { unsentCount } as ComposeMediaState
  const scope = effectScope()
  const draft = scope.run(() => useDraft(KEY, media)) as ReturnType<typeof useDraft>
  Object.assign(form, draft.restored)
  scope.run(() => draft.keep(() => ({ title: form.title })))
  return {
    draft,
    close: () => scope.stop(),
    async type(title: string) {
      form.title = title
      await nextTick()
    },
  }
}
const storedTitle = () => JSON.parse(localStorage.getItem(KEY) ?? '{}').title

test('a tab discards only what it has written itself', async () => {
  const [first, second] = [openTab(), openTab()]
  await first.type('First')
  second.draft.clear()
  expect(storedTitle()).toBe('First')

  const third = openTab()
  await third.type('First and third')
  third.draft.clear()
  expect(storedTitle()).toBeUndefined()
  dispatchEvent(new StorageEvent('storage', { key: KEY, storageArea: localStorage }))
  expect(storedTitle()).toBe('First')
  first.draft.clear()
  expect(storedTitle()).toBeUndefined()
})

test('says once how many files were still on their way', () => {
  openTab(6).close()
  openTab().close()
  expect(currentDialog()).toMatchObject({ request: { text: expect.stringContaining('6 files') } })
  currentDialog()?.settle(0 as never)
  openTab().close()
  expect(currentDialog()).toBeUndefined()
})

test('knows when the phone has no room', async () => {
  const tab = openTab()
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError')
  })
  await tab.type('Long')
  expect(tab.draft.save()).toBe(false)
  full.mockRestore()
  expect(tab.draft.save()).toBe(true)
})

test('asks once whether a post is out that was on its way when its page went', () => {
  const isAsked = () => {
    openTab().close()
    const dialog = currentDialog()
    dialog?.settle(0 as never)
    return !!dialog
  }
  openTab().draft.onItsWay.write(true)
  expect([isAsked(), isAsked()]).toEqual([true, false])

  const tab = openTab()
  tab.draft.onItsWay.write(true)
  tab.draft.clear()
  expect(isAsked()).toBe(false)
})
