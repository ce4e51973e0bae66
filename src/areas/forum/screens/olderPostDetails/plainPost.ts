// The first-generation page knows questions only as texts, and of a survey's state only its status and whether it is full.

import type { ForumPostDetails } from '@/areas/forum/details/postDetails'
import type { ForumSurveyQuestion } from '@/areas/forum/engagement/engagement'
import { resolveEngagementStatusKey } from '@/areas/forum/engagement/engagementRules'
import type { SurveyRules } from '@/areas/forum/engagement/useSurveyForm'

const asTextQuestion = (question: ForumSurveyQuestion): ForumSurveyQuestion => ({
  ...question,
  type: 'short_text',
  description: '',
  answer: [question.answer].flat().join(' / '),
})

export const asPlainPost = (post: ForumPostDetails): ForumPostDetails => ({
  ...post,
  isModerator: false,
  // Here a post counts as pinned unless the server denies it.
  isTop: post.isTop ?? true,
  questions: post.questions.map(asTextQuestion),
  engagement: { ...post.engagement, signupStartAt: 0, signupEndAt: 0, waitlistEnabled: false, hasResponse: false },
})

export const textSurveyRules: SurveyRules = {
  isOpen: (post, now) => resolveEngagementStatusKey(post, now) !== 'ended',
  needsAnswer: true,
  ownConfirmation: true,
}
