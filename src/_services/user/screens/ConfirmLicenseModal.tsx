import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go } from '@/core/routing/history';
import { Paragraph } from '@/system/modals/system/components/Paragraph';
import { useConfirmLicenseModalTranslationMessages } from '@/system/modals/system/messages';
import { EPrivacyAndTerms } from '@/system/modals/system/modals';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Preloader } from '@/ui/feedback';
import { Form, ValidatedCheckbox } from '@/ui/form';
import { ServerHtml } from '@/ui/html';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { getUserTerms } from '../selectors';
import { useConfirmLicenseForm } from './useConfirmLicenseForm';

type ConfirmLicenseModalProps = ModalProps<{ mode: EPrivacyAndTerms }>;

/** Modal in which the player accepts changed terms. It opens before they have loaded, so that nobody plays meanwhile. */
export function ConfirmLicenseModal(props: ConfirmLicenseModalProps) {
  const { modalHeader } = useConfirmLicenseModalTranslationMessages();
  const { status } = useSelector(getUserTerms);
  if (status === ERequestStatus.FULFILLED) return <TermsModal {...props} />;
  return (
    <Modal>
      <ModalHeader>{modalHeader}</ModalHeader>
      <ModalContent>
        <Preloader style={stylesBase.waiting} />
      </ModalContent>
    </Modal>
  );
}

function TermsModal({ settings }: ConfirmLicenseModalProps) {
  const messages = useConfirmLicenseModalTranslationMessages();
  const isPrivacy = settings.mode === EPrivacyAndTerms.privacyPolicy;
  const { message, showAgreeWithTerms, showDataPolicy } = useSelector(getUserTerms);
  const { methods, onSubmit, isSubmitting, closeModal } = useConfirmLicenseForm(isPrivacy);

  const openDocument = (page: string) => () => {
    closeModal();
    go(`/${page}`);
  };

  return (
    <Modal onClose={closeModal}>
      <ModalHeader>{messages.modalHeader}</ModalHeader>
      <ModalContent>
        {message ? (
          <ServerHtml html={message} align="center" tagsStyles={linkStyles} onLinkPress={closeModal} />
        ) : (
          <Paragraph>
            {isPrivacy ? messages.titlePrivacy : messages.titleTerms}{' '}
            <Link onPress={openDocument(settings.mode)}>{messages.titleLink}</Link>
          </Paragraph>
        )}
      </ModalContent>
      <ModalFooter style={stylesBase.footer}>
        {/* Not in the content, where a long message would hide them: "Continue" without them signs the player out. */}
        <View style={stylesBase.checkboxes}>
          <Form form={methods} onSubmit={onSubmit}>
            {(isPrivacy || showAgreeWithTerms) && (
              <ValidatedCheckbox name="agreement" validateOptions={notRequired}>
                {isPrivacy ? messages.agreementPrivacy : messages.agreementTerms}
              </ValidatedCheckbox>
            )}
            {!isPrivacy && showDataPolicy && (
              <ValidatedCheckbox name="gdpr" validateOptions={notRequired}>
                <Typography kind="primary-1-400">
                  {messages.iAgreeWith}{' '}
                  <Link onPress={openDocument('dataprotectionpolicy')}>{messages.dataProtectionPolicy}</Link>
                </Typography>
              </ValidatedCheckbox>
            )}
          </Form>
        </View>
        <Button size="l" text={messages.modalAction} busy={isSubmitting} onPress={onSubmit} />
      </ModalFooter>
    </Modal>
  );
}

// The form can be submitted with an unticked checkbox, which signs the player out.
const notRequired = { required: false };
const linkStyles = { a: { textDecorationLine: 'none' } } as const;

const stylesBase = StyleSheet.create({
  waiting: { backgroundColor: 'transparent' },
  checkboxes: { width: '100%', gap: 12 },
  footer: { minHeight: 65, gap: 16 },
});
