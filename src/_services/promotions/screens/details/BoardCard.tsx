/*
 * Frames the rows that the caller passes as children with a heading and a pager. The caller owns
 * the selected page and the request, and learns of page changes through `onPage`. The card itself
 * only decides whether a failed request still leaves rows worth showing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Card } from '@/ui/card';
import { type AsyncContentProps, LoadingFailed } from '@/ui/feedback';
import { Pager } from '@/ui/pager';
import { TableComponent } from '@/ui/table';
import type { LeaderboardPagination } from '../../records';
import { DetailsTitle } from './DetailsTitle';

interface BoardCardProps extends ViewProps {
  title: string;
  /**
   * Only a rejected status changes what is shown; in any other state the table stays in place.
   */
  request: Pick<AsyncContentProps, 'status' | 'retry'>;
  /** Page that the player has selected. */
  page?: number;
  onPage: (page: number) => void;
  /**
   * There is no pager without it. The pager also stays below the error message, so the player can
   * pick another page after a failure.
   */
  pagination?: LeaderboardPagination;
  /** Whether no rows have been loaded yet. */
  isBlank?: boolean;
  children: ReactNode;
}

/** Leaderboard with a title and a pager. */
export function BoardCard({
  title,
  request: { status, retry },
  page,
  onPage,
  pagination,
  isBlank,
  children,
  style,
  ...rest
}: BoardCardProps) {
  // The loaded rows belong to `pagination.page`. If the player picks page 3 while that is still 2,
  // a failure shows the retry message; if page 2 is selected, a failed refresh keeps the rows.
  const isPageMissing = page !== undefined && page !== pagination?.page;
  return (
    <Card {...rest} style={[stylesBase.frame, style]} styleInner={stylesBase.card}>
      <DetailsTitle style={stylesBase.title}>{title}</DetailsTitle>
      {status === ERequestStatus.REJECTED && (isBlank || isPageMissing) ? (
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
            // With -1, no page is marked as the player's.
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
  // Height of ten rows and the table header.
  failed: { minHeight: 440 },
  pager: { alignItems: 'center', marginTop: 'auto', paddingTop: 12 },
});
