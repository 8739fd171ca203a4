export { GiftPromo, GiftPromoAction, GiftPromoDescription, GiftPromoTitle } from './GiftPromo';
export { GiftPromoMedia, GiftPromoMediaPicture } from './GiftPromoMedia';
