import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { type FakeResponse, fakeNetwork } from '../../../tests/fakeNetwork'
import { parseUploadBatchResponse, uploadImageByBatch, uploadImagesByBatch } from './uploadBatch'

const fileOf = (name: string) => new File(['x'], name)

test.each([
  ['{"code":1,"msg":"done","data":{"url":" /a "}}', true, ['/a'], 'done'],
  [
    { code: '1', data: [{ fullurl: '/a' }, '/b', { path: '/c' }, { file: '/d' }, {}] },
    true,
    ['/a', '/b', '/c', '/d'],
    '-',
  ],
  [{ res: { code: 1, message: 'done', data: { list: ['/a'] } } }, true, ['/a'], 'done'],
  [{ code: 1, msg: 'done', data: { list: [], failed: [{ msg: 'big' }] } }, true, [], '-'],
  [{ code: 0, msg: 'no', data: { failed: [{}, { errMsg: 'big' }] } }, false, [], 'big'],
  ['<html>', false, [], '-'],
])('the response %j', (raw, ok, urls, message) => {
  expect(parseUploadBatchResponse(raw, '-')).toMatchObject({ ok, urls, message })
})

test('path, field name and form fields are the caller’s; a success without an address is a failure', async () => {
  const calls = fakeNetwork(() => ({ code: 1, msg: 'success', data: {} }))
  const result = await uploadImageByBatch(fileOf('a'), { url: '/own', name: 'scan', formData: { kind: 'avatar' } })
  expect(calls).toMatchObject([{ path: '/own', body: { kind: 'avatar', scan: expect.any(File) } }])
  expect(result).toMatchObject({ ok: false, told: false, message: 'Image upload failed' })
})

function heldUploads() {
  const open = new Map<string, (response: FakeResponse) => void>()
  fakeNetwork(({ body }) => new Promise((respond) => open.set((body.file as File).name, respond)))
  async function finish(name: string, response: FakeResponse = { code: 1, data: { url: name } }) {
    await flushPromises()
    open.get(name)?.(response)
    open.delete(name)
    await flushPromises()
    return [...open.keys()]
  }
  return finish
}

test('two files are on their way at a time, and one that fails stops no other', async () => {
  const finish = heldUploads()
  const completed: number[] = []
  const batch = uploadImagesByBatch([...'abcde'].map(fileOf), {
    prepare: async (file) => (file.name === 'd' ? Promise.reject('broken') : file),
    onItemComplete: (item) => completed.push(item.completed),
  })
  expect(await finish('b')).toEqual(['a', 'c'])
  expect(await finish('c', { code: 0, msg: 'no' })).toEqual(['a', 'e'])
  await finish('e')
  await finish('a')
  expect(await batch).toMatchObject({
    urls: ['b', 'e', 'a'],
    failures: [
      { index: 2, error: { message: 'no' } },
      { index: 3, unprepared: 'broken' },
    ],
  })
  expect(completed).toEqual([1, 2, 3, 4, 5])
})

test('after an abort nothing starts and nothing counts as failed', async () => {
  const finish = heldUploads()
  const stop = new AbortController()
  const batch = uploadImagesByBatch([...'abcd'].map(fileOf), { signal: stop.signal })
  await finish('a')
  stop.abort()
  expect(await batch).toEqual({ urls: ['a'], failures: [] })
  expect(await finish('b')).toEqual(['c'])
})
