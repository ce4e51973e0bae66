import { expect, test } from 'vitest'
import { reactive } from 'vue'
import { successOf } from '@/app/http/results'
import { mountInPage } from '../../../../tests/mountInPage'
import type { ComposeMode } from './composeMode'
import { type ComposeState, useComposeState } from './useComposeState'
import { useSubmit } from './useSubmit'

test('a post waits for its photos', async () => {
  const media = reactive({ uploadingCount: 1 })
  const mode = { status: { is: 'ready' } } as ComposeMode
  const rules = { label: 'confirm', findProblem: () => undefined, send: async () => successOf({}) } as const
  let submit!: ReturnType<typeof useSubmit>
  await mountInPage({
    setup() {
      const state = { ...useComposeState(async () => successOf([])), media } as unknown as ComposeState
      submit = useSubmit(state, mode, rules as unknown as Parameters<typeof useSubmit>[2])
      return () => null
    },
  })
  const waits = submit.submitDisabled.value
  media.uploadingCount = 0
  expect([waits, submit.submitDisabled.value]).toEqual([true, false])
})
