import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useCashierModalClose } from '../../modals';

/** Asks the player to complete the profile, which a payout needs. The only way out leads there. */
export function CashierPayoutRequestCheckUserProfile({ id }: ModalProps) {
  const { t } = useTranslation();
  const close = useCashierModalClose(id);
  const fillIn = () => {
    close();
    go('/account/profile');
  };
  return (
    <Modal>
      <ModalHeader>{t('Dear player!')}</ModalHeader>
      <ModalContent>
        <Typography align="center">
          {t(
            'Please fill in all the information on your profile page and confirm your phone number and email to request the withdrawal.',
          )}
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={fillIn} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Asks the player to confirm a new payment method by e-mail. */
export function CashierPayoutRequestPurseConfirmationRequired({ id }: ModalProps) {
  const { t } = useTranslation();
  const close = useCashierModalClose(id);
  return (
    <Modal onClose={close}>
      <ModalHeader>{t('Dear player!')}</ModalHeader>
      <ModalContent>
        <Typography align="center">{t("We've sent you an email with instructions on wallet verification.")}</Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button text={t('Ok')} onPress={close} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
