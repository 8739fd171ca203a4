import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { getApiUrl } from '@/core/global/apiUrl';
import type { InitDataService } from '@/core/init-data/records';
import { getInitDataProjectNameSelector, getInitDataSupportServiceSelector } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { logFailure } from '@/core/log';
import { requestCallPermissions } from '@/platform/callPermissions';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, Spinner, SpinnerWithTimeout } from '@/ui/feedback';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { buildSupportPage } from '../pages';

/** Page with the support chat of a third party. */
export function SupportPage() {
  useFullHeight();
  const service = useSelector(getInitDataSupportServiceSelector);
  const isReady = useRequestCallPermissions();
  const [attempt, setAttempt] = useState(0);

  if (!service || !isReady) return <Spinner />;
  return <Chat key={attempt + JSON.stringify(service)} service={service} retry={() => setAttempt(attempt + 1)} />;
}

function Chat({ service, retry }: { service: InitDataService; retry: () => void }) {
  const { t } = useTranslation();
  const user = useUser();
  const projectName = useSelector(getInitDataProjectNameSelector);
  // Built only once: an update, such as after a sign-in, would end the conversation.
  const [html] = useState(() =>
    buildSupportPage(service, {
      projectName,
      userData: user
        ? { userId: user._id, firstName: user.first_name, lastName: user.last_name, vipUser: user.vip_user }
        : undefined,
    }),
  );
  /** Last message of the embedded page: "reached" or "failed". */
  const [status, setStatus] = useState<string>();

  if (status === 'failed') return <LoadingFailed retry={retry} />;

  return (
    <View style={stylesBase.page}>
      <EmbeddedPage
        title={t('Support')}
        source={{ html, baseUrl: getApiUrl() }}
        allowsCalls
        onMessage={setStatus}
        style={[stylesBase.page, !status && stylesBase.invisible]}
        nativeProps={webViewProps}
      />
      {!status && <SpinnerWithTimeout retry={retry} style={stylesBase.overlay} />}
    </View>
  );
}

const webViewProps = {
  javaScriptEnabled: true,
  scrollEnabled: true,
  thirdPartyCookiesEnabled: true,
  allowFileAccess: true,
  allowUniversalAccessFromFileURLs: true,
  androidLayerType: 'hardware',
  scalesPageToFit: true,
  mediaPlaybackRequiresUserAction: false,
} as const;

/** Returns true once the player has allowed or denied access to camera and microphone. */
function useRequestCallPermissions() {
  const [isDone, setDone] = useState(false);
  useEffect(() => {
    requestCallPermissions()
      .catch(logFailure)
      .finally(() => setDone(true));
  }, []);
  return isDone;
}

const stylesBase = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'transparent' },
  invisible: { opacity: 0 },
  overlay: StyleSheet.absoluteFill,
});
