/*
 * Checks how adverts are matched to their place in the app and that those without a picture are
 * left out.
 */
import { expect, test } from 'vitest'
import { isHomeTodayAdvert, isMyPageAdvert, readPlacedAdverts } from './placedAdverts'

// Case and outer spaces in a code don't matter. A code that is unknown, such as 'other', still
// leaves the labels to decide, and a row that is null belongs nowhere.
test.each([
  [{ module: 'HOME_TODAY ' }, true, false],
  [{ position: 'home-today' }, true, false],
  [{ module: 'home', title: '首页今日推荐 A' }, true, false],
  [{ adModule: ' USER_CENTER ' }, false, true],
  [{ module: 'other', type_text: 'マイページ上部' }, false, true],
  [{ module: 'mall' }, false, false],
  [null, false, false],
])('%o is for the home page: %s, for the user’s tab: %s', (row, home, mine) => {
  expect([isHomeTodayAdvert(row), isMyPageAdvert(row)]).toEqual([home, mine])
})

test('adverts without a picture do not show', () => {
  const rows = [{ module: 'home_today' }, { module: 'home_today', media: 'a.png', title: 'A' }]
  expect(readPlacedAdverts(rows, isHomeTodayAdvert).map(({ picture }) => picture)).toEqual(['a.png'])
})
