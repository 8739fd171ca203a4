import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Card } from '@/ui/card';
import { type LoadedProps, LoadingFailed } from '@/ui/feedback';
import { Pager } from '@/ui/pager';
import { TableComponent } from '@/ui/table';
import type { LeaderboardPagination } from '../../pageRecords';
import { DetailsTitle } from './DetailsTitle';

interface BoardCardProps extends ViewProps {
  title: string;
  /** Of the chosen page. */
  request: Pick<LoadedProps, 'status' | 'retry'>;
  /** Without one the server has chosen. */
  page?: number;
  onPage: (page: number) => void;
  /** Of the rows, if they come page by page. */
  pagination?: LeaderboardPagination;
  /** There have been no rows yet. */
  isEmpty?: boolean;
  /** Rows of the table. */
  children: ReactNode;
}

/** A leaderboard, with the way to its other pages below it. */
export function BoardCard({
  title,
  request: { status, retry },
  page,
  onPage,
  pagination,
  isEmpty,
  children,
  style,
  ...rest
}: BoardCardProps) {
  // The pager names the chosen page: the rows of another one would be read as its own.
  const isOther = page !== undefined && page !== pagination?.page;
  return (
    <Card {...rest} style={[stylesBase.frame, style]} styleInner={stylesBase.card}>
      <DetailsTitle style={stylesBase.title}>{title}</DetailsTitle>
      {status === ERequestStatus.REJECTED && (isEmpty || isOther) ? (
        <LoadingFailed retry={retry} style={stylesBase.failed} />
      ) : (
        <TableComponent>{children}</TableComponent>
      )}
      {pagination && (
        <View style={stylesBase.pager}>
          <Pager
            select
            activePage={pagination.page}
            pageCount={pagination.total_pages}
            userPage={pagination.user_page || -1}
            onChange={onPage}
          />
        </View>
      )}
    </Card>
  );
}

const stylesBase = StyleSheet.create({
  frame: { flexGrow: 0 },
  card: { padding: 12 },
  title: { maxWidth: 220, alignSelf: 'center', marginBottom: 12 },
  /** Ten rows and their head. */
  failed: { minHeight: 440 },
  pager: { alignItems: 'center', marginTop: 'auto', paddingTop: 12 },
});
