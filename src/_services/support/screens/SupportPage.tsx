import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { getApiUrl } from '@/core/global/apiUrl';
import { useTranslation } from '@/core/i18n/useTranslation';
import type { InitDataService } from '@/core/init-data/records';
import { getInitDataProjectNameSelector, getInitDataSupportServiceSelector } from '@/core/init-data/selectors';
import { logFailure } from '@/core/log';
import { requestCallPermissions } from '@/platform/callPermissions';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, Spinner, SpinnerWithTimeout } from '@/ui/feedback';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { buildSupportPage } from '../pages';

/** The outside chat that the brand has chosen, as a page of its own. */
export function SupportPage() {
  useFullHeight();
  const service = useSelector(getInitDataSupportServiceSelector);
  const isReady = useCallPermissions();
  const [attempt, setAttempt] = useState(0);

  if (!service || !isReady) return <Spinner />;
  return <Chat key={attempt + JSON.stringify(service)} service={service} retry={() => setAttempt(attempt + 1)} />;
}

/** Who asks stays as it was when the page was built, so that a sign-in doesn't cut the conversation off. */
function Chat({ service, retry }: { service: InitDataService; retry: () => void }) {
  const { t } = useTranslation();
  const user = useUser();
  const projectName = useSelector(getInitDataProjectNameSelector);
  const [html] = useState(() =>
    buildSupportPage(service, {
      projectName,
      userData: user
        ? { userId: user._id, firstName: user.first_name, lastName: user.last_name, vipUser: user.vip_user }
        : undefined,
    }),
  );
  /** What has become of the vendor's chat. The page around it always loads. */
  const [news, setNews] = useState<string>();

  if (news === 'failed') return <LoadingFailed retry={retry} />;

  return (
    <View style={stylesBase.page}>
      <EmbeddedPage
        title={t('Support')}
        source={{ html, baseUrl: getApiUrl() }}
        allowsCalls
        onMessage={setNews}
        style={[stylesBase.page, !news && stylesBase.unseen]}
        nativeProps={phoneSettings}
      />
      {!news && <SpinnerWithTimeout retry={retry} style={stylesBase.over} />}
    </View>
  );
}

const phoneSettings = {
  javaScriptEnabled: true,
  scrollEnabled: true,
  thirdPartyCookiesEnabled: true,
  allowFileAccess: true,
  allowUniversalAccessFromFileURLs: true,
  androidLayerType: 'hardware',
  scalesPageToFit: true,
  mediaPlaybackRequiresUserAction: false,
} as const;

function useCallPermissions() {
  const [isAsked, setAsked] = useState(false);
  useEffect(() => {
    requestCallPermissions()
      .catch(logFailure)
      .finally(() => setAsked(true));
  }, []);
  return isAsked;
}

const stylesBase = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'transparent' },
  unseen: { opacity: 0 },
  over: StyleSheet.absoluteFill,
});
