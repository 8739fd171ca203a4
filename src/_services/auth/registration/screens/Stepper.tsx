/*
 * Draws a row of numbered marks joined by lines, with the name of each step below. The state of a
 * step follows only from comparing its index with `currentStep`; the component holds no state. To
 * assistive technology the row is a single progress bar whose values count from 1.
 */
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

interface StepperProps {
  ref?: Ref<View>;
  /** Label for screen readers. */
  label: string;
  /** Names of the steps. */
  options: (string | undefined)[];
  /** Index of the current step. */
  currentStep: number;
  style?: StyleProp<ViewStyle>;
}

export function Stepper({ ref, label, options, currentStep, style }: StepperProps) {
  const themed = useStylesTheme(getStylesTheme);
  // The line takes up its space even when it isn't shown. Without it, the first and last marks
  // would move out of the centre above their names.
  const renderLine = (isShown: boolean, isFilled: boolean) => (
    <View style={[stylesBase.line, isShown && (isFilled ? themed.filled : themed.empty)]} />
  );
  // For index 1 of three steps the value is 2 and the text "2 / 3: " plus the name. If the step
  // has no name, `filter` drops it and "2 / 3" is left.
  return (
    <View
      ref={ref}
      role="progressbar"
      accessibilityLabel={label}
      aria-valuemin={1}
      aria-valuemax={options.length}
      aria-valuenow={currentStep + 1}
      aria-valuetext={[`${currentStep + 1} / ${options.length}`, options[currentStep]].filter(Boolean).join(': ')}
      style={[stylesBase.row, style]}
    >
      {options.map((name, index) => {
        // With `currentStep` 1, index 0 is passed and gets a checkmark, index 1 is reached and
        // shows a filled "2", and index 2 shows an empty "3". The line between two marks consists
        // of two halves from neighbouring steps; `isReached` of the one equals `isPassed` of the
        // other, so both halves have the same colour.
        const isReached = index <= currentStep;
        const isPassed = index < currentStep;
        // Names serve as keys and must differ from each other; steps without a name fall back to
        // the index.
        return (
          <View key={name ?? index} style={stylesBase.step}>
            <View style={stylesBase.marks}>
              {renderLine(index > 0, isReached)}
              <View style={[stylesBase.mark, isReached ? themed.filled : themed.empty]}>
                {isPassed ? (
                  <Icon name="checkmark" size={19} />
                ) : (
                  <Typography kind="secondary-17">{index + 1}</Typography>
                )}
              </View>
              {renderLine(index < options.length - 1, isPassed)}
            </View>
            <Typography kind="success-500" size="sm" align="center">
              {name}
            </Typography>
          </View>
        );
      })}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, gap: 4 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  line: { flex: 1, height: 2 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  filled: { backgroundColor: colors['brand-color-2-500'] },
  empty: { backgroundColor: colors['primary-1-200'] },
});
