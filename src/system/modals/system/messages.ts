import { useTranslation } from '@/core/language/useTranslation';

export function useConfirmLicenseModalTranslationMessages() {
  const { t } = useTranslation();
  return {
    modalHeader: t('Dear player!'),
    titlePrivacy: t('Our Privacy Policy have been changed, please find the updated version on the following'),
    titleTerms: t('Our Terms and Conditions have been changed, please find the updated version on the following'),
    titleLink: t('link'),
    agreementPrivacy: t('I agree with Privacy Policy'),
    agreementTerms: t('I agree with Terms and Conditions and Privacy Policy'),
    iAgreeWith: t('I agree with'),
    dataProtectionPolicy: t('Data Protection Policy'),
    modalAction: t('Continue'),
    privacyPolicy: t('Privacy Policy'),
    termsAndConditions: t('Terms and Conditions'),
  };
}

export function useTerritoryNotProhibitedTranslationMessages() {
  const { t } = useTranslation();
  return {
    title: t('Hello there'),
    signIn: t('Dear user, unfortunately we do not allow signing in from your country.'),
    signUp: t('Dear user, unfortunately we do not allow to sign up from your country.'),
    ok: t('Ok'),
  };
}

export function useDemoSettingsModalMessages() {
  const { t } = useTranslation();
  return {
    close: t('Close'),
    selectColor: t('Select Color'),
    selectLayout: t('Select Layout'),
    randomize: t('Randomize'),
  };
}

export function useUserFrozenModalMessages() {
  const { t } = useTranslation();
  return {
    helloAdventure: t('Hello Adventurer!'),
    afraid: t(
      'We’re afraid we cannot allow you to access the cashier or our games at the moment due to your account being frozen.',
    ),
    toGetAccount: t('To get your account reopened, please get in touch with our Customer Support Team at'),
    orUse: t('or use the live chat feature where we will be happy to assist you.'),
    OK: t('OK'),
  };
}

export function useGamStopModalMessages() {
  const { t } = useTranslation();
  return {
    hello: t('Hello Adventurer!'),
    afraid: t('We’re afraid we cannot proceed with your request right now.'),
    suggest: t('We suggest you contact'),
    forFurther: t('for further information.'),
    Cancel: t('Cancel'),
  };
}

export function useShowConfirmEmailModalMessages() {
  const { t } = useTranslation();
  return {
    dearPlayer: t('Dear player!'),
    weHaveSent: t(
      'We have sent you an email with the account confirmation link. Please follow it to complete the registration and start playing.',
    ),
    pleaseCheck: t(
      "Please check the Spam folder if you don't find the message with the email confirmation link in your Inbox.",
    ),
    cancel: t('Cancel'),
    resend: t('Resend confirmation link'),
  };
}

export function useRegulationMismatchOntarioModalMessages() {
  const { t } = useTranslation();
  return {
    hiThere: t('Hi there'),
    weNoticed: t(
      'We noticed that you’re visiting us from Ontario. Please note that bonuses or promotions (including wagering or free spins) advertised on external sites may not apply here.',
    ),
    ok: t('OK'),
  };
}
