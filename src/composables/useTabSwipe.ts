const LEAST_DISTANCE = 60

/** A sideways swipe opens the neighbouring tab: `<main @touchstart.passive="swipe.start" @touchend="swipe.end">`. */
export function useTabSwipe(tabs: { lists: object; tab: string }) {
  let start: Touch | undefined
  return {
    start({ touches }: TouchEvent): void {
      start = touches.length === 1 ? touches[0] : undefined
    },
    end({ changedTouches: [end] }: TouchEvent): void {
      if (!start) return
      const [across, down] = [end.clientX - start.clientX, end.clientY - start.clientY]
      if (Math.abs(across) < Math.max(LEAST_DISTANCE, 2 * Math.abs(down))) return
      const names = Object.keys(tabs.lists)
      tabs.tab = names[names.indexOf(tabs.tab) - Math.sign(across)] ?? tabs.tab
    },
  }
}
