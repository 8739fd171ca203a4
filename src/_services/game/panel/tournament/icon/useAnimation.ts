import { useState } from 'react';
import { Animated, Easing } from 'react-native';

type Value = number | string;

/** One step of an animated property. `delay` and `duration` are in ms. */
export interface Step {
  /** Initial value. Only for the first step. */
  start?: Value;
  end?: Value;
  /** Target of an opacity or a move. */
  on?: number;
  to?: number;
  duration?: number;
  delay?: number;
}

/** The animated properties. Several steps of one property run in sequence. */
export interface AnimationDescription {
  resize?: { width?: Step | Step[]; height?: Step | Step[] };
  move?: { right?: Step | Step[]; down?: Step | Step[] };
  /** Angles such as "20deg". */
  rotate?: Step | Step[];
  opacity?: Step | Step[];
}

/** Returns `animation`, which runs all properties in parallel, and `animationStyle` for the animated view. */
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
  const names = Object.keys(properties).filter(
    (name) => properties[name as keyof typeof properties],
  ) as (keyof typeof values)[];

  const createSequence = (name: keyof typeof values) => {
    const steps = [properties[name] ?? []].flat();
    return Animated.sequence(
      steps.map(({ on = 0, duration = 0, delay = 0 }, index) =>
        Animated.timing(values[name], {
          toValue: name === 'opacity' ? on : (index + 1) / steps.length,
          duration,
          delay,
          easing: name === 'rotate' ? Easing.linear : Easing.inOut(Easing.ease),
          // Width and height change the layout.
          useNativeDriver: false,
        }),
      ),
    );
  };

  const interpolate = (
    name: keyof typeof values,
    steps: Step | Step[],
    getOutputRange: (steps: Step[]) => Value[],
    single: Value[],
  ) =>
    values[name].interpolate({
      inputRange: parseInputRange([steps].flat().length),
      outputRange: (Array.isArray(steps) ? getOutputRange(steps) : single) as number[],
    });
  const size = (name: 'width' | 'height', steps: Step | Step[]) => {
    const { start, end } = steps as Step;
    return { [name]: interpolate(name, steps, parseOutputRange, [start || 0, end || 0]) };
  };
  const shift = (name: 'right' | 'down', steps: Step | Step[]) =>
    interpolate(name, steps, parseOutputRangeMove, [0, (steps as Step).on || 0]);
  const turn = (steps: Step | Step[]) => {
    const { start, end } = steps as Step;
    return interpolate('rotate', steps, parseOutputRange, [start || '0deg', end || '0deg']);
  };

  return {
    animation: {
      /** `finished` is false if the animation was stopped. */
      start(onEnd?: (finished: boolean) => void) {
        Animated.parallel(names.map(createSequence)).start(({ finished }) => onEnd?.(finished));
      },
      reset() {
        for (const value of Object.values(values)) value.setValue(0);
      },
    },
    animationStyle: {
      ...(resize.width && size('width', resize.width)),
      ...(resize.height && size('height', resize.height)),
      ...(opacity && { opacity: values.opacity }),
      transform: [
        ...(move.right ? [{ translateX: shift('right', move.right) }] : []),
        ...(move.down ? [{ translateY: shift('down', move.down) }] : []),
        ...(rotate ? [{ rotate: turn(rotate) }] : []),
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
