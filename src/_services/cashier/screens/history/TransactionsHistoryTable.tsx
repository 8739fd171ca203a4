/*
 * Draws one page of the transaction history as a table that scrolls sideways. A list of columns
 * describes the titles, the widths and how to render a cell, and both the header and the rows are
 * built from it, which keeps them aligned. TransactionsHistory passes entries that are already
 * sorted and cut to a page. The columns can differ between pages, since the one for buttons
 * depends on the entries shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Amount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import type { Invoice } from '../../records';
import { PaymentIcons } from '../PaymentIcons';
import { PayoutAction } from '../payouts/PayoutAction';
import { parsePaymentDetails } from './parsePaymentDetails';

interface Column {
  /**
   * Also the React key of the cells in a row, so two columns must not share a title in any
   * language.
   */
  title: string;
  width: number;
  /**
   * A returned string is wrapped in small text by the row. Other content is placed in the cell as
   * it is and brings its own styling.
   */
  renderCell: (entry: Invoice) => ReactNode;
}

/** An id can also be 0. */
const hasId = ({ _id }: Invoice) => _id !== '';

export function TransactionsHistoryTable({ currentChunk = [] }: { currentChunk?: Invoice[] }) {
  const { t } = useTranslation();
  if (!currentChunk.length) return null;

  // Built on each render because the titles are translated. The date column turns "14.03.2026"
  // into "14-03-2026".
  const columns: Column[] = [
    { title: t('Date of request'), width: 115, renderCell: ({ date }) => date.replaceAll('.', '-') },
    {
      title: t('Payment system'),
      width: 140,
      renderCell: ({ payment_icon }) => <PaymentIcons icons={payment_icon} />,
    },
    {
      title: t('Payment details'),
      width: 120,
      renderCell: ({ customer_purse }) => parsePaymentDetails(customer_purse),
    },
    {
      title: t('Amount'),
      width: 140,
      renderCell: ({ amount, currency }) => (
        <Typography size="sm">
          <Amount value={amount} currency={currency} />
        </Typography>
      ),
    },
    {
      title: t('deposit / withdrawal'),
      width: 150,
      // Any type other than "payin" is labelled as a withdrawal.
      renderCell: ({ type }) => (type === 'payin' ? t('deposit') : t('withdrawal')),
    },
  ];
  // Column for the buttons of pending entries. Other entries have no id.
  if (currentChunk.some(hasId)) {
    // One entry with an id is enough to add the column for the whole page. The title is a no-break
    // space, which looks blank but still gives the column a key of its own.
    columns.push({
      title: '\u00a0',
      width: 168,
      // Returning null leaves an empty cell, so the row keeps as many cells as the header.
      renderCell: (entry) => (hasId(entry) ? <PayoutAction payout={entry} /> : null),
    });
  }

  return (
    <HorizontalScroll>
      <TableComponent>
        <TableRow is="header">
          {columns.map(({ title, width }) => (
            <TableCell key={title} style={{ width }}>
              <Typography strong kind="primary-1-400">
                {title}
              </Typography>
            </TableCell>
          ))}
        </TableRow>
        {currentChunk.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: finished entries have no id
          <TableRow key={index} style={stylesBase.row}>
            {columns.map(({ title, width, renderCell }) => {
              const content = renderCell(entry);
              return (
                <TableCell key={title} style={{ width }}>
                  {typeof content === 'string' ? <Typography size="sm">{content}</Typography> : content}
                </TableCell>
              );
            })}
          </TableRow>
        ))}
        <MovedItemsGuard ids={currentChunk.flatMap(({ _id, paid }) => [_id, paid])} />
      </TableComponent>
    </HorizontalScroll>
  );
}

/**
 * The widths of the first five columns add up to 665, and to 833 with the buttons.
 */
const stylesBase = StyleSheet.create({
  row: { minWidth: 700, minHeight: 48 },
});
