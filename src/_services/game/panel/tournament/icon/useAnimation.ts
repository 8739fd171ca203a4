import { useState } from 'react';
import { Animated, Easing } from 'react-native';

/** A size in pixels, or an angle such as "20deg". */
type Value = number | string;

/** One step of an animated property. `delay` and `duration` are in ms. */
export interface Step {
  /** Size or angle before the first step. */
  start?: Value;
  /** Final size or angle. */
  end?: Value;
  /** Final offset or opacity. */
  on?: number;
  /** Another name for `end`. */
  to?: number;
  duration?: number;
  delay?: number;
}

export interface AnimationDescription {
  resize?: { width?: Step[]; height?: Step[] };
  move?: { right?: Step[]; down?: Step[] };
  rotate?: Step[];
  opacity?: Step[];
}

export function useAnimation({ resize = {}, move = {}, rotate, opacity }: AnimationDescription) {
  const [values] = useState(() => ({
    width: new Animated.Value(0),
    height: new Animated.Value(0),
    right: new Animated.Value(0),
    down: new Animated.Value(0),
    rotate: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }));
  const properties = { ...resize, ...move, rotate, opacity };
  const names = Object.keys(values) as (keyof typeof values)[];

  // All values except the opacity run from 0 to 1, and `interpolate` maps them to sizes, offsets and angles.
  const createSequence = (name: keyof typeof values) => {
    const steps = properties[name] ?? [];
    return Animated.sequence(
      steps.map(({ on = 0, duration = 0, delay = 0 }, index) =>
        Animated.timing(values[name], {
          toValue: name === 'opacity' ? on : (index + 1) / steps.length,
          duration,
          delay,
          easing: name === 'rotate' ? Easing.linear : Easing.inOut(Easing.ease),
          // The native driver can't animate width and height.
          useNativeDriver: false,
        }),
      ),
    );
  };

  const interpolate = (name: keyof typeof values, outputRange: Value[]) =>
    values[name].interpolate({
      inputRange: parseInputRange(outputRange.length - 1),
      outputRange: outputRange as number[],
    });

  return {
    animation: {
      start(onEnd?: (finished: boolean) => void) {
        Animated.parallel(names.map(createSequence)).start(({ finished }) => onEnd?.(finished));
      },
      reset() {
        for (const value of Object.values(values)) value.setValue(0);
      },
    },
    animationStyle: {
      ...(resize.width && { width: interpolate('width', parseOutputRange(resize.width)) }),
      ...(resize.height && { height: interpolate('height', parseOutputRange(resize.height)) }),
      ...(opacity && { opacity: values.opacity }),
      transform: [
        ...(move.right ? [{ translateX: interpolate('right', parseOutputRangeMove(move.right)) }] : []),
        ...(move.down ? [{ translateY: interpolate('down', parseOutputRangeMove(move.down)) }] : []),
        ...(rotate ? [{ rotate: interpolate('rotate', parseOutputRange(rotate)) }] : []),
      ],
    },
  };
}

/** Divides the range from 0 to 1 into equal parts, one for each step. */
export const parseInputRange = (steps: number) => Array.from({ length: steps + 1 }, (_, index) => index / steps);

/** Returns the initial value of a size or an angle, and its value after each step. */
export const parseOutputRange = ([first, ...later]: Step[]): Value[] => [
  ...(first?.start ? [first.start, first.end ?? 0] : [0, first?.to || first?.on || 0]),
  ...later.map(({ end, on, to }) => end || on || to || 0),
];

/** Returns the offset of a move at its start and after each step. */
export const parseOutputRangeMove = (steps: Step[]) => [0, ...steps.map(({ on = 1 }) => on)];
