/*
 * Chooses the timing line of a promotion card by status: a countdown to the end or the start, or
 * the date of the end once it has finished.
 */
import { useTranslation } from '@/core/language/useTranslation';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';

interface PromoCardCountdownProps {
  status: string;
  /** Time of the next start or end, in ms since the epoch. */
  counter: number;
  /** The day of the end, such as "2024.05.31". */
  finishDate?: string | null;
  /**
   * Used only while active. Round 3 puts "#3" before the translated "round ends in", while 0 or no
   * round gives the plain "Ends in".
   */
  round?: number;
}

export function PromoCardCountdown({ status, counter, finishDate, round = 0 }: PromoCardCountdownProps) {
  const { t } = useTranslation();
  switch (status) {
    case 'active':
      return (
        <Countdown
          isRow
          totalTime={counter}
          title={`${round ? `#${round} ${t('round ends in')}` : t('Ends in')}:`}
          daysLabel={t('d')}
        />
      );
    case 'upcoming':
      return <Countdown isRow totalTime={counter} title={t('Starts in:')} daysLabel={t('d')} />;
    case 'finished':
      return (
        <Typography size="sm" kind="primary-1-400">
          {`${t('Finished')}: `}
          <Typography kind="primary-1-600">{finishDate}</Typography>
        </Typography>
      );
    // An unknown status shows nothing.
    default:
      return null;
  }
}
