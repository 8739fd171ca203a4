import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useCompetitionFetch } from '@/_services/promotions/hooks';
import { BoardCard } from '@/_services/promotions/screens/details/BoardCard';
import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { AsyncContent } from '@/ui/feedback';
import { TableCell, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';
import { getLeadBoardByContestSlug } from '../actions';
import type { ContestLeaderboardEntry } from '../records';
import {
  getContestBySlugSelect,
  getLeadBoardByContestSlugSelector,
  getPaginationByContestSlugSelector,
} from '../selectors';

interface LeaderboardProps {
  slug: string;
  title: string;
  /** One header for each cell of a row. */
  tableHeaders: string[];
  /** Number of players on a full page. An empty leaderboard shows as many placeholders. */
  perPage: number;
  /** Number of players in each row. A player takes two cells: rank and name. */
  columns?: number;
}

/** Players who have qualified for a contest, with a pager. */
export function Leaderboard({ slug, title, tableHeaders, perPage, columns = 1 }: LeaderboardProps) {
  const { leaderboard, updateLeaderboard, ...board } = useLeaderboard(slug);
  const { getNumbCellStyle } = useNumberCellStyles(columns, leaderboard);
  if (!leaderboard) return <AsyncContent {...board.request} isBlank style={stylesBase.waiting} />;
  return (
    <BoardCard {...board} title={title} onPage={updateLeaderboard}>
      <TableRow is="header" style={stylesBase.row}>
        {tableHeaders.map((head, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: each column repeats the headers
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

/** Fetches the selected page of the leaderboard. */
function useLeaderboard(slug: string) {
  const contest = useSelector(getContestBySlugSelect(slug));
  const [page, updateLeaderboard] = useState<number>();
  return {
    leaderboard: useSelector(getLeadBoardByContestSlugSelector(slug)),
    pagination: useSelector(getPaginationByContestSlugSelector(slug)),
    request: useCompetitionFetch(getLeadBoardByContestSlug(slug, page), contest),
    page,
    updateLeaderboard,
  };
}

interface LeaderboardTableBodyProps {
  leaderboard?: ContestLeaderboardEntry[];
  perPage?: number;
  columns?: number;
}

/** Rows of the leaderboard. The players fill the first column from top to bottom, then the second. */
export function LeaderboardTableBody({ leaderboard = [], perPage = 10, columns = 1 }: LeaderboardTableBodyProps) {
  const { t } = useTranslation();
  const { getNumbCellStyle } = useNumberCellStyles(columns, leaderboard);
  const height = Math.ceil((leaderboard.length || perPage) / columns);
  const getCellTexts = (entry?: ContestLeaderboardEntry) =>
    entry ? [String(entry.rank), entry.is_you ? t('You') : unescapeHtml(entry.nick)] : ['-', '-'];

  return Array.from({ length: height }, (_, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: ranks may repeat
    <TableRow key={row} style={stylesBase.row}>
      {Array.from({ length: columns }, (_, column) => getCellTexts(leaderboard[row + column * height]))
        .flat()
        .map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: cells never move
          <TableCell key={index} style={getNumbCellStyle(index)}>
            <Typography numberOfLines={1}>{text}</Typography>
          </TableCell>
        ))}
    </TableRow>
  ));
}

/** Returns the width of a cell. Cells with an even index contain ranks, which need less space than names. */
function useNumberCellStyles(columns: number, leaderboard: ContestLeaderboardEntry[] = []) {
  // Ranks of up to five digits fit on narrow phones. Shorter ones leave the space to the names.
  const widthOfTwo = leaderboard.some(({ rank }) => rank > 999) ? 0.4 : 0.25;
  const numbCellFlex = columns > 1 ? widthOfTwo : 0.2;
  return {
    numbCellFlex,
    getNumbCellStyle: (index: number) => ({ flex: index % 2 ? 1 : numbCellFlex }),
  };
}

const stylesBase = StyleSheet.create({
  row: { minHeight: 40, gap: 8 },
  /** Height of a full page. */
  waiting: { minHeight: 564 },
});
