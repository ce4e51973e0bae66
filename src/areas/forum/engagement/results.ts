// The figures of a survey and the voters of a poll.

import { flagOf, listOf, normalizeCounter, numberOf, recordOf, textOf, wholeOf } from '@/lib/fields'
import { type Engagement, readOptionIds, readPollOptions } from './engagement'

export interface EngagementResults {
  questions: { title: string; answeredCount: number; optionCounts: { option: string; count: number }[] }[]
  /** Names, by the option's id. */
  voters: Map<number, string[]>
}

export function readEngagementResults(data: unknown): EngagementResults {
  const { questions, options } = recordOf(data)
  const namesOf = (voters: unknown) =>
    listOf(voters)
      .map((voter) => textOf(recordOf(voter).nickname))
      .filter(Boolean)
  return {
    questions: listOf(questions)
      .map(recordOf)
      .map(({ title, answered_count, option_counts }) => ({
        title: textOf(title),
        answeredCount: normalizeCounter(answered_count),
        optionCounts: Object.entries(recordOf(option_counts)).map(([option, count]) => ({
          option,
          count: normalizeCounter(count),
        })),
      })),
    voters: new Map(
      listOf(options)
        .map(recordOf)
        .map(({ id, voters }) => [numberOf(id), namesOf(voters)]),
    ),
  }
}

export interface VoteOutcome {
  engagement: Partial<Engagement>
  /** Empty where it hasn't changed. */
  bizStatus: string
}

/** Undefined when the response lacks the results, and the post has to be loaded again. */
export function readVoteOutcome(data: unknown): VoteOutcome | undefined {
  const { poll_options, option_ids, results_available, response_count, biz_status } = recordOf(data)
  if (!Array.isArray(poll_options) || !Array.isArray(option_ids) || !flagOf(results_available)) return undefined
  return {
    engagement: {
      pollOptions: readPollOptions(poll_options),
      selectedOptionIds: readOptionIds(option_ids),
      hasResponse: true,
      resultsAvailable: true,
      responseCount: wholeOf(response_count),
    },
    bizStatus: textOf(biz_status).toLowerCase(),
  }
}
