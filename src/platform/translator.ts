// A browser's translator takes each text out of the page and puts its own in its place, while the app goes on writing
// into the first one. So a text that changes returns to its place, and the translator takes it up anew.

/** What took the place of a text; after a further language or "Show original", something else has taken that one's. */
const successors = new WeakMap<Node, ChildNode>()

const observer = new MutationObserver((changes) => {
  const boxes = new Map<Node, MutationRecord[]>()
  for (const change of changes) {
    const changesInBox = boxes.get(change.target)
    if (changesInBox) changesInBox.push(change)
    else boxes.set(change.target, [change])
  }
  for (const [box, changesInBox] of boxes)
    if (changesInBox.some(({ addedNodes }) => [...addedNodes].some(isWords)))
      noteSuccessors([...box.childNodes], changesInBox.reverse())
  for (const { type, target } of changes) if (type === 'characterData' && !target.parentNode) putBack(target)
})

/** Chrome puts each text into a `<font>`. */
const isWords = (node: Node) => /^(#text|FONT)$/.test(node.nodeName) && !!node.textContent?.trim()

/** Some translators take out all texts of a paragraph before they put in theirs: the first one is for the first. */
function noteSuccessors(nodes: ChildNode[], latestFirst: MutationRecord[]): void {
  const before: Node[] = [...nodes]
  for (const { addedNodes, removedNodes, previousSibling } of latestFirst)
    before.splice(previousSibling ? before.indexOf(previousSibling) + 1 : 0, addedNodes.length, ...removedNodes)
  const fresh = nodes.filter((node) => isWords(node) && !before.includes(node))
  for (const [i, text] of before.entries()) {
    if (text.parentNode || !isWords(text)) continue
    // Firefox writes into the first text there, and that may be an empty one beside it.
    const successor = fresh.shift() ?? (before[i - 1] as ChildNode | undefined)
    if (!successor || !isWords(successor)) continue
    successors.set(text, successor)
    observer.observe(text, { characterData: true })
  }
}

function putBack(text: Node): void {
  let place = successors.get(text)
  while (place && !place.parentNode) {
    const next = successors.get(place)
    successors.delete(place)
    place = next
  }
  place?.replaceWith(text)
}

export function yieldToTranslator(): void {
  observer.observe(document.body, { childList: true, subtree: true })
}
