import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { effectScope } from 'vue'
import { DROPPED, type Result } from '@/app/http/results'
import { hideToast, shownToast } from '@/app/toast'
import { storedUser } from '@/stores/stored'
import { answer } from '../../tests/question'
import { useAction } from './useAction'

const ok: Result<number> = { ok: true, data: 7, msg: '', body: {} }
const refused = (told: boolean): Result<number> => ({ ok: false, why: 'refused', told, message: 'Failed' })

function openPage(result: Result<number> = ok) {
  hideToast()
  const scope = effectScope()
  const action = scope.run(useAction) as ReturnType<typeof useAction>
  const steps = {
    call: vi.fn(async () => result),
    sync: vi.fn(),
    done: vi.fn(),
    success: 'Saved',
    failure: 'Not saved',
  }
  return { action, steps, close: () => scope.stop() }
}

async function press(button: 'confirmed' | 'cancelled'): Promise<void> {
  await flushPromises()
  answer(button)
}

test('runs once for each key, and is busy until it is done', async () => {
  const { action, steps } = openPage()
  steps.done.mockImplementation(() => expect(action.busy()).toBe(true))
  const runs = [1, 1, 2].map((key) => action.run({ ...steps, key }))
  expect([action.busy('1'), action.busy(3)]).toEqual([true, false])
  expect(await Promise.all(runs)).toEqual([true, false, true])
  expect(steps.done.mock.calls).toEqual([[7], [7]])
  expect([action.busy(), shownToast.value?.message]).toEqual([false, 'Saved'])
})

test.each([
  { when: 'confirmed', button: 'confirmed', userId: 0, calls: 1 },
  { when: 'cancelled', button: 'cancelled', userId: 0, calls: 0 },
  { when: 'confirmed by another user', button: 'confirmed', userId: 2, calls: 0 },
] as const)('asks once after a double tap, and calls $calls times when $when', async ({ button, userId, calls }) => {
  const { action, steps } = openPage()
  const runs = [1, 2].map(() => action.run({ ...steps, confirm: { title: 'Sure?' } }))
  expect(action.busy()).toBe(false)
  if (userId) storedUser.write({ id: userId })
  await press(button)
  await Promise.all(runs)
  expect(steps.call).toHaveBeenCalledTimes(calls)
})

test.each([
  [refused(false), 'Not saved'],
  [refused(true), undefined],
])('a failure is told once: %j', async (result, message) => {
  const { action, steps } = openPage(result)
  expect(await action.run(steps)).toBe(false)
  expect(shownToast.value?.message).toBe(message)
  expect(steps.done).not.toHaveBeenCalled()
})

test.each([
  { result: ok, synced: 1, message: 'Saved' },
  { result: refused(false), message: 'Not saved' },
  { result: refused(false), unbidden: true },
  { result: DROPPED },
])(
  'of a page that has closed meanwhile nothing is left but the outcome: %j',
  async ({ result, message, unbidden, synced }) => {
    const { action, steps, close } = openPage(result)
    const failed = vi.fn()
    const run = action.run({ ...steps, failed, unbidden })
    close()
    await run
    expect([steps.sync.mock.calls.length, shownToast.value?.message]).toEqual([synced ?? 0, message])
    for (const step of [steps.done, failed]) expect(step).not.toHaveBeenCalled()
  },
)
