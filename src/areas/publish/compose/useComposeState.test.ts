/*
 * Moves a post onto the secret-talk board and off again, to see whether the name offered there
 * goes with it. The name must leave with a board that was only looked at, and stay once something
 * was written under it or another name was typed.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { successOf } from '@/app/http/results'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { storedNaishoAlias } from '@/areas/publish/stored'
import { mountInPage } from '../../../../tests/mountInPage'
import { type ComposeState, useComposeState } from './useComposeState'

const boards = ['plain', 'cars', 'naisho'].map((code, i) => readBoard({ id: i + 1, code, name: code }))
const [plain, cars, secret] = boards

test.each([
  [{}, undefined, plain],
  [{}, undefined, cars],
  [{ content: 'Nobody may know' }, 'Cat', plain],
  [{ images: ['/a.jpg'] }, 'Cat', cars],
  [{ displayNameOverride: 'Dog' }, 'Dog', plain],
])('a post that gets %j on the secret-talk board leaves it under the name %s', async (fields, name, board) => {
  // Stored before the board is chosen, because that is when the last name is read.
  storedNaishoAlias.write('Cat')
  let state!: ComposeState
  await mountInPage({
    setup() {
      state = useComposeState(async () => successOf(boards))
      return () => null
    },
  })
  // `board` is looked up in the loaded list, so choosing one earlier would find nothing.
  await flushPromises()
  state.selectBoard(board)
  // Typed before the secret board: the form is dirty, yet nothing was begun under the name.
  state.form.title = 'Hello'
  state.selectBoard(secret)
  // There is no await before this check: the watcher runs synchronously.
  expect(state.form.displayNameOverride).toBe('Cat')
  Object.assign(state.form, fields)
  state.selectBoard(board)
  expect(state.form.displayNameOverride).toBe(name)
})
