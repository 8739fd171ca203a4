/*
 * Draws one slider thumb and exposes it to keyboards and screen readers as a slider. It holds no
 * value of its own: key presses and accessibility actions become signed steps for `onStep`, and
 * the parent passes back the new value and position.
 */
import type { KeyboardEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';

interface ThumbProps {
  /**
   * Left edge of the thumb, not its centre.
   */
  left: number;
  value: number;
  min: number;
  max: number;
  /**
   * Describes the value in words for screen readers, such as the name of a step.
   */
  text: string;
  label?: string;
  onStep: (by: number) => void;
}

const directions: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };
const LARGE_STEP_COUNT = 10;

/** A slider's thumb. `Range` handles its touches. */
export function Thumb({ left, value, min, max, text, label, onStep }: ThumbProps) {
  const themed = useStylesTheme(getStylesTheme);
  // A tenth of the range, but at least 1: a range from 0 to 100 gives 10, while 0 to 4 gives 0.4,
  // which rounds to 0 and would move nothing.
  const largeStep = Math.max(1, Math.round((max - min) / LARGE_STEP_COUNT));
  // React Native's types lack `onKeyDown`, which only browsers call.
  const keyboardProps: object = {
    tabIndex: 0,
    onKeyDown: (event: KeyboardEvent) => {
      const direction = directions[event.key];
      // Other keys, such as Tab, keep their normal effect.
      if (!direction) return;
      // Otherwise the arrow keys would also scroll the page.
      event.preventDefault();
      onStep(direction * (event.shiftKey ? largeStep : 1));
    },
  };
  return (
    <View
      accessible
      role="slider"
      accessibilityLabel={label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      aria-valuetext={text}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      // Screen readers need a gesture for each step, so their steps are large.
      onAccessibilityAction={({ nativeEvent }) =>
        onStep(nativeEvent.actionName === 'increment' ? largeStep : -largeStep)
      }
      {...keyboardProps}
      style={[stylesBase.thumb, themed.thumb, { left }]}
    />
  );
}

const stylesBase = StyleSheet.create({
  thumb: { position: 'absolute', width: 16, height: 16, borderRadius: 8, borderWidth: 4, pointerEvents: 'none' },
});

const getStylesTheme = ({ colors }: Theme) => ({
  thumb: { backgroundColor: colors['secondary-17'], borderColor: colors['brand-color-2-500'] },
});
