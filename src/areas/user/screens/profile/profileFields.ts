import type { UserState } from '@/stores/records'

export type ProfileTexts = Pick<UserState, 'nickname' | 'bio' | 'gender' | 'birthday'>

export const defaultBirthday = '2000-01-01'

/** With the server's codes. Any other code counts as the last. */
export const GENDERS = [
  { value: 1, key: 'genderOptions.male' },
  { value: 2, key: 'genderOptions.female' },
  { value: 0, key: 'genderOptions.secret' },
] as const

export const genderOf = (code: number) => GENDERS.find(({ value }) => value === code) ?? GENDERS[2]

/** The server takes all four fields whichever has changed, and the region with them. */
export function profileBody(
  user: ProfileTexts & Pick<UserState, 'province_id' | 'city_id'>,
  change: Partial<ProfileTexts>,
) {
  const { nickname, bio, gender, birthday, province_id, city_id } = { ...user, ...change }
  return {
    bio,
    birthday,
    gender: String(genderOf(gender).value),
    nickname,
    ...(province_id ? { province_id } : {}),
    ...(city_id ? { city_id } : {}),
  }
}

/** "Kanto · Tokyo"; a name that both share stands once. */
export const formatLocationLabel = (parent = '', child = ''): string =>
  [...new Set([parent.trim(), child.trim()])].filter(Boolean).join(' · ')

export function formatBirthdayLabel(value: string, format: (parts: Record<string, string>) => string): string {
  const [year, month, day, ...rest] = value.split('-')
  return day === undefined || rest.length ? value : format({ year, month, day })
}
