import { type RefObject, useLayoutEffect, useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { removeGameData } from '@/_services/games/play';
import { getRealityCheckStatus } from '@/_services/responsible-gaming/selectors';
import { ERealityCheckState } from '@/_services/responsible-gaming/types';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { returnFromGame } from '@/core/routing/gameExit';
import { go, history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { usePageTitle } from '@/platform/pageTitle';
import type { WebViewHandle } from '@/platform/webView';
import { EmbeddedPage } from '@/ui/embedded-page';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { getGameDataByGameSlug } from '../actions';
import { getGameNativeIsLoad } from '../native/selectors';
import { useIsDemo } from '../panel/useIsDemo';
import { getGameDataByGameSlugSelector, getGameDataStatusSelector } from '../selectors';

interface GameIFrameProps {
  gameSlug: string;
  isBlockInteraction: boolean;
}

export function GameIFrame({ gameSlug, isBlockInteraction }: GameIFrameProps) {
  const { gameUrl, name } = useSelector(getGameDataByGameSlugSelector(gameSlug)) ?? {};
  const status = useSelector(getGameDataStatusSelector(gameSlug));
  const isInstalling = useSelector(getGameNativeIsLoad);
  const startGame = useStartGame(gameSlug);
  const webView = useRef<WebViewHandle>(null);
  usePauseForRealityCheck(webView);
  const themed = useStylesTheme(getStylesTheme);
  usePageTitle(name);

  if (status === ERequestStatus.REJECTED && !gameUrl)
    return <LoadingFailed retry={startGame} style={[stylesBase.frame, themed.ground]} />;
  if (!gameUrl || isInstalling) return <Preloader style={stylesBase.frame} />;
  return (
    <View style={[stylesBase.frame, { pointerEvents: isBlockInteraction ? 'none' : 'auto' }]}>
      <EmbeddedPage
        ref={webView}
        // Some servers send the URL HTML-escaped.
        source={{ uri: gameUrl.replaceAll('&amp;', '&') }}
        title={name}
        onNavigate={followExitUrl}
        // Many games have a button that leads to the casino's home page.
        onAppOpened={leaveGame}
        // Makes exit URLs that open in a new window call `onNavigate`, too.
        opensWindowsInPlace={isExitUrl}
        retry={startGame}
        cover={<Preloader style={stylesBase.frame} />}
        style={stylesBase.page}
        // By default Android enlarges the texts by the phone's text size, but not the boxes around them.
        nativeProps={{ webviewDebuggingEnabled: __DEV__, androidLayerType: 'hardware', textZoom: 100 }}
      />
    </View>
  );
}

function useStartGame(gameSlug: string) {
  const dispatch = useDispatch();
  const demo = useIsDemo();
  const isLogged = useUserIsLogged();
  const gameCurrency = useSelector(getUserGameCurrencySelector);
  const currency = useSelector(getLoggedUserCurrency);
  const { pathname, search, state } = useLocation();
  const isOpenedAgain = (state as { needRefresh?: string } | null)?.needRefresh === gameSlug;

  const startGame = () => void dispatch(getGameDataByGameSlug(gameSlug, demo));
  // Otherwise the old session would load briefly after the offline screen. Also cancels this game's start: if it failed
  // later, it could close the next game.
  useEffectOn(() => () => dispatch(removeGameData()), gameSlug);
  // A change of any of these requires a new start.
  const session = [gameSlug, demo, isLogged, gameCurrency, currency].join();
  const startedSession = useRef<string>(undefined);
  const startIfNeeded = () => {
    // After a sign-out, the game's page stays until the next one has loaded. No demo should start in that time.
    if (!history.location.pathname.includes('/game-iframe/')) return;
    if (startedSession.current !== session || isOpenedAgain) startGame();
    startedSession.current = session;
    if (isOpenedAgain) history.replace({ pathname, search }, null);
  };
  useEffectOn(startIfNeeded, session, isOpenedAgain);

  return startGame;
}

// Only the path counts: in the query or hash of its own URL, a game may keep the URLs to which it will return.
const isCloseUrl = (url: string) => /^[^?#]*\/jsapi\/mobileiframe\/close/.test(url);
const isCashierUrl = (url: string) => /^[^?#]*\/account\/cashier/.test(url);
const isExitUrl = (url: string) => isCloseUrl(url) || isCashierUrl(url);

function followExitUrl(url: string) {
  // On iOS the web view shows the URL's page, and the player leaves the game through the sidebar.
  if (Platform.OS === 'ios') return;
  if (isCloseUrl(url)) {
    returnFromGame();
  } else if (isCashierUrl(url)) {
    // The account page, since its header has a button for deposits.
    go('/account');
  }
}

function leaveGame() {
  // An exit URL may already have led on.
  if (history.location.pathname.includes('/game-iframe/')) returnFromGame();
}

function usePauseForRealityCheck(webView: RefObject<WebViewHandle | null>) {
  const status = useSelector(getRealityCheckStatus);

  useLayoutEffect(() => {
    if (status === ERealityCheckState.STOP) {
      for (const message of STOP_MESSAGES) webView.current?.post(message);
    } else if (status === ERealityCheckState.RESUME) {
      webView.current?.post('ReStartGamePlay');
    }
  }, [status, webView]);
}

/** Each provider understands one of these messages. */
const STOP_MESSAGES = ['StopGamePlay', '{"action": {"name":"autoplayOff"}}', 'autoplayOff'];

const stylesBase = StyleSheet.create({
  frame: { flex: 1, minHeight: 0, width: '100%' },
  page: { flex: 1, backgroundColor: '#C7D6C7' },
});

const getStylesTheme = ({ colors }: Theme) => ({ ground: { backgroundColor: colors['secondary-4'] } });
