/*
 * Draws a bar of equally wide sections, one for each level, with the scores inside and the level
 * labels below. The sorted levels and `current` give the reached index, from which the filled
 * length, the highlighted badges and the colored label follow. Sections and labels share one cell
 * width, which keeps them aligned.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar, type ProgressBarProps } from '@/ui/progress';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

interface NumericProgressBarProps extends Omit<ProgressBarProps, 'size' | 'color' | 'current'> {
  /** Score by level. */
  steps?: Record<string, number>;
  /** The player's level. */
  current?: number;
  /**
   * Only chooses the total width, 304 for `l` and 244 otherwise; the inner bar always gets `full`.
   */
  size?: ProgressBarProps['size'];
  color?: 'primary' | 'fancy';
  renderStageMethod?: (level: string) => string;
}

const labelColors = { primary: 'brand-color-2-500', fancy: 'brand-color-1-500' } as const;

/** Progress bar with a section for each level, filled up to the middle of the reached level. */
export function NumericProgressBar({
  steps = {},
  current = 0,
  size = 'm',
  color = 'primary',
  renderStageMethod = () => '',
  style,
  ...rest
}: NumericProgressBarProps) {
  const themed = useStylesTheme(getStylesTheme);
  // Object.entries sorts integer keys in ascending order.
  const levels = Object.entries(steps);
  // Finds the last level that isn't above `current`: with levels 0, 2 and 5, a `current` of 3
  // gives index 1. If there is none, the index is -1 and `reached` is undefined, so nothing is
  // filled or highlighted.
  const reachedIndex = levels.findLastIndex(([level]) => Number(level) <= current);
  const reached = levels[reachedIndex];
  const width = size === 'l' ? 304 : 244;
  // Four levels in a width of 244 give cells of 61, and a reached index of 1 fills 61 * 1.5 =
  // 91.5. Without levels this is Infinity, but then no cell is rendered and the filled length is
  // 0.
  const cell = { width: width / levels.length };

  return (
    <View style={[{ width }, style]}>
      <ProgressBar
        {...rest}
        isNumeric
        size="full"
        color={color}
        // `max` and `current` are for screen readers, `progressWidth` is the visible length.
        max={Number(levels.at(-1)?.[0] ?? 0)}
        current={current}
        progressWidth={reached ? cell.width * (reachedIndex + 0.5) : 0}
      >
        {levels.map(([level, score]) => {
          // Levels with the same score are highlighted together.
          const isHighlighted = score === reached?.[1];
          // Badges compare scores, while the labels below compare levels. With scores 0, 10, 10
          // and the last level reached, two badges light up but only one label is colored.
          return (
            <View key={level} style={[stylesBase.cell, cell]}>
              <View style={[stylesBase.badge, themed.badge, isHighlighted && themed[color]]}>
                <Typography size="xs" strong kind="secondary-17">
                  {score}
                </Typography>
              </View>
              {!isHighlighted && <View style={[stylesBase.divider, themed.divider]} />}
            </View>
          );
        })}
      </ProgressBar>
      <View style={stylesBase.labels}>
        {levels.map(([level]) => (
          <Typography
            key={level}
            size="xs"
            align="center"
            kind={level === reached?.[0] ? labelColors[color] : 'primary-1-200'}
            style={cell}
          >
            {renderStageMethod(level)}
          </Typography>
        ))}
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  cell: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  badge: { minWidth: 22, minHeight: 22, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  divider: { position: 'absolute', right: 0, width: 1, height: '100%', opacity: 0.3 },
  labels: { flexDirection: 'row', marginTop: 6 },
});

/**
 * `primary` and `fancy` match the values of the `color` prop, so that `themed[color]` finds the
 * highlight. It comes after `badge` in the style array and replaces the transparent background.
 */
const getStylesTheme = ({ colors }: Theme) => ({
  badge: { backgroundColor: 'transparent' },
  primary: { backgroundColor: colors['brand-color-2-500'] },
  fancy: { backgroundColor: colors['brand-color-1-400'] },
  divider: { backgroundColor: colors['secondary-17'] },
});
