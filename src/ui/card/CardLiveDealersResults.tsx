import type { Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Result of one round. The server sends a list, of which only the first entry is shown. */
export type LiveDealersResult = { value: string | number; color?: string }[];

export interface CardLiveDealersResultsProps extends ViewProps {
  ref?: Ref<View>;
  results: LiveDealersResult[];
}

/** The latest results of a live table, the newest first. */
export function CardLiveDealersResults({ results, style, ...rest }: CardLiveDealersResultsProps) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View {...rest} style={[stylesBase.row, style]}>
      {results.map(([result], index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: results have no id
          key={index}
          style={[
            stylesBase.square,
            themed.square,
            index === 0 && stylesBase.newest,
            result?.color ? { backgroundColor: result.color } : undefined,
          ]}
        >
          <Typography size="sm" kind="secondary-17" align="center" numberOfLines={1}>
            {result?.value}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 30, margin: 8, marginTop: 4, overflow: 'hidden' },
  // No left border, so that neighbours share a single line.
  square: {
    width: 24,
    height: 24,
    marginBottom: 3,
    borderWidth: 1,
    borderLeftWidth: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  newest: { width: 30, height: 30, marginBottom: 0, borderLeftWidth: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  square: { borderColor: colors['primary-1-300'], backgroundColor: colors['secondary-18'] },
});
