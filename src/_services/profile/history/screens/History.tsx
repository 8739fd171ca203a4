import { Area, type AreaPage } from '@/core/routing/Area';
import { HistoryGames } from './HistoryGames';
import { HistoryNotifications } from './HistoryNotifications';
import { HistoryTransactions } from './HistoryTransactions';

const pages: AreaPage[] = [
  { path: '/transactions', page: HistoryTransactions },
  { path: '/games', page: HistoryGames },
  { path: '/notifications', page: HistoryNotifications },
];

/** On its own path the menu above offers the three. */
export function History() {
  return <Area pages={pages} />;
}
