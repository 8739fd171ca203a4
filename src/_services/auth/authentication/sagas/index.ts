export { userBiometricsLoginCustomSaga } from './biometrics';
export { userAuthenticationCryptoLoginSaga } from './cryptoWallet';
export { userAuthenticationLoginSaga } from './signIn';
export { userAuthenticationLoginCustomSaga } from './signInCompletion';
export { userAuthenticationLogoutCustomSaga } from './signOut';
