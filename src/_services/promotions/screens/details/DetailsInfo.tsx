/*
 * Draws a heading and rows of label and value, with the label aligned right so that it meets its
 * value near the middle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorToken } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { DetailsTitle } from './DetailsTitle';

/**
 * The label is also the row's React key, so two rows of one table can't share a label.
 */
export type InfoRow = [label: string, value: ReactNode, valueColor?: ColorToken];

/** Table of facts about a competition. */
export function DetailsInfo({ title, rows }: { title: string; rows: InfoRow[] }) {
  return (
    <View>
      <DetailsTitle style={stylesBase.title}>{title}</DetailsTitle>
      {rows.map(([label, value, valueColor = 'primary-1-600']) => (
        <View key={label} style={stylesBase.row}>
          <Typography kind="primary-1-300" align="right" style={stylesBase.side}>
            {label}
          </Typography>
          <Typography kind={valueColor} style={stylesBase.side}>
            {value}
          </Typography>
        </View>
      ))}
    </View>
  );
}

/**
 * Equal `flex` gives label and value the same width, which keeps the columns aligned across rows.
 */
const stylesBase = StyleSheet.create({
  title: { marginBottom: 12 },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 4 },
  side: { flex: 1 },
});
