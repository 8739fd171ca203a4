/*
 * Shows the years as a scrolling grid and reports a pressed one through `onPick`, while the
 * selection itself stays with the caller. On mount, a layout effect scrolls to the selected year.
 * The offset is calculated and not measured, so it holds only as long as the styles use the same
 * `COLUMNS` and `ROW_HEIGHT`.
 */
import { useLayoutEffect, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ariaCurrent } from '@/platform/buttonState';
import { ButtonBox } from '@/ui/button';
import { getGradientStyle } from '@/ui/gradient';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { hexToRGB } from './hexToRGB';

interface YearListProps {
  years: number[];
  selected: number;
  onPick: (year: number) => void;
  style?: StyleProp<ViewStyle>;
}

const COLUMNS = 4;
const ROW_HEIGHT = 44;

export function YearList({ years, selected, onPick, style }: YearListProps) {
  const themed = useStylesTheme(getStylesTheme);
  const list = useRef<ScrollView>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls only on mount
  useLayoutEffect(() => {
    // If the years run from 2024 downwards, 1990 has index 34 and is in row 8, so the list scrolls
    // to (8 - 2) * 44 = 264.
    const row = Math.floor(years.indexOf(selected) / COLUMNS);
    // Leaves two rows above the selected year.
    list.current?.scrollTo({ y: (row - 2) * ROW_HEIGHT, animated: false });
  }, []);

  return (
    <View style={[stylesBase.frame, style]}>
      <ScrollView ref={list} keyboardShouldPersistTaps="handled" contentContainerStyle={stylesBase.years}>
        {years.map((year) => (
          <ButtonBox
            key={year}
            {...ariaCurrent(year === selected)}
            // The buttons adjoin, so they have no room for a larger touch area.
            hitSlop={null}
            onPress={() => onPick(year)}
            style={stylesBase.year}
          >
            <Typography
              size="sm"
              align="center"
              strong={year === selected}
              kind={year === selected ? 'brand-color-3-500' : 'primary-1-400'}
            >
              {year}
            </Typography>
          </ButtonBox>
        ))}
      </ScrollView>
      <View style={[stylesBase.fade, stylesBase.top, themed.top]} />
      <View style={[stylesBase.fade, stylesBase.bottom, themed.bottom]} />
    </View>
  );
}

/**
 * A width of 100 / 4 = 25% wraps the years after every fourth one, as the scroll offset expects.
 * The fades ignore touches, so the years below them can still be pressed.
 */
const stylesBase = StyleSheet.create({
  frame: { width: '100%' },
  years: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 12 },
  year: { width: `${100 / COLUMNS}%`, height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  fade: { position: 'absolute', left: 0, right: 0, height: 24, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0 },
});

/**
 * The frame sets no background, so this colour has to match the surface behind the list, or the
 * fades would show as bars.
 */
const getStylesTheme = ({ colors }: Theme) => {
  const background = colors['secondary-5'];
  const transparent = hexToRGB(background, 0);
  return {
    top: getGradientStyle({ colors: [background, transparent] }),
    bottom: getGradientStyle({ colors: [transparent, background] }),
  };
};
