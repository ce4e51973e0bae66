import { afterEach, expect, it } from 'vitest'
import { currentDialog, dismissDialog, showActionSheet, showDialog } from './dialogs'

const texts = { title: '', text: '', confirm: 'OK' }

afterEach(() => {
  while (currentDialog()) currentDialog()?.settle(0 as never)
})

it('asks one thing at a time; a second tap on a closing dialog answers nobody', async () => {
  const first = showDialog({ ...texts, cancel: 'No' })
  const second = showDialog({ ...texts, cancel: 'No' })
  const tapped = currentDialog()
  tapped?.settle('cancelled' as never)
  tapped?.settle('cancelled' as never)
  dismissDialog()
  expect([await first, await second]).toEqual(['cancelled', 'dismissed'])
})

it('dismisses only what has another way out', async () => {
  const sheet = showActionSheet({ actions: [{ name: 'A' }] })
  dismissDialog()
  expect(await sheet).toBe(-1)
  void showDialog(texts)
  dismissDialog()
  expect(currentDialog()).toBeDefined()
})
