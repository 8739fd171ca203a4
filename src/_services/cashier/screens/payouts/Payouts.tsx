/*
 * Shows the pending withdrawals by date of request, with a PayoutAction at the end of each row.
 * While the player isn't logged in, PayoutsTable isn't mounted, so its usePayouts doesn't run
 * either.
 */
import { StyleSheet } from 'react-native';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { PayoutAction } from './PayoutAction';
import { PayoutsTable } from './PayoutsTable';

/** Page with the pending withdrawals. */
export function Payouts() {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  return (
    isLogged && (
      <PayoutsTable
        title={t('Date of request')}
        detail="date"
        action={(payout) => <PayoutAction payout={payout} />}
        columnStyle={stylesBase.column}
      />
    )
  );
}

const stylesBase = StyleSheet.create({ column: { width: '30%' } });
