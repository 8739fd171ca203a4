export { userBiometricsLoginCustomSaga } from './biometrics';
export { browserSignInSaga } from './browserSignIn';
export { userAuthenticationCryptoLoginSaga } from './cryptoWallet';
export { playerRecordSaga } from './playerRecord';
export { userAuthenticationLoginSaga } from './signIn';
export { userAuthenticationLoginCustomSaga } from './signInCompletion';
export { userAuthenticationLogoutCustomSaga } from './signOut';
