import { computed, ref, watch } from 'vue'
import { afterDrawing } from '@/platform/device'

/** How many rows stand in the first frames. No step holds the page for long, and what else arrives gets its turn. */
const STEPS = [3, 7, 11, 15]

/** A list's first rows a few in each frame, then all of them: the first ones stand earlier that way. */
export function useFirstRows<Row>(all: () => readonly Row[], wanted: () => boolean = () => true) {
  const step = ref(0)
  watch(
    () => all().length > 0,
    async (filled) => {
      while (filled && step.value < STEPS.length) {
        await afterDrawing()
        step.value = all().length > STEPS[step.value] ? step.value + 1 : STEPS.length
      }
    },
    { immediate: true },
  )
  const partial = computed(() => step.value < STEPS.length && wanted())
  return { partial, rows: computed(() => (partial.value ? all().slice(0, STEPS[step.value]) : all())) }
}
