/*
 * Returns the contribution page's texts, translated with the English text as the key.
 */
import { useTranslation } from '@/core/language/useTranslation';

export function useContributionMessages() {
  const { t } = useTranslation();
  return {
    gameContribution: t('Game Contribution'),
    gameSearch: t('GAME SEARCH'),
    casino: t('Casino'),
    liveDealers: t('Live Dealers'),
    rebate: t('Rebate'),
    wagering: t('Wagering'),
  };
}
