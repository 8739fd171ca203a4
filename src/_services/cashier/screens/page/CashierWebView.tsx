import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { WebView, type WebViewProps } from '@/platform/webView';
import { AsyncContent, LoadingFailed, SpinnerWithTimeout } from '@/ui/feedback';
import { useRevealTop } from '@/ui/scroll/useRevealTop';
import { Link, Typography } from '@/ui/typography';
import {
  getCashierIframeUrlErrorSelector,
  getCashierIframeUrlSelect,
  getCashierIframeUrlStatus,
} from '../../selectors';
import type { CashierMode } from '../../types';
import { DepositCommissionNotice } from './DepositCommissionNotice';
import { getPageOrigins } from './pageOrigins';
import { createRelayScript, fitInScript } from './pageScripts';
import { useLoadCashierWebView } from './useLoadCashierWebView';
import { useUserLimitsDepositShowDialog } from './useUserLimitsDepositShowDialog';

const DEFAULT_HEIGHT = 700;

interface CashierWebViewProps {
  mode: CashierMode;
  customStyles?: StyleProp<ViewStyle>;
  /** Renders what floats above the page. */
  children?: (isAtBank: boolean) => ReactNode;
}

/** Web view with the server's cashier page, for deposits and withdrawals. */
export function CashierWebView(props: CashierWebViewProps) {
  return useUserIsLogged() && <CashierPage {...props} />;
}

function CashierPage({ mode, customStyles, children }: CashierWebViewProps) {
  const {
    cashUrl,
    cashierLoaded,
    isAtBank,
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    onHeightMessage,
    viewHeight,
    fetchUrl,
    restart,
    outdatedCurrency,
  } = useLoadCashierWebView(mode);
  const { t } = useTranslation();
  useUserLimitsDepositShowDialog();
  const page = useRef<View>(null);
  useRevealTop(page, isAtBank);
  const cashData = useSelector(getCashierIframeUrlSelect);
  const status = useSelector(getCashierIframeUrlStatus);
  const hasNoUrl = useSelector(getCashierIframeUrlErrorSelector);
  const [reloads, setReloads] = useState(0);
  const [hasFailed, setFailed] = useState(false);
  /** Whether a page after the form has failed to load, such as a bank's, or is requested again. */
  const [pageStatus, setPageStatus] = useState(ERequestStatus.FULFILLED);
  const isPageMissing = pageStatus !== ERequestStatus.FULFILLED;
  const pageKey = `${reloads} ${cashUrl}`;
  /** Set by the page's load event. `cashierLoaded` becomes true later, once the form works. */
  const [loadedKey, setLoadedKey] = useState<string>();

  if (!cashUrl) {
    const noUrlError = hasNoUrl && <LoadingFailed retry={fetchUrl} />;
    return <AsyncContent status={status} retry={fetchUrl} isBlank empty={noUrlError} />;
  }

  const reload = () => {
    setReloads(reloads + 1);
    setFailed(false);
    setPageStatus(ERequestStatus.FULFILLED);
    restart();
  };
  if (hasFailed) return <LoadingFailed retry={reload} />;
  // The player may already have paid, and a new form would invite another payment.
  const reloadPage = () => {
    setPageStatus(ERequestStatus.PENDING);
    cashierWebViewRef.current?.run('location.reload()');
  };

  const origins = getPageOrigins(cashData);
  return (
    <View style={stylesBase.box}>
      {cashierLoaded && <DepositCommissionNotice mode={mode} />}
      {outdatedCurrency && (
        <Typography kind="warning-500" role="status">
          {`${t('The cashier is still in {{currency}}.', { currency: outdatedCurrency })} `}
          {status !== ERequestStatus.PENDING && <Link onPress={fetchUrl}>{t('Try again')}</Link>}
        </Typography>
      )}
      {!cashierLoaded && (
        <SpinnerWithTimeout retry={reload} isLoaded={loadedKey === pageKey} spinnerStyle={stylesBase.spinner} />
      )}
      <AsyncContent status={pageStatus} retry={reloadPage} waitsForPress isBlank={isPageMissing} />
      <View
        ref={page}
        style={[
          stylesBase.page,
          { height: viewHeight || (cashierLoaded ? DEFAULT_HEIGHT : 0) },
          !cashierLoaded && stylesBase.hidden,
          isPageMissing && stylesBase.missing,
        ]}
      >
        <WebView
          // A new URL needs a new web view, or "back" would return to the form in the previous currency.
          key={pageKey}
          ref={cashierWebViewRef}
          source={{ uri: cashUrl }}
          title={t('Cashier')}
          origins={origins}
          scriptBefore={createRelayScript(origins)}
          scriptAfter={fitInScript}
          onMessage={onWebViewMessage}
          onLoadEnd={() => {
            setLoadedKey(pageKey);
            setPageStatus(ERequestStatus.FULFILLED);
          }}
          onFailure={(hasCrashed) => {
            if (cashierLoaded && !hasCrashed) setPageStatus(ERequestStatus.REJECTED);
            else setFailed(true);
          }}
          // Messages from other sites, such as a bank's, can only change the height.
          onForeignMessage={onHeightMessage}
          onPageChange={onPageChange}
          // Some payments return to a page of the app.
          onAppOpened={() => cashierLoaded && reload()}
          // Keeps a bank's confirmation window in the app, since it leads back to the payment.
          opensWindowsInPlace
          style={[stylesBase.view, customStyles]}
          nativeProps={nativeProps}
        />
      </View>
      {children?.(isAtBank)}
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
  // Lets the page offer the phone's wallet.
  paymentRequestEnabled: true,
};

const stylesBase = StyleSheet.create({
  box: { minHeight: 50, width: '100%' },
  page: { width: '100%', overflow: 'hidden' },
  spinner: { top: 8, marginTop: 0 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  missing: { height: 1, opacity: 0 },
  view: { width: '100%', flex: 1 },
});
