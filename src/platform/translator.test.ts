import { expect, it } from 'vitest'
import { yieldToTranslator } from './translator'

const translated = (text: Text) => new Text(text.data.replace('Pay', 'Pagar').replace('until', 'até'))

function inFont(text: Text): HTMLElement {
  const font = document.createElement('font')
  font.append(translated(text))
  return font
}

it.each<[string, (words: Text[], beside: Text) => void]>([
  [
    'swaps each text',
    (words) => {
      for (const text of words) text.replaceWith(inFont(text))
    },
  ],
  [
    'puts its own before each text, which then leaves',
    (words) => {
      for (const text of words) {
        text.before(inFont(text))
        text.remove()
      }
    },
  ],
  [
    'takes out all texts, the last one first',
    ([pay, until]) => {
      const [image] = document.images
      until.remove()
      pay.remove()
      image.before(translated(pay))
      image.after(translated(until))
    },
  ],
  [
    'writes into an empty text beside the first one',
    ([pay, until], beside) => {
      const [image] = document.images
      for (const node of [beside, pay, image, until]) node.remove()
      beside.data = translated(pay).data
      until.data = translated(until).data
      document.body.append(beside, image, until)
    },
  ],
])('a text that changes shows where a translator %s', async (_, translate) => {
  yieldToTranslator()
  const [beside, pay, until] = [new Text(''), new Text('Pay ¥1,830'), new Text('until 20:00')]
  document.body.replaceChildren(beside, pay, new Image(), until)
  await Promise.resolve()
  translate([pay, until], beside)
  await Promise.resolve()
  expect(document.body.textContent).toBe('Pagar ¥1,830até 20:00')
  for (const node of [...document.body.childNodes]) if (node.textContent) node.replaceWith(new Text(node.textContent))
  await Promise.resolve()

  pay.data = 'Pay ¥1,280'
  await Promise.resolve()
  expect(document.body.textContent).toBe('Pay ¥1,280até 20:00')
  until.data = 'until 19:59'
  await Promise.resolve()
  expect(document.body.textContent).toBe('Pay ¥1,280until 19:59')
})
