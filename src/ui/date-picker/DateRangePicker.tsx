/*
 * Shows a read-only field with the chosen dates, and a panel over the page with a month or a list
 * of years. `useDateRangePicker` holds the selection and the displayed month, while the parent
 * owns `isOpen`. Presses in the panel go to the hook, and its new state comes back as the props of
 * the calendar. This component adds the layout: it fits the height of the days to the window and
 * places the panel next to the field.
 */
import { type Ref, useRef } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Input } from '@/ui/form';
import { FoldArrow, Icon } from '@/ui/icon';
import { useErrorDescription } from '@/ui/labelled-field';
import type { Frame, Size } from '@/ui/layers';
import { AnchoredOverlay, EDGE_MARGIN, keepWithin } from '@/ui/overlay';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography, useTextScale } from '@/ui/typography';
import { DateRangePickerActions } from './DateRangePickerActions';
import { ForwardBackwardSwitcher } from './ForwardBackwardSwitcher';
import { MonthCalendar, WEEKS } from './MonthCalendar';
import { type DateRangePickerOptions, useDateRangePicker } from './useDateRangePicker';
import { YearList } from './YearList';

/**
 * The inherited options go to the hook, and the remaining view props to the outermost view.
 */
export interface DateRangePickerProps extends DateRangePickerOptions, ViewProps {
  ref?: Ref<View>;
  placeholder?: string;
  okText?: string;
  cancelText?: string;
  disabled?: boolean;
  /**
   * Only marks the field; selecting and confirming work as before.
   */
  isInvalid?: boolean;
  /**
   * Its `height`, if given, replaces the normal 44 as the upper limit of a day's height. It has to
   * be a number, since the layout calculates with it.
   */
  tableCellStyle?: StyleProp<ViewStyle>;
  /**
   * Applied last, so it can override the panel's width, colours and maximum height.
   */
  modalStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a calendar to select a period, or a single day for a birthday. */
export function DateRangePicker({
  startDate,
  endDate,
  defaultValue,
  birthdayDateMode,
  isOpen,
  setOpen,
  locale,
  onChange,
  placeholder,
  okText,
  cancelText,
  disabled = false,
  isInvalid,
  tableCellStyle,
  modalStyle,
  style,
  ...rest
}: DateRangePickerProps) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  // The overlay places the panel by this element, so the ref belongs on the pressable field and
  // not on the outer view, whose size a caller can change through `style`.
  const field = useRef<View>(null);
  const picker = useDateRangePicker({
    startDate,
    endDate,
    defaultValue,
    birthdayDateMode,
    isOpen,
    setOpen,
    locale,
    onChange,
  });
  const textScale = useTextScale();
  // Flattened, because the height must be read as a value, whether it comes from here or from the
  // caller.
  const flatDayStyle = StyleSheet.flatten([stylesBase.day, tableCellStyle]);
  const { height: windowHeight } = useWindowDimensions();
  // The rows shrink on small screens, so that the whole calendar fits. On a phone held sideways, the days scroll.
  const maxDayHeight = Math.max((windowHeight - HEIGHT_WITHOUT_DAYS) / WEEKS, MIN_DAY_HEIGHT);
  // The window only ever lowers the height. If `WEEKS` is 6, a window of 400 leaves (400 - 190) /
  // 6 = 35 for a day, one of 340 would leave 25 and gets the minimum of 30, and one of 800 keeps
  // the normal 44.
  const dayStyle = { ...flatDayStyle, height: Math.min(Number(flatDayStyle.height), maxDayHeight) };
  // The year list is as high as the month, so that the panel keeps its size.
  const monthHeight = WEEKDAYS_HEIGHT + WEEKS * Number(dayStyle.height);
  // Names the displayed month, which can differ from that of the selected dates.
  const title = `${picker.getMonthName(picker.month)} ${picker.year}`;
  // `hasInteracted`: the player has confirmed a date, or there is a `defaultValue`.
  const text = picker.hasInteracted ? picker.inputValue : '';

  // The pressable field takes the presses and the focus. The input in it is only a display, hidden
  // from screen readers, which is why the label has to repeat the dates. Closing the panel by
  // other means than "OK" runs the same handler as the cancel button.
  return (
    <View {...rest} style={[stylesBase.picker, style]}>
      <Pressable
        ref={field}
        accessibilityRole="button"
        accessibilityLabel={[placeholder || t('Select date'), text].filter(Boolean).join(': ')}
        aria-expanded={isOpen}
        {...useErrorDescription()}
        disabled={disabled}
        onPress={picker.switchContainer}
        style={[stylesBase.field, disabled && stylesBase.disabled]}
      >
        <View aria-hidden style={stylesBase.input}>
          <Input
            editable={false}
            tabIndex={-1}
            value={text}
            placeholder={placeholder}
            isInvalid={isInvalid}
            maxFontSizeMultiplier={MAX_DATES_SCALE}
            style={{ width: TEXT_WIDTH * textScale }}
            styleWrap={[stylesBase.frame, isOpen && themed.open]}
          />
        </View>
        <Icon name="calendar" size={16} color="primary-1-200" style={stylesBase.icon} />
      </Pressable>

      <AnchoredOverlay
        visible={isOpen}
        anchor={field}
        getPosition={placePanel}
        onClose={picker.onCancelClick}
        label={placeholder || t('Select date')}
        style={[stylesBase.panel, themed.panel, { maxHeight: windowHeight - 2 * EDGE_MARGIN }, modalStyle]}
      >
        {() => (
          <>
            <View style={stylesBase.header}>
              <ButtonBox aria-expanded={picker.yearIsOpen} onPress={picker.onYearClick} style={stylesBase.title}>
                <Typography size="xl">{title}</Typography>
                <FoldArrow isOpen={picker.yearIsOpen} size={12} color="primary-1-300" />
              </ButtonBox>
              <ForwardBackwardSwitcher
                onBackwardClick={picker.onBackwardClick}
                onForwardClick={picker.onForwardClick}
              />
            </View>
            {picker.yearIsOpen ? (
              <YearList
                years={picker.years}
                selected={picker.year}
                onPick={picker.onYearItemClick}
                style={{ height: monthHeight, flexShrink: 1 }}
              />
            ) : (
              <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
                <MonthCalendar
                  year={picker.year}
                  month={picker.month}
                  // The names of the weekdays are English in all languages.
                  locale="en"
                  isDateInRange={picker.isDateInRange}
                  isDateFirstInRange={picker.isDateFirstInRange}
                  isDateLastInRange={picker.isDateLastInRange}
                  isDateActive={picker.isDateActive}
                  isDateDisabled={picker.isDateDisabled}
                  onDateClick={picker.onDateClick}
                  tableCellStyle={dayStyle}
                />
              </ScrollView>
            )}
            <DateRangePickerActions
              cancelText={cancelText}
              onCancelClick={picker.onCancelClick}
              okText={okText}
              onOkClick={picker.onOkClick}
            />
          </>
        )}
      </AnchoredOverlay>
    </View>
  );
}

/** Width of the field's text at the normal text size: two dates. */
const TEXT_WIDTH = 180;

/** At larger text sizes, two dates would be wider than a small phone. */
const MAX_DATES_SCALE = 1.8;

/**
 * Distance between the field and the panel, on either side.
 */
const GAP = 4;

/**
 * Has to agree with the row of weekday names in `MonthCalendar`; otherwise the panel changes its
 * height when the year list opens.
 */
const WEEKDAYS_HEIGHT = 30;

/**
 * Space set aside for all but the day rows, such as the header, the weekdays and the buttons. If
 * one of these grows and this number doesn't, the days have to scroll on windows where smaller
 * rows would have fitted.
 */
const HEIGHT_WITHOUT_DAYS = 190;

/**
 * Rows don't shrink below this, so that the days can still be read and pressed.
 */
const MIN_DAY_HEIGHT = 30;

/**
 * Centres the panel on the field and puts it below, or above if `keepWithin` would have to move
 * it. A field at y = 100 with a height of 44 gives 148. At y = 600, a panel of 400 in a window of
 * 800 would start at 648 and not fit, so it goes to 600 - 400 - 4 = 196. The outer `keepWithin`
 * handles windows with too little space on both sides.
 */
function placePanel(field: Frame, panel: Size, window: Size) {
  const below = field.y + field.height + GAP;
  const fitsBelow = keepWithin(below, panel.height, window.height) === below;
  return {
    x: keepWithin(field.x + (field.width - panel.width) / 2, panel.width, window.width),
    y: keepWithin(fitsBelow ? below : field.y - panel.height - GAP, panel.height, window.height),
  };
}

/**
 * The input ignores touches, so that they reach the pressable field around it. The right padding
 * of 40 keeps the text clear of the icon, which takes up 14 + 16 = 30 from the edge.
 */
const stylesBase = StyleSheet.create({
  picker: { maxWidth: '100%' },
  field: { justifyContent: 'center', minHeight: 44 },
  disabled: { opacity: 0.5 },
  input: { pointerEvents: 'none' },
  frame: { paddingRight: 40 },
  icon: { position: 'absolute', right: 14 },
  panel: {
    width: 344,
    paddingHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 16,
    gap: 8,
    borderWidth: 1,
    borderRadius: 16,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  day: { height: 44 },
});

/**
 * `open` marks the field's border while its panel is shown.
 */
const getStylesTheme = ({ colors, shadows }: Theme) => ({
  open: { borderColor: colors['brand-color-3-500'] },
  // The border makes the panel visible on cards of the same colour.
  panel: { backgroundColor: colors['secondary-5'], borderColor: colors['primary-1-100'], ...shadows['shadow-3'] },
});
