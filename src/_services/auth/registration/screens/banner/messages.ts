import { useSelector } from 'react-redux';
import { getInitDataFeaturesSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';

export function useRegistrationBannerTranslationMessages() {
  const { t } = useTranslation();
  const { isLumo } = useSelector(getInitDataFeaturesSelector).auth;
  return {
    titleDepositBonus: t('Deposit Bonus'),
    titleFreeSpins: t('Free spins'),
    titleFreeBet: t('Free Bet'),
    firstDeposit: t('on your first deposit'),
    freeSpins: t('200 free spins'),
    ...(isLumo
      ? { welcome: t('Welcome gifts for you!'), upTo: '200%', days: t('across 10 days'), freeBet: '' }
      : { welcome: t('Welcome Bonuses:'), upTo: t('Up to 200%'), days: '', freeBet: t('or a Free bet') }),
  };
}
