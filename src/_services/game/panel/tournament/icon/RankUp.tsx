/*
 * Runs three animations at once, for the banner, the cup and the arrow with the rank, and reports
 * when the last one is over. They start after mounting, and a counter in a ref tracks how many are
 * still running. The parent removes the component in `onEnd`, so a new rank gets a fresh run.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/ui/icon';
import { useColorTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { CupArrowUpAnimation, CupIconAnimation, CupIconContainerAnimation } from './animations';
import { useAnimation } from './useAnimation';

interface RankUpProps {
  rank?: number;
  /**
   * Position in the window, used to move the banner to the edge: with `left` 100 it starts at 92
   * and shifts by 16 - 100 = -84, to 8.
   */
  iconPosition: { left: number; top: number };
  onEnd: () => void;
}

/** Animated banner over the tab icons, with a cup and the player's new rank. */
export function RankUp({ rank, iconPosition, onEnd }: RankUpProps) {
  const window = useWindowDimensions();
  // Chooses the direction: in landscape the banner grows vertically with the rank below the cup,
  // otherwise horizontally with the rank beside it. A square window counts as portrait.
  const isLandscape = window.width > window.height;
  const banner = useAnimation(CupIconContainerAnimation(iconPosition, window, isLandscape));
  const cup = useAnimation(CupIconAnimation);
  const arrow = useAnimation(CupArrowUpAnimation);
  const backgroundColor = useColorTheme('secondary-15');

  const runningCount = useRef(0);
  // Counts down for interrupted animations too, but calls `onEnd` only if the last callback
  // reports a finished one. By their steps the cup takes 2250 ms, the arrow 2600 and the banner
  // 3500.
  const handleEnd = useEffectEvent((finished: boolean) => {
    runningCount.current -= 1;
    if (finished && runningCount.current === 0) onEnd();
  });
  // The count must be complete before the first start, or an early callback could reach 0 too
  // soon.
  const startAll = useEffectEvent(() => {
    const animations = [banner, cup, arrow];
    runningCount.current = animations.length;
    for (const { animation } of animations) animation.start((finished) => handleEnd(finished));
    return () => {
      for (const { animation } of animations) animation.reset();
    };
  });
  // Passes on the cleanup of `startAll`. With no dependencies, a changed position or window size
  // doesn't restart the animations.
  useEffect(() => startAll(), []);

  return (
    <Animated.View testID="rank up" style={[stylesBase.banner, { backgroundColor }, banner.animationStyle]}>
      <Animated.View style={cup.animationStyle}>
        <Icon name="tournament" size={24} color="secondary-17" />
      </Animated.View>
      <Animated.View
        style={[stylesBase.rank, isLandscape ? stylesBase.below : stylesBase.beside, arrow.animationStyle]}
      >
        <Icon name="arrow-up" size={24} color="brand-color-2-500" />
        <Typography size="lg" strong kind="brand-color-2-500">
          {rank}
        </Typography>
      </Animated.View>
    </Animated.View>
  );
}

const stylesBase = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: -8,
    left: -8,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  rank: { position: 'absolute', height: 24, flexDirection: 'row', alignItems: 'center' },
  // Start positions beside and below the cup, from which the animation moves the rank up.
  beside: { top: 18, left: '50%', marginLeft: 24 },
  below: { top: '50%', marginTop: 26, height: 48, flexDirection: 'column' },
});
