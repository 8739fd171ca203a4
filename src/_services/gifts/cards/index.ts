export { GiftPromo, GiftPromoAction, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
export { GiftPromoMedia, GiftPromoMediaPicture, GiftPromoMediaSvg } from './GiftPromoMedia';
