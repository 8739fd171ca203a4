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

/** Longest time between a page's first message and its load event in a browser, in ms. */
const LOAD_EVENT_DELAY = 2_000;

/** Returns the URL and height of the page in `CashierWebView`, and handles the messages between page and app. */
export function useLoadCashierWebView(mode: CashierMode) {
  const dispatch = useDispatch();
  const { cash_url: storedUrl } = useSelector(getCashierIframeUrlSelect);
  const cash_url = useSelector(getIsCashierUrlForCurrentPlayer) ? storedUrl : undefined;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  /** Whether this page's form has sent a message. `isReady` may still be true from the previous visit. */
  const [isConnected, setConnected] = useState(false);
  const cashierWebViewRef = useRef<WebViewHandle>(null);
  const { scrollViewHeight } = useContext(ScrollContext);
  const [viewHeight, setViewHeight] = useState(0);
  /** Functions that dispatch the debounced messages, by the message's action. */
  const pendingMessages = useRef(new Map<string, () => void>());

  /** Whether the web view has opened a page that hasn't sent one of the cashier's messages yet. */
  const [isPageUnknown, setPageUnknown] = useState(false);
  // Once the cashier has connected, an unknown page is a bank's, opened for a payment.
  const isAtBank = isPageUnknown && isConnected;
  /** Time of the page's first message (`contentLoad`), in ms. */
  const contentLoadedAt = useRef(0);

  // Only a new URL reloads the page. A change of mode is sent as a message.
  const [page, setPage] = useState({ cash_url, mode });
  // A new URL doesn't interrupt a payment at a bank. A missing URL does: the player has changed.
  const mustKeepPage = isAtBank && Boolean(cash_url);
  if (page.cash_url !== cash_url && !mustKeepPage) {
    setPage({ cash_url, mode });
    setConnected(false);
    setPageUnknown(false);
  }

  const open = useEffectEvent(() => {
    dispatch(setCashierOpenedAction());
    dispatch(dorvaneMetrikaStartAction());
  });
  const close = useEffectEvent(() => {
    for (const dispatchMessage of pendingMessages.current.values()) dispatchMessage();
    dispatch(setCashierNoOneClickFoundAction(false));
    // The form's data belongs to this page only.
    dispatch(clearCashierIframeDataAction());
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);
  useEffect(() => {
    cashierWebViewRef.current?.post(createModeMessage(mode));
  }, [mode]);
  const { isChangingCurrency, ...pageUrl } = usePageUrl(mode);

  const onPageChange = () => {
    // Browsers call this only after the page has loaded. A page of the cashier has then just sent its first message.
    const isCashier = Date.now() - contentLoadedAt.current <= LOAD_EVENT_DELAY;
    setPageUnknown(!isCashier);
  };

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
      setPageUnknown(false);
      // The page misses changes of mode while it loads, or while a bank's page is shown.
      if (mode !== page.mode) cashierWebViewRef.current?.post(createModeMessage(mode));
      dispatch(cashierPostMessageEventAction(message));
      return;
    }
    // Sent by `fitInScript`. The cashier itself sends its height in `action_info`.
    if (action === 'change_height' && 'height' in message) return onHeightMessage(text);
    if (action) {
      setConnected(true);
      setPageUnknown(false);
    }
    const height = readHeight(action_info?.height);
    if (height) {
      setViewHeight(height);
      // Only the app scrolls: the view is as high as the page.
      cashierWebViewRef.current?.run('window.scrollTo(0, 0)');
    }
    if (action) dispatchDebounced(action, message);
  }

  /** Dispatches a message after a delay, or when the page closes. A newer message with the same action replaces it. */
  function dispatchDebounced(action: string, message: CashierMessage) {
    const session = getPlayerSession();
    const dispatchMessage = () => {
      const isPending = pendingMessages.current.get(action) === dispatchMessage;
      if (!isPending) return;
      pendingMessages.current.delete(action);
      // The message must not reach another player's session.
      if (session === getPlayerSession()) dispatch(cashierPostMessageEventAction(message));
    };
    pendingMessages.current.set(action, dispatchMessage);
    setTimeout(dispatchMessage, MESSAGE_DEBOUNCE);
  }

  // A payment at a bank continues in the old currency.
  const awaitsNewPage = isChangingCurrency && !isAtBank;
  return {
    cashUrl: page.cash_url && `${page.cash_url}&mode=${page.mode}`,
    /** Whether the page can be used. */
    cashierLoaded: isReady && isConnected && !awaitsNewPage,
    isAtBank,
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    /** Handles messages from other sites' pages, such as a bank's. Only their height is accepted. */
    onHeightMessage,
    /** A bank's page gets at least the visible height: it may start with a single line and open dialogs later. */
    viewHeight: isAtBank ? Math.max(viewHeight, scrollViewHeight) : viewHeight,
    ...pageUrl,
  };
}

const createModeMessage = (mode: CashierMode) => ({ action: 'changeCashierMode', mode, initiator: OWN_INITIATOR });

function readMessage(text: string): CashierMessage | undefined {
  const message = readJson(text);
  return typeof message === 'object' && message ? message : undefined;
}

/** Limit for the height that a page can request. Higher than any form. */
const MAX_HEIGHT = 10_000;

/** Converts numbers and numeric strings. Returns undefined for anything else. */
function readHeight(height: unknown) {
  const number = typeof height === 'string' && height.trim() ? Number(height) : height;
  return typeof number === 'number' && Number.isFinite(number) ? Math.min(number, MAX_HEIGHT) : undefined;
}
