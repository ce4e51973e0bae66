/*
 * Chooses the words around the amount field of a listing. Cars have their own vocabulary; for the
 * rest the channel and intent pick a row of `wording`, and the price mode picks the label within
 * it.
 */
import { vehicleT } from '@/areas/forum/listings/vehicleT'
import texts from '@/areas/publish/texts/listing'
import { useText } from '@/i18n/useText'
import { hasFixedPrice, type ListingFields } from './listingFields'

const t = useText(texts)

/**
 * Each row holds the fixed label, the range label and the placeholder, in the order in which
 * `amountTexts` unpacks them.
 */
const wording = {
  price: ['discoverFixedPriceLabel', 'discoverAmountLabel', 'discoverFixedPricePlaceholder'],
  rent: ['discoverHousingFixedPriceLabel', 'discoverHousingAmountLabel', 'discoverHousingFixedPricePlaceholder'],
  budget: [
    'discoverHousingBuyFixedPriceLabel',
    'discoverHousingBuyAmountLabel',
    'discoverHousingBuyFixedPricePlaceholder',
  ],
} as const

/** What a listing's amount is called, the placeholder of a fixed one, and whether it has to be given. */
export function amountTexts(form: ListingFields): { label: string; placeholder: string; need: string } {
  const { channelCode: channel, intent } = form
  // Only here is the amount called required, in line with `vehicleProblem`, which refuses a car
  // without one.
  if (channel === 'cars') {
    const label = vehicleT(intent === 'wanted' ? 'budget' : 'price')
    return { label, placeholder: label, need: vehicleT('required') }
  }
  // Housing for sale has a price like goods, 'buy' has a budget, and its other intents, such as
  // 'offer', speak of rent.
  const kind = channel !== 'housing' || intent === 'sell' ? 'price' : intent === 'buy' ? 'budget' : 'rent'
  const [fixed, range, placeholder] = wording[kind]
  return { label: t(hasFixedPrice(form) ? fixed : range), placeholder: t(placeholder), need: t('discoverOptional') }
}
