import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getIsWalletChanging } from '@/_services/user/selectors';
import { useLang } from '@/core/language/hooks';
import { readJson } from '@/core/readJson';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getPlayerSession } from '@/core/session/playerSession';
import { useEffectOn } from '@/core/useEffectOn';
import type { WebViewHandle } from '@/platform/webView';
import { ScrollContext } from '@/ui/scroll/ScrollContext';
import { useTheme } from '@/ui/theme';
import {
  cashierPostMessageEventAction,
  clearCashierIframeDataAction,
  dorvaneMetrikaStartAction,
  setCashierNoOneClickFoundAction,
  setCashierOpenedAction,
} from '../../actions';
import {
  getCashierIframeInitStatus,
  getCashierIframeUrlSelect,
  getIsCashierUrlForCurrentPlayer,
} from '../../selectors';
import type { CashierMessage, CashierMode } from '../../types';
import { OWN_INITIATOR } from './pageScripts';
import { usePageUrl } from './usePageUrl';

/** Delay before a message of the page is handled, in ms. The page sends one for every letter that the player types. */
const MESSAGE_DEBOUNCE = 500;

/**
 * What the web view shows: a form that is still loading, the form, a bank's page to which a payment has led, or the
 * page with the payment's result. The result is `returning` until that page has loaded.
 */
type Content = 'loading' | 'form' | 'bank' | 'returning' | 'result';

const INITIALISED = '@cashier_iframe_init_success';

/** Time between `contentLoad` and the end of a page's loading, in ms. */
const MAX_LOAD_TIME = 5000;

/** Returns the content after a message of the cashier's own page. Only messages about the form have an `action`. */
function getNextContent(content: Content, action?: string): Content {
  if (content === 'bank' || content === 'returning') return action === INITIALISED ? 'result' : 'returning';
  // Sent by the page itself. After any other action, the player has left the result.
  const isResultKept = content === 'result' && action === 'no_one_click_found';
  return action && !isResultKept ? 'form' : content;
}

/** Returns the URL and height of the page in `CashierWebView`, and handles the messages between page and app. */
export function useLoadCashierWebView(mode: CashierMode) {
  const dispatch = useDispatch();
  const { cash_url: storedUrl, chosen_currency } = useSelector(getCashierIframeUrlSelect);
  const cash_url = useSelector(getIsCashierUrlForCurrentPlayer) ? storedUrl : undefined;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  const cashierWebViewRef = useRef<WebViewHandle>(null);
  const { scrollViewHeight } = useContext(ScrollContext);
  const [viewHeight, setViewHeight] = useState(0);
  const dispatchDebounced = useDebouncedMessages();
  const [content, setContent] = useState<Content>('loading');
  const isAtBank = content === 'bank';
  const hasReturned = content === 'returning' || content === 'result';
  const isPaying = isAtBank || hasReturned;
  // A player who chooses another wallet has finished with the result.
  if (useSelector(getIsWalletChanging) && hasReturned) setContent('form');

  // Only a new URL reloads the page. A change of mode is sent as a message.
  const version = [chosen_currency, useLang(), useTheme().name].join();
  const [page, setPage] = useState({ cash_url, chosen_currency, mode, version });
  // After a lost connection, init data may contain another URL, while a bank asks for a confirmation inside the form.
  const isSameForm = content === 'form' && page.version === version;
  // A new URL doesn't interrupt a payment, or hide its result. A missing URL does: the player has changed.
  const mustKeepPage = (isPaying || isSameForm) && Boolean(cash_url);
  if (page.cash_url !== cash_url && !mustKeepPage) {
    setPage({ cash_url, chosen_currency, mode, version });
    setContent('loading');
  }
  // The new page starts with an empty form.
  useEffectOn(() => dispatch(clearCashierIframeDataAction()), page.cash_url);

  const open = useEffectEvent(() => {
    dispatch(setCashierOpenedAction());
    dispatch(dorvaneMetrikaStartAction());
  });
  const close = useEffectEvent(() => {
    dispatch(setCashierNoOneClickFoundAction(false));
    dispatch(clearCashierIframeDataAction());
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);
  useEffect(() => {
    cashierWebViewRef.current?.post(createModeMessage(mode));
  }, [mode]);
  const { fetchUrl, isChangingCurrency, outdatedCurrency } = usePageUrl(mode);
  /** Set if the currency has changed since the payment began. After a cancelled one, the page shows the old form. */
  const keptCurrency = hasReturned && page.chosen_currency !== chosen_currency ? page.chosen_currency : undefined;

  /** The web view whose first page has sent `contentLoad`. */
  const openedView = useRef<WebViewHandle>(null);
  /** When a later page of the cashier has sent it, such as a payment's result, or the form after "back". */
  const reopenedAt = useRef(-Infinity);
  const onPageChange = () => {
    // Browsers report a page once it has loaded. A page of the cashier has just sent `contentLoad` by then. If it sends it
    // later, the next page to load is a bank's.
    const hasJustOpened = performance.now() - reopenedAt.current < MAX_LOAD_TIME;
    // On a slow line, a payment's result loads longer, but the player can't have left it without changing the form.
    const isResult = hasReturned && reopenedAt.current > -Infinity;
    const isKnown = Platform.OS === 'web' && (hasJustOpened || isResult);
    reopenedAt.current = -Infinity;
    // Any other page is a bank's, until it sends a message of the cashier.
    setContent((current) => (isKnown || current === 'loading' ? current : 'bank'));
  };

  function onHeightMessage(text: string) {
    const message = readMessage(text);
    const height = message?.action === 'change_height' ? readHeight(message.height) : undefined;
    if (height !== undefined) setViewHeight(Math.trunc(height));
  }

  function onWebViewMessage(text: string) {
    const message = readMessage(text);
    if (!message || message.initiator === OWN_INITIATOR) return;
    const { action, action_info, contentLoad } = message;
    if (contentLoad) {
      reopenedAt.current = openedView.current === cashierWebViewRef.current ? performance.now() : -Infinity;
      openedView.current = cashierWebViewRef.current;
      setContent((current) => getNextContent(current));
      // The page misses changes of mode while it loads, or while a bank's page is shown.
      if (mode !== page.mode && page.cash_url === cash_url) cashierWebViewRef.current?.post(createModeMessage(mode));
      dispatch(cashierPostMessageEventAction(message));
      return;
    }
    // Sent by a script that the app adds to each page.
    if (action === 'change_height' && 'height' in message) return onHeightMessage(text);
    if (action) setContent((current) => getNextContent(current, action));
    const height = readHeight(action_info?.height);
    if (height) {
      setViewHeight(height);
      // Only the app scrolls: the view is as high as the page.
      cashierWebViewRef.current?.run('window.scrollTo(0, 0)');
    }
    if (action) dispatchDebounced(action, message);
  }

  // A payment at a bank continues in the old currency.
  const awaitsNewPage = isChangingCurrency && !isPaying;
  return {
    cashUrl: page.cash_url && `${page.cash_url}&mode=${page.mode}`,
    /** `isReady` alone isn't enough, since it may still be true from the previous visit. */
    cashierLoaded: isReady && content !== 'loading' && !awaitsNewPage,
    isAtBank,
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    /** Handles messages from other sites' pages, such as a bank's. Only their height is accepted. */
    onHeightMessage,
    /** A bank's page gets at least the visible height: it may start with a single line and open dialogs later. */
    viewHeight: isAtBank ? Math.max(viewHeight, scrollViewHeight) : viewHeight,
    fetchUrl: keptCurrency ? () => setContent('form') : fetchUrl,
    /** Call when the form is loaded anew. */
    restart: () => {
      setContent('loading');
      fetchUrl();
    },
    outdatedCurrency: keptCurrency ?? outdatedCurrency,
  };
}

/** Dispatches the newest message of each action after a delay, or when the page closes. */
function useDebouncedMessages() {
  const dispatch = useDispatch();
  const [waiting] = useState(() => new Map<string, () => void>());
  useEffect(() => () => waiting.forEach((dispatchMessage) => void dispatchMessage()), [waiting]);
  return (action: string, message: CashierMessage) => {
    const session = getPlayerSession();
    const dispatchMessage = () => {
      if (waiting.get(action) !== dispatchMessage) return;
      waiting.delete(action);
      // The message must not reach another player's session.
      if (session === getPlayerSession()) dispatch(cashierPostMessageEventAction(message));
    };
    waiting.set(action, dispatchMessage);
    setTimeout(dispatchMessage, MESSAGE_DEBOUNCE);
  };
}

const createModeMessage = (mode: CashierMode) => ({ action: 'changeCashierMode', mode, initiator: OWN_INITIATOR });

function readMessage(text: string): CashierMessage | undefined {
  const message = readJson(text);
  return typeof message === 'object' && message ? message : undefined;
}

/** Limit for the height that a page can request. */
const MAX_HEIGHT = 10_000;

function readHeight(height: unknown) {
  const number = typeof height === 'string' && height.trim() ? Number(height) : height;
  return typeof number === 'number' && Number.isFinite(number) ? Math.min(number, MAX_HEIGHT) : undefined;
}
