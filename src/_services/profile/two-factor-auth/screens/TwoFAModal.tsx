/*
 * Shows warnings or setup steps, takes a code and then shows the outcome. Submitting dispatches an
 * action to the saga, and the answer returns through the `authCode` state: an error is copied to
 * the form field, while success replaces the form with a closing text. That state outlives the
 * component, so it is cleared on mounting and unmounting.
 */
import { useEffect, useRef, useState } from 'react';
import { useForm, useFormState } from 'react-hook-form';
import { type ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField, useUserIsLogged } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { useEffectOn, useLayoutEffectOn } from '@/core/useEffectOn';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Form, parseOneTimeCode, SERVER_ERROR, ValidatedInput } from '@/ui/form';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useProfileModalClose } from '../../modals';
import { useTwoFAModalTranslationMessages } from '../../profileTranslationMessages';
import { clearAuthCode, postAuthCodeAction } from '../actions';
import { getAuthCodeState } from '../selectors';
import { DownloadImage } from './DownloadImage';
import { TwoFAQRCode } from './TwoFAQRCode';

const FIELD = 'two_fv_code';
/**
 * Limits the parsed input and sets the minimum length, so the two can't disagree about a complete
 * code.
 */
const CODE_LENGTH = 6;

/** Switches two-factor authentication on or off with a code from the authenticator app. */
export function TwoFAModal({ id }: ModalProps) {
  const texts = useTwoFAModalTranslationMessages();
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const { error, requestStatus } = useSelector(getAuthCodeState);
  const hide = useProfileModalClose(id);
  const form = useForm({ mode: 'all', defaultValues: { [FIELD]: '' } });
  // Taken out of `form` so that the effect below depends on these functions and not on the whole
  // form object.
  const { setError, clearErrors } = form;
  // Subscribes to the errors, so the scroll effect reacts to failed validation as well as to
  // errors from the server.
  const { errors } = useFormState({ control: form.control });
  const content = useRef<ScrollView>(null);
  // On small screens, the field and its error are below the fold.
  useEffectOn(() => errors[FIELD] && content.current?.scrollToEnd(), errors[FIELD]);
  // A missing value counts as off.
  const isOn = Boolean(useUserField('is_two_factor_verification_enabled'));
  // `isOn` may change while the modal is open.
  const [wasOnWhenModalOpened] = useState(isOn);

  // `void` drops the result of the dispatch, as a cleanup function should return nothing.
  const clear = () => void dispatch(clearAuthCode());
  // Clears the result of an earlier request before the first paint, and that of this one only after closing: otherwise
  // the setup would show again for a moment, and request another key.
  useLayoutEffectOn(() => {
    clear();
    return clear;
  });
  // Shows the server's error where validation errors appear too. A new attempt first sets `error`
  // to false, which removes the message. This also lets the same text show twice in a row: the
  // value goes from the text to false and back, so the effect runs again.
  useEffect(() => {
    if (error) setError(FIELD, { type: SERVER_ERROR, message: error });
    else clearErrors(FIELD);
  }, [error, setError, clearErrors]);

  // Must stay below the other hooks, because React needs the same hooks in the same order at each
  // render.
  if (!useUserIsLogged()) return null;

  const isDone = requestStatus === ERequestStatus.FULFILLED;
  const isPending = requestStatus === ERequestStatus.PENDING;
  // `handleSubmit` validates first, so a code of five characters isn't sent. The state at opening
  // goes along to keep the player's intention: if the modal opened while the setting was off and
  // another device has switched it on since, `false` still leads to `enabled`. Without it, the
  // saga would go by the current state and send `disabled`.
  const submit = form.handleSubmit(({ [FIELD]: code = '' }) =>
    dispatchAndWait(postAuthCodeAction(code, wasOnWhenModalOpened)),
  );
  // Heading and steps follow the state at opening, so they don't swap under the player's hands.
  // The closing text uses `isOn`, which the saga updates from the response.
  return (
    <Modal onClose={hide}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="brand-color-2-500">
          {wasOnWhenModalOpened ? texts.disableTwoFactorAuthorization : texts.twoFactorAuthorization}
        </Typography>
      </ModalHeader>
      <ModalContent ref={content} styleContentWrap={stylesBase.content}>
        {isDone ? (
          <Typography align="center">{isOn ? texts.TFAModelEnabledText : texts.TFAModelDisabledText}</Typography>
        ) : (
          <>
            {wasOnWhenModalOpened ? <DisableWarnings /> : <SetUp />}
            <Typography align="center">{texts.TFAModelConfirmText}</Typography>
            <Form form={form} onSubmit={submit}>
              <ValidatedInput
                name={FIELD}
                // This label is the same in all languages.
                accessibilityLabel="tfa-input"
                autoComplete="one-time-code"
                // Codes may contain letters, so this replaces the number pad that `autoComplete` would open.
                keyboardType="default"
                hideAdornment
                format={(text) => parseOneTimeCode(text, CODE_LENGTH)}
                validateOptions={{
                  required: true,
                  minLength: { value: CODE_LENGTH, message: texts.authenticatorCodeError },
                }}
              />
            </Form>
          </>
        )}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={texts.cancel} disabled={isPending} onPress={hide} />
        </ModalFooterItem>
        <ModalFooterItem>
          {isDone ? (
            <Button text={texts.ok} onPress={hide} />
          ) : (
            <Button text={texts.getStarted} disabled={isPending} onPress={submit} />
          )}
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/**
 * Takes the place of `SetUp` when switching off. No key is requested then, as mounting
 * `TwoFAQRCode` is what starts that request.
 */
function DisableWarnings() {
  const { disableTFASureText, scammersWarningText } = useTwoFAModalTranslationMessages();
  return (
    <>
      <Typography align="center">{disableTFASureText}</Typography>
      <Typography align="center">{scammersWarningText}</Typography>
    </>
  );
}

/**
 * Mounted until the request succeeds. When the closing text replaces it, `TwoFAQRCode` unmounts
 * and clears the key from the store.
 */
function SetUp() {
  const { TFAModalButtonText, TFAModalScanText } = useTwoFAModalTranslationMessages();
  return (
    <>
      <Typography align="center">{TFAModalButtonText}</Typography>
      <DownloadImage imageName="appstore" imageStyles={stylesBase.appstore} />
      <DownloadImage imageName="googleplay" imageStyles={stylesBase.googleplay} />
      <Typography align="center">{TFAModalScanText}</Typography>
      <TwoFAQRCode />
    </>
  );
}

const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  appstore: { width: 151, height: 48 },
  googleplay: { width: 174, height: 48 },
});
