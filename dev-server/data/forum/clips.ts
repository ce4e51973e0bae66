// The videos of the sample posts. They share a few short clips, each of which shows its name and a running clock.

import type { World } from '../../world'

/** The files of `pictures/clips`, with their length in seconds. */
export const clips: Record<string, { duration: number; width: number; height: number }> = {
  coast: { duration: 12, width: 640, height: 360 },
  town: { duration: 10, width: 640, height: 360 },
  lantern: { duration: 8, width: 360, height: 640 },
  snow: { duration: 6, width: 360, height: 640 },
  market: { duration: 9, width: 360, height: 640 },
  sakura: { duration: 7, width: 360, height: 640 },
}

const PROCESSED_AFTER = 8000
const outcomes: Record<string, string> = { late: 'ready', fails: 'failed' }

/**
 * `mark` is a clip's name, with its fate if it has one: "snow late" and "snow fails" are being processed until some
 * seconds after they were first asked for, and "snow broken" has a file that no player can read.
 */
export function clipRow(world: World, id: number, mark: string) {
  const [name, fate] = mark.split(' ')
  let firstAsked: number | undefined
  return {
    type: 2,
    video_id: id,
    ...clips[name],
    get status() {
      if (!outcomes[fate]) return 'ready'
      firstAsked ??= Date.now()
      return Date.now() - firstAsked < PROCESSED_AFTER ? 'processing' : outcomes[fate]
    },
    get url() {
      if (this.status !== 'ready') return ''
      return `${world.origin}/uploads/clips/${id}/${fate === 'broken' ? 'broken' : name}.mp4`
    },
    get cover_url() {
      return `${world.origin}/uploads/clips/${name}.jpg`
    },
  }
}

export type ClipRow = ReturnType<typeof clipRow>
