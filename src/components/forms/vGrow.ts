// `v-grow` makes a field as high as its text where `field-sizing` can't: in Safari before 26.2, and in Firefox.

import type { Directive } from 'vue'

function grow(field: HTMLTextAreaElement): void {
  const box = field.parentElement as HTMLElement
  // Else the page would jump while the field is low.
  box.style.minHeight = `${box.offsetHeight}px`
  field.style.height = '0'
  // Out of sight it has no height to take.
  field.style.height = field.scrollHeight ? `${field.scrollHeight + field.offsetHeight - field.clientHeight}px` : ''
  box.style.minHeight = ''
}

export const vGrow: Directive<HTMLTextAreaElement> =
  window.CSS?.supports('field-sizing', 'content') === false ? { mounted: grow, updated: grow } : {}
