/*
 * Stands in for the native half of React Native: builds the modules that the app's JavaScript
 * calls, on top of the phone's network, screen and storage. Some methods answer through a return
 * value or callback, while network traffic comes back later as events through `emit`. The phone
 * looks the modules up by name and wraps them, so a method not defined here still accepts calls.
 * State lives in the objects passed in, not in the modules.
 */
import { INSETS, textOf, type View } from './layout';
import { type Body, createBody, type Network } from './network';
import { HEIGHT, type Screen, WIDTH } from './screen';

const resolves = (value?: unknown) => async () => value;

/**
 * Physical pixels, which React Native divides by `scale`: 390 × 3 = 1170 here becomes a window
 * width of 390 again. The density matches, as 3 × 160 = 480.
 */
const pixels = { width: WIDTH * 3, height: HEIGHT * 3, scale: 3, fontScale: 1, densityDpi: 480 };
const safeArea = {
  insets: INSETS,
  frame: { x: 0, y: 0, width: WIDTH, height: HEIGHT },
};

/**
 * What the modules need from the phone. The members are destructured once per start of the app, so
 * functions must work without `this`. The phone replaces `openedUrls` and `announcements` before
 * each run, and modules made for an earlier run would keep filling the old arrays.
 */
interface Phone {
  network: Network;
  screen: Screen;
  storage: Map<string, string>;
  emit: (event: string, value: unknown) => void;
  report: (error: string) => void;
  schedule: (task: () => void, ms: number) => void;
  openedUrls: string[];
  announcements: string[];
  onNavigationDecision: (isAllowed: boolean, tag: number) => void;
}

interface Animation {
  iterations?: number;
  toValue?: number;
}

/** Feature flags that are on, like in a release build of React Native. */
const enabledFlags = new Set([
  ...['enableBridgelessArchitecture', 'enableFabricRenderer', 'useFabricInterop', 'useTurboModules'],
  ...['useNativeViewConfigsInBridgelessMode', 'useTurboModuleInterop'],
]);

/** Modules that exist only in development builds or on other platforms. */
export const missingModules = new Set(
  `DevSettings DevMenu DevLoadingView EXDevLauncher ExpoGo LogBox FrameRateLogger SegmentFetcher HeadlessJsTaskSupport
  ReactDevToolsRuntimeSettingsModule ReactDevToolsSettingsManager PlatformLocalStorage RNC_AsyncSQLiteDBStorage
  NativePerformanceCxx NativePerformanceObserverCxx NativeIntersectionObserverCxx NativeMutationObserverCxx CPUTimeCxx`.split(
    /\s+/,
  ),
);

/** Returns the native modules whose results matter to the app. All others accept every call and return nothing. */
export function reactNativeModules({
  network,
  screen,
  emit,
  report,
  storage,
  schedule,
  openedUrls,
  announcements,
  onNavigationDecision,
}: Phone): Record<string, object> {
  const asyncStorage = {
    // Calls back before it returns. Missing keys give null rather than undefined, so each
    // requested key has a pair, in the order of the request.
    multiGet: (keys: string[], done: (error: null, pairs: unknown) => void) =>
      done(
        null,
        keys.map((key) => [key, storage.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: (error: null) => void) => {
      for (const [key, value] of pairs) storage.set(key, value);
      done(null);
    },
    multiRemove: (keys: string[], done: (error: null) => void) => {
      for (const key of keys) storage.delete(key);
      done(null);
    },
  };

  // Performs a request and reports it as events with the app's request id: response, data, then
  // completion. An HTTP error status such as 404 is still a response and takes this path; only a
  // thrown error leads to the `catch`.
  const sendRequest = async (
    ...[method, url, id, headers, data, responseType]: [string, string, number, [string, string][], Body, string]
  ) => {
    try {
      const isForm = Boolean(data?.formData);
      // `fetch` sets the content type of forms, with their boundary.
      const sent = headers.filter(([name]) => !isForm || name.toLowerCase() !== 'content-type');
      const response = await network.request(url, {
        method,
        headers: Object.fromEntries(sent),
        body: createBody(data),
      });
      // Read in full before the first event, so a connection that breaks halfway is reported as a
      // failure alone, without a response before it.
      const content = Buffer.from(await response.arrayBuffer());
      emit('didReceiveNetworkResponse', [id, response.status, Object.fromEntries(response.headers), response.url]);
      // Anything but text travels as base64, because events pass through JSON on their way to the
      // app. The two bytes of "hi" become "aGk=".
      emit('didReceiveNetworkData', [id, content.toString(responseType === 'text' ? 'utf8' : 'base64')]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      // The last value says that the failure was not a timeout.
      emit('didCompleteNetworkResponse', [id, String(error), false]);
    }
  };

  return {
    PlatformConstants: {
      getConstants: () => ({
        ...{ isTesting: false, Version: 35, Release: '15', Model: 'Pixel 8', Brand: 'google', uiMode: 'normal' },
        reactNativeVersion: { major: 0, minor: 85, patch: 3 },
      }),
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///index.android.bundle' }) },
    StatusBarManager: { getConstants: () => ({ HEIGHT: INSETS.top, DEFAULT_BACKGROUND_COLOR: 0 }) },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: safeArea }) },
    NativeReactNativeFeatureFlagsCxx: new Proxy(
      {},
      { has: () => true, get: (_, name: string) => () => enabledFlags.has(name) },
    ),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run: (deadline: object) => void) =>
        setTimeout(run, 1, { didTimeout: false, timeRemaining: () => 50 }),
    },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (done: (state: object) => void) => done({ app_state: 'active' }),
    },
    Appearance: { getColorScheme: () => 'dark' },
    AccessibilityInfo: {
      // Avoids most animations.
      isReduceMotionEnabled: (done: (isOn: boolean) => void) => done(true),
      announceForAccessibility: (text: string) => announcements.push(text),
    },
    NativeAnimatedModule: {
      // Finite animations finish at once, endless ones never.
      startAnimatingNode: (
        _: number,
        __: number,
        { iterations, toValue = 0 }: Animation,
        done: (end: object) => void,
      ) => iterations === -1 || schedule(() => done({ finished: true, value: toValue, offset: 0 }), 20),
    },
    Networking: { sendRequest },
    WebSocketModule: {
      connect: (url: string, _: unknown, __: unknown, id: number) => network.connect(id, url, emit),
      // The app chooses the id in `connect`, and the network keeps the socket under it. An unknown
      // id is ignored.
      send: (message: string, id: number) => network.sockets.get(id)?.send(message),
      close: (_: number, __: string, id: number) => network.sockets.get(id)?.close(),
    },
    NativeDOMCxx: {
      ...screen.measures,
      linkRootNode: () => ({}),
      isConnected: () => true,
      // A rectangle is left, top, width, height, so this leaves the size.
      getInnerSize: (view: View) => screen.rectangle(view).slice(2),
      // The app may hold an outdated view, so the children come from the latest version. It gets
      // their handles, the values that React passed to `createNode`, not the views themselves.
      getChildNodes: (view: View) => screen.current(view).children.map(({ handle }) => handle),
      getTextContent: (view: View) => textOf(screen.current(view)),
      setNativeProps: screen.manager.setNativeProps,
    },
    CookieManager: { getCookies: resolves({}) },
    RNCAsyncStorage: asyncStorage,
    RNCNetInfo: {
      getCurrentState: resolves({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNGestureHandlerModule: { install: () => true },
    IntentAndroid: {
      ...{ getInitialURL: resolves(null), canOpenURL: resolves(true) },
      // `void` drops the new array length that `push` returns, so the promise resolves to
      // undefined.
      openURL: async (url: string) => void openedUrls.push(url),
    },
    RNCWebViewModule: { shouldStartLoadWithLockIdentifier: onNavigationDecision },
    ExceptionsManager: {
      // Joins the message and the names of at most eight stack entries into one string. The phone
      // compares whole strings to leave out repeated errors, and a reported error fails the test
      // after it ends.
      reportException: ({ message, stack = [] }: { message: string; stack?: { methodName: string }[] }) =>
        report([message, ...stack.slice(0, 8).map(({ methodName }) => methodName)].join('\n  ')),
    },
    NativeUnimoduleProxy: { exportedMethods: {}, modulesConstants: {}, viewManagersMetadata: {} },
    BlobModule: { getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blob' }) },
    DialogManagerAndroid: { getConstants: () => ({ buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3 }) },
  };
}
