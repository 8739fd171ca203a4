import i18n from 'i18next';
import type { MenuPage } from '@/_services/profile/menu/types';
import { Area } from '@/core/routing/Area';
import { HistoryGames } from './HistoryGames';
import { HistoryNotifications } from './HistoryNotifications';
import { HistoryTransactions } from './HistoryTransactions';

export const historyPages: MenuPage[] = [
  { path: '/transactions', page: HistoryTransactions, title: () => i18n.t('Transactions') },
  { path: '/games', page: HistoryGames, title: () => i18n.t('Games') },
  { path: '/notifications', page: HistoryNotifications, title: () => i18n.t('Notifications') },
];

/** On its own path the menu above offers the three. */
export function History() {
  return <Area pages={historyPages} />;
}
