import { beforeEach, expect, test } from 'vitest'
import { loadTexts } from '@/i18n/catalog'
import { mergeTools, readTools } from './toolEntries'

beforeEach(() => loadTexts())

const toolAdverts = [{ id: 1, media: 'a.svg' }]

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
    null,
    { id: 12, media: 'a.svg', title: 'twelve' },
    { id: 9, pic: 'a.svg', name: 'nine', weigh: '' },
    { id: 3, media: 'a.svg', title: 'lighter twin', weigh: 1 },
    { id: 3, img: 'a.svg', label: ' three ', weigh: '5' },
    { id: 4, title: 'no picture' },
    { image: 'a.svg', title: 'no key' },
  ])
  expect(tools.map(({ title }) => title)).toEqual(['three', 'nine', 'twelve'])
})

test('only photographs go through the host of the pictures', () => {
  const pictures = ['/a.SVG?v=1', '/static/b.png', '/c.jpg'].map((media) => mergeTools([{ media }])[0].picture)
  expect(pictures).toEqual(['/a.SVG?v=1', '/static/b.png', expect.stringMatching(/^http.+\/c\.jpg/)])
})
