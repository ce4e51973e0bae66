/** The px of a length that only the styles know, such as `var(--safe-bottom)`. It costs a layout. */
export function cssLength(length: string): number {
  const ruler = document.createElement('div')
  ruler.style.cssText = `position: fixed; visibility: hidden; height: ${length}`
  document.body.append(ruler)
  const { height } = ruler.getBoundingClientRect()
  ruler.remove()
  return height
}
