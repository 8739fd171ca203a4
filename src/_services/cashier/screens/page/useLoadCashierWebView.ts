import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readJson } from '@/core/readJson';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getPlayerSession } from '@/core/session/playerSession';
import type { WebViewHandle } from '@/platform/webView';
import { ScrollContext } from '@/ui/scroll/ScrollContext';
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

/** Longest time between `contentLoad` and the page's load event in a browser, in ms. */
const LOAD_EVENT_DELAY = 2_000;

/** Returns the URL and height of the page in `CashierWebView`, and handles the messages between page and app. */
export function useLoadCashierWebView(mode: CashierMode) {
  const dispatch = useDispatch();
  const { cash_url: storedUrl } = useSelector(getCashierIframeUrlSelect);
  const cash_url = useSelector(getIsCashierUrlForCurrentPlayer) ? storedUrl : undefined;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  const cashierWebViewRef = useRef<WebViewHandle>(null);
  const { scrollViewHeight } = useContext(ScrollContext);
  const [viewHeight, setViewHeight] = useState(0);
  const dispatchDebounced = useDebouncedMessages();
  /** 'loading' until the form works and sends its first `action`. A payment may lead from the form to a bank's page. */
  const [content, setContent] = useState<'loading' | 'form' | 'bank'>('loading');
  const isAtBank = content === 'bank';
  const changeLoadedContent = (next: 'form' | 'bank') =>
    setContent((current) => (current === 'loading' ? current : next));
  /** Time of the last `contentLoad` message, in ms. */
  const contentLoadedAt = useRef(0);

  // Only a new URL reloads the page. A change of mode is sent as a message.
  const [page, setPage] = useState({ cash_url, mode });
  // A new URL doesn't interrupt a payment at a bank. A missing URL does: the player has changed.
  const mustKeepPage = isAtBank && Boolean(cash_url);
  if (page.cash_url !== cash_url && !mustKeepPage) {
    setPage({ cash_url, mode });
    setContent('loading');
  }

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

  const onPageChange = () => {
    // Only cashier pages send `contentLoad`. In a browser, it may arrive before this call.
    const isCashier = Date.now() - contentLoadedAt.current <= LOAD_EVENT_DELAY;
    changeLoadedContent(isCashier ? 'form' : 'bank');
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
      contentLoadedAt.current = Date.now();
      changeLoadedContent('form');
      // The page misses changes of mode while it loads, or while a bank's page is shown.
      if (mode !== page.mode) cashierWebViewRef.current?.post(createModeMessage(mode));
      dispatch(cashierPostMessageEventAction(message));
      return;
    }
    // Sent by a script that the app adds to each page.
    if (action === 'change_height' && 'height' in message) return onHeightMessage(text);
    if (action) setContent('form');
    const height = readHeight(action_info?.height);
    if (height) {
      setViewHeight(height);
      // Only the app scrolls: the view is as high as the page.
      cashierWebViewRef.current?.run('window.scrollTo(0, 0)');
    }
    if (action) dispatchDebounced(action, message);
  }

  // A payment at a bank continues in the old currency.
  const awaitsNewPage = isChangingCurrency && !isAtBank;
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
    fetchUrl,
    outdatedCurrency,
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
