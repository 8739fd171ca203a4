import i18n from 'i18next';
import { Area } from '@/core/routing/Area';
import type { MenuPage } from '../../menu/types';
import { HistoryGames } from './HistoryGames';
import { HistoryNotifications } from './HistoryNotifications';
import { HistoryTransactions } from './HistoryTransactions';

export const historyPages: MenuPage[] = [
  { path: '/transactions', page: HistoryTransactions, title: () => i18n.t('Transactions') },
  { path: '/games', page: HistoryGames, title: () => i18n.t('Games') },
  { path: '/notifications', page: HistoryNotifications, title: () => i18n.t('Notifications') },
];

/** History area. Its root path is empty: the account menu lists the pages there. */
export function History() {
  return <Area pages={historyPages} />;
}
