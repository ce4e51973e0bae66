// What the back-end says to those who decide, and to those whom a decision concerns.

import { say, type Words } from '../../routes'
import type { World } from '../../world'
import type { NewNotice } from '../notice/noticeKinds'
import { notify } from '../notice/notices'

export const decidedBefore = say('すでに処理されています', 'This has been decided already', '该内容已被处理')
export const notAgainstAdmin = say(
  '管理者を処分することはできません',
  'An administrator can’t be penalized',
  '不能处罚管理员',
)

/** A system notice. Its list shows the content alone, which therefore says the title too, above the reason. */
export function tellUser(
  world: World,
  to: number,
  title: Words,
  reason: string,
  modules: NewNotice['modules'] = 'bbs_moderation',
): void {
  const content = { ...title }
  for (const lang of Object.keys(content)) content[lang] = `${title[lang]}\n${reason}`.trim()
  notify(world, { modules, to, come: 'KOBANEST', title, content })
}
