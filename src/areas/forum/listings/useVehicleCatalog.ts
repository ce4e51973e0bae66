import { shallowRef, watchEffect } from 'vue'

const catalog = shallowRef<typeof import('./vehicleCatalog')>()

async function load(): Promise<void> {
  try {
    catalog.value = await import('./vehicleCatalog')
  } catch {
    // Offline. The next component that needs it asks again.
  }
}

/** The makers and models, which load once they are needed; undefined until then. */
export function useVehicleCatalog(needed: () => boolean = () => true) {
  watchEffect(() => {
    if (!catalog.value && needed()) void load()
  })
  return catalog
}
