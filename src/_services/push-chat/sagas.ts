export function* pushChatSaga() {}
