import { useTranslation } from '@/core/i18n/useTranslation';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';

interface PromoCardCountdownProps {
  status: string;
  /** The moment of the next change. */
  counter: number;
  finishDate?: string | null;
  /** Of a contest. */
  round?: number;
}

/** When a competition begins or ends, or when it ended. */
export function PromoCardCountdown({ status, counter, finishDate, round = 0 }: PromoCardCountdownProps) {
  const { t } = useTranslation();
  const finished = `${t('Finished')}: `;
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
          {finished}
          <Typography kind="primary-1-600">{finishDate}</Typography>
        </Typography>
      );
    default:
      return null;
  }
}
