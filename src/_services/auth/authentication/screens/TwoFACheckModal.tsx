import { useForm } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { ModalProps } from '@/system/modals/types';
import { useServerErrors } from '@/system/notifications/useServerErrors';
import { Button } from '@/ui/button';
import { Form, parseOneTimeCode, ValidatedInput } from '@/ui/form';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { type TwoFACheckSettings, useAuthModalClose } from '../../modals';
import { useTwoFACheckMessages } from '../messages';
import { getLoginError, getLoginRequestStatus } from '../selectors';

const CODE_FIELD = 'two_fv_code';
const CODE_LENGTH = 6;

/** Asks for the code of a two-factor sign-in. `useLoginResponses` closes it after the sign-in. */
export function TwoFACheckModal({ id, settings }: ModalProps<TwoFACheckSettings>) {
  const texts = useTwoFACheckMessages();
  const hide = useAuthModalClose(id);
  const isPending = useSelector(getLoginRequestStatus) === ERequestStatus.PENDING;
  const form = useForm({ defaultValues: { [CODE_FIELD]: '' } });
  // The code is the form's only field, so it also shows errors of the user name and e-mail address.
  useServerErrors(form, useSelector(getLoginError), { fieldNames: { login: CODE_FIELD, email: CODE_FIELD } });

  const submit = form.handleSubmit(({ [CODE_FIELD]: code = '' }) => settings.onSendTwoFA(code));
  const cancelSignIn = () => {
    settings.onClose?.();
    hide();
  };
  return (
    <Modal>
      <ModalHeader>
        <Typography role="heading" size="lg" strong align="center" kind="brand-color-2-500">
          {texts.title}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography align="center">{texts.caption}</Typography>
        <Form form={form} onSubmit={isPending ? undefined : submit}>
          <ValidatedInput
            name={CODE_FIELD}
            // This label is the same in all languages.
            accessibilityLabel="tfa-input"
            autoComplete="one-time-code"
            autoFocus
            hideAdornment
            format={(text) => parseOneTimeCode(text, CODE_LENGTH)}
            validateOptions={{ required: true, minLength: { value: CODE_LENGTH, message: texts.codeTooShort } }}
          />
        </Form>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={texts.cancel} onPress={cancelSignIn} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button text={texts.signIn} disabled={isPending} onPress={submit} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const stylesBase = StyleSheet.create({ content: { gap: 16 } });
