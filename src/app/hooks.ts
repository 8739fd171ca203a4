import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getInitDataSentryConfig } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { checkVantorMirrorsAction } from '@/core/vantor/actions';
import { onAppState } from '@/platform/appState';
import { setCrashReportTag, startCrashReports } from '@/platform/crashReports';
import { checkForUpdate } from '@/platform/scriptUpdate';
import { ESystemModalNames, sagaSystemModal } from '@/system/modals/system/modals';

const CRASH_REPORTS_DELAY = 5_000;
const MIRROR_CHECK_DELAY = 10_000;

/** Crash reports start when init data says where they go, but leave the first page its turn. */
export function useCrashReports() {
  // By its values: every answer brings a new record.
  const { key, host, project } = useSelector(getInitDataSentryConfig) ?? {};
  useEffect(() => {
    if (!key || !host || !project) return;
    setCrashReportTag('native', true);
    const timer = setTimeout(() => startCrashReports({ key, host, project }).catch(logFailure), CRASH_REPORTS_DELAY);
    return () => clearTimeout(timer);
  }, [key, host, project]);
}

/** Offers a newer version of the app once, if there is one. An update service that fails is none. */
export function useUpdateCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
    checkForUpdate().then(
      (update) => update && dispatch(sagaSystemModal(ESystemModalNames.updateAvailableModal, { update })),
      () => {},
    );
  }, [dispatch]);
}

/** Some time after each return to the app, the reachable mirrors are reported. */
export function useMirrorCheck() {
  const dispatch = useDispatch();
  useEffect(() => {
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
