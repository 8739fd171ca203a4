import { useTranslation } from '@/core/language/useTranslation';

export function useAchievementsMessages() {
  const { t } = useTranslation();
  return {
    statuses: t('Statuses'),
    generalAchievements: t('General achievements'),
    welcomeAchievements: t('Welcome, intrepid explorer, to your achievements!'),
    general: t('General'),
    monthly: t('Monthly'),
    monthlyAchievements: t('Current month'),
    lifetimeAchievements: t('Lifetime'),
    topOfPage: t('Top of the page'),
  };
}
