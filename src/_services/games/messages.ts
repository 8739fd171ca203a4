import { useTranslation } from 'react-i18next';

export function useGamesTranslationMessages() {
  const { t } = useTranslation();
  return {
    showMore: t('Show More'),
    loadingFailed: t('The games could not be loaded'),
    tryAgain: t('Try again'),
  };
}
