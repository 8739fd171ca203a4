/*
 * Shows a leaderboard as a table that the player can collapse to a single row. One state flag
 * decides which rows are rendered, where the dots go, the toggle's text and the direction of its
 * arrow. The toggle appears from two rows on, since a single row looks the same either way.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { TournamentLeaderboardEntry } from '@/_services/tournaments/records';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { Motion } from '@/ui/motion';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography, Untranslated } from '@/ui/typography';

interface LeaderBoardTableProps {
  leaderBoard: TournamentLeaderboardEntry[];
  /** Index of the tournament in the tab. */
  index: number;
}

/** A longer leaderboard shows "..." above the collapsed row, and also below the last row when expanded. */
const MAX_ROWS_WITHOUT_DOTS = 11;

export function LeaderBoardTable({ leaderBoard, index }: LeaderBoardTableProps) {
  const { t } = useTranslation();
  // `index` only sets the initial state; if it changes later, the player's choice stays.
  const [isCollapsed, setCollapsed] = useState(index > 0);
  // Collapsed, the player's own row is shown, or the first row if the player isn't listed. An
  // empty leaderboard gives undefined here, and `rows` then falls back to the empty list.
  const collapsedRow = leaderBoard.find(({ is_you }) => is_you) ?? leaderBoard[0];
  const rows = isCollapsed && collapsedRow ? [collapsedRow] : leaderBoard;
  // The comparison is strict: 11 rows show no dots, 12 rows do.
  const dots = leaderBoard.length > MAX_ROWS_WITHOUT_DOTS && (
    <Typography align="center" kind="primary-1-400">
      ...
    </Typography>
  );

  return (
    <TableComponent style={stylesBase.table}>
      {isCollapsed && dots}
      {rows.map((row, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: several rows can have the same rank
        <Row key={position} row={row} />
      ))}
      {!isCollapsed && dots}
      {leaderBoard.length > 1 && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={!isCollapsed}
          style={stylesBase.toggle}
          onPress={() => setCollapsed(!isCollapsed)}
        >
          <Typography size="xs">{isCollapsed ? t('SHOW MORE') : t('HIDE')}</Typography>
          <Motion from={{ rotate: 270 }} to={{ rotate: 90 }} duration={300} forward={isCollapsed}>
            <Icon name="arrow-round" size={10} />
          </Motion>
        </Pressable>
      )}
    </TableComponent>
  );
}

/**
 * The player's own row is emphasized and says "You" in the current language instead of the nick.
 * `as const` keeps the literal types of `kind`, which would otherwise widen to string.
 */
function Row({ row: { rank, nick, score, is_you } }: { row: TournamentLeaderboardEntry }) {
  const { t } = useTranslation();
  const textProps = { strong: is_you, kind: is_you ? 'secondary-17' : 'primary-1-400', numberOfLines: 1 } as const;
  return (
    <TableRow>
      <TableCell style={stylesBase.rank}>
        <Typography {...textProps}>{rank}</Typography>
      </TableCell>
      <TableCell style={stylesBase.nick}>
        <Typography {...textProps}>{is_you ? t('You') : <Untranslated>{nick}</Untranslated>}</Typography>
      </TableCell>
      <TableCell style={stylesBase.score}>
        <Typography {...textProps} align="right">
          {score}
        </Typography>
      </TableCell>
    </TableRow>
  );
}

/**
 * Rank and score reserve their widths and the nick takes the rest. As texts are limited to one
 * line, a long nick is cut off instead of making the row higher.
 */
const stylesBase = StyleSheet.create({
  table: { width: '100%' },
  rank: { width: 56 },
  nick: { flex: 1 },
  score: { minWidth: 56 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
