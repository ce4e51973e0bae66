/*
 * Checks how search answers and punishment logs of varying shape are read into one form, and how
 * the boards a user's record names are matched with those on offer. Rows pass through
 * readSearchedUsers first; the board tests then hand its moderatorBoards, mutedIn and blockedIn on
 * to the functions that match them.
 */
import { describe, expect, it } from 'vitest'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { readPunishLogs } from './history'
import { readSearchedUsers } from './managementUser'
import { getRelieveBoards, normalizePenaltyBoards } from './userBoards'

const read = (row: object) => readSearchedUsers([row])[0]
/**
 * The ids count from '1', so Visa is '2'. Upper-casing name keeps it apart from rawName, which
 * shows whether a result took its name from the option or from the record.
 */
const options = ['Help', 'Visa', 'Tax'].map((rawName, i) => ({
  id: String(i + 1),
  name: rawName.toUpperCase(),
  rawName,
  postAudit: false,
}))

describe('a found user', () => {
  it.each([[[{ uid: 7 }]], [{ user_id: 7 }], [{ data: { id: 7 } }], [{ data: { rows: [{ id: '7' }] } }]])(
    'stands in %j',
    (data) => expect(readSearchedUsers(data)).toMatchObject([{ id: '7' }]),
  )

  // A status inside ban outweighs the one on the row, and an end still ahead outweighs is_banned:
  // 0. An end that has passed doesn't count as a ban.
  it.each([
    [{ ban: { is_banned: '1' } }, true],
    [{ status: 'Hidden' }, true],
    [{ status: 'hidden', ban: { status: 'normal' } }, false],
    [{ ban: { is_banned: 0, status: 'normal' }, ban_until: nowInSeconds() + 3600 }, true],
    [{ ban: { ban_until: nowInSeconds() - 1 } }, false],
  ])('is banned or not: case %#', (row, banned) => expect(read(row).banned).toBe(banned))

  // An exp of 0 is a value and isn't replaced by current_exp. Without a required amount the
  // current one stands in, hence 120 of 120 and 100 percent; 100 of 300 is cut to 33.
  it.each([
    [{}, '', 0, 0, 0],
    [{ exp: 0, current_exp: 50, required_exp: 300 }, '', 0, 300, 0],
    [{ exp: 120, level_name: 'Gold' }, 'Gold', 120, 120, 100],
    [{ medal_level: { title: 'New', required_exp: 100, next_level: { required_exp: 300 } } }, 'Lv1 New', 100, 300, 33],
  ])('has the level of %j', (row, levelText, currentExp, nextLevelRequiredExp, progressPercent) =>
    expect(read(row)).toMatchObject({ levelText, currentExp, nextLevelRequiredExp, progressPercent }),
  )

  // The bare 4 names no board. Id 99 matches no option but the name Visa does, so it becomes board
  // 2, and the entry with id 2 is then a duplicate. Board 8 has no option and keeps its own name.
  it('moderates only as a member of that group, and each board once', () => {
    const moderator_categories = [
      4,
      { category_id: 99, category_name: 'Visa' },
      { category_id: 2 },
      { category_id: 8, category_name: 'Old' },
    ]
    const { moderatorBoards } = read({ group_id: '2', moderator_categories })
    expect(normalizePenaltyBoards(moderatorBoards, options)).toMatchObject([
      { id: '2', name: 'VISA' },
      { id: '8', name: 'Old' },
    ])
    expect(read({ group_id: 1, moderator_categories }).moderatorBoards).toEqual([])
  })

  // The empty categories are passed over, so mute_categories decides: 3 is offered, 8 is not, and
  // muted_categories with its 1 no longer counts. A global block names no board and leaves the
  // list empty.
  it('can be freed in the offered boards of the first field that names any', () => {
    const user = read({
      restrict: { mute: { global: '1', categories: [] } },
      mute_categories: [{ id: 3 }, { id: 8, title: 'Old' }],
      muted_categories: [{ id: 1 }],
      blacklist: { global: 'yes' },
    })
    expect(user).toMatchObject({ globalMuted: true, globalBlocked: true })
    expect(getRelieveBoards(user.mutedIn, options)).toMatchObject([{ id: '3' }])
    expect(getRelieveBoards(user.blockedIn, options)).toEqual([])
  })
})

// Entries that can't be told apart become a warning with '--' instead of being dropped. A text
// that merely mentions moderators isn't enough for 'appoint': the one about removal falls back
// too.
it.each([
  [{ action: 'BAN_USER', reason: 'Spam', detail: { duration_days: 7 } }, 'ban', 'Banned for 7 days. Reason: Spam'],
  [{ type: 'ban_user', remark: 'Spam' }, 'ban', 'Spam'],
  [{ action: 'mute_user', board: 'Help' }, 'mute', 'Mute, board: Help'],
  [{ action: 'other', board: 'Help' }, 'warn', '--'],
  [{ action: 'assign_mod', board: 'Help' }, 'appoint', 'Appointed moderator of Help'],
  [{ action_text: 'モデレーターに任命', board: 'Help' }, 'appoint', 'Appointed moderator of Help'],
  [{ action_text: 'モデレーターを解除', board: 'Help' }, 'warn', '--'],
  [null, 'warn', '--'],
])('the history tells %j', (entry, type, desc) => expect(readPunishLogs([entry])).toMatchObject([{ type, desc }]))
