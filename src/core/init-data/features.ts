/** Switches of this build, grouped by service. The server never sends them. */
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
