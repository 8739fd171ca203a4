import { useTranslation } from '@/core/language/useTranslation';
import { useRegistrationPageTranslations } from '../registration/messages';

export function useFillRequiredFieldsConstructorTranslationMessages() {
  const { t } = useTranslation();
  return {
    ...useRegistrationPageTranslations(),
    placeholderBonusCode: t('Bonus code'),
    justFewClicksConstructor: t(
      'Just a few more clicks and you’ll get access to all kinds of gifts, competitions and great selection of games from leading providers!',
    ),
    signUpButton: t('Sign Up Now!'),
  };
}

export function useFillRequiredFieldsTrustlyTranslationMessages() {
  const { t } = useTranslation();
  return {
    heading: `${t('Just a few more clicks to finish registration')}:`,
    labelEmail: t('Email'),
    labelPassword: t('Password'),
    labelPhone: t('Mobile Number'),
    passwordPlaceholder: t('Must be minimum 8 characters (letters and numbers)'),
    passwordError: t('Must be minimum 8 characters (letters and numbers) and not identical to the username or email'),
    fieldCanNotBeEmpty: t('This field can not be empty'),
    termsError: t('Please agree with our terms and conditions'),
    finish: t('Finish'),
    /** HTML. */
    termsLabel: (termsUrl: string, policyUrl: string) =>
      t(
        "I agree with <a href='{{termsUrl}}' target='_blank'> terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.",
        { termsUrl, policyUrl },
      ),
    promoLabel: t(
      'I agree to receive free spins, exclusive offers and awesome updates via my registered contact details. You can opt out at any time.',
    ),
  };
}
