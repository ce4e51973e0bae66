import { expect, test } from 'vitest'
import { stored } from '@/platform/storage'
import { storedUser } from '@/stores/stored'
import { removeSessionValues, removeUsersValues, storedForUser } from './usersValues'

const DRAFT = 'kobanest:forum_release_draft'
const HISTORY = 'search:history'
const put = (key: string, value: unknown) => localStorage.setItem(key, JSON.stringify(value))
const got = (key: string) => JSON.parse(localStorage.getItem(key) ?? 'null')
const note = storedForUser((suffix) => stored(`note${suffix}`, ''))

test('a value waits for its user, and what a guest has left goes to whoever signs in', () => {
  const readBy = (id: number) => {
    if (id) storedUser.write({ id })
    else storedUser.remove()
    return note.read()
  }
  note.write('guest')
  expect([readBy(7), readBy(0), readBy(8)]).toEqual(['guest', '', ''])
  note.write('eight')
  expect([readBy(7), readBy(0), readBy(8)]).toEqual(['guest', '', 'eight'])
})

test('what has no name yet is the user’s whose session ends, and all of it goes with the account', () => {
  storedUser.write({ id: 7 })
  note.write('mine')
  put(DRAFT, { title: 'Half a post' })
  put(`${DRAFT}:aside:8`, { title: 'Theirs', userId: 8 })
  put(HISTORY, [{ keywords: 'tea', userId: 7 }, { keywords: 'rice', userId: 8 }, { keywords: 'old' }])
  removeSessionValues()
  expect(got(DRAFT)).toEqual({ title: 'Half a post', userId: 7 })
  expect(got(HISTORY).map(({ userId }: { userId: number }) => userId)).toEqual([7, 8, 7])

  removeUsersValues(7)
  expect(got(HISTORY)).toEqual([{ keywords: 'rice', userId: 8 }])
  expect(Object.keys(localStorage).sort()).toEqual([`${DRAFT}:aside:8`, HISTORY])
})
