import { useSelector } from 'react-redux';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataFeaturesSelector, getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';

/** The form for missing account details has its own texts, in `auth/required-fields/messages.ts`. */
export function useFillRequiredFieldsTranslationMessages() {
  const { t } = useTranslation();
  const { isLumo } = useSelector(getInitDataFeaturesSelector).auth;
  const isOntario = useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO;

  return {
    header: isLumo
      ? t(
          'Just a few more clicks and you’ll get access to all kinds of gifts, competitions and great selection of games from leading providers',
        )
      : t(
          "Just a few more clicks and you'll receive a welcome package including 200 free spins for 10 days in a row and 200% on your first deposit!",
        ),

    placeholderEmail: t('Email'),
    placeholderNick: t('Nickname'),
    placeholderFirstName: t('Name'),
    placeholderLastName: t('Last Name'),
    placeholderBirthday: t('Date of Birth'),
    placeholderBirthdayMask: t('DD / MM / YYYY'),
    placeholderOccupation: t('Occupation'),
    placeholderPhone: t('Mobile Number'),
    // Not a mistake: the key's name doesn't match its text.
    placeholderCurrency: t('Mobile Number'),
    placeholderAddressZip: t('Zip code'),
    placeholderAddressStreet: t('Street address'),
    placeholderAddressBuilding: isOntario ? t('Address line 2') : t('House Name or Number'),
    placeholderAddressCountry: t('Country'),
    placeholderAddressCity: t('City'),
    placeholderBonusCode: t('Bonus code'),
    placeholderPassword: t('Password'),
    placeholderConfirmPassword: t('Confirm Password'),

    dateError: t('Please enter a valid DOB over the age of 18'),
    isPasswordNotEqual: t('Please ensure your passwords match before proceeding'),
    isWrongPassword: t('Must be minimum 8 characters (letters and numbers) and not identical to the username or email'),
    termsError: t('Please agree with our terms and conditions'),
    termsOntarioError: t('You must confirm you are not a PEP/HIO'),

    /** HTML. */
    termsLabel: (termsUrl: string, policyUrl: string, age: string) =>
      t(
        "<b>I confirm I’m {{age}}+</b> and agree with <a href='{{termsUrl}}' target='_blank'>the terms and conditions</a>. For more information on how we process your personal data please see our <a href='{{policyUrl}}' target='_blank'>privacy policy</a>.",
        { termsUrl, policyUrl, age },
      ),
    termsLabelOntario: t(
      'By checking this box, you acknowledge you are not a Politically Exposed Person (PEP) or Head of an International Organization (HIO), or a family member or close associate of a PEP/HIO. I am not prohibited from wagering in Ontario as defined in',
    ),
    thisList: t('this list'),

    occupation: t('Occupation'),
    signUpButton: t('Sign Up Now!'),
  };
}
