/** Feature switches of this build, by service. They don't come from the server. */
export const features = {
  cashier: {
    lottery: true,
    pendingPayouts: true,
    promotionsTermsAndConditionsLink: true,
  },
  gifts: {
    promotionsTermsAndConditionsLink: false,
  },
  profile: {
    shortPrivacyForm: false,
    sourceOfWealth: false,
    anonymitySettings: true,
    addressBuilding: false,
  },
  auth: {
    isLumo: true,
    confirmEmailPage: false,
    enableLocalCaptchaRegistration: true,
    enableFingerPrint: false,
  },
};
