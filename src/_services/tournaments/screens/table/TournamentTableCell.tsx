import { useTranslation } from '@/core/language/useTranslation';
import { TruncatedText } from '@/ui/tooltip';
import { Typography } from '@/ui/typography';
import type { TournamentLeaderboardEntry } from '../../records';
import type { BoardColumn } from './boards';

interface TournamentTableCellProps {
  row: TournamentLeaderboardEntry;
  name: BoardColumn;
}

export function TournamentTableCell({ row, name }: TournamentTableCellProps) {
  const { t } = useTranslation();
  if (name === 'rank') {
    return (
      <Typography size="sm" numberOfLines={1}>
        {row.rank > 9999 ? '9999+' : row.rank}
      </Typography>
    );
  }
  if (name === 'nick') {
    return (
      <TruncatedText size="sm" kind={row.is_you ? 'brand-color-3-500' : undefined}>
        {row.is_you ? t('You') : row.nick}
      </TruncatedText>
    );
  }
  const value = row[name] ?? '';
  // A long prize takes several lines: truncated, it would look like a smaller one.
  const Text = name === 'prize' ? Typography : TruncatedText;
  return (
    <Text size="sm" align="center">
      {value === '' ? '-' : String(value)}
    </Text>
  );
}
