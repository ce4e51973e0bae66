import { beforeEach, expect, test, vi } from 'vitest'
import { loadTexts } from '@/i18n/catalog'
import { mergeTools, readTools } from './toolEntries'

beforeEach(() => loadTexts())

const toolAdverts = [null, { id: 1, media: 'a.svg' }]

test.each([
  [{ toolAdverts }, ['1']],
  [{ data: { toolAdverts } }, ['1']],
  [{ toolAdverts, data: { data: { toolAdverts: null } } }, ['1']],
  [{ toolAdverts, data: { data: { toolAdverts: [] } } }, []],
  [{ data: { toolAdverts: null } }, []],
  [{ data: { toolAdverts: 'none' } }, []],
  [{ data: {} }, ['hsp-calculator-legacy', 'gaimen-quiz-legacy']],
  [null, ['hsp-calculator-legacy', 'gaimen-quiz-legacy']],
])('the tools of %j', (data, keys) => {
  expect(readTools(data).map(({ key }) => key)).toEqual(keys)
})

test('tools stand by weight, then by id as a text, each once, and only with a picture and a key', () => {
  const tools = mergeTools([
    { id: 12, media: 'a.svg', title: 'twelve' },
    { id: 9, pic: 'a.svg', name: 'nine', weigh: '' },
    { id: 3, media: 'a.svg', title: 'lighter twin', weigh: 1 },
    { id: 3, img: 'a.svg', label: ' three ', weigh: '5' },
    { id: 4, title: 'no picture' },
    { image: 'a.svg', title: 'no key' },
  ])
  expect(tools.map(({ title }) => title)).toEqual(['three', 'nine', 'twelve'])
})

test.each([
  ['/a.SVG?v=1', /^http.+\/a\.SVG\?v=1$/],
  ['/static/b.png', /^static\/b\.png$/],
  ['/c.jpg', /^http.+\/c\.jpg\?w=690$/],
])('only photographs are resized: %s', (media, address) => {
  vi.stubEnv('VITE_PICTURE_RESIZE', 'w={width}')
  expect(mergeTools([{ media }])[0].picture).toMatch(address)
})
