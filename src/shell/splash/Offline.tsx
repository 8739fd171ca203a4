import { useLayoutEffect } from 'react';
import { useTranslation } from '@/core/language/useTranslation';
import { coverFrameEntries } from '@/platform/backButton';
import { checkNetwork } from '@/platform/reachability';
import { ignoreAllPresses } from '@/platform/repeatedPress';
import { restartFromOfflineScreen } from '@/platform/scriptUpdate';
import { OfflineScreen } from './OfflineScreen';

/** Covers the app. A restart would lose what the player has entered there, so it's only for an app that hasn't loaded. */
export function Offline({ isAppLoaded }: { isAppLoaded: boolean }) {
  const { t } = useTranslation();
  useLayoutEffect(() => {
    // Otherwise "back" would leave a bank's page below.
    coverFrameEntries();
    // The screen closes by itself: a tap on its button must not press what was below.
    return ignoreAllPresses;
  }, []);
  return <OfflineScreen t={t} onRefresh={isAppLoaded ? checkNetwork : restartFromOfflineScreen} />;
}
