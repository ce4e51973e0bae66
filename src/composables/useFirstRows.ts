import { computed, ref, watch } from 'vue'
import { afterDrawing } from '@/platform/device'

/** A list's first three rows for one frame, then all of them: the first ones stand earlier that way. */
export function useFirstRows<Row>(all: () => readonly Row[], wanted: () => boolean = () => true) {
  const drawn = ref(false)
  watch(
    () => all().length > 0,
    async (filled) => {
      if (!filled) return
      await afterDrawing()
      drawn.value = true
    },
    { immediate: true },
  )
  const partial = computed(() => !drawn.value && wanted())
  return { partial, rows: computed(() => (partial.value ? all().slice(0, 3) : all())) }
}
