export function* emailConfirmationSaga() {}
