import { reactive, watch } from 'vue'
import { currentLang } from '@/i18n/catalog'

/** Each answers the message to show, or an empty text. */
export type FormRules<Values> = { [K in keyof Values]?: (value: Values[K], all: Values) => string }

/**
 * What the user types, what is wrong with it, and whether it is on its way. A field is checked when it is left or sent;
 * its message goes as soon as it is right, and follows the language. Nothing typed is ever cleared.
 */
export function useForm<Values extends object>(initial: Values, rules: FormRules<Values> = {}) {
  type Field = keyof Values & string
  const values = reactive({ ...initial }) as Values
  const errors = reactive({}) as Partial<Record<Field, string>>
  const state = reactive({ busy: false })
  const fields = Object.keys(initial) as Field[]

  function check(field: Field): boolean {
    errors[field] = rules[field]?.(values[field], values) ?? ''
    return !errors[field]
  }

  watch([values, currentLang], () => {
    for (const field of fields) if (errors[field]) check(field)
  })

  /** True when everything is right; else the first wrong field gets the focus. */
  function valid(): boolean {
    const wrong = fields.filter((field) => !check(field))
    // A page below may have a field of the same name.
    const named = [...document.querySelectorAll<HTMLElement>(`[name="${wrong[0]}"]`)]
    named.find((field) => !field.closest('[inert]'))?.focus()
    return !wrong.length
  }

  /** Checks, then runs the work once, however often the button is tapped. */
  async function submit(work: (values: Values) => Promise<unknown>): Promise<void> {
    if (state.busy || !valid()) return
    state.busy = true
    try {
      await work({ ...values })
    } finally {
      state.busy = false
    }
  }

  return { values, errors, state, check, valid, submit }
}
