const LEAST_DISTANCE = 60

/** A sideways swipe opens the neighbouring tab: `<main @touchstart.passive="swipe.start" @touchend="swipe.end">`. */
export function useTabSwipe(tabs: { lists: object; tab: string }) {
  /** Not the touch itself, which Safari may move later. */
  let start: { x: number; y: number } | undefined
  return {
    start({ touches }: TouchEvent): void {
      const [{ clientX: x, clientY: y }] = touches
      start = touches.length === 1 ? { x, y } : undefined
    },
    end({ changedTouches: [end] }: TouchEvent): void {
      if (!start) return
      const [across, down] = [end.clientX - start.x, end.clientY - start.y]
      if (Math.abs(across) < Math.max(LEAST_DISTANCE, 2 * Math.abs(down))) return
      const names = Object.keys(tabs.lists)
      tabs.tab = names[names.indexOf(tabs.tab) - Math.sign(across)] ?? tabs.tab
    },
  }
}
