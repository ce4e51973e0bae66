import { type FunctionalComponent, setTransitionHooks, type TransitionHooks } from 'vue'

/**
 * Makes a wrapper whose element stays in the document after it is unmounted, until `leave` removes it. Vue's Transition
 * does so only for what it removes itself, and TransitionGroup forces a layout of all its children on every update.
 */
export function leaveMotion(leave: (element: HTMLElement, remove: () => void) => void): FunctionalComponent {
  const hooks: TransitionHooks<HTMLElement> = {
    mode: 'default',
    persisted: false,
    beforeEnter() {},
    enter() {},
    leave,
    clone: () => hooks,
  }
  return (_, { slots }) => {
    const [element] = slots.default?.() ?? []
    setTransitionHooks(element, hooks as TransitionHooks)
    return element
  }
}
