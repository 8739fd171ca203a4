/**
 * Both generators are empty, so running either one ends at once without effects.
 */
export function* trustlyRegistrationSaga() {}

export function* registrationSaga() {}
