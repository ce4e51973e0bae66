import { stored } from '@/platform/storage'

/** Marks an open native photo picker. Earlier versions could leave it behind; the picker now has a guard of its own. */
const storedLock = stored<object | null>('kobanest:ios-native-picker-lock', null)

export const releaseNativePickerLock = (): void => storedLock.remove()
