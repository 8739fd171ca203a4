import type { Action } from '@reduxjs/toolkit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { Card } from '@/ui/card';
import { LoadingFailed } from '@/ui/feedback';
import { Pager } from '@/ui/pager';
import { TableComponent } from '@/ui/table';
import { useDetails } from '../../hooks';
import type { LeaderboardPagination } from '../../records';
import type { Timed } from '../../useNextRound';
import { DetailsTitle } from './DetailsTitle';

interface BoardCardProps extends ViewProps {
  title: string;
  /** Whose board it is. */
  competition?: Timed;
  /** Of a board that comes page by page. */
  pagination?: LeaderboardPagination;
  /** What asks for one of its pages, or for that which the server chooses. */
  ask: (page?: number) => Action;
  /** Rows of the table. */
  children: ReactNode;
}

/** A leaderboard, with the way to its other pages below it. */
export function BoardCard({ title, competition, pagination, ask, children, style, ...rest }: BoardCardProps) {
  const [page, setPage] = useState<number>();
  const { status, retry } = useDetails(ask(page), competition);
  return (
    <Card {...rest} style={[stylesBase.frame, style]} styleInner={stylesBase.card}>
      <DetailsTitle style={stylesBase.title}>{title}</DetailsTitle>
      {/* The pager names the page that was asked for: the rows from before would be read as its own. */}
      {status === ERequestStatus.REJECTED ? (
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
            onChange={setPage}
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
