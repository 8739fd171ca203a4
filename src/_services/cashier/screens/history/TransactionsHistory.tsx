/*
 * Shows a player's deposits and withdrawals for a range of dates, one page at a time. The range is
 * kept in component state and the page number in the URL. The range becomes a request, whose
 * results arrive through the store as pending and finished invoices. These are sorted and joined
 * into one list, which is cut into pages here, so turning a page needs no new range.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useToday } from '@/core/date/useToday';
import { useLang } from '@/core/language/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { useFetch } from '@/core/queries/useFetch';
import { DateRangePicker } from '@/ui/date-picker';
import { AsyncContent } from '@/ui/feedback';
import { Pager } from '@/ui/pager';
import { getTransactionsHistoryAction } from '../../actions';
import {
  getCashierInvoices,
  getCashierPayouts,
  getCashierPendingInvoices,
  getCashierTransitionHistoryStatus,
} from '../../selectors';
import { sortHistory } from './sortHistory';
import { TransactionsHistoryTable } from './TransactionsHistoryTable';
import { useHistoryTableFormParams } from './useHistoryTableFormParams';

/**
 * Pages are cut from the joined list, so pending and finished entries can share one: 13 entries
 * make pages of 6, 6 and 1.
 */
const PAGE_SIZE = 6;
const REQUEST_DATE_FORMAT = 'YYYY-MM-DD-HH';

export function TransactionsHistory() {
  const { t } = useTranslation();
  const isLogged = useUserIsLogged();
  const lang = useLang();
  const pending = useSelector(getCashierPendingInvoices);
  const done = useSelector(getCashierInvoices);
  const { paginationPage, handleChangePage } = useHistoryTableFormParams();
  const today = useToday();
  // Stays undefined until the player picks dates. Until then the range is worked out from `today`
  // on each render.
  const [selectedRange, setSelectedRange] = useState<{ startDate: Date; endDate: Date }>();
  // dayjs keeps the result inside the shorter month: a month before 31 March 2026 is 28 February.
  const range = selectedRange ?? { startDate: dayjs(today).subtract(1, 'month').toDate(), endDate: today };
  const [isPickerOpen, setPickerOpen] = useState(false);

  // The format ends with the hour, so whole days need both limits. For 14 March 2026 alone, they
  // are "2026-03-14-00" and "2026-03-14-23".
  const dateFrom = dayjs(range.startDate).startOf('day').format(REQUEST_DATE_FORMAT);
  const dateTo = dayjs(range.endDate).endOf('day').format(REQUEST_DATE_FORMAT);
  // Called for guests too, with no action, because hooks must run in the same order on each
  // render. The return for guests therefore comes after it.
  const request = useFetch(
    useSelector(getCashierTransitionHistoryStatus),
    isLogged ? getTransactionsHistoryAction({ dateFrom, dateTo }) : undefined,
    // Refetches the history when a pending withdrawal changes.
    useSelector(getCashierPayouts),
  );
  if (!isLogged) return null;

  const entries = sortHistory(pending, done);
  // An empty list has 0 pages, but the page below is still at least 1. With 8 entries and `page=5`
  // in the URL, there are 2 pages, so page 2 shows entries 7 and 8. A page number that can't be
  // read counts as 1.
  const pageCount = Math.ceil(entries.length / PAGE_SIZE);
  // A new date range may have fewer pages than the page number in the URL.
  const page = Math.max(Math.min(paginationPage || 1, pageCount), 1);
  return (
    <View style={stylesBase.page}>
      <DateRangePicker
        {...range}
        // Any default value makes the field show the range before the player has changed it.
        defaultValue={dateFrom}
        isOpen={isPickerOpen}
        setOpen={setPickerOpen}
        locale={lang}
        // These three words are in English for all languages.
        placeholder="date"
        okText="ok"
        cancelText="cancel"
        onChange={({ startDate, endDate }) => setSelectedRange({ startDate, endDate: endDate ?? startDate })}
        style={stylesBase.picker}
      />
      <AsyncContent {...request} isBlank={!entries.length} empty={t('No transactions in this period')}>
        <TransactionsHistoryTable currentChunk={entries.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE)} />
        <Pager numeric pageCount={pageCount} activePage={page} onChange={handleChangePage} style={stylesBase.pager} />
      </AsyncContent>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 16, paddingVertical: 8 },
  picker: { zIndex: 1 },
  pager: { alignSelf: 'center' },
});
