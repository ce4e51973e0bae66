import { expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { currentLang } from '@/i18n/catalog'
import { useForm } from './useForm'

test('a message stays until its field is right, in the language of the reader; it is sent once', async () => {
  currentLang.value = 'en-US'
  const missing = () => (currentLang.value === 'en-US' ? 'Missing' : 'Thiếu')
  const { values, errors, busy, submit } = useForm({ name: '', note: 'x' }, { name: (name) => (name ? '' : missing()) })
  const call = vi.fn(async () => ({ ok: true as const, data: null, msg: '', body: {} }))
  await submit({ call })
  expect([errors.name, call.mock.calls.length]).toEqual(['Missing', 0])
  currentLang.value = 'vi-VN'
  await nextTick()
  expect(errors).toEqual({ name: 'Thiếu', note: '' })
  values.name = 'Linh'
  await nextTick()
  expect(errors.name).toBe('')
  await Promise.all([submit({ call }), submit({ call })])
  expect(call).toHaveBeenCalledOnce()
  expect(busy()).toBe(false)
})

test('a step that needs one field alone takes back what was said of the others', () => {
  const required = (text: string) => (text ? '' : 'Missing')
  const { values, errors, check, valid } = useForm({ email: '', code: '' }, { email: required, code: required })
  expect([valid(), errors]).toEqual([false, { email: 'Missing', code: 'Missing' }])
  expect([check('email'), errors]).toEqual([false, { email: 'Missing', code: '' }])
  values.email = 'linh@example.com'
  expect([check('email'), errors]).toEqual([true, { email: '', code: '' }])
})
