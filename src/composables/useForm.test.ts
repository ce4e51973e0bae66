import { expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { currentLang } from '@/i18n/catalog'
import { useForm } from './useForm'

test('a message stays until its field is right, in the language of the reader; work runs once', async () => {
  currentLang.value = 'en-US'
  const missing = () => (currentLang.value === 'en-US' ? 'Missing' : 'Thiếu')
  const { values, errors, state, submit } = useForm(
    { name: '', note: 'x' },
    { name: (name) => (name ? '' : missing()) },
  )
  const work = vi.fn(async () => {})
  await submit(work)
  expect([errors.name, work.mock.calls.length]).toEqual(['Missing', 0])
  currentLang.value = 'vi-VN'
  await nextTick()
  expect(errors).toEqual({ name: 'Thiếu', note: '' })
  values.name = 'Linh'
  await nextTick()
  expect(errors.name).toBe('')
  await Promise.all([submit(work), submit(work)])
  expect(work).toHaveBeenCalledExactlyOnceWith({ name: 'Linh', note: 'x' })
  expect(state.busy).toBe(false)
})
