import type { Action } from '@reduxjs/toolkit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLang } from '@/core/language/hooks';
import { useFetch } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useStatusReached } from '@/core/redux/useStatusReached';
import { DateRangePicker, useDatePicker } from '@/ui/date-picker';
import { AsyncContent } from '@/ui/feedback';
import { Pager, usePager } from '@/ui/pager';
import { useDatePickerTranslationMessages } from '../../profileTranslationMessages';
import { HistoryTable } from './HistoryTable';

interface PageParams {
  date_from: string;
  date_to: string;
  page_num: number;
  page_size: number;
}

interface PagedHistoryProps {
  titles: string[];
  status: ERequestStatus;
  pagesCount: number;
  getPage: (page: PageParams) => Action;
  children: ReactNode;
}

/** Paged table for a date range. */
export function PagedHistory({ titles, status, pagesCount, getPage, children }: PagedHistoryProps) {
  const { datePickerPlaceholder } = useDatePickerTranslationMessages();
  const lang = useLang();
  const { dateFrom, dateTo, defaultDate, setSelectedDateRange } = useDatePicker();
  const { currentPage, handlePageChange } = usePager();
  const [isOpen, setOpen] = useState(false);

  const page = { date_from: dateFrom, date_to: dateTo, page_num: currentPage, page_size: 10 };
  const request = useFetch(status, getPage(page));

  // A new date range may have fewer pages.
  useStatusReached(status, ERequestStatus.FULFILLED, () => {
    if (currentPage > pagesCount) handlePageChange(Math.max(pagesCount, 1));
  });

  return (
    <View style={stylesBase.page}>
      <DateRangePicker
        startDate={defaultDate.from}
        endDate={defaultDate.to}
        // Without a default value, the field would be empty until the player selects a date.
        defaultValue={dateFrom}
        isOpen={isOpen}
        setOpen={setOpen}
        locale={lang}
        placeholder={datePickerPlaceholder}
        // These two words are in English for all languages.
        okText="OK"
        cancelText="Cancel"
        onChange={({ startDate, endDate }) => setSelectedDateRange(startDate, endDate)}
        style={stylesBase.picker}
      />
      {/* Until the page is loaded, the store contains the rows of another page or date. */}
      <AsyncContent {...request} isBlank={status !== ERequestStatus.FULFILLED}>
        <HistoryTable titles={titles}>{children}</HistoryTable>
        <Pager
          numeric
          pageCount={pagesCount}
          activePage={currentPage}
          onChange={handlePageChange}
          style={stylesBase.pager}
        />
      </AsyncContent>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  picker: { alignSelf: 'center', zIndex: 1 },
  pager: { alignSelf: 'center' },
});
