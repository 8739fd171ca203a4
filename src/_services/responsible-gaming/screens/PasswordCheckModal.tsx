/*
 * Checks the player's password with the server and then runs the action that the opener passed in
 * `settings.onMatchSuccess`. One submit handler serves the form and the OK button. It has three
 * outcomes: without an answer or with a wrong password the modal stays open, and with a match it
 * awaits the action and then closes.
 */
import { useForm, useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { checkUserPasswordAction } from '@/_services/user/actions';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Form, isRequiredWithoutSpace, ValidatedPassword } from '@/ui/form';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { usePasswordCheckModalMessages } from '../messages';
import { useResponsibleGamingModalClose } from '../modals';

/** Asks for the password before an action that closes the account. Stays open until that action succeeds or fails. */
export function PasswordCheckModal({ id, settings }: ModalProps<{ onMatchSuccess: () => Promise<unknown> }>) {
  const texts = usePasswordCheckModalMessages();
  const dispatchAndWait = useDispatchAndWait();
  const close = useResponsibleGamingModalClose(id);
  const form = useForm({ defaultValues: { password: '' } });
  // Stays true during the password check and the action after it, as the handler awaits both.
  // Meanwhile, the player can't cancel.
  const isPending = form.formState.isSubmitting;
  const isEmpty = !useWatch({ control: form.control, name: 'password' });

  const submit = form.handleSubmit(async ({ password }) => {
    // Two results are needed: `hasAnswer` tells whether the request got through, and this one, set
    // by the callback, whether the password matched.
    let isCorrect = false;
    const storeResult = (matches: boolean) => {
      isCorrect = matches;
    };
    const hasAnswer = await dispatchAndWait(checkUserPasswordAction(password, storeResult));
    // If the request fails, a notice says so.
    if (!hasAnswer) return;
    // Returns before `onMatchSuccess`, so a wrong password never triggers the action.
    if (!isCorrect) return form.setError('password', { message: texts.incorrectPassword });
    await settings.onMatchSuccess();
    close();
  });

  return (
    <Modal>
      <ModalHeader>{texts.confirmYourPassword}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Form form={form} onSubmit={submit}>
          <ValidatedPassword
            name="password"
            placeholder={texts.password}
            autoComplete="current-password"
            autoFocus
            validateOptions={notBlank}
          />
        </Form>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" size="s" text={texts.cancel} disabled={isPending} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button size="s" text={texts.ok} busy={isPending} disabled={isEmpty} onPress={submit} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

const notBlank = {
  // react-hook-form accepts the value if `validate` returns true, and takes a returned string as
  // the error message.
  validate: (value: string) => isRequiredWithoutSpace(value) || isRequiredWithoutSpace.fieldCantBeEmpty(),
};

const stylesBase = StyleSheet.create({
  content: { width: 200, height: 80, alignSelf: 'center', justifyContent: 'center', alignItems: 'center' },
});
