function* getPromotionsAllPromoSaga() {}

function* wsPromotionsSaga() {}

export const promotionsSaga = [getPromotionsAllPromoSaga, wsPromotionsSaga];
