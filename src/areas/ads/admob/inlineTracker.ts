// The banner is a native view above the page. The tracker tells where its slot is, and whether all of it can be seen.

export interface AdMobInlineRequest {
  /** A banner is loaded and waits for its place. */
  active: boolean
  token: string
  height: number
  /** The px that are covered at the foot and at the top of the window. */
  bottomInset: number
  clipTop: number
  /** Something lies over the page's content. */
  blocked?: boolean
}

/** The slot in the window, in CSS px. */
export interface AdMobInlineFrame {
  token: string
  x: number
  y: number
  width: number
  height: number
  viewportWidth: number
  viewportHeight: number
  visible: boolean
}

/** Layouts round. */
const SLACK = 0.5

function frameOf(slot: Element | undefined, request: AdMobInlineRequest): AdMobInlineFrame {
  const { x, y, width, height } = slot?.getBoundingClientRect() ?? { x: 0, y: 0, width: 0, height: 0 }
  const { innerWidth: viewportWidth, innerHeight: viewportHeight } = window
  const holdsBanner = width > 0 && height >= request.height - SLACK
  const withinSides = x >= -SLACK && x + width <= viewportWidth + SLACK
  const betweenBars = y >= request.clipTop && y + height <= viewportHeight - request.bottomInset
  const visible = !request.blocked && holdsBanner && withinSides && betweenBars
  return { token: request.token, x, y, width, height, viewportWidth, viewportHeight, visible }
}

const placementOf = (request?: AdMobInlineRequest) => JSON.stringify({ ...request, blocked: undefined })

interface Options {
  slot: () => Element | undefined
  /** Gets every change of a visible slot, and a hidden one once. */
  onFrame: (frame: AdMobInlineFrame) => void
}

export function createAdMobInlineTracker({ slot, onFrame }: Options) {
  let tracked: AdMobInlineRequest | undefined
  let lastReported = ''
  let animationFrame = 0

  function measure(): void {
    if (!tracked) return
    const frame = frameOf(slot(), tracked)
    const key = frame.visible ? JSON.stringify(frame) : 'hidden'
    if (key === lastReported) return
    lastReported = key
    onFrame(frame)
  }

  // Scrolling and resizing are not all: a picture that loads above the slot moves it without any event. Browsers send
  // those two events right before an animation frame, so they need no listeners of their own.
  function measureEachFrame(): void {
    animationFrame = requestAnimationFrame(measureEachFrame)
    measure()
  }

  function stop(): void {
    cancelAnimationFrame(animationFrame)
    tracked = undefined
    lastReported = ''
  }

  function update(request?: AdMobInlineRequest): void {
    if (tracked && placementOf(request) === placementOf(tracked)) {
      tracked = request
      measure()
      return
    }
    stop()
    if (!request?.active || !request.token || !(request.height > 0)) return
    tracked = request
    measureEachFrame()
  }

  return { update, dispose: stop }
}
