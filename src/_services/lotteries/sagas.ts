function* getLotteriesSaga() {}

function* wsLotteriesSaga() {}

export const lotteriesSaga = [getLotteriesSaga, wsLotteriesSaga];
