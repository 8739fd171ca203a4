import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Card } from '@/ui/card';
import { Pager } from '@/ui/pager';
import { TableComponent } from '@/ui/table';
import { DetailsTitle } from './DetailsTitle';

interface BoardCardProps extends ViewProps {
  title: string;
  /** Of a board that comes page by page. */
  pagination?: { page: number; total_pages: number; user_page?: number };
  onPage: (page: number) => void;
  /** Rows of the table. */
  children: ReactNode;
}

/** A leaderboard, with the way to its other pages below it. */
export function BoardCard({ title, pagination, onPage, children, style, ...rest }: BoardCardProps) {
  return (
    <Card {...rest} style={[stylesBase.frame, style]} styleInner={stylesBase.card}>
      <DetailsTitle style={stylesBase.title}>{title}</DetailsTitle>
      <TableComponent>{children}</TableComponent>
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
  pager: { alignItems: 'center', marginTop: 'auto', paddingTop: 12 },
});
