import { getGamesAllPromoSaga } from '@/_services/all-promo/sagas';
import { filtersSaga } from '@/_services/filters/sagas';

function* gamesWatcher() {}

export const gamesSaga = [filtersSaga, gamesWatcher, getGamesAllPromoSaga];
