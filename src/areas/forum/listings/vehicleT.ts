import channel from '@/areas/forum/texts/carChannel'
import facts from '@/areas/forum/texts/vehicle'
import form from '@/areas/forum/texts/vehicleForm'
import notice from '@/areas/forum/texts/vehicleNotice'
import type { Texts } from '@/i18n/defineTexts'
import { useText } from '@/i18n/useText'

const VEHICLE_COPY = [facts, channel, form, notice] as const

type KeysOf<File> = File extends Texts<infer Key> ? Key : never
type VehicleTextKey = KeysOf<(typeof VEHICLE_COPY)[number]>

/** All wording about cars. What the home page draws reads `texts/vehicle` alone, to keep the rest off the first screen. */
export const vehicleT = useText<VehicleTextKey>({ section: VEHICLE_COPY[0].section })
