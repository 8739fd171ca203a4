import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { useIfMounted } from '@/core/saga/useIfMounted';
import { removeAllModal } from '@/system/modals/actions';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useGiftRequests, useGoToCashier } from '../activation';
import { useGiftMessages } from '../messages';
import { type GiftModalSettings, usePromoModalClose } from '../modals';
import { needsDeposit } from '../slots';
import type { Gift } from '../types';

const warnings: Record<string, string> = {
  personality: 'Please fill in all the information on your profile page to activate your present.',
  phone: 'Please confirm your phone number to activate your present.',
  personality_phone:
    'Please fill in all the information on your profile page and confirm your phone number to activate your present.',
  email_and_phone: 'Please confirm your email and phone number activate your present.',
  email: 'Please confirm your email to activate your present.',
  email_or_phone: 'Please confirm your email or phone number to activate your present.',
  personality_and_phone_and_email: 'Please confirm your email, phone number and personality to activate your present.',
};

/** Modal about the deposit that a gift needs. */
export function GiftAttention({ id, record: gift }: RecordModalProps<GiftModalSettings, Gift>) {
  const { t } = useTranslation();
  const texts = useGiftMessages();
  const { getAmount } = useAmount();
  const close = usePromoModalClose(id);
  const onConfirm = useAttention(gift);
  const warning = warnings[gift.activate_error_reason];
  // A set, since some of the texts are identical.
  const lines = new Set([
    texts.makeDeposit(getAmount({ value: gift.deposit })),
    gift.type !== 'cash_bonus' && texts.requiredDeposit,
    gift.accumulate && texts.cantMakeRequiredDeposit,
    warning && t(warning),
  ]);

  return (
    <Modal onClose={close}>
      <ModalHeader>
        <Typography role="heading" size="xl" align="center" kind="brand-color-2-500">
          {texts.attention}
        </Typography>
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.lines}>
        {[...lines].map(
          (line) =>
            line && (
              <Typography key={line} align="center">
                {line}
              </Typography>
            ),
        )}
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={texts.cancel} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button kind="secondary1" text={texts.ok} onPress={onConfirm} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Returns the handler of the modal's confirm button. */
export function useAttention(gift: Gift) {
  const dispatch = useDispatch();
  const goToCashier = useGoToCashier();
  const { accept, addToDepositCart } = useGiftRequests();
  const ifMounted = useIfMounted();
  const closeAll = ifMounted(() => dispatch(removeAllModal()));
  return () => (needsDeposit(gift) ? addToDepositCart(gift, goToCashier) : accept(gift, closeAll));
}

const stylesBase = StyleSheet.create({ lines: { gap: 12 } });
