// A form that is checked in one order and tells the first problem alone, where `useForm` judges each field by itself.

import { computed, type InjectionKey, inject, provide, ref, watch } from 'vue'
import { toast } from '@/app/toast'
import { focusField } from './focusField'

/** The name of a field, and what is wrong with it. */
export type FieldProblem = [field: string, message: string]

const shown: InjectionKey<(field: string) => string> = Symbol('problem')

/** Returns the check: true when all is right. Else the field below that has the name shows what is wrong, until it isn't. */
export function useFirstProblem(find: () => FieldProblem | undefined): () => boolean {
  const field = ref('')
  const message = computed(() => {
    const problem = field.value ? find() : undefined
    return problem?.[0] === field.value ? problem[1] : ''
  })
  watch(message, (text) => {
    if (!text) field.value = ''
  })
  provide(shown, (name) => (name && name === field.value ? message.value : ''))

  return () => {
    const problem = find()
    field.value = problem?.[0] ?? ''
    if (problem && !focusField(problem[0])) void toast(problem[1])
    return !problem
  }
}

/** For a field: what it has been given to say, else what the form around says of its name. */
export function useFieldProblem() {
  const problemOf = inject(shown, undefined)
  return (name = '', given = ''): string => given || problemOf?.(name) || ''
}
