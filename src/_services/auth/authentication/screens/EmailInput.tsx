import { isEmail, ValidatedInput, type ValidatedInputProps } from '@/ui/form';
import { useLoginPageTranslations } from '../messages';

interface EmailInputProps extends Pick<ValidatedInputProps, 'autoFocus' | 'hideAdornment'> {
  /** Returns the error for an invalid address. */
  getError?: (value: string) => string;
}

/** Input for the form field `login`: an e-mail address. */
export function EmailInput({ getError = isEmail.invalidEmailAddress, ...props }: EmailInputProps) {
  const { placeholderEmail, fieldCanNotBeEmpty } = useLoginPageTranslations();
  return (
    <ValidatedInput
      name="login"
      accessibilityLabel="email"
      placeholder={placeholderEmail}
      autoComplete="email"
      autoCorrect={false}
      validateOptions={{
        required: fieldCanNotBeEmpty,
        validate: (value) => isEmail(value) || getError(value),
      }}
      {...props}
    />
  );
}
