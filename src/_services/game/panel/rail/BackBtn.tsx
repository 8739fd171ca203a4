/*
 * Draws a button whose icon, label, press action and horizontal scale all follow `showTab`. The
 * icon, label and action switch at once, while the mirror turn of the scale takes 100 ms.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { nativeDriver } from '@/ui/motion';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useRailMessages } from './messages';
import type { TabIconProps } from './TabIcon';

/** Closes the open tab, or opens the tab that leads back to the lobby. Flips over when it changes between the two. */
export function BackBtn({ toggleTab, showTab, clickHandler }: TabIconProps & { toggleTab: () => void }) {
  const { close, lobby } = useRailMessages();
  // Starts at the scale that fits the first `showTab`, so the effect's first run animates from a
  // value to itself and nothing flips on mount.
  const [scaleX] = useState(() => new Animated.Value(showTab ? -1 : 1));

  useEffect(() => {
    const flip = Animated.timing(scaleX, {
      toValue: showTab ? -1 : 1,
      duration: 100,
      easing: Easing.linear,
      ...nativeDriver,
    });
    flip.start();
    // A quick second change stops the running flip, and the next one sets out from the scale
    // reached so far.
    return () => flip.stop();
  }, [scaleX, showTab]);

  return (
    <Animated.View style={{ transform: [{ scaleX }] }}>
      <ButtonBox
        accessibilityLabel={showTab ? close : lobby}
        onPress={showTab ? toggleTab : () => clickHandler(EIframeGamePageSearchParams.MOBILE_HOME)}
      >
        <Icon name={showTab ? 'close' : 'home'} size={24} color="primary-1-300" />
      </ButtonBox>
    </Animated.View>
  );
}
