import { useEffect } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { isPhone } from '@/ui/form';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import { usePhoneData } from '@/ui/phone-input/usePhoneData';
import { useLoginPageTranslations } from '../messages';
import { EmailInput } from './EmailInput';
import { useBiometric } from './useBiometric';
import { useEmailOrPhone } from './useEmailOrPhone';

export function EmailOrPhone() {
  const { showsPhoneInput, keepsFocus, ...phoneProps } = useEmailOrPhone();
  const { setFocus } = useFormContext();
  const { autoFocus } = useBiometric();

  // `autoFocus` is false if a biometric prompt is about to open.
  useEffect(() => {
    if (autoFocus) setFocus('login');
  }, [autoFocus, setFocus]);

  return showsPhoneInput ? (
    <LoginPhoneInput autoFocus={keepsFocus} {...phoneProps} />
  ) : (
    <EmailInput autoFocus={keepsFocus} hideAdornment />
  );
}

interface LoginPhoneInputProps
  extends Pick<ReturnType<typeof useEmailOrPhone>, 'isInvalid' | 'hasTypedPlus' | 'switchToEmail'> {
  autoFocus: boolean;
}

function LoginPhoneInput({ autoFocus, isInvalid, hasTypedPlus, switchToEmail }: LoginPhoneInputProps) {
  const { fieldCanNotBeEmpty, phoneValidationError } = useLoginPageTranslations();
  const phoneFunctions = usePhoneData();
  // Without a typed "+", the country is a guess, and an invalid number shows that the guess is wrong.
  const isWrongCountry = (number: string) => !hasTypedPlus && phoneFunctions?.formatCompleteNumber(number) === false;
  return (
    <ValidatedPhoneInput
      name="login"
      autoFocus={autoFocus}
      isInvalid={isInvalid}
      // Digits alone can also be the start of an e-mail address.
      keyboardType={hasTypedPlus ? 'phone-pad' : 'email-address'}
      mayLackCode
      onOtherText={switchToEmail}
      style={stylesBase.phone}
      validateOptions={{
        required: fieldCanNotBeEmpty,
        validate: (value) => (isPhone(value) && !isWrongCountry(value)) || phoneValidationError,
      }}
    />
  );
}

const stylesBase = StyleSheet.create({ phone: { width: '100%' } });
