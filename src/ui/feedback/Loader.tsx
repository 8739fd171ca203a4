import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Motion, useReducedMotion } from '@/ui/motion';
import { Circle, Svg } from '@/ui/svg';
import type { Theme } from '@/ui/theme';

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const RING_LENGTH = 60;
/** Rotation (1 for a full turn) and relative length of the arc after each step. */
const steps = [
  { turn: 0, length: 0 },
  { turn: 0.125, length: 1 },
  { turn: 0.125, length: 1 },
  { turn: 1, length: 0 },
];

export function Loader({ theme: { colors } }: { theme: Theme }) {
  const [turn] = useState(() => new Animated.Value(0));
  const [length] = useState(() => new Animated.Value(0));
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    if (isMotionReduced) return length.setValue(0.5);
    const step = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 350, useNativeDriver: false });
    const cycle = Animated.loop(
      Animated.sequence(steps.map((end) => Animated.parallel([step(turn, end.turn), step(length, end.length)]))),
    );
    cycle.start();
    return () => cycle.stop();
  }, [isMotionReduced, turn, length]);

  return (
    <Motion from={{ rotate: 0 }} to={{ rotate: 360 }} duration={2000} loop style={stylesBase.ring}>
      <Svg width={42} height={42} viewBox="0 0 21 21" style={stylesBase.layer}>
        <Circle cx={10.5} cy={10.5} r={9.5} fill="transparent" stroke={colors['primary-1-100']} />
      </Svg>
      <Animated.View
        style={[
          stylesBase.layer,
          { transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }] },
        ]}
      >
        <Svg width={42} height={42} viewBox="0 0 21 21">
          <AnimatedCircle
            cx={10.5}
            cy={10.5}
            r={9.5}
            fill="transparent"
            stroke={colors['brand-color-1-500']}
            strokeLinecap="round"
            // A dash as long as the ring. The offset hides all but 1 to 53 units of it.
            strokeDasharray={RING_LENGTH}
            strokeDashoffset={length.interpolate({
              inputRange: [0, 1],
              outputRange: [RING_LENGTH - 1, RING_LENGTH - 53],
            })}
          />
        </Svg>
      </Animated.View>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({
  ring: { width: 42, height: 42 },
  layer: { position: 'absolute', top: 0, left: 0 },
});
