import { useEffect, useEffectEvent, useRef } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/ui/icon';
import { useColorTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { CupArrowUpAnimation, CupIconAnimation, CupIconContainerAnimation } from './animations';
import { useAnimation } from './useAnimation';

interface RankUpProps {
  /** The new one. */
  rank?: number;
  /** Of the icon that this covers. */
  place: { left: number; top: number };
  onEnd: () => void;
}

/** A banner stretches over the rail, with a cup and the new rank in it. */
export function RankUp({ rank, place, onEnd }: RankUpProps) {
  const window = useWindowDimensions();
  const isLandscape = window.width > window.height;
  const banner = useAnimation(CupIconContainerAnimation(place, window, isLandscape));
  const cup = useAnimation(CupIconAnimation);
  const arrow = useAnimation(CupArrowUpAnimation);
  const backgroundColor = useColorTheme('secondary-15');

  const running = useRef(0);
  const end = useEffectEvent((finished: boolean) => {
    running.current -= 1;
    if (finished && running.current === 0) onEnd();
  });
  const begin = useEffectEvent(() => {
    const parts = [banner, cup, arrow];
    running.current = parts.length;
    for (const { animation } of parts) animation.start((finished) => end(finished));
    return () => {
      for (const { animation } of parts) animation.reset();
    };
  });
  useEffect(() => begin(), []);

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
  // From here it rises by 10.
  beside: { top: 18, left: '50%', marginLeft: 24 },
  // There the banner is no wider than the cup.
  below: { top: '50%', marginTop: 26, height: 48, flexDirection: 'column' },
});
