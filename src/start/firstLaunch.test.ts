import { expect, test } from 'vitest'
import { config } from '@/config'
import { firstPageOf } from './firstLaunch'

test('the very first launch shows the region map, a launch by a link leaves that to the next one', () => {
  const links = [
    'lanternbrookia://open?path=x',
    `${config.mainH5Origin}/#/pages/product/goods?id=9`,
    config.mainH5Origin,
  ]
  const shown = [...links, '', ''].map((link) => firstPageOf('/pages/index', link))
  expect(shown).toEqual([...links.map(() => '/pages/index'), '/pages/map', '/pages/index'])
})
