// Reads the post files; text/README.md says how they are written.

import { readdirSync, readFileSync } from 'node:fs'

export interface Written {
  board: string
  by: string
  city: string
  title: string
  text: string
  /** "likes": "12", "featured": "" … */
  marks: Record<string, string>
  /** Translations that somebody has asked for before, by language. */
  translations: Record<string, { title: string; content: string }>
}

/**
 * Relative to the working directory, so the process has to start at the root of the repository.
 */
const folder = 'dev-server/data/forum/text/'
/** The lines of a table, without its heading. */
export const linesOf = (file: string) =>
  readFileSync(folder + file, 'utf8')
    .split('\n')
    .filter((line) => line && !line.startsWith('#'))

/**
 * A mark without a value, such as "featured", gets an empty text, which is falsy: test for it with
 * `in`. Of a repeated mark the last one counts.
 */
const marksOf = (words: string[]) =>
  Object.fromEntries(words.map((word) => [word.split(' ')[0], word.split(' ').slice(1).join(' ')]))

function readStory(story: string): Written {
  const [title, head, ...rest] = story.trim().split('\n')
  const [board, by, city, ...marks] = head.split('·').map((word) => word.trim())
  // The first piece is the original text; each further one is a translation that began with ">> "
  // at the start of a line.
  const [text, ...translations] = rest.join('\n').split(/^>> /m)
  return {
    board,
    by,
    city,
    title,
    text: text.trim(),
    marks: marksOf(marks),
    translations: Object.fromEntries(
      translations.map((translation) => {
        // In "en-US Lost keys" the first five characters are the language and the title starts at
        // the seventh, so a shorter code such as "en" would be cut wrongly.
        const [first, ...content] = translation.trim().split('\n')
        return [first.slice(0, 5), { title: first.slice(6), content: content.join('\n') }]
      }),
    ),
  }
}

/**
 * What precedes the first "## " of a file is dropped.
 */
const stories = readdirSync(folder)
  .filter((file) => file.endsWith('.md') && file !== 'README.md')
  .sort()
  .flatMap((file) =>
    readFileSync(folder + file, 'utf8')
      .split(/^## /m)
      .slice(1)
      .map(readStory),
  )

const listings = linesOf('listings.txt').map((line): Written => {
  // The space after a bar is only looked at, not consumed, so it can open the next separator: "a |
  // | b" has an empty cell in the middle. Bars without a space before them, as in "tags x|y", stay
  // within their cell.
  const [board, intent, kind, by, city, price, state, pictures, title, text, car = '', more = ''] = line
    .split(/ \|(?= |$)/)
    .map((cell) => cell.trim())
  // `pictures` is left out when empty, because splitting an empty text still gives one name, and
  // the test would look for a file called ".svg". The marks of `more` come last and so override
  // the columns.
  const marks = {
    intent,
    kind,
    price,
    state,
    ...(pictures && { pictures }),
    ...(car && { car }),
    ...marksOf(more ? more.split(' · ') : []),
  }
  return { board, by, city, title, text, marks, translations: {} }
})

const talk = linesOf('talk.txt').map((line): Written => {
  const [board, by, city, text] = line.split('|').map((cell) => cell.trim())
  return { board, by, city, title: '', text, marks: {}, translations: {} }
})

/**
 * Read once at load and shared by all worlds, hence readonly; `posts` copies the list before it
 * sorts.
 */
export const written: readonly Written[] = [...stories, ...listings, ...talk]
export const archive: readonly string[] = linesOf('archive.txt')
