/*
 * Translates the rail's labels in one place, on each render of the component that calls the hook,
 * using that component's `useTranslation`.
 */
import { useTranslation } from '@/core/language/useTranslation';

/** Accessibility labels of the icons. */
export function useRailMessages() {
  const { t } = useTranslation();
  return {
    personal: t('Personal'),
    tournaments: t('Tournaments'),
    contests: t('Contests'),
    achievements: t('Achievements'),
    deposit: t('Deposit'),
    eventStream: t('Event stream'),
    close: t('Close'),
    lobby: t('Back to the lobby'),
  };
}
