/*
 * Checks which list of entries is taken from an answer, and how the entries are then filtered,
 * merged and ordered.
 */
import { expect, test } from 'vitest'
import { mergeActivities, readActivities } from './activities'

const media = '/static/a.png'
const draw = 'https://x.test/static/pages/activity/daily-lucky-wheel.html'

// The inner list wins over the outer one, unless it is null. An empty list, or null alone, still
// counts as a list and shows nothing; only an answer without the field brings the built-in entry.
test.each([
  [{ activityAdverts: [] }, []],
  [{ data: { activityAdverts: null } }, []],
  [{ activityAdverts: [{ id: 1, media }], data: { data: { activityAdverts: [{ id: 2, media }] } } }, ['2']],
  [{ activityAdverts: [{ id: 1, media }], data: { activityAdverts: null } }, ['1']],
  [{ data: {} }, ['monthly-ambassador-legacy']],
])('the list of %j', (data, keys) => {
  expect(readActivities(data).map(({ key }) => key)).toEqual(keys)
})

// Both links to the draw share one key, and weight '5' beats 4. The title 大转盘 would count as a
// look-alike but for its link, as 'The Lucky wheel' does.
test('entries stand by weight, once each, with a picture and without look-alikes of the draw', () => {
  const shown = mergeActivities([
    { id: 10, media, title: 'ten' },
    { id: 9, img: media, name: 'nine' },
    { id: 9, media, title: 'nine again', weigh: -1 },
    { id: 1, pic: media, title: 'no picture' },
    { id: 2, media, title: 'The Lucky wheel' },
    { id: 3, media, title: 'lesser draw', url: draw, weigh: 4 },
    { id: 4, media, title: '大转盘', link: draw, weigh: '5' },
  ])
  expect(shown.map(({ title }) => title)).toEqual(['大转盘', 'nine', 'ten'])
})
