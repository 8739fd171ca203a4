/*
 * Sets up PayoutsTable so that the first column shows the purse and the last cell holds an icon
 * button. The table passes each payout back through `action`, and the payout's state picks the
 * button: one kind cancels directly through usePayouts, the other hands the whole payout to the
 * commission modal as its settings.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { usePayouts } from '../../hooks';
import { ECashierModalNames, useCashierModal } from '../../modals';
import type { Invoice } from '../../records';
import { isCancelable } from '../../types';
import { PayoutsTable } from './PayoutsTable';

/** The pending withdrawals in the cashier beside a game. */
export function PayoutsTab() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);

  return (
    <PayoutsTable
      title={t('Payment details')}
      detail="customer_purse"
      action={(payout) => <PayoutIconButton payout={payout} />}
      columnStyle={stylesBase.column}
      style={[stylesBase.table, themed.table]}
    />
  );
}

/** Cancels a withdrawal at once, or opens the modal in which the player accepts its commission or cancels. */
function PayoutIconButton({ payout }: { payout: Invoice }) {
  const { t } = useTranslation();
  const { cancelPayout } = usePayouts();
  const showCommission = useCashierModal(ECashierModalNames.cashierPayoutCommissionConfirmation);
  // isCancelable holds only for `paid` 0, which gives the cross. Each other value, such as -5,
  // gets the checkmark and opens the modal, where the payout can still be canceled.
  return isCancelable(payout) ? (
    <ButtonBox accessibilityLabel={t('Cancel payout')} onPress={() => cancelPayout(payout._id)}>
      <IconBox icon="cross" kind="error" size="s" />
    </ButtonBox>
  ) : (
    <ButtonBox accessibilityLabel={t('Confirm or cancel payout')} onPress={() => showCommission(payout)}>
      <IconBox icon="checkmark" size="s" />
    </ButtonBox>
  );
}

const stylesBase = StyleSheet.create({
  table: { padding: 8, borderRadius: 6 },
  column: { width: '40%' },
});

const getStylesTheme = ({ colors }: Theme) => ({ table: { backgroundColor: colors['secondary-18'] } });
