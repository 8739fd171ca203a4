import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { TableCell, TableComponent, TableRow, type TableRowProps } from '@/ui/table';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** Table with columns of equal width. */
export function HistoryTable({ titles, children }: { titles: string[]; children: ReactNode }) {
  return (
    <TableComponent>
      <TableRow is="header">
        {titles.map((title) => (
          <HistoryCell key={title}>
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

export function HistoryAmount({ value, currency }: { value: number; currency: string }) {
  return (
    <Typography size="sm" style={stylesBase.amount}>
      <Amount value={value} currency={currency} canWrap />
    </Typography>
  );
}

const stylesBase = StyleSheet.create({ cell: { flex: 1, paddingRight: 8 }, amount: { flexShrink: 1 } });

const getStylesTheme = ({ colors }: Theme) => ({
  row: { minHeight: 48, paddingVertical: 4, borderTopWidth: 1, borderColor: colors['primary-1-200'] },
});
