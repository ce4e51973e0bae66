// What the campaigns' web pages draw with. Whatever comes from outside goes in as text, never as markup.

export const byId = <T extends HTMLElement = HTMLElement>(id: string) => document.getElementById(id) as T
export const buttonById = byId<HTMLButtonElement>

export function setText(id: string, text: string | number): void {
  byId(id).textContent = String(text)
}

/** Empty texts among the children are left out. */
export function element<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  className: string,
  ...children: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const node = document.createElement(tag)
  if (className) node.className = className
  node.append(...children.filter(Boolean))
  return node
}

/** `data-text` names an element's text and `data-label` its accessible label. */
export function fillMarkedTexts(textOf: (key: string) => string | undefined): void {
  for (const node of document.querySelectorAll<HTMLElement>('[data-text], [data-label]')) {
    const [text, label] = [node.dataset.text, node.dataset.label].map((key) => key && textOf(key))
    if (text !== undefined) node.textContent = text
    if (label !== undefined) node.setAttribute('aria-label', label)
  }
}

/** One toast at a time: a new one takes the place of the one on screen. */
export function createToast(duration: number): (text: string) => void {
  let timer: number | undefined
  return (text) => {
    const toast = byId('toast')
    toast.hidden = false
    toast.textContent = text
    clearTimeout(timer)
    timer = window.setTimeout(() => {
      toast.hidden = true
    }, duration)
  }
}

/**
 * A dialog that its `data-close` buttons close. Opened with `showModal`, it has the focus and Escape from the browser;
 * the style sheet keeps the page behind it still.
 */
export function wireDialog(id: string): HTMLDialogElement {
  const dialog = byId<HTMLDialogElement>(id)
  for (const button of dialog.querySelectorAll('[data-close]')) button.addEventListener('click', () => dialog.close())
  return dialog
}
