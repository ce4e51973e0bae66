import { afterEach, expect, test, vi } from 'vitest'
import { config } from '@/config'
import { fullSize, oss } from './pictureUrls'

const cdn = config.cdnurl
afterEach(() => {
  vi.unstubAllEnvs()
})

test.each([
  ['/uploads/a.jpg', `${cdn}/uploads/a.jpg`],
  ['uploads/a.jpg', `${cdn}/uploads/a.jpg`],
  ['/static/images/a.png', 'static/images/a.png'],
  ['https://elsewhere.example/a.jpg', 'https://elsewhere.example/a.jpg'],
  ['data:image/png;base64,AAAA', 'data:image/png;base64,AAAA'],
  [null, ''],
])('the picture %s lies at %s', (url, address) => {
  expect(oss(url, 100, 100)).toBe(address)
})

test('a host that can resize is asked for the size, others are not', () => {
  vi.stubEnv('VITE_PICTURE_RESIZE', 'size=fit,w_{width},h_{height}')
  expect(oss('/a.jpg', 690, 220)).toBe(`${cdn}/a.jpg?size=fit,w_690,h_220`)
  expect(oss('/a.jpg?v=2', 690)).toBe(`${cdn}/a.jpg?v=2&size=fit,w_690`)
  expect(oss('/a.jpg')).toBe(`${cdn}/a.jpg`)
  expect(oss('/a.jpg?size=fit,w_50', 690)).toBe(`${cdn}/a.jpg?size=fit,w_50`)
  expect(fullSize(`${cdn}/a.jpg?v=2&size=fit,w_690`)).toBe(`${cdn}/a.jpg?v=2`)
  for (const change of [(url: string) => oss(url, 690), fullSize])
    expect(change('https://elsewhere.example/a.jpg?size=5')).toBe('https://elsewhere.example/a.jpg?size=5')
})
