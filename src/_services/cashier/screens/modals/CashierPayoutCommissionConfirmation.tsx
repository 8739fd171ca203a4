import { useState } from 'react';
import { Trans } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { inBackground } from '@/core/queries/backgroundFetch';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { Link, Typography } from '@/ui/typography';
import { getPayoutsListAction, updatePayoutAction } from '../../actions';
import { type PayoutWithCommission, useCashierModalClose } from '../../modals';
import type { CommissionDecision } from '../../types';

/** Modal to accept a payout's commission or cancel the payout. The saga closes it after the server's response. */
export function CashierPayoutCommissionConfirmation({ id, settings }: ModalProps<PayoutWithCommission>) {
  const { _id, currency, payout_commission_amount: value } = settings;
  const { t } = useTranslation();
  const { getAmount } = useAmount();
  const dispatch = useDispatch();
  const dispatchAndWait = useDispatchAndWait();
  const [sentDecision, setSentDecision] = useState<CommissionDecision>();
  const close = useCashierModalClose(id);
  /** After the refetch, a saga opens the modal for the next payout. */
  const closeAndShowNext = () => {
    close();
    dispatch(inBackground(getPayoutsListAction()));
  };
  const sendDecision = (isConfirmed: CommissionDecision) => {
    setSentDecision(isConfirmed);
    return dispatchAndWait(updatePayoutAction(_id, isConfirmed)).finally(() => setSentDecision(undefined));
  };
  // This link only closes the modal, since the next one would cover the terms.
  const rules = <Link underline={false} to="/termsandconditions#anchor-payout-limit" onPress={close} />;
  return (
    // The key makes the next payout's modal a new one, which ignores presses at first.
    <Modal key={_id} onBack={closeAndShowNext}>
      <ModalHeader onClose={closeAndShowNext}>{t('Payout limit is exceeded')}</ModalHeader>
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
          <Button
            size="s"
            text={t('Cancel payout')}
            disabled={sentDecision === '1'}
            onPress={() => sendDecision('0')}
          />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button
            size="s"
            text={t('Confirm payout')}
            disabled={sentDecision === '0'}
            onPress={() => sendDecision('1')}
          />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}
