import { useState } from 'react';
import { Animated, Easing } from 'react-native';

type Value = number | string;

/** Waits its `delay`, and then moves over its `duration`, in milliseconds. */
export interface Step {
  /** Of a channel's first step. */
  start?: Value;
  end?: Value;
  on?: number;
  to?: number;
  duration?: number;
  delay?: number;
}

/** What moves, each channel by one step or by several, one after the other. */
export interface AnimationDescription {
  resize?: { width?: Step | Step[]; height?: Step | Step[] };
  move?: { right?: Step | Step[]; down?: Step | Step[] };
  /** By angles such as "20deg". */
  rotate?: Step | Step[];
  opacity?: Step | Step[];
}

/** Moves a view as described: `animation` runs all channels at once, `animationStyle` belongs to the view. */
export function useAnimation({ resize = {}, move = {}, rotate, opacity }: AnimationDescription) {
  const [values] = useState(() => ({
    width: new Animated.Value(0),
    height: new Animated.Value(0),
    right: new Animated.Value(0),
    down: new Animated.Value(0),
    rotate: new Animated.Value(0),
    opacity: new Animated.Value(0),
  }));
  const channels = { ...resize, ...move, rotate, opacity };
  const names = Object.keys(channels).filter(
    (name) => channels[name as keyof typeof channels],
  ) as (keyof typeof values)[];

  const run = (name: keyof typeof values) => {
    const steps = [channels[name] ?? []].flat();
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

  const at = (name: keyof typeof values, steps: Step | Step[], several: (steps: Step[]) => Value[], one: Value[]) =>
    values[name].interpolate({
      inputRange: parseInputRange([steps].flat().length),
      outputRange: (Array.isArray(steps) ? several(steps) : one) as number[],
    });
  const size = (name: 'width' | 'height', steps: Step | Step[]) => {
    const { start, end } = steps as Step;
    return { [name]: at(name, steps, parseOutputRange, [start || 0, end || 0]) };
  };
  const shift = (name: 'right' | 'down', steps: Step | Step[]) =>
    at(name, steps, parseOutputRangeMove, [0, (steps as Step).on || 0]);
  const turn = (steps: Step | Step[]) => {
    const { start, end } = steps as Step;
    return at('rotate', steps, parseOutputRange, [start || '0deg', end || '0deg']);
  };

  return {
    animation: {
      /** Tells whether it ran to its end. */
      start(onEnd?: (finished: boolean) => void) {
        Animated.parallel(names.map(run)).start(({ finished }) => onEnd?.(finished));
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

/** A channel of so many steps runs from 0 to 1 in equal parts. */
export const parseInputRange = (steps: number) => Array.from({ length: steps + 1 }, (_, index) => index / steps);

/** Where a size or an angle stands after each step. */
export const parseOutputRange = ([first, ...later]: Step[]): Value[] => [
  ...(first?.start ? [first.start, first.end ?? 0] : [0, first?.to || first?.on || 0]),
  ...later.map(({ end, on, to }) => end || on || to || 0),
];

/** How far a view has moved after each step. */
export const parseOutputRangeMove = (steps: Step[]) => [0, ...steps.map(({ on = 1 }) => on)];
