// Makes a sample poll, survey or activity of the marks of a written post; text/README.md lists them.

import type { Fields } from '../../routes'
import { DAY } from '../common/times'
import { type Engagement, engagementFrom } from './engagement'

/** "Title", "Title…" (a long answer), "Title (A/B)" (one of them), "Title [A/B]" (several); a "*" in front: required. */
function questionOf(mark: string): Fields {
  const [, star, title, long, bracket, options] = /^(\*)?(.*?)(…)?(?: ([([])(.*)[)\]])?$/.exec(mark) ?? []
  const choice = bracket === '(' ? 'single_choice' : 'multiple_choice'
  return {
    title,
    question_type: bracket ? choice : long ? 'long_text' : 'short_text',
    options: options?.split('/'),
    is_required: star ? 1 : 0,
  }
}

interface SampleEngagement {
  type: 'poll' | 'survey' | 'activity'
  engagement: Engagement
  /** How many have responded at the start. */
  responses: number
}

export function engagementOfMarks(marks: Record<string, string>, now: number): SampleEngagement | undefined {
  const type = (['poll', 'survey', 'activity'] as const).find((name) => marks[name])
  if (!type) return undefined
  const flag = (name: string) => (name in marks ? 1 : 0)
  /** Ten in the morning in Japan, so many days from now. */
  const day = (count: number) => (Math.floor(now / DAY) + count) * DAY + 3600
  const shift = 'ended' in marks ? -12 : 0
  const [places, taken] = (marks.activity ?? '').split(' ').map(Number)
  const bodies = {
    poll: {
      poll_options: marks.poll?.split('|'),
      poll_multiple: flag('choices'),
      poll_max_choices: marks.choices,
      poll_revote: 1 - flag('final'),
      poll_show_voters: flag('voters'),
      result_visibility: marks.results ?? 'public',
    },
    survey: { questions: marks.survey?.split('|').map(questionOf), result_visibility: marks.results },
    activity: {
      questions: (marks.asks ?? '*お名前|ひとこと').split('|').map(questionOf),
      limit_count: places,
      waitlist_enabled: 1,
      checkin_enabled: flag('checkin'),
      signup_start_at: 'later' in marks ? day(3) : 0,
      event_start_at: day(8 + shift),
      event_end_at: day(8 + shift) + 3 * 3600,
    },
  }
  return {
    type,
    engagement: engagementFrom({
      signup_end_at: day(6 + shift),
      response_editable: 1 - flag('final'),
      ...bodies[type],
    }),
    responses: type === 'activity' ? taken : Number(marks.responses ?? 31),
  }
}
