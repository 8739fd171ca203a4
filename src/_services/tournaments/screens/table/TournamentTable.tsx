import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useCompetitionFetch } from '@/_services/promotions/hooks';
import { BoardCard } from '@/_services/promotions/screens/details/BoardCard';
import { TableCell, TableRow } from '@/ui/table';
import { MAX_TEXT_SCALE, Typography, useTextScale } from '@/ui/typography';
import { getLeadBoardByTournamentSlug as fetchLeaderboard } from '../../actions';
import {
  getLeadBoardByTournamentSlug,
  getPaginationByTournamentSlug,
  getTournamentBySlugSelector,
} from '../../selectors';
import { type BoardColumn, useBoard } from './boards';
import { TournamentTableCell } from './TournamentTableCell';

interface TournamentTableProps {
  slug: string;
  leaderboardType: string;
  style?: StyleProp<ViewStyle>;
}

/** Leaderboard of a tournament round. */
export function TournamentTable({ slug, leaderboardType, style }: TournamentTableProps) {
  const { title, columns } = useBoard(leaderboardType);
  const tournament = useSelector(getTournamentBySlugSelector(slug));
  const rows = useSelector(getLeadBoardByTournamentSlug(slug, leaderboardType));
  const pagination = useSelector(getPaginationByTournamentSlug(slug, leaderboardType));
  const colStyle = getColumnStyles(Math.min(useTextScale(), MAX_TEXT_SCALE));

  const [page, setPage] = useState<number>();
  // `tournament` is passed so that the leaderboard is also refetched when the round starts or ends.
  const request = useCompetitionFetch(fetchLeaderboard(slug, page, leaderboardType), tournament);

  return (
    <BoardCard
      title={title}
      request={request}
      page={page}
      onPage={setPage}
      pagination={pagination}
      isBlank={!rows}
      style={style}
    >
      <TableRow is="header" style={stylesBase.row}>
        {columns.map(([name, head]) => (
          <TableCell key={name} style={colStyle[name]}>
            <Typography size="sm" strong align={getColumnAlign(name)} numberOfLines={2}>
              {head}
            </Typography>
          </TableCell>
        ))}
      </TableRow>
      {rows?.length
        ? rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: ranks and names may repeat
            <TableRow key={index} style={stylesBase.row}>
              {columns.map(([name]) => (
                <TableCell key={name} style={colStyle[name]}>
                  <TournamentTableCell row={row} name={name} />
                </TableCell>
              ))}
            </TableRow>
          ))
        : placeholderRows.map((id) => (
            <TableRow key={id} style={stylesBase.row}>
              {columns.map(([name]) => (
                <TableCell key={name} style={colStyle[name]}>
                  <Typography align={getColumnAlign(name)}>{NO_VALUE}</Typography>
                </TableCell>
              ))}
            </TableRow>
          ))}
    </BoardCard>
  );
}

const NO_VALUE = '-';
const placeholderRows = Array.from({ length: 10 }, (_, index) => index);

const getColumnAlign = (name: BoardColumn) => (name === 'score' || name === 'prize' ? 'center' : 'left');

const getColumnStyles = (textScale: number): Record<BoardColumn, ViewStyle> => ({
  rank: { width: 36 * textScale },
  nick: { flex: 1.1 },
  score: { flex: 0.65 },
  // Wide enough for "BTC 0.00939655".
  prize: { width: 92 * textScale },
});

const stylesBase = StyleSheet.create({ row: { minHeight: 40, gap: 4, paddingVertical: 4 } });
