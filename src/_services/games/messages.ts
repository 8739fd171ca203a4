/*
 * Supplies the labels and messages for searching and filtering games, translated through the `t`
 * of `useTranslation`, so it must follow the rules of hooks.
 */
import { useTranslation } from '@/core/i18n/useTranslation';

/** The words that the catalogue's screens share. */
export function useGamesTranslationMessages() {
  const { t } = useTranslation();
  return {
    cancel: t('Cancel'),
    filterSetting: t('Filter Settings'),
    filters: t('Filters'),
    notFound: t('Not found'),
    nothingFound: t('Nothing found by request'),
    searchPlaceholder: t('Game Search'),
    showResults: t('Show results'),
  };
}
