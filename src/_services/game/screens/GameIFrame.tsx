import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getRealityCheckStatus } from '@/_services/responsible-gaming/selectors';
import { ERealityCheckState } from '@/_services/responsible-gaming/types';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { go, history } from '@/core/routing/history';
import { leaveGame } from '@/core/routing/lastLocation';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';
import { usePageTitle } from '@/platform/pageTitle';
import type { WebViewHandle } from '@/platform/webView';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { getGameDataByGameSlug } from '../actions';
import { getGameNativeIsLoad } from '../native/selectors';
import { useDemo } from '../panel/useDemo';
import { getGameDataByGameSlugSelector, getGameDataStatusSelector } from '../selectors';

interface GameIFrameProps {
  gameSlug: string;
  /** The game runs on behind what lies over it, but takes no touches. */
  isBlockInteraction: boolean;
}

/** The game's own page. */
export function GameIFrame({ gameSlug, isBlockInteraction }: GameIFrameProps) {
  const { gameUrl, name } = useSelector(getGameDataByGameSlugSelector(gameSlug)) ?? {};
  const status = useSelector(getGameDataStatusSelector(gameSlug));
  const isLoad = useSelector(getGameNativeIsLoad);
  const ask = useGameData(gameSlug);
  const leave = useWaysOut();
  const page = useRealityCheck();
  const themed = useStylesTheme(getStylesTheme);
  usePageTitle(name);

  if (status === ERequestStatus.REJECTED && !gameUrl)
    return <LoadingFailed retry={ask} style={[stylesBase.frame, themed.ground]} />;
  if (!gameUrl || isLoad) return <Preloader style={stylesBase.frame} />;
  return (
    <View style={[stylesBase.frame, { pointerEvents: isBlockInteraction ? 'none' : 'auto' }]}>
      <EmbeddedPage
        ref={page}
        // Some servers write the address as it would stand in a page.
        source={{ uri: gameUrl.replaceAll('&amp;', '&') }}
        title={name}
        onNavigate={leave}
        opensWindowsInPlace={isWayOut}
        retry={ask}
        cover={<Preloader style={stylesBase.frame} />}
        style={stylesBase.page}
        nativeProps={{
          webviewDebuggingEnabled: true,
          androidLayerType: 'hardware',
          allowFileAccessFromFileURLs: true,
          allowUniversalAccessFromFileURLs: true,
        }}
      />
    </View>
  );
}

/** Asks for the game again whenever it has to start in another way, or is opened once more. */
function useGameData(gameSlug: string) {
  const dispatch = useDispatch();
  const demo = useDemo();
  const isLogged = useUserIsLogged();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  const currency = useSelector(getLoggedUserCurrency);
  const { pathname, search, state } = useLocation();

  const ask = () => void dispatch(getGameDataByGameSlug(gameSlug, demo));
  useOnChange(ask, gameSlug, demo, isLogged, gameCurrency, currency);

  const askNow = useEffectEvent(ask);
  const needsRefresh = (state as { needRefresh?: string } | null)?.needRefresh === gameSlug;
  useEffect(() => {
    if (!needsRefresh) return;
    askNow();
    history.replace({ pathname, search }, null);
  }, [needsRefresh, pathname, search]);

  return ask;
}

const CLOSE = '/jsapi/mobileiframe/close';
const CASHIER = '/account/cashier';

const isWayOut = (url: string) => url.includes(CLOSE) || url.includes(CASHIER);

/** Games leave by addresses of the server, which lead on inside the app. */
function useWaysOut() {
  return (url: string) => {
    if (Platform.OS === 'ios') return;
    if (url.includes(CLOSE)) {
      leaveGame();
    } else if (url.includes(CASHIER)) {
      go('/account');
    }
  };
}

/** Tells the game's page when the player has to stop, and when the game may go on. */
function useRealityCheck() {
  const page = useRef<WebViewHandle>(null);
  const status = useSelector(getRealityCheckStatus);

  useLayoutEffect(() => {
    const messages = { [ERealityCheckState.STOP]: stop, [ERealityCheckState.RESUME]: ['ReStartGamePlay'] };
    for (const message of messages[status as keyof typeof messages] ?? []) page.current?.post(message);
  }, [status]);

  return page;
}

/** Providers read one or another of them, to the letter. */
const stop = ['StopGamePlay', '{"action": {"name":"autoplayOff"}}', 'autoplayOff'];

const stylesBase = StyleSheet.create({
  frame: { flex: 1, minHeight: 0, width: '100%' },
  page: { flex: 1, backgroundColor: '#C7D6C7' },
});

const getStylesTheme = ({ colors }: Theme) => ({ ground: { backgroundColor: colors['secondary-4'] } });
