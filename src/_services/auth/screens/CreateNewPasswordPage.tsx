/*
 * Lets a player whose account has no password yet choose one, and sends anyone else to the start
 * page. `useCreateNewPasswordForm` holds the form, the checks and the submit handler, while the
 * component only lays out two inputs and a button. The two inputs depend on each other: the
 * confirmation is compared with the password and is checked again when the password changes.
 */
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserFields } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Redirect } from '@/core/routing/Redirect';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { Form, isPasswordRegExp, isRequiredWithoutSpace, ValidatedPassword } from '@/ui/form';
import { TextField } from '@/ui/labelled-field';
import { setNewPasswordAction } from '../authentication/actions';
import { getLoginRequestStatus } from '../authentication/selectors';
import { PageHeading } from './PageHeading';

export function CreateNewPasswordPage() {
  const { t } = useTranslation();
  return (
    <View style={stylesBase.page}>
      <PageHeading>{t('Create new password')}</PageHeading>
      <CreateNewPasswordForm />
    </View>
  );
}

function CreateNewPasswordForm() {
  const { t } = useTranslation();
  const form = useCreateNewPasswordForm();
  const { isValid } = useFormState({ control: form.methods.control });
  // This is checked on each render, so the page is also left once the record no longer asks for a
  // password.
  if (!form.isPasswordMissing) return <Redirect to="/" />;

  // The names must match the keys of `defaultValues`, since the checks and the submit handler read
  // the values by them.
  const fields = [
    { name: 'password', label: t('New Password'), validate: form.checkPassword },
    { name: 'confirmPassword', label: t('Confirm password'), validate: form.checkConfirmation },
  ];
  return (
    <Form form={form.methods} onSubmit={form.onSubmit}>
      {fields.map(({ name, label, validate }) => (
        <TextField
          key={name}
          label={label}
          render={(inputProps) => (
            <ValidatedPassword
              {...inputProps}
              name={name}
              placeholder={label}
              autoComplete="new-password"
              validateOptions={{ validate }}
              onChangeText={form.revalidateConfirmation}
            />
          )}
        />
      ))}
      <Button size="l" text={t('Confirm')} busy={form.isPending} disabled={!isValid} onPress={form.onSubmit} />
    </Form>
  );
}

function useCreateNewPasswordForm() {
  const { t } = useTranslation();
  const dispatchAndWait = useDispatchAndWait();
  // Without a player the optional chaining gives `undefined`, which counts as no missing password
  // and leads to the redirect.
  const isPasswordMissing = Boolean(useUserFields('need_fill_password')?.need_fill_password);
  const methods = useForm({ mode: 'all', defaultValues: { password: '', confirmPassword: '' } });

  // Gives `true` or the error text, as the form library expects of a validator.
  const checkFormat = (value: string) => isPasswordRegExp(value) || isPasswordRegExp.failedChangePassword();
  return {
    isPasswordMissing,
    methods,
    isPending: useSelector(getLoginRequestStatus) === ERequestStatus.PENDING,
    // A blank password gets the message for an empty field, and only other values reach the format
    // check.
    checkPassword: (value: string) =>
      isRequiredWithoutSpace(value) ? checkFormat(value) : isRequiredWithoutSpace.fieldCantBeEmpty(),
    checkConfirmation: (value: string) => {
      // Spaces alone get the format error here, unlike in the password.
      if (!value) return isRequiredWithoutSpace.fieldCantBeEmpty();
      // The format error comes first. Only a well-formed confirmation that differs from the
      // password gets the message about the mismatch.
      const result = checkFormat(value);
      return result === true && value !== methods.getValues('password') ? t('Passwords do not match') : result;
    },
    /** Validates the confirmation again when the password changes. */
    revalidateConfirmation: () => {
      // An empty confirmation is left alone, so no error appears there while the player is still
      // typing the password.
      if (methods.getValues('confirmPassword')) methods.trigger('confirmPassword');
    },
    onSubmit: methods.handleSubmit(({ password, confirmPassword }) =>
      dispatchAndWait(setNewPasswordAction(password, confirmPassword)),
    ),
  };
}

const stylesBase = StyleSheet.create({
  page: {
    width: '100%',
    maxWidth: 376,
    alignSelf: 'center',
    paddingHorizontal: 8,
    paddingVertical: 32,
    gap: 20,
  },
});
