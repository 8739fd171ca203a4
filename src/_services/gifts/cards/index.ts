export { CardGift, type CardGiftProps } from './CardGift';
export { GiftPromo, GiftPromoAction, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
export {
  GiftPicture,
  GiftPromoMedia,
  GiftPromoMediaDescription,
  GiftPromoMediaPicture,
  GiftPromoMediaSvg,
} from './GiftPromoMedia';
