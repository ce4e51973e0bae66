import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { WireUser } from '../../../src/stores/wire'
import { sample, type World } from '../../world'
import { DAY, timeText } from '../common/times'
import { type Board, firstBoardsOf } from '../forum/boards'
import { people } from '../forum/people'

/** Named as the app's user store reads them. */
type Profile = Pick<
  WireUser,
  | ('id' | 'username' | 'nickname' | 'email' | 'avatar' | 'gender' | 'birthday' | 'bio')
  | ('region' | 'province_id' | 'city_id' | 'level' | 'score' | 'jointime' | 'group_id' | 'is_verified' | 'invite_code')
>

export interface SampleUser
  extends Profile,
    Partial<Pick<WireUser, 'is_certified_dealer' | 'dealer_guarantee_summary' | 'admin_role'>> {
  password: string
  /** Id of the user whose code this one has bound. */
  invited_by?: number
  /** Banned; ask `isLocked`, as a ban may have ended. */
  locked?: boolean
  /** Seconds; none for no end. */
  lockedUntil?: number
  /** The boards of a moderator. */
  managed_categories: { id: number; name: string }[]
  [field: string]: unknown
}

/** Every sample user starts with it. */
export const SAMPLE_PASSWORD = 'kobanest1'

/** Whoever has a board is a moderator. */
const moderating = (boards: readonly Board[]) => ({
  group_id: boards.length ? 2 : 1,
  managed_categories: boards.map(({ id, name }) => ({ id, name })),
})

/** Appoints and revokes: these are the user's boards from now on. An administrator stays one. */
export function setManagedBoards(user: SampleUser, boards: readonly Board[]): void {
  Object.assign(user, moderating(boards), user.group_id === 3 && { group_id: 3 })
}

const person = (id: number, username: string, nickname: string, more: Partial<SampleUser> = {}): SampleUser => ({
  id,
  username,
  nickname,
  email: `${username}@example.com`,
  password: SAMPLE_PASSWORD,
  avatar: `/uploads/p${(id % 6) + 1}.svg`,
  level: (id % 5) + 1,
  gender: id % 3,
  birthday: '1996-04-12',
  bio: '',
  region: '',
  province_id: 0,
  city_id: 0,
  score: 0,
  jointime: '2024-10-03 09:12:44',
  ...moderating(firstBoardsOf(username)),
  is_verified: 0,
  invite_code: id.toString(36).toUpperCase().padStart(6, 'K').slice(-6),
  ...more,
})

/** The first is the one that the debug page signs in. */
const sampleUsers = (): SampleUser[] => [
  person(1048271, 'linh', 'Linh', {
    bio: '東京でデザインの仕事をしています。週末は川沿いを走ります。',
    region: '東京都コアエリア',
    score: 1280,
    is_verified: 1,
    invite_code: '87EXHT',
  }),
  person(1048272, 'sunita', 'सुनिता गुरुङ', { bio: 'नेपाली खाना र जापानी भाषा।', score: 320 }),
  person(1048273, 'mayu', '佐々木 まゆ', { gender: 2, score: 5400, is_verified: 1 }),
  person(1048274, 'minjun', '김민준', { score: 90 }),
  person(1048275, 'xiaomei', '小梅在大阪', { score: 2210, is_verified: 1 }),
  person(1048276, 'admin', 'KOBANEST 運営', { group_id: 3, admin_role: 'super', is_verified: 1 }),
  // Came with a provider that gave no address
  person(1048277, 'thuy', 'Thùy Dương', {
    email: '',
    bio: 'Mới đến Osaka.',
    jointime: timeText(nowInSeconds() - 3 * DAY),
  }),
  person(1048278, 'marco', 'Marco', { locked: true }),
  ...people.map(([username, nickname, writes, level, bio = '', more], i) =>
    person(1048301 + i, username, nickname, { writes, level, bio, ...more }),
  ),
]

export const users = sample(sampleUsers)

/** For sample data that names a user: it is made on first use, when their account may be deleted already. */
export const sampleUserIds = new Map(sampleUsers().map(({ username, id }) => [username, id]))
export const sampleUserId = (username: string): number => sampleUserIds.get(username) ?? 0

export const userOf = (world: World, id: unknown) => users(world).find((user) => user.id === Number(id))

export const isLocked = (user: SampleUser | undefined): boolean =>
  !!user?.locked && (!user.lockedUntil || user.lockedUntil * 1000 > Date.now())

export const findUser = (list: readonly SampleUser[], name: string): SampleUser | undefined =>
  name.trim() ? list.find((user) => [user.username, user.email].includes(name.trim().toLowerCase())) : undefined

/** Never used again, not even after the account was deleted. */
const lastId = sample((world) => ({ value: Math.max(...users(world).map((user) => user.id)) }))

export function registerUser(world: World, fields: Partial<SampleUser>): SampleUser {
  const id = ++lastId(world).value
  const user = person(id, `koba${id}`, `KOBA${id % 10_000}`, {
    email: '',
    password: '',
    birthday: '',
    level: 1,
    jointime: timeText(nowInSeconds()),
    ...fields,
  })
  users(world).push(user)
  return user
}

/** The record as its owner may see it. */
export function ownRecord({
  password: _password,
  locked: _locked,
  lockedUntil: _until,
  invited_by: _by,
  ...user
}: SampleUser) {
  return user
}
