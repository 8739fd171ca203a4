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
import { usePageAddress } from './usePageAddress';

/** While the player types, the page reports every letter. */
const REST = 500;

/** A browser tells of a page that has loaded after this has begun to speak. */
const LATELY = 2000;

/** What `CashierWebView` loads, and how it and the page speak with each other. */
export function useLoadCashierWebView(mode: CashierMode) {
  const dispatch = useDispatch();
  const { cash_url: known } = useSelector(getCashierIframeUrlSelect);
  const cash_url = useSelector(getIsCashierIframeUrlOwn) ? known : undefined;
  const isReady = useSelector(getCashierIframeInitStatus) === ERequestStatus.FULFILLED;
  // The status lasts from visit to visit, but the page loads at each.
  const [hasSpoken, setSpoken] = useState(false);
  const cashierWebViewRef = useRef<WebViewHandle>(null);
  const { scrollViewHeight } = useContext(ScrollContext);
  const [viewHeight, setViewHeight] = useState(0);
  const waiting = useRef(new Map<string, () => void>());

  // A payment leads to a bank's page, which doesn't speak. It is left alone until the cashier's is back.
  const [hasLeft, setLeft] = useState(false);
  const isAway = hasLeft && hasSpoken;
  const spokeAt = useRef(0);

  // The page learns of another mode by a message: only a new address loads it anew.
  const [page, setPage] = useState({ cash_url, mode });
  if (page.cash_url !== cash_url && !(isAway && cash_url)) {
    setPage({ cash_url, mode });
    setSpoken(false);
    setLeft(false);
  }

  const open = useEffectEvent(() => {
    dispatch(setCashierOpenedAction());
    dispatch(dorvaneMetrikaStartAction());
  });
  const close = useEffectEvent(() => {
    for (const send of waiting.current.values()) send();
    dispatch(setCashierNoOneClickFoundAction(false));
    // What the form said belongs to this page alone.
    dispatch(clearCashierIframeDataAction());
  });
  useEffect(() => {
    open();
    return () => close();
  }, []);
  useEffect(() => {
    cashierWebViewRef.current?.post(modeMessage(mode));
  }, [mode]);
  const { isAwaited, ...address } = usePageAddress(mode);

  const onPageChange = () => setLeft(Date.now() - spokeAt.current > LATELY);

  function takeHeight(text: string) {
    const message = readMessage(text);
    if (message?.action === 'change_height')
      setViewHeight((height) => Math.trunc(readHeight(message.height) ?? height));
  }

  function onWebViewMessage(text: string) {
    const message = readMessage(text);
    if (!message || message.initiator === OWN_INITIATOR) return;
    const { action, action_info, contentLoad } = message;
    if (contentLoad) {
      spokeAt.current = Date.now();
      setLeft(false);
      // While it loads, or is away at a bank, the page hears of no other mode than that of its address.
      if (mode !== page.mode) cashierWebViewRef.current?.post(modeMessage(mode));
      dispatch(cashierPostMessageEventAction(message));
      return;
    }
    if (action === 'change_height' && 'height' in message) return takeHeight(text);
    if (action) {
      setSpoken(true);
      setLeft(false);
    }
    const height = readHeight(action_info?.height);
    if (height) {
      setViewHeight(height);
      cashierWebViewRef.current?.run('window.scrollTo(0, 0)');
    }
    if (action) forward(action, message);
  }

  /** Of a burst only the last message of each kind goes on, at the latest when the player leaves the page. */
  function forward(action: string, message: CashierMessage) {
    const session = playerSession();
    const send = () => {
      if (waiting.current.get(action) !== send) return;
      waiting.current.delete(action);
      if (session === playerSession()) dispatch(cashierPostMessageEventAction(message));
    };
    waiting.current.set(action, send);
    setTimeout(send, REST);
  }

  return {
    cashUrl: page.cash_url && `${page.cash_url}&mode=${page.mode}`,
    /** An old form can't be used under the sign of the new currency. */
    cashierLoaded: isReady && hasSpoken && !(isAwaited && !isAway),
    cashierWebViewRef,
    onWebViewMessage,
    onPageChange,
    /** Harmless, and so taken from whatever page is shown. */
    takeHeight,
    /** A bank's page may begin with a single line, and needs room for its windows. */
    viewHeight: isAway ? Math.max(viewHeight, scrollViewHeight) : viewHeight,
    ...address,
  };
}

const modeMessage = (mode: CashierMode) => ({ action: 'changeCashierMode', mode, initiator: OWN_INITIATOR });

function readMessage(text: string): CashierMessage | undefined {
  const message = readJson(text);
  return typeof message === 'object' && message ? message : undefined;
}

/** Higher than any form, and no burden for the phone: foreign pages may ask for a height, too. */
const MAX_HEIGHT = 10_000;

/** Numbers, and texts that are one. */
function readHeight(height: unknown) {
  const number = typeof height === 'string' && height.trim() ? Number(height) : height;
  return typeof number === 'number' && Number.isFinite(number) ? Math.min(number, MAX_HEIGHT) : undefined;
}
