import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { validateVehicleFields } from '@/areas/forum/listings/vehicleFields'
import { vehicleT } from '@/areas/forum/listings/vehicleT'
import { engagementPayload, hasQuestions } from '@/areas/publish/engagement/engagement'
import { isChoiceQuestion } from '@/areas/publish/engagement/questions'
import { discoverSubcategoryOptions, isGiveaway } from '@/areas/publish/listing/listingFields'
import { areaIdOf } from '@/areas/publish/place/composePlace'
import texts from '@/areas/publish/texts/checks'
import { useText } from '@/i18n/useText'
import { type ComposeForm, selectedPostTypeValue } from './composeForm'

const t = useText(texts)

/** `field` is the `data-field` of the place in the form. */
export type Problem = [field: string, message: string]

function vehicleProblem(form: ComposeForm): Problem | undefined {
  const fault = validateVehicleFields(form.vehicleFields, form.intent)
  if (fault) return ['vehicle', vehicleT(fault)]
  if (!areaIdOf(form.place)) return ['place', vehicleT('regionRequired')]
  if (!isGiveaway(form) && !form.amountMin && !form.amountMax) return ['amount', vehicleT('priceRequired')]
  if (!form.vehicleNoticeAgreed) return ['vehicleNotice', vehicleT('noticeRequired')]
}

function listingProblem(form: ComposeForm, board: ForumBoard): Problem | undefined {
  const channel = findChannelForCategory(board)
  if (!channel) return
  const ofVehicle = channel.code === 'cars' && vehicleProblem(form)
  if (ofVehicle) return ofVehicle
  const { amountMin: min, amountMax: max } = form
  if (channel.publishIntents.length && !channel.publishIntents.includes(form.intent))
    return ['listing', t('discoverIntentRequired')]
  if (!discoverSubcategoryOptions(channel).includes(form.subcategory))
    return ['listing', t('discoverSubcategoryRequired')]
  if (![min, max].map(Number).every(Number.isFinite)) return ['amount', t('discoverAmountInvalid')]
  if (min && max && Number(min) > Number(max)) return ['amount', t('discoverAmountRangeInvalid')]
}

function basicProblem(form: ComposeForm): Problem | undefined {
  const type = selectedPostTypeValue(form)
  const { questions } = engagementPayload(form, type)
  if (!form.title.trim()) return ['title', t('titleRequired')]
  if (type === 'activity' && !form.unlimitedCapacity && !/^[1-9]\d*$/.test(form.peopleCount.trim()))
    return ['peopleCount', t('peopleCountRequired')]
  if (hasQuestions(type) && !questions.length) return ['questions', t('questionRequired')]
}

function settingsProblem(form: ComposeForm): Problem | undefined {
  const type = selectedPostTypeValue(form)
  const { questions, poll_options } = engagementPayload(form, type)
  if (questions.some((question) => isChoiceQuestion(question) && question.options.length < 2))
    return ['questions', t('questionOptionsRequired')]
  if (type === 'activity' && !form.eventStartAt) return ['schedule', t('activityStartRequired')]
  if (type === 'poll' && poll_options.length < 2) return ['pollOptions', t('pollOptionsRequired')]
}

const noBoard = (): Problem => ['board', t('boardRequired')]

/** The first of board, title, number of people and questions that is missing. */
export const findBasicProblem = (form: ComposeForm, board?: ForumBoard): Problem | undefined =>
  board ? basicProblem(form) : noBoard()

/** The first thing that keeps a post from being sent. */
export const findSubmitProblem = (form: ComposeForm, board?: ForumBoard): Problem | undefined =>
  board ? (listingProblem(form, board) ?? basicProblem(form) ?? settingsProblem(form)) : noBoard()
