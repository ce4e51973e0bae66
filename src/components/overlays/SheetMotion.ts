import { type FunctionalComponent, setTransitionHooks, type TransitionHooks } from 'vue'

const LEAVE = 200

/**
 * Keeps its element in sight for a moment after whoever showed it has dropped it, so that a sheet can sink. Vue's own
 * Transition does so only for what it removes itself, not when it is removed along with its sheet.
 */
const hooks: TransitionHooks = {
  mode: 'default',
  persisted: false,
  beforeEnter() {},
  enter() {},
  leave(element, remove) {
    const leaving = element as unknown as HTMLElement
    leaving.inert = true
    leaving.classList.add('is-leaving')
    setTimeout(remove, LEAVE)
  },
  clone: () => hooks,
}

export const SheetMotion: FunctionalComponent = (_, { slots }) => {
  const [element] = slots.default?.() ?? []
  setTransitionHooks(element, hooks)
  return element
}
