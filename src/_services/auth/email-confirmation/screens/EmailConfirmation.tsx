/*
 * Renders the confirmation form, used both in a modal and as a page. The address and request
 * states come from the store, while the code and the editor's state live in the form made by
 * `useConfirmationForm`. Entering the last digit or pressing the button dispatches the code; the
 * sagas then change the stored status, and `useConfirmationProcess` calls `closeHandler` on
 * success. Reaching the attempts limit removes the code input and the buttons, but leaves the link
 * for another e-mail.
 */
import { useEffect, useEffectEvent } from 'react';
import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { useUserField } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { Button } from '@/ui/button';
import { LiveRegion, Spinner } from '@/ui/feedback';
import { FieldWithError, Form, MultipleNumberInput } from '@/ui/form';
import { Link, Typography, Untranslated } from '@/ui/typography';
import { useEmailConfirmationTranslationMessages } from '../messages';
import {
  getAttemptsLimitReached,
  getShouldConfirmEmailWithCode,
  getUserEmailConfirmationResendStatus,
  getUserEmailConfirmationStatus,
} from '../selectors';
import { EmailChanger } from './EmailChanger';
import { useConfirmationForm } from './useConfirmationForm';
import { useConfirmationProcess } from './useConfirmationProcess';

interface EmailConfirmationProps {
  /**
   * Without it, the form stays in place after the confirmation, and only the sagas' redirect and
   * notices show the result.
   */
  closeHandler?: () => void;
  /**
   * Adds the cancel button and leaves out the page's width limit and padding.
   */
  isModal?: boolean;
}

export function EmailConfirmation({ closeHandler, isModal = false }: EmailConfirmationProps) {
  const dispatchAndWait = useDispatchAndWait();
  const texts = useEmailConfirmationTranslationMessages();
  const confirmation = useSelector(getShouldConfirmEmailWithCode);
  // A signed-in player's own address comes first; visitors have no player record, so theirs comes
  // from the pending confirmation.
  const email = useUserField('email') || confirmation?.userEmail || '';
  const isLimitReached = useSelector(getAttemptsLimitReached);
  // Disables the button during a check. `useConfirmationForm` tests the same status again, because
  // the last digit submits without the button.
  const isChecking = useSelector(getUserEmailConfirmationStatus) === ERequestStatus.PENDING;
  // Also true while a changed address is being saved, as both requests store this status.
  const isSending = useSelector(getUserEmailConfirmationResendStatus) === ERequestStatus.PENDING;

  const form = useConfirmationForm(email, confirmation?.userId);
  const { control } = form.methods;
  // Watched rather than read once, so that the form renders again when `EmailChanger` opens the
  // editor or a digit is typed.
  const [isEditing, code] = useWatch({ control, name: ['showEmailEditor', 'code'] });
  // Calls `closeHandler` once the address is confirmed.
  useConfirmationProcess(closeHandler);

  const sendAgain = () => {
    // The error belongs to a code from an earlier e-mail, so it goes as soon as another one is
    // requested.
    form.methods.clearErrors('code');
    return dispatchAndWait(getUserEmailResend(email));
  };

  const isCodeInputShown = !isLimitReached && !isEditing;
  // When the code input is shown again, it is empty, so the form's value has to be empty too.
  const clearCode = useEffectEvent(() => form.handleCodeChange(''));
  // Clearing also removes the code's error. It can't submit anything, since an empty code is
  // shorter than the length that triggers sending.
  useEffect(() => {
    if (!isCodeInputShown) clearCode();
  }, [isCodeInputShown]);

  return (
    <Form form={form.methods}>
      <View style={[stylesBase.block, !isModal && stylesBase.page]}>
        <Typography role="heading" size="2xl" kind="brand-color-2-500" align="center">
          {texts.title}
        </Typography>
        {confirmation?.canChangeEmail && confirmation.userId ? (
          <>
            <Typography align="center">{texts.text}</Typography>
            <EmailChanger defaultEmail={email} />
          </>
        ) : (
          <Typography align="center">
            {texts.text}{' '}
            <Typography strong>
              <Untranslated>{email}</Untranslated>
            </Typography>
          </Typography>
        )}
        <Typography align="center">{texts.text2}</Typography>
        <FieldWithError name="code" style={stylesBase.error}>
          {isCodeInputShown && (
            <MultipleNumberInput
              autoFocus
              fieldsNumber={form.codeNumbersAmount}
              cleanCallback={form.cleanCallback}
              onChange={form.handleCodeChange}
            />
          )}
        </FieldWithError>
        <LiveRegion>
          {isLimitReached && (
            <Typography kind="error-500" align="center">
              {texts.attemptsLimitReached}
            </Typography>
          )}
        </LiveRegion>
        {!isLimitReached && (
          <Typography size="sm" kind="primary-1-400" align="center">
            {texts.additionalText}
          </Typography>
        )}
        <View style={stylesBase.resend}>
          {isSending && <Spinner />}
          {/* Hidden while the address is edited, because saving it also sends a code. */}
          {!isSending && !isEditing && <Link onPress={sendAgain}>{texts.resendText}</Link>}
        </View>
        {!isLimitReached && (
          <View style={[stylesBase.buttons, isModal && stylesBase.apart]}>
            {isModal && <Button kind="link" text={texts.cancelText} onPress={closeHandler} />}
            <Button text={texts.confirmText} disabled={isChecking || !code} onPress={form.onSubmit} />
          </View>
        )}
      </View>
    </Form>
  );
}

const stylesBase = StyleSheet.create({
  block: { width: '100%', gap: 16 },
  page: { maxWidth: 480, paddingHorizontal: 8, paddingVertical: 32 },
  error: { textAlign: 'center' },
  resend: { alignItems: 'center', justifyContent: 'center', height: 40 },
  buttons: { flexDirection: 'row', justifyContent: 'center' },
  apart: { justifyContent: 'space-between' },
});
