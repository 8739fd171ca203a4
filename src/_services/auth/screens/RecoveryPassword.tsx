/*
 * Asks for an e-mail address or phone number, requests a password reset for it and then replaces
 * the form with a confirmation. The typed values belong to the form, the submitted login to local
 * state, and the status and errors of the request to the Redux store. Submitting remembers the
 * login and dispatches the request, after which the status in the store drives the loader and the
 * confirmation. Unmounting resets the status and the errors.
 */
import { useEffect, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  getPasswordRecoveryEmailAction,
  setPasswordRecoveryRequestErrorsAction,
  setPasswordRecoveryRequestStatusAction,
} from '@/_services/user/actions';
import {
  getPasswordRecoveryRequestErrorsSelector,
  getPasswordRecoveryRequestStatusSelector,
} from '@/_services/user/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { Button } from '@/ui/button';
import { Form } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { EmailOrPhone } from '../authentication/screens/EmailOrPhone';
import { LocalCaptcha } from '../captcha/screens';
import { PageHeading } from './PageHeading';

/** These texts are always in English, since there are no translations for them. */
const successTexts = {
  done: 'We just have sent you a password reset link.',
  active: 'The link is active during one hour.',
};

export function RecoveryPassword() {
  const { t } = useTranslation();
  const { methods, onSubmit, disableSubmit, showLoader, sentTo } = useRecoveryPasswordForm();

  // Falsy until the request is fulfilled, then the login as it was submitted.
  if (sentTo) {
    return (
      <View style={[stylesBase.page, stylesBase.success]}>
        <Icon name="checkmark-success" size={64} color="success-500" />
        <Typography strong size="lg" align="center">
          {sentTo}
        </Typography>
        <Typography align="center">{successTexts.done}</Typography>
        <Typography align="center">{successTexts.active}</Typography>
      </View>
    );
  }
  return (
    <Form form={methods} onSubmit={onSubmit}>
      <View style={stylesBase.page}>
        <PageHeading>{t('Enter your Phone or Email')}</PageHeading>
        <EmailOrPhone />
        <LocalCaptcha />
        <View style={stylesBase.button}>
          <Button size="l" text={t('Password Reset')} busy={showLoader} disabled={disableSubmit} onPress={onSubmit} />
        </View>
      </View>
    </Form>
  );
}

interface RecoveryValues {
  login: string;
  captcha?: string;
  captcha_type?: string;
}

function useRecoveryPasswordForm() {
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const status = useSelector(getPasswordRecoveryRequestStatusSelector);
  const methods = useForm<RecoveryValues>({ mode: 'all' });
  const { isValid, isSubmitting } = useFormState({ control: methods.control });

  // The server reports errors under `email`, but the form's field is called `login`. Without the
  // mapping, such an error would match no field of this form.
  useServerErrors(methods, useSelector(getPasswordRecoveryRequestErrorsSelector), { fieldNames: { email: 'login' } });
  useEffect(
    () => () => {
      // The store outlives the page. Without this reset, old errors would be read again on the
      // next visit, and an old FULFILLED could confirm a new login before its own request has been
      // answered.
      dispatch(setPasswordRecoveryRequestErrorsAction([]));
      dispatch(setPasswordRecoveryRequestStatusAction(ERequestStatus.INIT));
    },
    [dispatch],
  );

  // Not the form's value, which the player can change before the response arrives.
  const [sentLogin, setSentLogin] = useState('');

  return {
    methods,
    // `email` may also be a phone number.
    onSubmit: methods.handleSubmit(({ login: email, captcha, captcha_type }) => {
      // Remembered before the request starts, so the login is there when the status becomes
      // FULFILLED. Returning the promise keeps `isSubmitting` true until it settles, which blocks
      // a second submission.
      setSentLogin(email);
      return dispatchAndWait(getPasswordRecoveryEmailAction({ email, captcha, captcha_type }));
    }),
    disableSubmit: !isValid || isSubmitting,
    showLoader: status === ERequestStatus.PENDING,
    sentTo: status === ERequestStatus.FULFILLED && sentLogin,
  };
}

const stylesBase = StyleSheet.create({
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 8, paddingTop: 32, gap: 20 },
  button: { marginTop: 40 },
  success: { alignItems: 'center', gap: 12 },
});
