import { useTranslation } from '@/core/language/useTranslation';
import type { TournamentLeaderboardEntry } from '../../records';

export function useTournamentTableMessages() {
  const { t } = useTranslation();
  return {
    biggestWin: t('The biggest win per 1 spin'),
    winSum: t('Win sum'),
    biggestScore: t('The biggest score per 1 spin'),
    score: t('Score'),
    longestWinStreak: t('The longest win streak'),
    winStreak: t('Win streak'),
    bestWinMultiplier: t('The best win multiplier'),
    multiplier: t('Multiplier'),
    leaderboard: t('Leaderboard'),
    lottery: t('Lottery'),
    tickets: t('tickets'),
  };
}

type Message = keyof ReturnType<typeof useTournamentTableMessages>;

interface Board {
  title: Message;
  scoreHeader: Message;
  hidesPrize?: boolean;
}

const boards: Partial<Record<string, Board>> = {
  best_win: { title: 'biggestWin', scoreHeader: 'winSum' },
  best_score: { title: 'biggestScore', scoreHeader: 'score' },
  best_win_streak: { title: 'longestWinStreak', scoreHeader: 'winStreak' },
  best_multiplier: { title: 'bestWinMultiplier', scoreHeader: 'multiplier' },
  lottery_active: { title: 'lottery', scoreHeader: 'tickets', hidesPrize: true },
  lottery_finished: { title: 'lottery', scoreHeader: 'tickets' },
};

export type BoardColumn = keyof Pick<TournamentLeaderboardEntry, 'rank' | 'nick' | 'score' | 'prize'>;

/** Returns the title and column headers for a type of leaderboard. */
export function useBoard(type: string) {
  const { t } = useTranslation();
  const messages = useTournamentTableMessages();
  const { title, scoreHeader, hidesPrize }: Board = boards[type] ?? { title: 'leaderboard', scoreHeader: 'score' };
  const columns: [BoardColumn, head: string][] = [
    ['rank', '№'],
    ['nick', t('Login')],
    ['score', messages[scoreHeader]],
    ['prize', t('Prize')],
  ];
  return { title: messages[title], columns: columns.filter(([column]) => column !== 'prize' || !hidesPrize) };
}
