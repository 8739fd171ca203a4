export function* achievementsSaga() {}
