export interface OrderButton<Action extends string> {
  action: Action
  text: string
  primary?: boolean
}

/** A bold label with a sentence after it. */
export interface OrderInfoBox {
  label: string
  text: string
}
