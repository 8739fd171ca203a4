import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { WebView, type WebViewProps } from '@/platform/webView';
import { Loaded, LoadingFailed, SpinnerWithTimeout } from '@/ui/feedback';
import { Link, Typography } from '@/ui/typography';
import {
  getCashierIframeUrlErrorSelector,
  getCashierIframeUrlSelect,
  getCashierIframeUrlStatus,
} from '../../selectors';
import type { CashierMode } from '../../types';
import { DepositCommissionNotice } from './DepositCommissionNotice';
import { pageOrigins } from './pageOrigins';
import { fitInScript, relayScript } from './pageScripts';
import { useLoadCashierWebView } from './useLoadCashierWebView';
import { useUserLimitsDepositShowDialog } from './useUserLimitsDepositShowDialog';

/** For a page that doesn't say how high it is. */
const UNTOLD_HEIGHT = 700;

interface CashierWebViewProps {
  mode: CashierMode;
  customStyles?: StyleProp<ViewStyle>;
}

/** The server's cashier page, where money comes in and goes out. */
export function CashierWebView(props: CashierWebViewProps) {
  return useUserIsLogged() && <CashierPage {...props} />;
}

function CashierPage({ mode, customStyles }: CashierWebViewProps) {
  const {
    cashUrl,
    cashierLoaded,
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    takeHeight,
    viewHeight,
    askForAddress,
    formerCurrency: currency,
  } = useLoadCashierWebView(mode);
  const { t } = useTranslation();
  useUserLimitsDepositShowDialog();
  const cashData = useSelector(getCashierIframeUrlSelect);
  const status = useSelector(getCashierIframeUrlStatus);
  const hasNoAddress = useSelector(getCashierIframeUrlErrorSelector);
  const [run, setRun] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  const page = `${run} ${cashUrl}`;
  const [loaded, setLoaded] = useState<string>();

  if (!cashUrl) {
    const failure = hasNoAddress && <LoadingFailed retry={askForAddress} />;
    return <Loaded status={status} retry={askForAddress} isEmpty empty={failure} />;
  }

  const loadAnew = () => {
    setRun(run + 1);
    setFailed(false);
    askForAddress();
  };
  if (hasFailed) return <LoadingFailed retry={loadAnew} />;

  const origins = pageOrigins(cashData);
  return (
    <View style={stylesBase.box}>
      {cashierLoaded && <DepositCommissionNotice mode={mode} />}
      {currency && (
        <Typography kind="warning-500" role="status">
          {`${t('The cashier is still in {{currency}}.', { currency })} `}
          {status !== ERequestStatus.PENDING && <Link onPress={askForAddress}>{t('Try again')}</Link>}
        </Typography>
      )}
      {!cashierLoaded && (
        <SpinnerWithTimeout retry={loadAnew} isLoaded={loaded === page} spinnerStyle={stylesBase.spinner} />
      )}
      <View
        style={[
          stylesBase.page,
          { height: viewHeight || (cashierLoaded ? UNTOLD_HEIGHT : 0) },
          !cashierLoaded && stylesBase.unseen,
        ]}
      >
        <WebView
          // Another address has a history of its own: "back" must not lead to the form of the former currency.
          key={page}
          ref={cashierWebViewRef}
          source={{ uri: cashUrl }}
          title={t('Deposit')}
          origins={origins}
          scriptBefore={relayScript(origins)}
          scriptAfter={fitInScript}
          onMessage={onWebViewMessage}
          onLoadEnd={() => setLoaded(page)}
          onFailure={() => setFailed(true)}
          onForeignMessage={takeHeight}
          onPageChange={onPageChange}
          // A bank confirms in a window of its own, and leads back to the payment.
          opensWindowsInPlace
          style={[stylesBase.view, customStyles]}
          nativeProps={nativeProps}
        />
      </View>
    </View>
  );
}

const nativeProps: WebViewProps['nativeProps'] = {
  cacheEnabled: false,
  cacheMode: 'LOAD_NO_CACHE',
  webviewDebuggingEnabled: false,
  scalesPageToFit: true,
  startInLoadingState: true,
  androidLayerType: 'hardware',
  menuItems: [],
};

const stylesBase = StyleSheet.create({
  box: { minHeight: 50, width: '100%' },
  page: { width: '100%', overflow: 'hidden' },
  // Over the page, which so keeps its place when it appears.
  spinner: { top: 8, marginTop: 0 },
  unseen: { opacity: 0, pointerEvents: 'none' },
  view: { width: '100%', flex: 1 },
});
