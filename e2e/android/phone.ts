import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { type DemoServer, startServer } from '@demo/server';
import { machineLoad } from '@/testing/machineLoad';
import { removeMissingFeatures } from '@/testing/phoneEngine';
import { type CachedFile, createExpo } from './expo';
import { textOf, type View } from './layout';
import { findInvalidCall } from './nativeTypes';
import { Network } from './network';
import { missingModules, reactNativeModules } from './reactNative';
import { createScreen, type Screen } from './screen';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Gives the app at least 200 ms. Many short timers, since the app runs on the same thread and delays each of them. */
async function waitForApp() {
  for (let turn = 0; turn < 20; turn += 1) await wait(10);
}

let script: vm.Script | undefined;
const appScript = () => {
  script ??= new vm.Script(readFileSync('.local/android/app.js', 'utf8'), { filename: 'app.js' });
  return script;
};

interface WebViewProps {
  messagingModuleName: string;
  newSource: { uri?: string };
}

const webViewProps = ({ props }: Pick<View, 'props'>) => props as unknown as WebViewProps;

/** A JavaScript module that native code can call. */
type CallableModule = Record<string, (...args: unknown[]) => void>;

interface AppRegistry {
  getAppKeys(): string[];
  runApplication(name: string | undefined, settings: object, mode: number): void;
}

type ServerOptions = Parameters<typeof startServer>[0];

/**
 * Gives every test of a file a new phone and a new local server. Errors of the app and rejected native calls fail it.
 */
export function startAndroid(options?: ServerOptions) {
  const phone = new Phone(options);
  jest.setTimeout(120_000 * machineLoad());
  beforeEach(phone.reset);
  afterEach(async () => {
    await phone.stop();
    // The app logs what it leaves out.
    const isExpected = (error: string) =>
      options?.jsonStyle === 'misshapen' && error.includes('Left out of a response');
    expect(phone.errors.filter((error) => !isExpected(error))).toEqual([]);
  });
  return phone;
}

/** A simulated phone that runs the app's Android bundle. */
export class Phone {
  server!: DemoServer;
  network!: Network;
  screen!: Screen;
  /** Uncaught errors, and calls that a real phone would reject. */
  errors: string[] = [];
  report!: (error: string) => void;
  storage = new Map<string, string>();
  keychain = new Map<string, string>();
  /** Tag of the focused text field. */
  focused?: number;
  /** URLs that the app has opened in other apps. */
  openedUrls: string[] = [];
  /** Texts announced to screen readers. */
  announcements: string[] = [];

  /** Result of the camera. */
  camera!: () => Promise<unknown>;
  /** Files in the app's cache folder, by URI. */
  cache = new Map<string, CachedFile>();

  private realm!: typeof globalThis & { RN$AppRegistry: AppRegistry };
  private jsModules = new Map<string, () => CallableModule>();
  /** Number of the current run of the app. Timers of earlier runs do nothing. */
  private run = 0;
  private intervals: NodeJS.Timeout[] = [];
  /** URL that an embedded page wants to load. */
  private pendingUrl?: string;
  /** URLs that the embedded page has loaded after its first one. */
  pageHistory: string[] = [];

  constructor(private options?: ServerOptions) {}

  reset = async () => {
    this.server = await startServer(this.options);
    this.network = new Network(this.server.address);
    for (const store of [this.storage, this.keychain, this.cache]) store.clear();
    this.errors = [];
    this.camera = async () => ({ canceled: true, assets: null });
    await this.prepare();
  };

  /** Creates the screen and the JavaScript realm for the next run of the app. */
  private prepare = async () => {
    this.screen = await createScreen();
    this.report = this.reportErrors((error: string) => this.errors.includes(error) || this.errors.push(error));
    Object.assign(this.screen, {
      report: this.report,
      schedule: this.schedule,
      onMount: this.showContent,
      onCommand: this.runCommand,
    });
    this.realm = vm.runInContext('globalThis', vm.createContext(vm.constants.DONT_CONTEXTIFY as never));
    this.realm.isSpreadOff = true;
    this.openedUrls = [];
    this.announcements = [];
    this.pageHistory = [];
    this.focused = undefined;
    this.jsModules.clear();
  };

  /** Kills the app and restarts it, like a phone that has run out of memory. */
  reopen = async () => {
    this.endRun();
    await this.prepare();
    this.open();
  };

  private endRun = () => {
    this.run += 1;
    this.intervals.forEach(clearInterval);
  };

  stop = async () => {
    this.endRun();
    this.network.close();
    await this.server.close();
  };

  /** Signs in a player of the local server, such as "emma". Call this before `open`. */
  signIn = async (name = 'emma') => {
    await this.network.request(`${this.server.address}/console/session`, {
      ...{ method: 'POST', headers: { 'content-type': 'application/json' } },
      body: JSON.stringify({ player: `${name}@velmora.example` }),
    });
  };

  /** Starts the app. */
  open = () => {
    const { realm } = this;
    removeMissingFeatures(realm);
    Reflect.deleteProperty(realm, 'console');
    const modules = new Map<string, object>();
    const nativeModules = reactNativeModules(this);
    const getModule = (name: string) => {
      if (missingModules.has(name)) return null;
      if (!modules.has(name)) modules.set(name, this.acceptAllCalls(nativeModules[name] ?? {}, name));
      return modules.get(name);
    };
    const start = performance.now();
    const now = () => performance.now() - start;
    const setTimer = (task: () => void, ms = 0, ...args: []) => setTimeout(this.reportErrors(task), ms, ...args);
    const setRepeatingTimer = (task: () => void, ms: number) => {
      const timer = setInterval(this.reportErrors(task), ms);
      this.intervals.push(timer);
      return timer;
    };
    Object.assign(realm, {
      ...{ global: realm, window: realm, self: realm, __DEV__: false, RN$Bridgeless: true, performance: { now } },
      ...{ atob, btoa, TextEncoder, nativePerformanceNow: now, nativeLoggingHook: () => {} },
      setTimeout: setTimer,
      setInterval: setRepeatingTimer,
      requestAnimationFrame: (task: (time: number) => void) => setTimer(() => task(now()), 16),
      ...{ clearTimeout, clearInterval, cancelAnimationFrame: clearTimeout },
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
      expo: createExpo(this),
      __turboModuleProxy: getModule,
      nativeModuleProxy: new Proxy({}, { get: (_, name: string) => getModule(name) }),
      RN$registerCallableModule: (name: string, make: () => CallableModule) => this.jsModules.set(name, make),
      nativeFabricUIManager: this.screen.manager,
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    });
    appScript().runInContext(realm);
    const registry = realm.RN$AppRegistry;
    registry.runApplication(registry.getAppKeys().at(-1), { rootTag: 11, initialProps: {}, fabric: true }, 1);
  };

  /** Waits until a text is shown and no visible view has an empty size. */
  waitForText = async (text: string | RegExp) => {
    const isShown = () => this.texts().some((one) => (typeof text === 'string' ? one.includes(text) : text.test(one)));
    await this.until(
      () => isShown() && !this.screen.findEmptyViews().length,
      () => `${text} among ${this.texts().join(' · ')}`,
    );
  };

  /** Returns the position and size of the view with this text, label or placeholder. */
  boundsOf = (name: string) => {
    const [left, top, width, height] = this.screen.rectangle(this.find(name) as View);
    return { left, top, width, height };
  };

  /** Waits for a view with this text, label or placeholder, and presses the topmost one. */
  press = async (name: string) => {
    await this.until(
      () => this.find(name),
      () => `${name} among ${this.texts().join(' · ')}`,
    );
    const view = this.find(name) as View;
    const [x, y, width, height] = this.screen.rectangle(view);
    const touch = {
      pageX: x + width / 2,
      pageY: y + height / 2,
      target: view.tag,
      identifier: 0,
      timestamp: Date.now(),
    };
    const event = { ...touch, touches: [touch], changedTouches: [touch] };
    this.screen.fire(view.tag, 'topTouchStart', event);
    await wait(20);
    this.screen.fire(view.tag, 'topTouchEnd', { ...event, touches: [] });
    await waitForApp();
  };

  type = async (field: string, text: string) => {
    await this.until(
      () => this.find(field),
      () => field,
    );
    const { tag } = this.find(field) as View;
    this.runCommand(tag, 'focus');
    this.screen.fire(tag, 'topChange', { text, eventCount: 1 });
    await waitForApp();
  };

  /** Posts a message from the topmost embedded page to the app. The page's own scripts don't run here. */
  postFromPage = async (message: object) => {
    const { messagingModuleName, newSource } = webViewProps(await this.page());
    const nativeEvent = { data: JSON.stringify(message), url: newSource.uri };
    this.call('RNCWebViewMessagingModule', 'onMessage', { messagingModuleName, nativeEvent });
  };

  /** Follows a link of the topmost embedded page. Android doesn't wait for the decision of a busy app. */
  followPageLink = async (url: string, { isBusy = false } = {}) => {
    const page = await this.page();
    const { tag } = page;
    const { messagingModuleName } = webViewProps(page);
    this.pendingUrl = url;
    const nativeEvent = { url, lockIdentifier: tag };
    if (isBusy) this.onNavigationDecision(true, tag);
    this.call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', { messagingModuleName, nativeEvent });
    await waitForApp();
  };

  /** Loads the pending URL if the app allows it. */
  onNavigationDecision = (isAllowed: boolean, tag: number) => {
    if (!isAllowed) return;
    this.pageHistory.push(this.pendingUrl ?? '');
    this.loadPage(tag, { uri: this.pendingUrl });
  };

  /** Opens a new window from the topmost embedded page. It replaces the page unless the app handles new windows. */
  openPageWindow = async (url: string) => {
    const { tag, props } = await this.page();
    if (props.setSupportMultipleWindows === false) return this.followPageLink(url);
    this.screen.fire(tag, 'topOpenWindow', { targetUrl: url });
  };

  /** Kills the process of the embedded pages, like a phone that has run out of memory. */
  killWebView = async () => this.screen.fire((await this.page()).tag, 'topRenderProcessGone', { didCrash: false });

  private page = async () => {
    const isPage = ({ name }: View) => name === 'RNCWebView';
    await this.until(
      () => this.screen.shown(true).some(isPage),
      () => 'an embedded page',
    );
    return this.screen.shown(true).findLast(isPage) as View;
  };

  /** Returns all visible texts and accessibility labels, and the URLs of embedded pages. */
  texts = () =>
    this.screen.shown().flatMap((view) => {
      if (view.name === 'RCTText') return textOf(view);
      if (view.name === 'RNCWebView') return webViewProps(view).newSource.uri ?? [];
      return (view.props.accessibilityLabel as string) ?? [];
    });

  /** Sends a native event to the app. */
  emit = (event: string, value: unknown) => this.call('RCTDeviceEventEmitter', 'emit', event, value);

  /** Calls a JavaScript module of the app. The arguments are created in the app's realm. */
  private call = (module: string, method: string, ...values: unknown[]) => {
    const args = this.realm.JSON.parse(JSON.stringify(values));
    this.reportErrors(() =>
      this.jsModules
        .get(module)?.()
        [method]?.(...args),
    )();
  };

  /** Creates a native module that accepts every call. `implemented` are the methods with a result. */
  acceptAllCalls = (implemented: object, name?: string) => {
    const methods: Record<PropertyKey, unknown> = {};
    return new Proxy(implemented as Record<PropertyKey, unknown>, {
      get: (module, key) => {
        const value = module[key];
        if (typeof key !== 'string' || ['then', 'toJSON', '$$typeof', '__esModule'].includes(key)) return value;
        if (value !== undefined && (typeof value !== 'function' || !name)) return value;
        methods[key] ??= (...args: unknown[]) => {
          if (name) for (const error of findInvalidCall(name, key, args)) this.report(error);
          if (typeof value === 'function') return value(...args);
          return key === 'getConstants' ? {} : Promise.resolve();
        };
        return methods[key];
      },
    });
  };

  private until = async (isDone: () => unknown, describe: () => string) => {
    for (const end = Date.now() + 20_000 * machineLoad(); !isDone(); await wait(50)) {
      if (Date.now() > end)
        throw new Error(
          [`Timed out waiting for ${describe()}`, ...this.screen.findEmptyViews(), ...this.errors].join('\n'),
        );
    }
  };

  private find = (name: string) =>
    this.screen.shown().findLast((view) => {
      const { accessibilityLabel, placeholder } = view.props;
      return [accessibilityLabel, placeholder, view.name === 'RCTText' && textOf(view)].includes(name);
    });

  /** Wraps a task of the app: its errors are reported, and it does nothing once the app has ended. */
  private reportErrors = <Args extends unknown[]>(task: (...args: Args) => void) => {
    const { run } = this;
    return (...args: Args) => {
      if (run !== this.run) return;
      try {
        task(...args);
      } catch (error) {
        this.report(String((error as Error)?.stack ?? error));
      }
    };
  };

  schedule = (task: () => void, ms = 0) => {
    setTimeout(this.reportErrors(task), ms);
  };

  /** Loads the content of new image views and web views. */
  private showContent = ({ tag, name, props }: View) => {
    if (/ExpoImage/.test(name))
      this.schedule(() => this.screen.fire(tag, 'topLoad', { source: { width: 300, height: 200 } }), 20);
    if (name === 'RNCWebView') this.loadPage(tag, webViewProps({ props }).newSource);
  };

  private loadPage = async (tag: number, { uri }: WebViewProps['newSource']) => {
    const page = { url: uri, loading: false, title: '', canGoBack: this.pageHistory.length > 0, canGoForward: false };
    const response = uri && (await this.network.request(uri, {}).catch(() => undefined));
    this.schedule(() => {
      if (!uri || response) this.screen.fire(tag, 'topLoadingFinish', page);
      else this.screen.fire(tag, 'topLoadingError', { ...page, code: -2, description: 'net::ERR_FAILED' });
    });
  };

  private runCommand = (tag: number, command: string, [script]: unknown[] = []) => {
    // Of all injected scripts, only navigation is supported.
    const [, url] = /^location\.href = (".*?");/.exec(String(script)) ?? [];
    if (url) this.followPageLink(JSON.parse(url));
    if (/^location\.reload\(/.test(String(script))) this.loadPage(tag, { uri: this.pageHistory.at(-1) });
    if (command === 'goBack') {
      this.pageHistory.pop();
      this.loadPage(tag, { uri: this.pageHistory.at(-1) });
    }
    if (command === 'focus' && this.focused !== tag) {
      this.focused = tag;
      this.schedule(() => this.screen.fire(tag, 'topFocus'));
    }
    if (command === 'blur' && this.focused === tag) {
      this.focused = undefined;
      this.schedule(() => this.screen.fire(tag, 'topBlur'));
    }
  };
}
