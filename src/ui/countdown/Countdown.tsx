/*
 * Shows the time left until a moment as days, hours, minutes and seconds, either in columns with
 * labels below or in a single line. `useCountdown` owns the clock and returns the formatted parts,
 * and this component only arranges them. Once the hook reports the end, the numbers can give way
 * to a closing text.
 */
import { isValidElement, type ReactElement, type Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type TypeSize, Typography } from '@/ui/typography';
import { CountdownColumnItem, getNumberSize } from './CountdownColumnItem';
import { useCountdown } from './useCountdown';

export interface CountdownProps {
  ref?: Ref<View>;
  /** End time, as a timestamp in ms or a date. */
  totalTime: number | Date;
  /** Remaining time from which the numbers are red, in ms. */
  isExpired?: number;
  /**
   * Called from a timer once the time is up, also if the end has already passed at mounting.
   * Unmounting doesn't cancel a call that is already scheduled.
   */
  onComplete?: () => void;
  /** Calls `onComplete` a minute late, so that the server has the next event ready. */
  debounce?: boolean;
  /** Shows `ttl` instead of counting down. */
  freezed?: boolean;
  /** In hours. */
  ttl?: number;
  /**
   * Replaces the numbers with `completedText` at the end. Without it they stay at zero.
   */
  withComplete?: boolean;
  /**
   * An element is returned alone, so `ref` and `style` have no effect on it. A string is followed
   * by the end date.
   */
  completedText?: string | ReactElement;
  title?: string;
  /** Shows a single line, such as "3d 04:05:06". */
  isRow?: boolean;
  size?: TypeSize;
  /**
   * The only unit label that is shown with `isRow`; the others give way to the colons.
   */
  daysLabel?: string;
  hoursLabel?: string;
  minutesLabel?: string;
  secondsLabel?: string;
  style?: StyleProp<ViewStyle>;
}

export function Countdown({
  ref,
  totalTime,
  isExpired = 0,
  onComplete,
  debounce,
  freezed,
  ttl,
  withComplete,
  completedText,
  title = '',
  isRow,
  size,
  daysLabel = 'd',
  hoursLabel = 'h',
  minutesLabel = 'm',
  secondsLabel = 's',
  style,
}: CountdownProps) {
  const { completed, isCountdownExpired, parseTime, normalizeDate } = useCountdown(
    totalTime,
    isExpired,
    freezed,
    ttl,
    onComplete,
    debounce,
  );
  // Without a `size` the title is 'm', although the numbers then use the sizes for 'sm'.
  const titleSize = size === 'sm' ? 'sm' : 'm';

  if (completed && withComplete) {
    if (isValidElement(completedText)) return completedText;
    return (
      <View ref={ref} style={[stylesBase.completed, style]}>
        <Typography size={titleSize} strong align="center" kind="brand-color-2-500" transforms="uppercase">
          {completedText}
        </Typography>
        <Typography size={titleSize} strong align="center" kind="secondary-17">
          {normalizeDate(totalTime)}
        </Typography>
      </View>
    );
  }

  // `isCountdownExpired` means that the threshold is reached, not that the time is up: with
  // `isExpired` at 300_000 the numbers are red from 300 seconds on. With the default 0 they turn
  // red at zero.
  const numberProps = { size, isRow, isDanger: isCountdownExpired, textColor: 'secondary-17' } as const;
  // In columns the colon is smaller than the digits, so it takes the line height of their size to
  // stay level with them, not with the labels below.
  const colon = (
    <Typography
      size={isRow ? 'xs' : 'lg'}
      lineHeight={getNumberSize(size, isRow)}
      kind={isCountdownExpired ? 'error-500' : 'secondary-17'}
    >
      :
    </Typography>
  );
  // `accessible` joins the parts into one element for screen readers, which would otherwise stop
  // at each number and colon.
  return (
    <View ref={ref} accessible role="timer" style={[stylesBase.countdown, isRow && stylesBase.countdownInRow, style]}>
      {title !== '' && (
        <Typography
          size={isRow ? 'sm' : titleSize}
          kind={isRow ? 'primary-1-300' : 'secondary-17'}
          align="center"
          style={stylesBase.title}
        >
          {title}
        </Typography>
      )}
      <View style={[stylesBase.numbers, isRow && stylesBase.numbersInRow]}>
        <CountdownColumnItem
          {...numberProps}
          time={parseTime.days}
          label={daysLabel}
          style={isRow ? stylesBase.gapInRow : stylesBase.gap}
        />
        <CountdownColumnItem {...numberProps} time={parseTime.hours} label={isRow ? '' : hoursLabel} />
        {colon}
        <CountdownColumnItem {...numberProps} time={parseTime.minutes} label={isRow ? '' : minutesLabel} />
        {colon}
        <CountdownColumnItem {...numberProps} time={parseTime.seconds} label={isRow ? '' : secondsLabel} />
      </View>
    </View>
  );
}

/**
 * No colon follows the days, so a margin sets them apart from the hours.
 */
const stylesBase = StyleSheet.create({
  countdown: { alignItems: 'center' },
  countdownInRow: { flexDirection: 'row', gap: 4 },
  title: { flexShrink: 1 },
  numbers: { flexDirection: 'row', alignItems: 'flex-start' },
  numbersInRow: { alignItems: 'center' },
  gap: { marginRight: 5 },
  gapInRow: { marginRight: 8 },
  completed: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
});
