import { useContext, useRef } from 'react';
import { View } from 'react-native';
import { useAmount } from '@/_services/user/amount';
import { Odometr, type OdometrProps } from '@/ui/odometr';
import { PageScrollContext } from '@/ui/scroll/PageScroll';
import { SECOND } from './useEachSecond';
import { type JackpotIntervalOptions, useJackpotInterval } from './useJackpotInterval';

interface RunningAmountProps
  extends Omit<JackpotIntervalOptions, 'isVisible'>,
    Pick<OdometrProps, 'typographyStyles' | 'animationSpeed'> {
  currency?: string;
  hideCoins?: boolean;
}

/** Amount that grows between the server's updates. Rerenders only itself, and only while it is visible. */
export function RunningAmount({
  currency,
  hideCoins,
  typographyStyles,
  animationSpeed,
  ...growthOptions
}: RunningAmountProps) {
  const { getAmount } = useAmount();
  const pageScroll = useContext(PageScrollContext);
  const container = useRef<View>(null);
  const value = useJackpotInterval({
    ...growthOptions,
    currency,
    isVisible: () => pageScroll.isVisible(container.current),
  });
  return (
    <View ref={container}>
      <Odometr
        center
        value={getAmount({ value, currency, hideCoins })}
        typographyStyles={typographyStyles}
        animationSpeed={animationSpeed}
        // To save battery, amounts that change every second have no animation.
        isAnimated={(growthOptions.updatePeriod ?? SECOND) > SECOND}
      />
    </View>
  );
}
