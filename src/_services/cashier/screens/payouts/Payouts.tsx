import { StyleSheet } from 'react-native';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useLang } from '@/core/language/hooks';
import { useOnChange } from '@/core/useOnChange';
import { useDelayedCall } from '@/ui/useDelayedCall';
import { usePayouts } from '../../hooks';
import { PayoutAction } from './PayoutAction';
import { PayoutsTable } from './PayoutsTable';

/** Several changes of the language in a row ask only once. */
const REST = 500;

/** The withdrawals that wait, on a page of their own. */
export function Payouts() {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  const lang = useLang();
  const { loadPayouts } = usePayouts();
  const delayed = useDelayedCall(REST);
  // The server's texts are in the player's language.
  useOnChange(() => delayed.call(loadPayouts), lang, isLogged);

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
