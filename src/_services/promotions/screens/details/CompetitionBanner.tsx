import { useTranslation } from '@/core/i18n/useTranslation';
import { usePickPicture } from '@/core/locale/usePickPicture';
import type { ByLang, ThumbImage } from '@/core/media/types';
import { usePageTitle } from '@/platform/pageTitle';
import { MainBanner, MainBannerInfo, type MainBannerInfoProps, parseBackgroundColor } from '@/ui/banner';
import { BannerPrize } from './BannerPrize';

interface CompetitionBannerProps
  extends Pick<
    MainBannerInfoProps,
    'descriptionName' | 'descriptionSubtitle' | 'countdownTitle' | 'completedSubtitle'
  > {
  competition: { background: string; image2x: ByLang<ThumbImage>; nextStateCounter: number };
  title?: string;
  prize: unknown;
}

/** The top of a competition's page: its picture, what can be won, and the time until the round begins or ends. */
export function CompetitionBanner({ competition, title, prize, ...info }: CompetitionBannerProps) {
  const { t } = useTranslation();
  const pickPicture = usePickPicture();
  usePageTitle(title);
  return (
    <MainBanner
      background={parseBackgroundColor(competition.background)}
      title={title}
      imageSrc={pickPicture(competition.image2x)}
    >
      <MainBannerInfo
        {...info}
        descriptionTitle={<BannerPrize prize={prize} />}
        countdownTotalTime={competition.nextStateCounter}
        countdownIsExpired={10_000}
        counterDaysLabel={t('d')}
        counterHoursLabel={t('h')}
        counterMinutesLabel={t('m')}
        counterSecondsLabel={t('s')}
        completedTitle={t('FINISHED')}
      />
    </MainBanner>
  );
}
