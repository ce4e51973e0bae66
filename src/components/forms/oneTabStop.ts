import type { Directive } from 'vue'

function removeTabStops(element: HTMLElement): void {
  for (const inner of element.querySelectorAll('[tabindex]')) inner.removeAttribute('tabindex')
}

/** Vant makes a tab stop of every option and star, and none of them reacts to a key. Our wrapper is the one stop. */
export const vOneTabStop: Directive<HTMLElement> = { mounted: removeTabStops, updated: removeTabStops }
