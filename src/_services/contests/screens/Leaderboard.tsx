import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useDetails } from '@/_services/promotions/hooks';
import { BoardCard } from '@/_services/promotions/screens/details/BoardCard';
import { useTranslation } from '@/core/i18n/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { Loaded } from '@/ui/feedback';
import { TableCell, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { getLeadBoardByContestSlug } from '../actions';
import type { ContestLeaderboardEntry } from '../pageRecords';
import {
  getContestBySlugSelect,
  getLeadBoardByContestSlugSelector,
  getPaginationByContestSlugSelector,
} from '../selectors';

interface LeaderboardProps {
  slug: string;
  title: string;
  /** One for each cell of a row. */
  tableHeaders: string[];
  /** How many entries an empty board has room for. */
  perPage: number;
  columns?: number;
}

/** Who has qualified for a contest, page by page. */
export function Leaderboard({ slug, title, tableHeaders, perPage, columns = 1 }: LeaderboardProps) {
  const { leaderboard, updateLeaderboard, ...board } = useLeaderboard(slug);
  const { getNumbCellStyle } = useNumberCellStyles(columns);
  if (!leaderboard) return <Loaded {...board.request} isEmpty style={stylesBase.waiting} />;
  return (
    <BoardCard {...board} title={title} onPage={updateLeaderboard}>
      <TableRow is="header" style={stylesBase.row}>
        {tableHeaders.map((head, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: each column repeats the heads
          <TableCell key={index} style={getNumbCellStyle(index)}>
            <Typography size="sm" strong>
              {head}
            </Typography>
          </TableCell>
        ))}
      </TableRow>
      <LeaderboardTableBody leaderboard={leaderboard} perPage={perPage} columns={columns} />
    </BoardCard>
  );
}

/** The stored page of those who have qualified, and the way to another one. */
function useLeaderboard(slug: string) {
  const contest = useSelector(getContestBySlugSelect(slug));
  const [page, updateLeaderboard] = useState<number>();
  return {
    leaderboard: useSelector(getLeadBoardByContestSlugSelector(slug)),
    pagination: useSelector(getPaginationByContestSlugSelector(slug)),
    request: useDetails(getLeadBoardByContestSlug(slug, page), contest),
    page,
    updateLeaderboard,
  };
}

interface LeaderboardTableBodyProps {
  leaderboard?: ContestLeaderboardEntry[];
  perPage?: number;
  columns?: number;
}

/** The entries run down one column after the other. */
export function LeaderboardTableBody({ leaderboard = [], perPage = 10, columns = 1 }: LeaderboardTableBodyProps) {
  const { t } = useTranslation();
  const { getNumbCellStyle } = useNumberCellStyles(columns);
  const height = Math.ceil((leaderboard.length || perPage) / columns);
  const textsOf = (entry?: ContestLeaderboardEntry) =>
    entry ? [String(entry.rank), entry.is_you ? t('You') : unescapeHtml(entry.nick)] : ['-', '-'];

  return Array.from({ length: height }, (_, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal ranks are no rarity
    <TableRow key={row} style={stylesBase.row}>
      {Array.from({ length: columns }, (_, column) => textsOf(leaderboard[row + column * height]))
        .flat()
        .map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          <TableCell key={index} style={getNumbCellStyle(index)}>
            <Typography numberOfLines={1}>{text}</Typography>
          </TableCell>
        ))}
    </TableRow>
  ));
}

/** Ranks stand in the even cells, and need less room than names. */
function useNumberCellStyles(columns: number) {
  const numbCellFlex = columns > 1 ? 1 / (2 * columns) : 0.2;
  return {
    numbCellFlex,
    getNumbCellStyle: (index: number) => ({ flex: index % 2 ? 1 : numbCellFlex }),
  };
}

const stylesBase = StyleSheet.create({
  row: { minHeight: 40, gap: 8 },
  /** As high as a whole page. */
  waiting: { minHeight: 564 },
});
