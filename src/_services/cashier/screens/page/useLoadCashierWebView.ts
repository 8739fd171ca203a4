import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readJson } from '@/core/readJson';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { playerSession } from '@/core/session/playerSession';
import type { WebViewHandle } from '@/platform/webView';
import { ScrollContext } from '@/ui/scroll/ScrollContext';
import {
  cashierPostMessageEventAction,
  clearCashierIframeDataAction,
  dorvaneMetrikaStartAction,
  setCashierNoOneClickFoundAction,
  setCashierOpenedAction,
} from '../../actions';
import { getCashierIframeInitStatus, getCashierIframeUrlSelect, getIsCashierIframeUrlOwn } from '../../selectors';
import type { CashierMessage, CashierMode } from '../../types';
import { OWN_INITIATOR } from './pageScripts';
import { usePageUrl } from './usePageUrl';

/** Debounce of the page's messages, in ms. While the player types, it sends one for every letter. */
const DEBOUNCE = 500;

/** In a browser the load event of a page may come up to this many ms after its first message. */
const LOAD_EVENT_DELAY = 2000;

/** Returns the URL and height of the page in `CashierWebView`, and handles the messages between page and app. */
export function useLoadCashierWebView(mode: CashierMode) {
  const dispatch = useDispatch();
  const { cash_url: storedUrl } = useSelector(getCashierIframeUrlSelect);
  const cash_url = useSelector(getIsCashierIframeUrlOwn) ? storedUrl : undefined;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  // The page loads on every visit, but `isReady` is kept from the last one. So wait for a message, too.
  const [isConnected, setConnected] = useState(false);
  const cashierWebViewRef = useRef<WebViewHandle>(null);
  const { scrollViewHeight } = useContext(ScrollContext);
  const [viewHeight, setViewHeight] = useState(0);
  /** Debounced messages, by action. */
  const pending = useRef(new Map<string, () => void>());

  // A payment opens a bank's page, which sends no messages. It must not be reloaded before the cashier is back.
  const [hasNavigated, setNavigated] = useState(false);
  const isAtBank = hasNavigated && isConnected;
  const contentLoadedAt = useRef(0);

  // Only a new URL reloads the page. A change of mode is sent as a message.
  const [page, setPage] = useState({ cash_url, mode });
  if (page.cash_url !== cash_url && !(isAtBank && cash_url)) {
    setPage({ cash_url, mode });
    setConnected(false);
    setNavigated(false);
  }

  const open = useEffectEvent(() => {
    dispatch(setCashierOpenedAction());
    dispatch(dorvaneMetrikaStartAction());
  });
  const close = useEffectEvent(() => {
    for (const send of pending.current.values()) send();
    dispatch(setCashierNoOneClickFoundAction(false));
    // The form's data belongs to this page only.
    dispatch(clearCashierIframeDataAction());
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);
  useEffect(() => {
    cashierWebViewRef.current?.post(modeMessage(mode));
  }, [mode]);
  const { isFetching, ...pageUrl } = usePageUrl(mode);

  const onPageChange = () => setNavigated(Date.now() - contentLoadedAt.current > LOAD_EVENT_DELAY);

  function onHeightMessage(text: string) {
    const message = readMessage(text);
    if (message?.action === 'change_height') {
      setViewHeight((height) => Math.trunc(readHeight(message.height) ?? height));
    }
  }

  function onWebViewMessage(text: string) {
    const message = readMessage(text);
    if (!message || message.initiator === OWN_INITIATOR) return;
    const { action, action_info, contentLoad } = message;
    if (contentLoad) {
      contentLoadedAt.current = Date.now();
      setNavigated(false);
      // The page misses changes of mode while it loads, or while a bank's page is shown.
      if (mode !== page.mode) cashierWebViewRef.current?.post(modeMessage(mode));
      dispatch(cashierPostMessageEventAction(message));
      return;
    }
    if (action === 'change_height' && 'height' in message) return onHeightMessage(text);
    if (action) {
      setConnected(true);
      setNavigated(false);
    }
    const height = readHeight(action_info?.height);
    if (height) {
      setViewHeight(height);
      cashierWebViewRef.current?.run('window.scrollTo(0, 0)');
    }
    if (action) dispatchDebounced(action, message);
  }

  /** Dispatches only the last of several messages with the same action. Unmounting dispatches it at once. */
  function dispatchDebounced(action: string, message: CashierMessage) {
    const session = playerSession();
    const send = () => {
      if (pending.current.get(action) !== send) return;
      pending.current.delete(action);
      if (session === playerSession()) dispatch(cashierPostMessageEventAction(message));
    };
    pending.current.set(action, send);
    setTimeout(send, DEBOUNCE);
  }

  return {
    cashUrl: page.cash_url && `${page.cash_url}&mode=${page.mode}`,
    /** False while the URL for a new currency is fetched, so that the old form can't be used. */
    cashierLoaded: isReady && isConnected && !(isFetching && !isAtBank),
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    /** Accepts messages from any page, since a height does no harm. */
    onHeightMessage,
    /** A bank's page gets at least the visible height: it may start with a single line and open dialogs later. */
    viewHeight: isAtBank ? Math.max(viewHeight, scrollViewHeight) : viewHeight,
    ...pageUrl,
  };
}

const modeMessage = (mode: CashierMode) => ({ action: 'changeCashierMode', mode, initiator: OWN_INITIATOR });

function readMessage(text: string): CashierMessage | undefined {
  const message = readJson(text);
  return typeof message === 'object' && message ? message : undefined;
}

/** Limits the height that other sites' pages can request. Higher than any form. */
const MAX_HEIGHT = 10_000;

/** Accepts numbers and numeric strings. */
function readHeight(height: unknown) {
  const number = typeof height === 'string' && height.trim() ? Number(height) : height;
  return typeof number === 'number' && Number.isFinite(number) ? Math.min(number, MAX_HEIGHT) : undefined;
}
