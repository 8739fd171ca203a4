import { useTranslation } from '@/core/language/useTranslation';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { ButtonBox } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { getCancelingCashierPayoutById } from '../../actions';
import { ECashierModalNames, useCashierModal } from '../../modals';
import type { Invoice } from '../../records';
import { isCancelable, waitsForCommission } from '../../types';

/** Button to cancel a withdrawal or to accept its commission, if that is still possible. */
export function PayoutAction({ payout }: { payout: Invoice }) {
  const { t } = useTranslation();
  const dispatchAndWait = useDispatchAndWait();
  const showCommission = useCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation);
  if (isCancelable(payout)) {
    return (
      <Action text={t('Cancel payout')} onPress={() => dispatchAndWait(getCancelingCashierPayoutById(payout._id))} />
    );
  }
  if (waitsForCommission(payout)) {
    return <Action text={t('Confirm or cancel payout')} onPress={() => showCommission(payout)} />;
  }
  return null;
}

function Action({ text, onPress }: { text: string; onPress: () => unknown }) {
  return (
    <ButtonBox onPress={onPress}>
      <Typography size="sm" kind="brand-color-3-500" align="right">
        {text}
      </Typography>
    </ButtonBox>
  );
}
