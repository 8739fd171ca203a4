/*
 * Wraps the cashier's `TabIcon` in a view that moves vertically with the progress of a loop
 * animation, which the low-balance flag from the store starts.
 */
import { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { getCashierLowMoney } from '@/_services/cashier/selectors';
import { useEffectOn } from '@/core/useEffectOn';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useRailMessages } from './messages';
import { TabIcon, type TabIconProps } from './TabIcon';
import { useLoopAnimation } from './useLoopAnimation';

/** Bounces when the player's balance is low. */
export function DepositTabIcon(props: TabIconProps) {
  const isLow = useSelector(getCashierLowMoney);
  const { progress, start } = useLoopAnimation({ duration: 1000, times: 3 });
  const { deposit } = useRailMessages();

  useEffectOn(() => isLow && start(), isLow);

  // In each second the icon rises 5 by 160 ms, sinks to 5 below its place by 820 ms and returns.
  // Both ends are 0, so repetitions join and the icon rests in place.
  const translateY = progress.interpolate({ inputRange: [0, 0.16, 0.82, 1], outputRange: [0, -5, 5, 0] });
  return (
    <Animated.View style={{ transform: [{ translateY }] }}>
      <TabIcon {...props} tab={EIframeGamePageSearchParams.CASHIER} icon="deposit" label={deposit} />
    </Animated.View>
  );
}
