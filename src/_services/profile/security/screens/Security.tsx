/*
 * Arranges the security page: the password form and the sign-in history are always there, while
 * the two switches between them each depend on a feature flag.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EFeatureFlags } from '@/core/init-data/enums';
import { getIsFeatureFlagEnableSelector } from '@/core/init-data/selectors';
import { AuthorizationHistory } from './AuthorizationHistory';
import { SecurityPasswordForm } from './SecurityPasswordForm';
import { SecurityPaymentConfirm, SecurityTwoFAConfirm } from './switches';

export function Security() {
  // With a flag off, its switch isn't mounted at all, so none of its hooks run.
  const withTwoFactor = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T5067_ENABLE_TWO_FACTOR_VERIFICATION));
  const withPaymentConfirm = useSelector(getIsFeatureFlagEnableSelector(EFeatureFlags.T4189_PURSE_CONFIRMATION));
  return (
    <View style={stylesBase.page}>
      <SecurityPasswordForm />
      {withTwoFactor && <SecurityTwoFAConfirm />}
      {withPaymentConfirm && <SecurityPaymentConfirm />}
      <AuthorizationHistory />
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { gap: 24, paddingVertical: 16 } });
