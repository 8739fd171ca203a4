import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { isPhone } from '@/ui/form';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import { useLoginPageTranslations } from '../messages';
import { EmailInput } from './EmailInput';
import { useBiometric } from './useBiometric';
import { useEmailOrPhone } from './useEmailOrPhone';

/** Input for the form field `login`: an e-mail address or a phone number. */
export function EmailOrPhone() {
  const { fieldCanNotBeEmpty, phoneValidationError } = useLoginPageTranslations();
  const { isInvalid, loginType, isPhoneNumber, isSurelyPhone, mayLackCode, switchToEmail } = useEmailOrPhone();
  const { setFocus } = useFormContext();
  const { autoFocus } = useBiometric();

  // Focuses the input at once, unless a biometric prompt is about to open.
  useEffect(() => {
    if (autoFocus) setFocus('login');
  }, [autoFocus, setFocus]);

  // Keeps the focus when one input replaces the other. `loginType` is undefined only on the first render.
  const keepsFocus = loginType !== undefined;
  if (loginType === 'phone' && isPhoneNumber) {
    return (
      <ValidatedPhoneInput
        name="login"
        autoFocus={keepsFocus}
        isInvalid={isInvalid}
        keyboardType={isSurelyPhone ? 'phone-pad' : 'email-address'}
        mayLackCode={mayLackCode}
        onOtherText={switchToEmail}
        style={stylesBase.phone}
        validateOptions={{
          required: fieldCanNotBeEmpty,
          validate: (value) => isPhone(value) || phoneValidationError,
        }}
      />
    );
  }
  return <EmailInput autoFocus={keepsFocus} hideAdornment />;
}

const stylesBase = StyleSheet.create({ phone: { width: '100%' } });
