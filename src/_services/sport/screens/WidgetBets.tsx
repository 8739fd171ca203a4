import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { nativeDriver, useReducedMotion } from '@/ui/motion';
import { Path, Svg } from '@/ui/svg';
import { type Theme, useColorTheme, useStylesTheme } from '@/ui/theme';
import { LimitTextScale, Typography } from '@/ui/typography';

interface Progress {
  current?: number;
  max?: number;
}

interface TimeLeft {
  /** End time, in ms since the epoch. */
  totalTime?: number;
  /** Time before the end at which the coin starts to pulse, in ms. */
  expirationTime?: number;
}

interface WidgetBetsProps extends Progress, TimeLeft {
  description?: string;
  onClick: () => void;
  onArrowClick: () => void;
}

/** Gauge with the number of bets that the player has placed for a quest. */
export function WidgetBets({ current = 0, max = 0, description, onClick, onArrowClick, ...time }: WidgetBetsProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.gauge, themed.gauge]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={description && `${description} ${current}/${max}`}
        onPress={onClick}
        style={stylesBase.content}
      >
        <WidgetBetsProgress current={current} max={max} />
        <LimitTextScale>
          <WidgetBetsDescription current={current} max={max} description={description} {...time} />
        </LimitTextScale>
      </Pressable>
      <View style={stylesBase.arrow}>
        <WidgetBetsArrow onClick={onArrowClick} />
      </View>
    </View>
  );
}

/** Button that hides the gauge (size "m") or shows it again (size "l"). */
export function WidgetBetsArrow({ size = 'm', onClick }: { size?: 'm' | 'l'; onClick: () => void }) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const isLarge = size === 'l';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isLarge ? t('Show') : t('Hide')}
      hitSlop={10}
      onPress={onClick}
      style={[stylesBase.handle, themed.gauge, isLarge && stylesBase.largeHandle]}
    >
      <Icon name="arrow-two" size={isLarge ? 24 : 16} color="primary-1-400" />
    </Pressable>
  );
}

/** SVG path of the gauge: an arc that is open at the bottom. */
const ARC = 'M17.5 94.2A54.4 54.4 0 1 1 100.5 94.2';
const ARC_LENGTH = 247.27;

function WidgetBetsProgress({ current = 0, max = 0 }: Progress) {
  const track = useColorTheme('primary-1-200');
  const fill = useColorTheme('brand-color-2-500');
  const share = max > 0 ? Math.min(Math.max(current / max, 0), 1) : 0;
  const stroke = { d: ARC, fill: 'none', strokeWidth: 9, strokeLinecap: 'round' } as const;
  return (
    <View style={stylesBase.progress}>
      <Svg width={88} height={88} viewBox="0 0 118 118">
        <Path {...stroke} stroke={track} />
        {share > 0 && (
          <Path {...stroke} stroke={fill} strokeDasharray={ARC_LENGTH} strokeDashoffset={ARC_LENGTH * (1 - share)} />
        )}
      </Svg>
    </View>
  );
}

function WidgetBetsDescription({ current, max, description, ...time }: Progress & TimeLeft & { description?: string }) {
  return (
    <View style={stylesBase.center}>
      <Coin {...time} />
      <Typography strong kind="primary-1-600">
        {current}/{max}
      </Typography>
      {description && (
        <Typography size="sm" kind="primary-1-300">
          {description}
        </Typography>
      )}
    </View>
  );
}

const SIX_HOURS = 6 * 60 * 60 * 1000;
/** Time between two checks of the remaining time, in ms. */
const CHECK_INTERVAL = 10_000;

function Coin({ totalTime = 0, expirationTime = SIX_HOURS }: TimeLeft) {
  const isExpiring = useHasPassed(totalTime - expirationTime);
  const isMotionReduced = useReducedMotion();
  const [pulse] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isExpiring || isMotionReduced) return;
    const animation = Animated.loop(
      Animated.timing(pulse, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        ...nativeDriver,
      }),
    );
    animation.start();
    return () => animation.stop();
  }, [pulse, isExpiring, isMotionReduced]);

  const pulseBetween = (rest: number, peak: number) =>
    pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [rest, peak, rest] });
  return (
    <Animated.View
      style={[
        stylesBase.coin,
        isExpiring && { opacity: pulseBetween(0.7, 1), transform: [{ scale: pulseBetween(1, 1.1) }] },
      ]}
    >
      <Icon name="coin" size={32} color={isExpiring ? 'brand-color-1-500' : 'primary-1-600'} />
    </Animated.View>
  );
}

function useHasPassed(time: number) {
  const [hasPassed, setPassed] = useState(() => Date.now() >= time);
  useEffect(() => {
    const check = () => {
      const hasNowPassed = Date.now() >= time;
      setPassed(hasNowPassed);
      if (hasNowPassed) clearInterval(timer);
    };
    const timer = setInterval(check, CHECK_INTERVAL);
    check();
    return () => clearInterval(timer);
  }, [time]);
  return hasPassed;
}

const stylesBase = StyleSheet.create({
  gauge: { width: 104, height: 104, borderRadius: 6 },
  content: { flex: 1 },
  progress: { position: 'absolute', top: 8, left: 8 },
  center: { flex: 1, alignItems: 'center', paddingTop: 22 },
  coin: { marginBottom: 8 },
  arrow: { position: 'absolute', top: 0, right: -12, zIndex: 1 },
  handle: {
    width: 24,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
  },
  largeHandle: { width: 32, height: 69 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  gauge: { ...shadows['shadow-1'], backgroundColor: colors['secondary-5'] },
});
