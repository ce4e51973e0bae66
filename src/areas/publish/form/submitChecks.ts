/*
 * Finds the first thing that keeps a form from being sent and names it as a pair of field and
 * message. The board comes first, since its channel decides which listing checks apply; then
 * follow the listing, the basics and the settings of the post type. Each check returns undefined
 * when it has nothing to report, which lets `??` move on to the next. Only one problem is reported
 * at a time, so the order of the checks is the order in which the author meets them.
 */
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { validateVehicleFields } from '@/areas/forum/listings/vehicleFields'
import { vehicleT } from '@/areas/forum/listings/vehicleT'
import { engagementPayload, hasQuestions } from '@/areas/publish/engagement/engagement'
import { isChoiceQuestion } from '@/areas/publish/engagement/questions'
import { amountsOf, discoverSubcategoryOptions } from '@/areas/publish/listing/listingFields'
import { areaIdOf } from '@/areas/publish/place/composePlace'
import texts from '@/areas/publish/texts/checks'
import type { FieldProblem } from '@/composables/useFieldProblem'
import { useText } from '@/i18n/useText'
import { type ComposeForm, selectedPostTypeValue } from './composeForm'

const t = useText(texts)

/**
 * Leads from each fault of `validateVehicleFields` to the field it is shown at; both year faults
 * share one. The keys also serve as text keys for `vehicleT`.
 */
const VEHICLE_FIELDS = {
  brandModelRequired: 'vehicleModel',
  yearRequired: 'vehicleYear',
  yearInvalid: 'vehicleYear',
  mileageInvalid: 'vehicle_mileage',
  inspectionInvalid: 'vehicleInspection',
}

function vehicleProblem(form: ComposeForm): FieldProblem | undefined {
  const fault = validateVehicleFields(form.vehicleFields, form.intent)
  if (fault) return [VEHICLE_FIELDS[fault], vehicleT(fault)]
  if (!areaIdOf(form.place)) return ['place', vehicleT('regionRequired')]
  // One end is enough: an empty minimum with a maximum of 500 passes.
  if (!amountsOf(form).some(Boolean)) return ['amount', vehicleT('priceRequired')]
  // Drafts and published posts are read with this set to false, so it has to be ticked again after
  // either.
  if (!form.vehicleNoticeAgreed) return ['vehicleNotice', vehicleT('noticeRequired')]
}

/**
 * A board without a channel has no listing fields to check.
 */
function listingProblem(form: ComposeForm, board: ForumBoard): FieldProblem | undefined {
  const channel = findChannelForCategory(board)
  if (!channel) return
  // For other channels this is `false` rather than undefined, hence the plain truth test instead
  // of `??`.
  const ofVehicle = channel.code === 'cars' && vehicleProblem(form)
  if (ofVehicle) return ofVehicle
  const [min, max] = amountsOf(form)
  // A channel that offers no intents asks for none.
  if (channel.publishIntents.length && !channel.publishIntents.includes(form.intent))
    return ['intent', t('discoverIntentRequired')]
  if (!discoverSubcategoryOptions(channel).includes(form.subcategory))
    return ['subcategory', t('discoverSubcategoryRequired')]
  // An open end is an empty string, which `Number` turns into 0, so it passes here; text such as
  // '1,200' becomes NaN and doesn't.
  if (![min, max].map(Number).every(Number.isFinite)) return ['amount', t('discoverAmountInvalid')]
  // Compared as numbers, because as text '900' would be above '1000'. With one end open there is
  // nothing to compare.
  if (min && max && Number(min) > Number(max)) return ['amount', t('discoverAmountRangeInvalid')]
}

function basicProblem(form: ComposeForm): FieldProblem | undefined {
  const type = selectedPostTypeValue(form)
  // The questions are counted as they would be sent, not as they stand in the form.
  const { questions } = engagementPayload(form, type)
  if (!form.title.trim()) return ['title', t('titleRequired')]
  // A whole number from 1 up without leading zeros: ' 12 ' passes, while '0', '05' and '2.5' fail.
  if (type === 'activity' && !form.unlimitedCapacity && !/^[1-9]\d*$/.test(form.peopleCount.trim()))
    return ['peopleCount', t('peopleCountRequired')]
  if (hasQuestions(type) && !questions.length) return ['questions', t('questionRequired')]
}

/**
 * Runs after `basicProblem`, so a missing question is reported before one with too few options.
 */
function settingsProblem(form: ComposeForm): FieldProblem | undefined {
  const type = selectedPostTypeValue(form)
  const { questions, poll_options } = engagementPayload(form, type)
  if (questions.some((question) => isChoiceQuestion(question) && question.options.length < 2))
    return ['questions', t('questionOptionsRequired')]
  if (type === 'activity' && !form.eventStartAt) return ['eventStartAt', t('activityStartRequired')]
  if (type === 'poll' && poll_options.length < 2) return ['pollOptions', t('pollOptionsRequired')]
}

const noBoard = (): FieldProblem => ['board', t('boardRequired')]

/** The first of board, title, number of people and questions that is missing. */
export const findBasicProblem = (form: ComposeForm, board?: ForumBoard): FieldProblem | undefined =>
  board ? basicProblem(form) : noBoard()

/** The first thing that keeps a post from being sent. */
export const findSubmitProblem = (form: ComposeForm, board?: ForumBoard): FieldProblem | undefined =>
  board ? (listingProblem(form, board) ?? basicProblem(form) ?? settingsProblem(form)) : noBoard()
