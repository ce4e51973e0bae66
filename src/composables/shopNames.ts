import { namesOf } from './useDynamicTexts'

/** A shop's name in the reader's language, wherever it shows; as the shop writes it until the translation is there. */
export const shopNameOf = namesOf('mall-shop-product')
