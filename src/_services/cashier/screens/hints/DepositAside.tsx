import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EFeatureFlags, EInitDataServices } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector, getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { ErrorCatcher } from '@/ui/feedback';
import { getCashierIframeSelectMenu } from '../../selectors';
import { SelectedBonuses } from '../bonuses/SelectedBonuses';
import { DepositPayoutsPanel } from '../payouts/DepositPayoutsPanel';
import { PayoutHints } from './PayoutHints';

/** Panels above the cashier page. Hints for a payout replace the bonuses. If a panel crashes, the page stays. */
export function DepositAside() {
  const menu = useSelector(getCashierIframeSelectMenu);
  const showsHints = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T4543_PAYOUT_HINTS)) && menu === 'payout';
  const showsPendingPayouts =
    useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T2408_HOLD_BALANCE)) && menu === 'deposit';
  const showsBonuses = useSelector(getIsServiceEnabledSelector(EInitDataServices.GIFTS)) && !showsHints;
  return (
    <View style={stylesBase.aside}>
      <ErrorCatcher resetKey={menu ?? undefined}>
        {showsHints && <PayoutHints />}
        {showsPendingPayouts && <DepositPayoutsPanel />}
        {showsBonuses && <SelectedBonuses />}
      </ErrorCatcher>
    </View>
  );
}

const stylesBase = StyleSheet.create({ aside: { gap: 8 } });
