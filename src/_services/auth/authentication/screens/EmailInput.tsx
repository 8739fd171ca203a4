import { isEmail, ValidatedInput, type ValidatedInputProps } from '@/ui/form';
import { useLoginPageTranslations } from '../messages';

/** Input for the form field `login`: an e-mail address. */
export function EmailInput(props: Pick<ValidatedInputProps, 'autoFocus' | 'hideAdornment'>) {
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
        validate: (value) => isEmail(value) || isEmail.invalidEmailAddress(),
      }}
      {...props}
    />
  );
}
