import { StyleSheet, View } from 'react-native';
import type { UserInfoStatus } from '@/_services/user/records';
import { type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getBarColor, getBarHeights, nFormatter } from '../chart';

/** Bar chart of the player's bets per month. */
export function ChartBar({ months }: { months: UserInfoStatus['months_counters'] }) {
  const { colors } = useTheme();
  const { baseline } = useStylesTheme(getStylesTheme);
  if (!months?.length) return null;
  /** Shares of the chart's height, from 0 to 1. */
  const heights = getBarHeights(months.map(({ value }) => value));
  return (
    <View style={stylesBase.chart}>
      {months.map(({ month, value }, position) => {
        const height = heights[position] ?? 0;
        const color = getBarColor(position, months.length);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: months of different years may share a name
          <View key={`${month} ${position}`} style={stylesBase.column}>
            <View style={{ flexGrow: 1 - height }} />
            <Typography size="xs" kind={color}>
              {nFormatter(value / 100)}
            </Typography>
            <View style={[stylesBase.bar, { flexGrow: height, backgroundColor: colors[color] }]} />
            <Typography size="xs" kind="primary-1-400" numberOfLines={1} style={stylesBase.month}>
              {month}
            </Typography>
          </View>
        );
      })}
      <View style={[stylesBase.baseline, baseline]} />
    </View>
  );
}

const MONTH_HEIGHT = 26;

const stylesBase = StyleSheet.create({
  chart: { flexDirection: 'row', height: 180 },
  column: { flex: 1, alignItems: 'flex-start' },
  bar: { width: 24 },
  month: { height: MONTH_HEIGHT, paddingTop: 6 },
  baseline: { position: 'absolute', bottom: MONTH_HEIGHT, left: 0, right: 0, height: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ baseline: { backgroundColor: colors['primary-1-200'] } });
