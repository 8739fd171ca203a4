/*
 * Tells the player which fee a payout costs and sends the decision to the server. Both buttons
 * dispatch the same action for the same payout and differ only in the decision, "1" to accept and
 * "0" to cancel. Neither calls `close`, which serves the header and the link to the terms.
 */
import { Trans, useTranslation } from 'react-i18next';
import { useAmount } from '@/_services/user/amount';
import { useMakeUrl } from '@/core/routing/hooks';
import { useWork } from '@/core/saga/useWork';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { updatePayoutAction } from '../../actions';
import { type PayoutWithCommission, useCashierModalClose } from '../../modals';

/** Asks whether a payout may cost its commission. The server's answer closes the window. */
export function CashierPayoutCommissionConfirmation({ id, settings }: ModalProps<PayoutWithCommission>) {
  // The sentence shows the commission in the payout's currency, not the amount of the payout
  // itself.
  const { _id, currency, payout_commission_amount: value } = settings;
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const { makeUrl } = useMakeUrl();
  const work = useWork();
  const close = useCashierModalClose(id);
  // Trans puts this element in place of the <2> tag and fills it with the tag's text, so it has no
  // children here. Following the link closes the window without a decision.
  const rules = (
    <Link underline={false} to={makeUrl({ to: 'termsandconditions#anchor-payout-limit' })} onPress={close} />
  );
  // The English sentence below is also the translation key, so changing a single character of it
  // loses its translations.
  return (
    <Modal>
      <ModalHeader onClose={close}>{t('Payout limit is exceeded')}</ModalHeader>
      <ModalContent>
        <Typography align="center">
          <Trans
            i18nKey="Dear player! According to paragraph <2>{{TCnumber}}</2> of the Terms and Conditions a {{amount}} fee will be deducted from your payout amount. If you agree please confirm your payout request."
            values={{ TCnumber: '8.15', amount: getAmount({ value, currency }) }}
            components={{ 2: rules }}
          />
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button size="s" text={t('Cancel payout')} onPress={() => work(updatePayoutAction(_id, '0'))} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button size="s" text={t('Confirm payout')} onPress={() => work(updatePayoutAction(_id, '1'))} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
