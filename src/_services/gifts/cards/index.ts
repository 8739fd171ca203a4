export { CardGift } from './CardGift';
export { Gift } from './Gift';
export { GiftPromo, GiftPromoAction, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
export {
  GiftPicture,
  GiftPromoMedia,
  GiftPromoMediaDescription,
  GiftPromoMediaPicture,
} from './GiftPromoMedia';
