import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColumnAmount } from '@/_services/user/amount/ColumnAmount';
import { TableCell, TableComponent, TableRow, type TableRowProps } from '@/ui/table';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Table whose last column is the date. The others have the same width. */
export function HistoryTable({ titles, children }: { titles: string[]; children: ReactNode }) {
  return (
    <TableComponent>
      <TableRow is="header">
        {titles.map((title, index) => (
          <HistoryCell key={title} style={index === titles.length - 1 && stylesBase.date}>
            <Typography strong size="sm">
              {title}
            </Typography>
          </HistoryCell>
        ))}
      </TableRow>
      {children}
    </TableComponent>
  );
}

export function HistoryRow(props: Omit<TableRowProps, 'style'>) {
  const themed = useStylesTheme(getStylesTheme);
  return <TableRow {...props} style={themed.row} />;
}

interface HistoryCellProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function HistoryCell({ style, children }: HistoryCellProps) {
  return <TableCell style={[stylesBase.cell, style]}>{children}</TableCell>;
}

export function HistoryDate({ children }: { children: string }) {
  return (
    <HistoryCell style={stylesBase.date}>
      <Typography size="sm">{children}</Typography>
    </HistoryCell>
  );
}

export function HistoryAmount(props: { value: number; currency: string }) {
  return <ColumnAmount {...props} style={stylesBase.amount} />;
}

const stylesBase = StyleSheet.create({
  cell: { flex: 1, paddingRight: 8 },
  // Wide enough for a date in large text on a small phone.
  date: { flex: 1.15, paddingRight: 0 },
  amount: { flexShrink: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  row: { minHeight: 48, paddingVertical: 4, borderTopWidth: 1, borderColor: colors['primary-1-200'] },
});
