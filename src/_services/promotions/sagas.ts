export function* getPromotionsAllPromoSaga() {}

export function* wsPromotionsSaga() {}

export const promotionsSaga = [getPromotionsAllPromoSaga, wsPromotionsSaga];
