/*
 * Plays the player's part against the cache by hand: the tests call begin, play, stable, stall and
 * remote, and settle downloads when they choose. What has been started, what is kept and what was
 * deleted are then compared as short strings of video names. The last test goes through the
 * per-post functions instead, with a stubbed fetch whose signals tell which downloads were ended.
 */
import { expect, test, vi } from 'vitest'
import type { FileDownload } from '@/platform/downloadFile'
import { fakeShell } from '../../../../tests/fakeShell'
import {
  createPostVideoCache,
  holdForumVideoPost,
  playablePostVideos,
  primeForumVideoPost,
  releaseForumVideoPost,
} from './postVideoCache'

const HOST = 'https://v.test/'
const videosOf = (names: string) => [...names].map((name) => ({ src: HOST + name }))
const ready = (url: string) => ({ type: 2, status: 'ready', url })

/** A primed cache of the videos "a", "b" and "c", whose files are named "A", "B" and "C". */
function primed() {
  const downloads: { name: string; signal: AbortSignal; end: (file?: string) => void }[] = []
  const removed: string[] = []
  // The promise stays open until a test calls `end`, even after an abort, which lets a file arrive
  // too late.
  const download = (src: string, { signal }: FileDownload) =>
    new Promise<string | undefined>((end) => downloads.push({ name: src.slice(HOST.length), signal, end }))
  const cache = createPostVideoCache(videosOf('abc'), download, (file) => void removed.push(file))
  cache.prime()
  return {
    cache,
    removed,
    /** In order; an aborted one with a "!" behind it. */
    started: () => downloads.map(({ name, signal }) => name + (signal.aborted ? '!' : '')).join(' '),
    kept: () => Object.values(cache.snapshot()).join(''),
    async finish(name: string, ok = true) {
      // A video can be fetched more than once, so the latest download of that name is the one to
      // end.
      downloads
        .filter((one) => one.name === name)
        .pop()
        ?.end(ok ? name.toUpperCase() : undefined)
      // Gives the cache's awaiting `pump` its turn, so that the file is stored or discarded before
      // the test looks.
      await Promise.resolve()
    },
  }
}

test('a post plays its first thirty videos that are ready and safe', () => {
  // Still processing, not over https, and not a video: none of the three takes up one of the
  // thirty places, since filtering comes before the cut.
  const others = [{ ...ready(`${HOST}x`), status: 'processing' }, ready('http://v.test/x'), { type: 1, url: HOST }]
  const media = [...others, ...Array.from({ length: 31 }, (_, i) => ready(`HTTPS://v.test/${i}`))]
  const videos = playablePostVideos({ media })
  expect([videos.length, videos[0]]).toEqual([30, { src: 'HTTPS://v.test/0', poster: '', duration: 0 }])
})

test('the first video is fetched at once, the next while one plays from its file, and only those two are kept', async () => {
  const { cache, started, kept, removed, finish } = primed()
  const heard = vi.fn()
  cache.subscribe(heard)
  await finish('a')
  expect(heard).toHaveBeenLastCalledWith({ [`${HOST}a`]: 'A' })
  // Beginning alone fetches nothing more, though "a" is on the device; "b" starts with `play`.
  cache.begin(0)
  expect(started()).toBe('a')
  cache.play(0)
  await finish('b')
  cache.play(1)
  await finish('c')
  expect([started(), kept(), removed]).toEqual(['a b c', 'BC', ['A']])
})

test('beside a stream the next video waits for steady play, and a stall stops it without blame', async () => {
  const { cache, started, kept, removed, finish } = primed()
  cache.begin(1)
  cache.play(1)
  // Moving to "b" aborted the download of "a". Playing from the network isn't enough to start "c"
  // before `stable`.
  expect(started()).toBe('a!')
  cache.stable(1)
  // Video 0 isn't the current one, so its stall must leave the download of "c" alone.
  cache.stall(0)
  expect(started()).toBe('a! c')
  cache.stall(1)
  cache.stable(1)
  // The aborted download still delivers its file, which is deleted at once. As "c" isn't marked as
  // failed, it can be fetched again below.
  await finish('c')
  expect([started(), kept(), removed]).toEqual(['a! c!', '', ['C']])
  cache.play(1)
  cache.stable(1)
  expect(started()).toBe('a! c! c')
})

test('a file that the player gives up is deleted', async () => {
  const { cache, kept, removed, finish } = primed()
  await finish('a')
  cache.begin(0)
  // The player is at video 0, so giving up on video 1 changes nothing.
  cache.remote(1)
  expect(kept()).toBe('A')
  cache.remote(0)
  expect([kept(), removed]).toEqual(['', ['A']])
})

test('priming again drops what was appended and its failures, but no failure of its own videos', async () => {
  const { cache, started, finish } = primed()
  await finish('a', false)
  // Both rounds fetch "d", because priming forgets the failure of an appended video. "a" is the
  // post's own and has failed, so it isn't tried again.
  for (const _visit of [1, 2]) {
    cache.play(2)
    cache.stable(2)
    // The http address and the repeated "c" and "d" are skipped, leaving a, b, c, d, e, with "e"
    // at index 4.
    cache.append([{ src: 'http://v.test/x' }, ...videosOf('cdde')])
    expect(cache.indexOf(`${HOST}e`)).toBe(4)
    await finish('d', false)
    cache.play(2)
    cache.prime()
    expect(cache.indexOf(`${HOST}d`)).toBe(-1)
  }
  expect(started()).toBe('a d d')
})

test('disposing deletes every file, a late one too, and ends all downloading', async () => {
  const { cache, started, kept, removed, finish } = primed()
  await finish('a')
  cache.play(0)
  cache.dispose()
  await finish('b')
  cache.prime()
  expect([started(), kept(), removed]).toEqual(['a b!', '', ['A', 'B']])
})

test('a post keeps its cache until its videos change or its last page goes', () => {
  const signals: AbortSignal[] = []
  // These requests never end by themselves, so an aborted signal can only come from a cache being
  // disposed.
  vi.stubGlobal('fetch', (_url: string, { signal }: { signal: AbortSignal }) => new Promise(() => signals.push(signal)))
  const aborted = () => signals.map((signal) => signal.aborted)
  const postWith = (name: string) => ({ id: '7', media: [ready(HOST + name)] })
  expect(primeForumVideoPost(postWith('a')), 'in a browser').toBeUndefined()
  fakeShell({ os: 'android' }, {})
  holdForumVideoPost('7')
  holdForumVideoPost('7')
  expect(primeForumVideoPost(postWith('a'))).toBe(primeForumVideoPost(postWith('a')))
  // Another video gives another signature: the first cache is disposed and a second download
  // begins. One of two holders then leaves, which doesn't touch it.
  primeForumVideoPost(postWith('b'))
  releaseForumVideoPost('7')
  expect(aborted()).toEqual([true, false])
  releaseForumVideoPost('7')
  expect(aborted()).toEqual([true, true])
})
