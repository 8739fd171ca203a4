/*
 * Draws the achievement icon of the sidebar with a counter below it. When the number changes, an
 * effect compares it with the last one, starts the blinking and records whether the set is
 * complete. The green of a complete set then stays for as long as the icon is mounted.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { useTheme } from '@/ui/theme';
import { EIframeGamePageSearchParams } from '../activeTab';
import { useRailMessages } from './messages';
import { numberBelowStyle, TabIcon, type TabIconProps } from './TabIcon';
import { useLoopAnimation } from './useLoopAnimation';

interface Props extends TabIconProps {
  achieved: number;
  notAchieved: number;
}

/** Shows how many achievements of the current games the player has collected, and blinks when the number changes. */
export function AchievementTabIcon({ achieved, notAchieved, ...props }: Props) {
  const { colors, fonts } = useTheme();
  const [isComplete, setComplete] = useState(false);
  // A ref, since a change needs no render. It starts at 0, so the first number to load blinks too.
  const lastAchieved = useRef(0);
  const { progress, isRunning, start } = useLoopAnimation({ duration: 1000, times: 3 });
  const { achievements } = useRailMessages();

  const checkAchieved = () => {
    // The number is 0 until the achievements are loaded.
    if (!achieved) return;
    if (achieved !== lastAchieved.current && !isRunning) start();
    if (!notAchieved) setComplete(true);
    lastAchieved.current = achieved;
  };
  useEffectOn(checkAchieved, achieved);

  // Is green halfway through a run and ends in the colour it started with.
  const color = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [colors['primary-1-300'], colors['success-500'], colors['primary-1-300']],
  });
  // With 4 collected and 1 left, the counter reads "4/5". With none left, it disappears.
  return (
    <TabIcon
      {...props}
      tab={EIframeGamePageSearchParams.ACHIEVEMENT}
      // Despite its name, this icon is a medal.
      icon="primary"
      label={achievements}
      color={isComplete ? 'success-500' : undefined}
    >
      {notAchieved > 0 && (
        <View style={numberBelowStyle}>
          <Animated.Text numberOfLines={1} style={[stylesBase.count, fonts.ui, { color }]}>
            {`${achieved}/${achieved + notAchieved}`}
          </Animated.Text>
        </View>
      )}
    </TabIcon>
  );
}

const stylesBase = StyleSheet.create({
  count: { textAlign: 'center', fontSize: 10, lineHeight: 13, fontWeight: '700' },
});
