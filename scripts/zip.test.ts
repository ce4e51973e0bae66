import { inflateRawSync } from 'node:zlib'
import { expect, test } from 'vitest'
import { zip } from './zip.ts'

test('a packed file has its name and content where the directory says', () => {
  const content = Buffer.from('地図'.repeat(50))
  const file = zip([
    { name: 'index.html', content: Buffer.from('<p>') },
    { name: 'assets/地図.js', content },
  ])
  const end = file.lastIndexOf('PK\x05\x06')
  const entry = file.lastIndexOf('PK\x01\x02')
  expect([file.readUInt16LE(end + 10), file.readUInt32LE(end + 16)]).toEqual([2, file.indexOf('PK\x01\x02')])
  const at = file.readUInt32LE(entry + 42)
  const start = at + 30 + file.readUInt16LE(at + 26)
  expect(file.subarray(at + 30, start).toString()).toBe('assets/地図.js')
  expect(inflateRawSync(file.subarray(start, start + file.readUInt32LE(at + 18)))).toEqual(content)
})
