export { registrationSaga } from './registration';
export { trustlyRegistrationSaga } from './trustly';
