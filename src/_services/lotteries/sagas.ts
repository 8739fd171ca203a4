export function* getLotteriesSaga() {}

export function* wsLotteriesSaga() {}

export const lotteriesSaga = [getLotteriesSaga, wsLotteriesSaga];
