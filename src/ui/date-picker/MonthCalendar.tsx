/*
 * Draws one month as a table: a header of weekdays from Monday, then six weeks of day cells. It
 * keeps no selection of its own; the predicates and `onDateClick` get the day of the month, which
 * the caller has to combine with the same year and month that it passes here. `getWeeks` places
 * the days in the grid, and cells outside the month stay empty. The range style goes on the cell
 * and the active circle inside it, so the band can run behind the circles. Dates are built and
 * formatted in UTC, so the device's time zone can't shift a day.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LocaleManager } from '@/core/language/LocaleManager';
import { useTranslation } from '@/core/language/useTranslation';
import { ariaPressed } from '@/platform/buttonState';
import { getGradientStyle } from '@/ui/gradient';
import { TableCell, TableComponent, type TableProps, TableRow } from '@/ui/table';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getUTCDate } from './dates';
import { hexToRGB } from './hexToRGB';

const DAYS_PER_WEEK = 7;

/** Weeks shown for each month, so that the height never changes. */
export const WEEKS = 6;

/**
 * Gets the day of the month, from 1, and is called only for cells that hold a day.
 */
type DayPredicate = (day: number) => boolean;

export interface MonthCalendarProps extends TableProps {
  year: number;
  /** 0 to 11. */
  month: number;
  /** Language of the weekdays' names. */
  locale: string;
  isDateInRange: DayPredicate;
  isDateFirstInRange: DayPredicate;
  isDateLastInRange: DayPredicate;
  isDateActive: DayPredicate;
  isDateDisabled: DayPredicate;
  /**
   * Called for each day while rendering, so it must only return the handler and not select the day
   * itself.
   */
  onDateClick: (day: number) => () => void;
  tableCellStyle?: StyleProp<ViewStyle>;
}

export function MonthCalendar({
  year,
  month,
  locale,
  isDateInRange,
  isDateFirstInRange,
  isDateLastInRange,
  isDateActive,
  isDateDisabled,
  onDateClick,
  tableCellStyle,
  ...rest
}: MonthCalendarProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { i18n } = useTranslation();
  // The label holds the whole date, since the visible text is only a number. It follows the app's
  // language, whereas the weekdays follow `locale`.
  const labelFormat = new Intl.DateTimeFormat(LocaleManager.getIntlLocale(i18n.language), {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

  // The first match wins, and the ends come first because `isDateInRange` may be true for them
  // too, as it is in `useDateRangePicker`. For a range of 5 to 8, day 5 gets the gradient into the
  // band, 6 and 7 the plain band and 8 the gradient out of it.
  const getRangeStyle = (day: number) => {
    if (isDateFirstInRange(day)) return themed.firstInRange;
    if (isDateLastInRange(day)) return themed.lastInRange;
    return isDateInRange(day) && themed.inRange;
  };

  return (
    <TableComponent {...rest}>
      <TableRow is="header" style={stylesBase.week}>
        {getWeekdays(locale).map((weekday, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two weekdays may have the same short name
          <TableCell key={index} style={stylesBase.weekday}>
            <Typography strong size="sm" align="center" kind="primary-1-200">
              {weekday}
            </Typography>
          </TableCell>
        ))}
      </TableRow>
      {getWeeks(year, month).map((week) => (
        <TableRow key={week[0]?.key} style={stylesBase.week}>
          {week.map(({ key, day }) => (
            <TableCell key={key} style={[stylesBase.cell, tableCellStyle, day !== undefined && getRangeStyle(day)]}>
              {day !== undefined && (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel={labelFormat.format(getUTCDate(year, month, day))}
                  {...ariaPressed(isDateActive(day))}
                  disabled={isDateDisabled(day)}
                  onPress={onDateClick(day)}
                  style={({ pressed }) => [
                    stylesBase.day,
                    isDateDisabled(day) && stylesBase.disabled,
                    pressed && stylesBase.pressed,
                  ]}
                >
                  <View style={[stylesBase.circle, isDateActive(day) && themed.active]}>
                    <Typography align="center" kind={isDateActive(day) ? 'secondary-17' : 'primary-1-400'}>
                      {day}
                    </Typography>
                  </View>
                </Pressable>
              )}
            </TableCell>
          ))}
        </TableRow>
      ))}
    </TableComponent>
  );
}

function getWeekdays(locale: string) {
  // The formatter must use UTC like the dates: in a zone behind UTC, midnight of that Monday would
  // be written as Sunday. In English, "Mon" is then cut to "Mo".
  const weekdayFormat = new Intl.DateTimeFormat(LocaleManager.getIntlLocale(locale), {
    weekday: 'short',
    timeZone: 'UTC',
  });
  // 1 January 2001 was a Monday.
  return Array.from({ length: DAYS_PER_WEEK }, (_, index) =>
    weekdayFormat.format(getUTCDate(2001, 0, index + 1)).slice(0, 2),
  );
}

function getWeeks(year: number, month: number) {
  // `getUTCDay` counts from Sunday as 0, and this counts from Monday instead. A month that starts
  // on a Sunday gets (0 + 6) % 7 = 6 empty cells, and one that starts on a Monday gets (1 + 6) % 7
  // = 0.
  const leadingDays = (getUTCDate(year, month).getUTCDay() + DAYS_PER_WEEK - 1) % DAYS_PER_WEEK;
  // Day 0 of the next month is the last day of this one. For December, month 12 carries over into
  // the next year, which still gives 31.
  const monthLength = getUTCDate(year, month + 1, 0).getUTCDate();
  // Six weeks are always enough: at most 6 leading cells and 31 days fill 37 of the 42 cells.
  return Array.from({ length: WEEKS }, (_, week) =>
    Array.from({ length: DAYS_PER_WEEK }, (_, weekday) => {
      // With two leading days, the first cell gets 0 - 2 + 1 = -1 and the third gets day 1.
      const day = week * DAYS_PER_WEEK + weekday - leadingDays + 1;
      const isInMonth = day >= 1 && day <= monthLength;
      // The key goes on counting outside the month, between -5 and 42, so that empty cells have
      // unique keys too. The first key of a week also identifies its row.
      return { key: day, day: isInMonth ? day : undefined };
    }),
  );
}

const stylesBase = StyleSheet.create({
  week: { justifyContent: 'center' },
  weekday: { flex: 1, maxWidth: 48 },
  cell: { flex: 1, maxWidth: 48, height: 36 },
  day: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  circle: {
    height: '100%',
    maxHeight: 34,
    aspectRatio: 1,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.3 },
  pressed: { opacity: 0.6 },
});

/**
 * Both ends of a gradient have the same RGB values, so only the opacity changes along it. The
 * theme's colour must be a hex code, or `hexToRGB` throws.
 */
const getStylesTheme = ({ colors }: Theme) => {
  const color = colors['brand-color-3-300'];
  const band = hexToRGB(color, 0.3);
  const transparent = hexToRGB(color, 0);
  return {
    active: { backgroundColor: color },
    inRange: { backgroundColor: band },
    firstInRange: getGradientStyle({ colors: [transparent, band], angle: 90 }),
    lastInRange: getGradientStyle({ colors: [band, transparent], angle: 90 }),
  };
};
