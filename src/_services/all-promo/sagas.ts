export function* getGamesAllPromoSaga() {}
