export { trustlyRegistrationSaga } from './bankId';
export { registrationSaga } from './registration';
