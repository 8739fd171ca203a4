import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getInitDataSentryConfig } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { checkVantorMirrorsAction } from '@/core/vantor/actions';
import { onAppState } from '@/platform/appState';
import { setCrashReportTag, startCrashReports } from '@/platform/crashReports';
import { checkForUpdate } from '@/platform/scriptUpdate';
import { ESystemModalNames, sagaSystemModal } from '@/system/modals/system/modals';

// In ms.
const CRASH_REPORTS_DELAY = 5_000;
const MIRROR_CHECK_DELAY = 10_000;

/** Starts with a delay, so that the first page loads first. */
export function useCrashReports() {
  // Separate values, because each response creates a new object.
  const { key, host, project } = useSelector(getInitDataSentryConfig) ?? {};
  useEffect(() => {
    if (!key || !host || !project) return;
    setCrashReportTag('native', true);
    const timer = setTimeout(() => startCrashReports({ key, host, project }).catch(logFailure), CRASH_REPORTS_DELAY);
    return () => clearTimeout(timer);
  }, [key, host, project]);
}

export function useUpdateCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
    checkForUpdate().then(
      (update) => update && dispatch(sagaSystemModal(ESystemModalNames.updateAvailableModal, { update })),
      () => {},
    );
  }, [dispatch]);
}

/** Requests a report of the reachable mirrors each time the app comes to the foreground. Only on phones. */
export function useMirrorCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
    // Browsers don't let a page read the responses of other mirrors, so all of them would count as blocked.
    if (Platform.OS === 'web') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = onAppState((state) => {
      if (state !== 'active') return;
      clearTimeout(timer);
      timer = setTimeout(() => dispatch(checkVantorMirrorsAction()), MIRROR_CHECK_DELAY);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [dispatch]);
}
