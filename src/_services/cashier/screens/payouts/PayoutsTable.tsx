/*
 * Draws the payouts from usePayouts as a table with two data columns and an action cell. The
 * caller chooses the first column's field and heading and supplies the action, while loading,
 * retry and the empty state are handled here. The header, the payouts and the placeholder row all
 * go through renderRow, which keeps their columns aligned.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ColumnAmount } from '@/_services/user/amount/ColumnAmount';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { AsyncContent } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { usePayouts } from '../../hooks';
import type { Invoice } from '../../records';

interface PayoutsTableProps {
  /** Heading of the first column. */
  title: string;
  /** Field that the first column shows. */
  detail: 'date' | 'customer_purse';
  action: (payout: Invoice) => ReactNode;
  /**
   * Applied to the first two columns after the table's own cell style, so its width wins. The
   * action cell takes the space that is left.
   */
  columnStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Table of the pending withdrawals. */
export function PayoutsTable({ title, detail, action, columnStyle, style }: PayoutsTableProps) {
  const { t } = useTranslation();
  const { payoutData, payoutDataStatus, retry } = usePayouts();
  // True only while there is neither a finished request nor a row to show. An empty list after a
  // successful request is a result, not a blank: the table then has the row of dashes. During a
  // reload, rows that are already there keep this false.
  const isBlank = payoutDataStatus !== ERequestStatus.FULFILLED && !payoutData.length;

  // React Native accepts text only inside a text component, so a string such as the heading or "-"
  // is wrapped, while an element such as ColumnAmount is placed as it is.
  const renderRow = (first: string, second: ReactNode, third?: ReactNode) => (
    <>
      <TableCell style={[stylesBase.column, columnStyle]}>
        <Typography size="sm" numberOfLines={2}>
          {first}
        </Typography>
      </TableCell>
      <TableCell style={[stylesBase.column, columnStyle]}>
        {typeof second === 'string' ? <Typography size="sm">{second}</Typography> : second}
      </TableCell>
      <TableCell style={stylesBase.action}>{third}</TableCell>
    </>
  );
  return (
    <AsyncContent status={payoutDataStatus} retry={retry} isBlank={isBlank}>
      <TableComponent style={[stylesBase.table, style]}>
        <TableRow is="header">{renderRow(title, t('Amount'))}</TableRow>
        <LongList>
          {payoutData.map((payout) => (
            <TableRow key={payout._id} style={stylesBase.row}>
              {renderRow(
                payout[detail],
                <ColumnAmount value={payout.amount} currency={payout.currency} />,
                action(payout),
              )}
            </TableRow>
          ))}
        </LongList>
        {!payoutData.length && <TableRow>{renderRow('-', '-')}</TableRow>}
        {/* `paid` decides which button a payout has. */}
        <MovedItemsGuard ids={payoutData.flatMap(({ _id, paid }) => [_id, paid])} />
      </TableComponent>
    </AsyncContent>
  );
}

const stylesBase = StyleSheet.create({
  table: { paddingVertical: 8 },
  row: { minHeight: 44 },
  column: { paddingRight: 8 },
  action: { flex: 1, alignItems: 'flex-end' },
});
