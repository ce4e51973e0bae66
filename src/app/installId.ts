import { stored } from '@/platform/storage'

const storedId = stored('kobanest:resource-update:device-id', '')

/** Names this installation to the server; made on first use. */
export function getResourceDeviceId(): string {
  const known = storedId.read().trim()
  if (known) return known
  const id = `install-${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 14)}`
  storedId.write(id)
  return id
}
