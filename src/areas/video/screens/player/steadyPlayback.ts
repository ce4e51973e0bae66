// Tells when a video has played for a while without a hitch: only then is there bandwidth to fetch the next one.

import { isYounger } from '@/lib/time'

const LONGEST_GAP = 1500
const STABLE_AFTER = { milliseconds: 3000, mediaSeconds: 2.5 }

interface Run {
  since: number
  startTime: number
  lastAt: number
  lastTime: number
  stable: boolean
}

export function createSteadyPlayback(report: (signal: 'stable' | 'stall') => void) {
  let run: Run | undefined
  const hasGap = () => !!run && !isYounger(run.lastAt, LONGEST_GAP)

  return {
    /** The video has moved on to this time, in seconds. */
    trackStablePlayback(time: number): void {
      const now = Date.now()
      const jumped = run && time - run.lastTime > ((now - run.lastAt) / 1000) * 1.5 + 0.3
      if (!run || hasGap() || jumped) {
        if (run?.stable) report('stall')
        run = { since: now, startTime: time, lastAt: now, lastTime: time, stable: false }
        return
      }
      Object.assign(run, { lastAt: now, lastTime: time })
      if (run.stable || now - run.since < STABLE_AFTER.milliseconds) return
      run.stable = time - run.startTime >= STABLE_AFTER.mediaSeconds
      if (run.stable) report('stable')
    },
    /** The video has reported its time, and it is the same as before. */
    standsStill(): void {
      if (!hasGap()) return
      run = undefined
      report('stall')
    },
    resetPreloadStability(): void {
      run = undefined
    },
  }
}
