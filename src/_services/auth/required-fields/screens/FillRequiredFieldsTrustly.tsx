/*
 * Renders a short form whose inputs depend on the player's record, and submits it through the same
 * `setRequiredFields` action as the constructor form. Start values come from the record by
 * `getTrustlyStartValues`, and `createTrustlyData` turns the form's values into the request on
 * submit. The password input is a component of its own that watches the e-mail input, since its
 * validity depends on both. Errors from the server return through the store and are attached to
 * the inputs by `useRequiredFieldsErrors`.
 */
import { useEffect } from 'react';
import { type FieldValues, type UseFormReturn, useForm, useFormState, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import type { LoggedUser } from '@/_services/user/types';
import { getInitDataCurrencySelector, getIsMobileSelector } from '@/core/init-data/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import {
  Form,
  isEmail,
  isPasswordRegExp,
  isPhone,
  isRequiredWithoutSpace,
  ValidatedCheckbox,
  ValidatedInput,
  ValidatedPassword,
} from '@/ui/form';
import { ServerHtml } from '@/ui/html';
import { TextField } from '@/ui/labelled-field';
import { ValidatedPhoneInput } from '@/ui/phone-input';
import { Typography } from '@/ui/typography';
import { NextButton } from '../../registration/screens/NextButton';
import { setRequiredFields } from '../actions';
import { useFillRequiredFieldsTrustlyTranslationMessages } from '../messages';
import { isRequiredField } from '../missingFields';
import { getFillRequiredFieldsRequestStatus } from '../selectors';
import { createTrustlyData, getTrustlyStartValues } from '../trustlyData';
import { useKeptValues } from './useKeptValues';
import { useRequiredFieldsErrors } from './useRequiredFieldsErrors';

/** Form for players who registered through a bank, with the details that the bank didn't provide. */
export function FillRequiredFieldsTrustly() {
  // The form is mounted only once there is a player, because its start values are taken from the
  // record on the first render.
  const player = useUser();
  return player ? <TrustlyForm player={player} /> : null;
}

function TrustlyForm({ player }: { player: LoggedUser }) {
  const texts = useFillRequiredFieldsTrustlyTranslationMessages();
  const { methods, onSubmit } = useFillRequiredFieldsForm(player);
  const { isValid, errors } = useFormState({ control: methods.control });
  // Read from the store, so the button stays busy if the player leaves during the request and
  // comes back.
  const isPending = useSelector(getFillRequiredFieldsRequestStatus) === ERequestStatus.PENDING;

  // A recorded e-mail address is shown as plain text and has no input. It gets into the request
  // only if `getTrustlyStartValues` has put it into the form's values.
  return (
    <Form form={methods} onSubmit={onSubmit}>
      <View style={stylesBase.column}>
        {player.hasemail ? (
          <Typography>{player.email}</Typography>
        ) : (
          <TextField
            label={texts.labelEmail}
            render={(input) => (
              <ValidatedInput
                {...input}
                name="email"
                autoFocus
                autoComplete="email"
                autoCorrect={false}
                validateOptions={{ validate: (value) => isEmail(value) || isEmail.invalidEmailAddress() }}
              />
            )}
          />
        )}
        {player.need_fill_password && <PasswordField methods={methods} />}
        {isRequiredField(player, 'phone') && (
          <TextField
            label={texts.labelPhone}
            inputProps={{ isInvalid: Boolean(errors.phone) }}
            render={(input) => (
              <ValidatedPhoneInput
                {...input}
                name="phone"
                // A stored number can be corrected until it is confirmed.
                disabled={player.confirmed_phones?.includes(String(player.phone))}
                style={stylesBase.phone}
                validateOptions={{
                  required: texts.fieldCanNotBeEmpty,
                  // A validator returns `true` or the message to show, so `||` replaces a failed
                  // check with its text.
                  validate: (value) => isPhone(value) || isPhone.invalidPhone(),
                }}
              />
            )}
          />
        )}
        <ValidatedCheckbox name="terms" validateOptions={{ required: texts.termsError }}>
          <ServerHtml html={texts.termsLabel('termsandconditions', 'privacypolicy')} />
        </ValidatedCheckbox>
        <ValidatedCheckbox name="subscribed" validateOptions={{ required: false }}>
          {texts.promoLabel}
        </ValidatedCheckbox>
        <View style={stylesBase.button}>
          <NextButton text={texts.finish} isReady={isValid} isBusy={isPending} onPress={onSubmit} />
        </View>
      </View>
    </Form>
  );
}

/**
 * Expects the form to keep the address under `email`, whether or not that field has an input. The
 * component subscribes to the address itself, so the parent needn't pass it on.
 */
function PasswordField({ methods }: { methods: UseFormReturn<FieldValues> }) {
  const texts = useFillRequiredFieldsTrustlyTranslationMessages();
  const isMobile = useSelector(getIsMobileSelector);
  const email = useWatch({ control: methods.control, name: 'email' });
  // The password has to differ from the e-mail address.
  useEffect(() => {
    // Changing the address can make a valid password invalid or the reverse, and the library
    // validates only the changed input by itself. The address is `undefined` as long as there is
    // neither a start value nor any typing, and then there is nothing to compare. With a start
    // value this also runs on mount, where the untouched password passes the `ifEdited` checks.
    if (email !== undefined) methods.trigger('password');
  }, [email, methods]);

  // Limited to the password, whose error takes the place of the hint below the input.
  const { errors } = useFormState({ control: methods.control, name: 'password' });

  // The password is optional: without one, the app asks for it on another page.
  const ifEdited = (check: (value: string) => boolean, message: () => string) => (value: string) =>
    !methods.getFieldState('password').isDirty || check(value) || message();
  // The first two checks skip an untouched input, so that an unused password doesn't block the
  // form. The comparison with the address has no such condition and lets an empty value pass by
  // itself.
  return (
    <TextField
      label={texts.labelPassword}
      render={(input) => (
        <>
          <ValidatedPassword
            {...input}
            name="password"
            autoComplete={isMobile ? 'new-password' : 'off'}
            validateOptions={{
              validate: {
                required: ifEdited(isRequiredWithoutSpace, isRequiredWithoutSpace.fieldCantBeEmpty),
                isPassword: ifEdited(isPasswordRegExp, isPasswordRegExp.failedPassword),
                // The second argument holds the values of the whole form, so the check uses the
                // current address and not the one of the last render.
                differsFromEmail: (value, { email }) => !value || value !== email || texts.passwordError,
              },
            }}
          />
          {/* Shown below the input, since it is too long for a placeholder on phones. */}
          {!errors.password && <Typography kind="primary-1-300">{texts.passwordPlaceholder}</Typography>}
        </>
      )}
    />
  );
}

/**
 * Creates the form and its submit handler. The kept values are restored over the start values, so
 * what the player typed earlier wins over the record.
 */
function useFillRequiredFieldsForm(player: LoggedUser) {
  const dispatchAndWait = useDispatchAndWait();
  const currency = useSelector(getInitDataCurrencySelector);
  // Values without an input, such as a recorded city, stay in the form and are submitted with the
  // rest. The library reads the start values once, so later changes to the player or the currency
  // don't alter them.
  const methods = useForm<FieldValues>({ mode: 'all', defaultValues: getTrustlyStartValues(player, currency) });
  useKeptValues(methods);
  useRequiredFieldsErrors(methods);

  // There is no handler for failed validation: the inputs show their errors, and nothing is
  // dispatched.
  const submit = methods.handleSubmit((values) => dispatchAndWait(setRequiredFields(createTrustlyData(values))));
  // The wrapper drops the press event, which `handleSubmit` would otherwise receive as its
  // argument.
  return { methods, onSubmit: () => submit() };
}

const stylesBase = StyleSheet.create({
  column: { gap: 20, marginTop: 24 },
  phone: { width: '100%' },
  button: { minHeight: 48 },
});
