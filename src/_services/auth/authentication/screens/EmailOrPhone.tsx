import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { isEmail, isPhone } from '@/ui/form';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import { useLoginPageTranslations } from '../messages';
import { EmailInput } from './EmailInput';
import { isPhoneLike } from './findCountry';
import { useBiometric } from './useBiometric';
import { useEmailOrPhone } from './useEmailOrPhone';

/** Input for the form field `login`: an e-mail address or a phone number. */
export function EmailOrPhone() {
  const { fieldCanNotBeEmpty, phoneValidationError } = useLoginPageTranslations();
  const { isInvalid, loginType, country, isSurelyPhone, switchToEmail } = useEmailOrPhone();
  const { setFocus } = useFormContext();
  const { autoFocus } = useBiometric();

  // Focuses the input at once, unless a biometric prompt is about to open.
  useEffect(() => {
    if (autoFocus) setFocus('login');
  }, [autoFocus, setFocus]);

  // Keeps the focus when one input replaces the other. `loginType` is undefined only on the first render.
  const keepsFocus = loginType !== undefined;
  if (loginType === 'phone' && country) {
    return (
      <ValidatedPhoneInput
        name="login"
        autoFocus={keepsFocus}
        isInvalid={isInvalid}
        keyboardType={isSurelyPhone ? 'phone-pad' : 'email-address'}
        onOtherText={switchToEmail}
        style={stylesBase.phone}
        validateOptions={{
          required: fieldCanNotBeEmpty,
          validate: (value) => isPhone(value) || phoneValidationError,
        }}
      />
    );
  }
  return (
    <EmailInput
      autoFocus={keepsFocus}
      hideAdornment
      // A number without a country code stays in this input.
      getError={(value) => (isPhoneLike(value) ? phoneValidationError : isEmail.invalidEmailAddress())}
    />
  );
}

const stylesBase = StyleSheet.create({ phone: { width: '100%' } });
