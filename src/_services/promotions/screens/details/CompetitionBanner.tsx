import { usePickPicture } from '@/core/language/usePickPicture';
import { useTranslation } from '@/core/language/useTranslation';
import { usePageTitle } from '@/platform/pageTitle';
import { MainBanner, MainBannerInfo, type MainBannerInfoProps, parseBackgroundColor } from '@/ui/banner';
import { EAllPromoType } from '../../enums';
import type { Competition } from '../../types';
import { BannerPrize } from './BannerPrize';

/** Remaining time from which the countdown is red, in ms. */
const WARNING_TIME = 10_000;

interface CompetitionBannerProps
  extends Pick<
    MainBannerInfoProps,
    'descriptionName' | 'descriptionSubtitle' | 'countdownTitle' | 'completedSubtitle'
  > {
  competition: Competition;
  title?: string;
  prize: unknown;
}

/** Header of a competition's page: picture, prize, and countdown to the start or end of the round. */
export function CompetitionBanner({ competition, title, prize, ...info }: CompetitionBannerProps) {
  const { t } = useTranslation();
  const pickPicture = usePickPicture();
  usePageTitle(title);
  const { currentState, promo_type } = competition;
  // After the countdown of an active contest, another round starts on the same page.
  const showsFinished =
    currentState === 'finished' || (currentState === 'active' && promo_type !== EAllPromoType.CONTEST);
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
        countdownIsExpired={WARNING_TIME}
        countdownWithComplete={showsFinished}
        counterDaysLabel={t('d')}
        counterHoursLabel={t('h')}
        counterMinutesLabel={t('m')}
        counterSecondsLabel={t('s')}
        completedTitle={t('FINISHED')}
      />
    </MainBanner>
  );
}
