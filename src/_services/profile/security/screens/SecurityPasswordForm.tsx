/*
 * Shows a button that opens the password form, and then the form itself with its validation rules.
 * State, submission and server errors come from `useSecurityPasswordForm`; the field names match
 * the keys of `PasswordChange`, so the values can be sent as they are.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { Form, isPasswordRegExp, isRequiredWithoutSpace, ValidatedPassword } from '@/ui/form';
import { useSecurityPageTranslationMessages } from '../../profileTranslationMessages';
import { useSecurityPasswordForm } from './useSecurityPasswordForm';

/**
 * Gives `true` for a valid password and otherwise the error message, as React Hook Form expects of
 * a validator.
 */
const validateStrength = (password: string) => isPasswordRegExp(password) || isPasswordRegExp.failedChangePassword();

export function SecurityPasswordForm() {
  const texts = useSecurityPageTranslationMessages();
  const { methods, onSubmit, isActiveForm, open, isDisabled, revalidateRepeated } = useSecurityPasswordForm();
  const required = { value: true, message: texts.requiredError };

  // Has to stay below the hooks, which must run whether the form is open or not.
  if (!isActiveForm) return <Button text={texts.changePassword} onPress={open} />;
  return (
    <Form autoFocus form={methods} onSubmit={onSubmit}>
      <View style={stylesBase.form}>
        <ValidatedPassword
          name="old_password"
          placeholder={texts.oldPassword}
          autoComplete="current-password"
          validateOptions={{ required }}
        />
        <ValidatedPassword
          name="new_password"
          placeholder={texts.newPassword}
          autoComplete="new-password"
          onChangeText={revalidateRepeated}
          validateOptions={{
            required,
            validate: {
              // `required` accepts a value made only of spaces, so blank passwords need a check of
              // their own. It comes first, so its message wins over the one about strength.
              isNotBlank: (value) => isRequiredWithoutSpace(value) || isRequiredWithoutSpace.fieldCantBeEmpty(),
              isStrong: validateStrength,
            },
          }}
        />
        <ValidatedPassword
          name="confirm_password"
          placeholder={texts.repeatPassword}
          autoComplete="new-password"
          validateOptions={{
            required,
            validate: {
              isStrong: validateStrength,
              // The key `isSame` becomes the error's type, which `revalidateRepeated` looks for.
              // Renaming it here alone would leave an outdated mismatch error.
              isSame: (value, { new_password }) => value === new_password || texts.repeatPasswordError,
            },
          }}
        />
        <Button text={texts.changePassword} disabled={isDisabled} onPress={onSubmit} />
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({ form: { gap: 12 } });
