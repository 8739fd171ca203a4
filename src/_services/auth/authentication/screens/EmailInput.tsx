import { isEmail, ValidatedInput, type ValidatedInputProps } from '@/ui/form';
import { useLoginPageTranslations } from '../messages';

/** The field `login` of the form around it, for an e-mail address. */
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
