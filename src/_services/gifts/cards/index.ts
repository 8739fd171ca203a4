export { CardGift } from './CardGift';
export { Gift } from './Gift';
export { GiftPromo, GiftPromoAction, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
export {
  DefaultGiftPicture,
  GiftPromoMedia,
  GiftPromoMediaDescription,
  GiftPromoMediaPicture,
} from './GiftPromoMedia';
