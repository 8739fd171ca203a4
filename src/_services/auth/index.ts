export { EUserAuthentication, userAuthLogout, userLoginSuccess } from './authentication/actions';
export { getLoginError } from './authentication/selectors';
export {
  ESystemCaptcha,
  getCaptcha,
  resetCaptchaToDefault,
  setCaptcha,
  setCaptchaErrorMessageAction,
  setCaptchaRequestStatus,
  setCaptchaType,
} from './captcha/actions';
export {
  getCaptcha as getCaptchaSelector,
  getCaptchaActive,
  getCaptchaErrorMessageSelector,
  getCaptchaRequestStatus,
} from './captcha/selectors';
export { ECaptchaTypeName } from './captcha/types';
export {
  clearUserEmailChangeErrorAction,
  getUserEmailResend,
  setShowEmailConfirmationWithCode,
  setUserEmailChangeAction,
} from './email-confirmation/actions';
export {
  getChangeEmailError,
  getShouldConfirmEmailWithCode,
  getUserEmailConfirmationResendStatus,
} from './email-confirmation/selectors';
export {
  EAuthNotificationNames,
  sagaAuthNotification,
  sagaAuthNotificationClose,
  useAuthNotification,
  useAuthNotificationClose,
} from './notifications';
export {
  checkFieldValidationAction,
  clearTrustlyUserIdAction,
  EUserRegistration,
  registerUserByGoogleOneTapAction,
  setRegistrationPartnerAction,
  setShouldConfirmUserPhoneAction,
} from './registration/actions';
export { getRegistrationConstructorFormSelector, getRegistrationPartner } from './registration/selectors';
export { EUserFillRequiredFields, setRequiredFields, setRequiredFieldsErrors } from './required-fields/actions';
export {
  getFillRequiredFieldsError,
  getFillRequiredFieldsRequestStatus,
  getShouldConfirmEmail,
} from './required-fields/selectors';
