/*
 * Collects the translated texts of the registration in one hook, from section titles and labels to
 * errors and consents. A few of them depend on the regulation in the init data, which is read from
 * the store, so a component that uses the hook renders again when the regulation changes. Each
 * call creates a new object, so its identity doesn't tell whether a text has changed.
 */
import { useSelector } from 'react-redux';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';

/**
 * `t` receives the English text itself, so rewording one here also changes what its translation is
 * looked up by.
 */
export function useRegistrationPageTranslations() {
  const { t } = useTranslation();
  // Every other regulation, or none yet, leads to the general texts.
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;
  const street = isOntario ? t('Address line 1') : t('Street');

  // `termsLabelOntario` stops at "as defined in" and needs `thisList` after it to form a sentence.
  // `termsLabel` is a function because the URLs and the age are known only to the caller, and its
  // tags would be visible if it were shown as plain text.
  return {
    account: t('Account'),
    personalInfo: t('Personal info'),
    address: t('Address'),

    labelEmail: t('Email'),
    labelPassword: t('Password'),
    labelPhone: isOntario ? t('Cell phone') : t('Mobile phone'),
    labelFirstName: t('First Name'),
    labelLastName: t('Last Name'),
    labelDateOfBirth: t('Date of Birth'),
    labelUsername: t('Username'),
    labelCountry: t('Country'),
    labelCity: t('City'),
    labelStreet: street,
    labelPostcode: t('Postcode'),
    labelCurrency: t('Currency'),
    labelBonusCode: t('Bonus Code'),
    labelCpfNumber: t('CPF'),
    labelCurpNumber: t('CURP'),
    occupation: t('Occupation'),

    placeholderAddressBuilding: isOntario ? t('Address line 2') : t('House Name or Number'),
    placeholderPassword: t('At least 8 characters (letters and numbers)'),
    placeholderCity: t('City'),
    placeholderStreet: street,
    placeholderPostcode: t('Postcode'),
    placeholderBonusCode: t('Enter code here'),
    placeholderCpf: t('xxx.xxx.xxx-xx'),

    termsError: t('Please agree with our terms and conditions'),
    emailValidationError: t('Please enter a valid email address'),
    phoneValidationError: t('Please enter a valid mobile number (with country code)'),
    passwordValidationError: t('Must be at least 8 characters (English letters and numbers). Must not contain spaces.'),
    errorConfirmMaxAttempts: t('Attempts limit has been reached'),
    termsOntarioError: t('You must confirm you are not a PEP/HIO'),
    fieldCanNotBeEmpty: t('This field can not be empty'),

    finish: t('Finish'),
    next: t('Next'),
    confirm: t('Confirm'),
    back: t('Back'),
    previous: t('Previous'),
    or: t('or'),
    signUp: t('Sign up'),
    phoneSignUp: t('With phone'),
    emailSignUp: t('With e-mail'),

    sendAgain: t('Send again'),
    textCodeSend: t('Verification code sent to'),
    textRefresh: t('SMS will come in'),
    enterCaptcha: t('Please enter the characters from the picture'),

    promoLabel: t(
      'I agree to receive free spins, exclusive offers and awesome updates via my registered contact details. You can opt out at any time.',
    ),
    termsLabelOntario: t(
      'By checking this box, you acknowledge you are not a Politically Exposed Person (PEP) or Head of an International Organization (HIO), or a family member or close associate of a PEP/HIO. I am not prohibited from wagering in Ontario as defined in',
    ),
    thisList: t('this list'),
    /** HTML. */
    termsLabel: (termsUrl: string, policyUrl: string, age: string) =>
      t(
        "<span><b>I confirm I’m {{age}}+</b> and agree with <a href='{{termsUrl}}' target='_blank'>the terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.</span>",
        { termsUrl, policyUrl, age },
      ),
  };
}

/**
 * Derived from the hook, so a text added there is part of the type without a second declaration.
 */
export type RegistrationTranslations = ReturnType<typeof useRegistrationPageTranslations>;
