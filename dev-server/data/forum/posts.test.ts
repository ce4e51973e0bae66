/*
 * Checks the hand-written post files against what they refer to: boards, places, media files and
 * the catalog of cars. The first test also builds a whole world, so an unknown author fails it
 * too. Paths are relative to the root of the repository.
 */
import { existsSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { worldOf } from '../../world'
import { areaNamed } from './areas'
import { boards } from './boards'
import { written } from './postFiles'
import { posts } from './posts'

test('every written post names a board, a place, pictures and clips that exist', () => {
  const codes = boards.map(({ code }) => code)
  for (const { title, text, board, city, marks } of written) {
    const pictures = marks.pictures?.split(' ').map((name) => `${name}.svg`) ?? []
    const clips = marks.video?.split('|').map((mark) => `clips/${mark.split(' ')[0]}.mp4`) ?? []
    const missing = [...pictures, ...clips].filter((file) => !existsSync(`dev-server/pictures/${file}`))
    const ok = { board: codes.includes(board), city: !city || !!areaNamed(city), missing }
    expect({ post: title || text, ...ok }).toEqual({ post: title || text, board: true, city: true, missing: [] })
  }
  expect(posts(worldOf('posts-test')).length).toBeGreaterThan(1000)
})

test('every car that is not typed by hand has a make and a model of the catalog', () => {
  const blocks = readFileSync('src/areas/forum/listings/brands.txt', 'utf8').split('\n\n')
  const unknown = written.filter(({ marks }) => {
    // A post without a car gives an empty brand and passes. Only a brand that starts with a small
    // letter is looked up; others count as typed by hand. A missing model is treated like "?", for
    // which the brand suffices.
    const [brand, model = '?'] = marks.car?.split(' ') ?? ['']
    const block = blocks.find((block) => block.startsWith(`${brand}|`))
    return /^[a-z]/.test(brand) && !(block && (model === '?' || block.includes(`\n${model}|`)))
  })
  expect(unknown).toEqual([])
})
