import { reactive, watch } from 'vue'
import { currentLang } from '@/i18n/catalog'
import { focusField } from './focusField'
import { type ActionSteps, useAction } from './useAction'
import { type InputOptions, noteSending, useUnsentInput } from './useUnsentInput'

/** Each returns the message to show, or an empty text. */
export type FormRules<Values> = { [K in keyof Values]?: (value: Values[K], all: Values) => string }

/**
 * What the user types, what is wrong with it, and whether it is on its way. The fields are checked when the form is sent;
 * its message goes as soon as it is right, and follows the language. Nothing typed is ever cleared, and it outlives the
 * session and a reload: see `useUnsentInput`.
 */
export function useForm<Values extends object>(initial: Values, rules: FormRules<Values> = {}, options?: InputOptions) {
  type Field = keyof Values & string
  const values = useUnsentInput({ ...initial }, options) as Values
  const errors = reactive({}) as Partial<Record<Field, string>>
  const action = useAction()
  const fields = Object.keys(initial) as Field[]

  function judge(field: Field): boolean {
    errors[field] = rules[field]?.(values[field], values) ?? ''
    return !errors[field]
  }

  /**
   * For a step that needs this field alone, such as a code by e-mail. What the last try to send the form said of the
   * others goes: the user is about to fill them in.
   */
  function check(field: Field): boolean {
    for (const other of fields) errors[other] = ''
    return judge(field)
  }

  watch([values, currentLang], () => {
    for (const field of fields) if (errors[field]) judge(field)
  })

  /** True when everything is right; else the first wrong field gets the focus. */
  function valid(): boolean {
    const wrong = fields.filter((field) => !judge(field))
    if (wrong.length) focusField(wrong[0])
    return !wrong.length
  }

  /** Checks the fields, then runs the steps as `useAction` does. */
  async function submit<T>(steps: ActionSteps<T>): Promise<boolean> {
    if (!valid()) return false
    const noteSent = noteSending(values)
    return action.run({
      ...steps,
      sync(data) {
        noteSent()
        steps.sync?.(data)
      },
    })
  }

  return { values, errors, busy: action.busy, check, valid, submit }
}
