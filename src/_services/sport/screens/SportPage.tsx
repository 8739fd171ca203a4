import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { usePromotionsWidgetsGetData } from '@/_services/promotions/hooks';
import { useTranslation } from '@/core/language/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, SpinnerWithTimeout } from '@/ui/feedback';
import { useFullHeight } from '@/ui/scroll/ScrollContext';
import { getSportDataStatusSelect } from '../selectors';
import { useNativeSport } from '../useNativeSport';
import { SportBanners } from './SportBanners';
import { SportWidget } from './SportWidget';

/** Page with the provider's sportsbook, banners above it and a floating widget for the player's quest. */
export function SportPage() {
  useFullHeight();
  const { t } = useTranslation();
  const { webViewRef, updatedSportTemplate, isStarted, sportData, onWebViewMessage, goToBTLink, reload } =
    useNativeSport();
  const hasFailed = useSelector(getSportDataStatusSelect) === ERequestStatus.REJECTED;
  const { promotionsSportQuest } = usePromotionsWidgetsGetData();
  const [quest] = promotionsSportQuest;

  return (
    <View style={stylesBase.page}>
      <SportBanners isStarted={isStarted} goToPage={goToBTLink} />
      {!!updatedSportTemplate && (
        <EmbeddedPage
          ref={webViewRef}
          title={t('Sports')}
          source={{ html: updatedSportTemplate, baseUrl: sportData?.game_url }}
          onMessage={onWebViewMessage}
          // Builds the HTML again, since the old one lacks the bets that were selected later.
          retry={reload}
          style={[stylesBase.view, !isStarted && stylesBase.hidden]}
          nativeProps={webViewProps}
        />
      )}
      {isStarted && quest && <SportWidget promo={quest} />}
      {hasFailed ? (
        <LoadingFailed retry={reload} />
      ) : (
        !isStarted && <SpinnerWithTimeout retry={reload} style={stylesBase.over} />
      )}
    </View>
  );
}

const webViewProps = { javaScriptEnabled: true, domStorageEnabled: true, scalesPageToFit: true } as const;

const stylesBase = StyleSheet.create({
  page: { flex: 1 },
  view: { flex: 1, backgroundColor: 'transparent' },
  hidden: { opacity: 0 },
  /** Covers the page while it starts. */
  over: StyleSheet.absoluteFill,
});
