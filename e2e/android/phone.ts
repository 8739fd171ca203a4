import { readFileSync } from 'node:fs';
import vm from 'node:vm';
import { type DemoServer, startServer } from '@demo/server';
import { load } from '@/testing/load';
import { removeWhatPhonesLack } from '@/testing/phoneEngine';
import { refusedCall } from './accepted';
import { type CachedFile, createExpo } from './expo';
import { textOf, type View } from './layout';
import { Network } from './network';
import { absentModules, reactNativeModules } from './reactNative';
import { createScreen, type Screen } from './screen';

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Lets the app go on for a fifth of a second, or longer where it is slow: it takes its turns in this same thread. */
async function letGoOn() {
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

type Callable = Record<string, (...args: unknown[]) => void>;

interface AppRegistry {
  getAppKeys(): string[];
  runApplication(name: string | undefined, settings: object, mode: number): void;
}

type ServerOptions = Parameters<typeof startServer>[0];

/** Gives every test of a file a phone and a local server, both new. What the phone would refuse fails the test. */
export function startAndroid(options?: ServerOptions) {
  const phone = new Phone(options);
  jest.setTimeout(120_000 * load());
  beforeEach(phone.reset);
  afterEach(async () => {
    await phone.stop();
    expect(phone.faults).toEqual([]);
  });
  return phone;
}

/** A phone that runs the app's Android script. */
export class Phone {
  server!: DemoServer;
  network!: Network;
  screen!: Screen;
  /** What would end or disturb the app on a real one. */
  faults: string[] = [];
  report!: (fault: string) => void;
  storage = new Map<string, string>();
  keychain = new Map<string, string>();
  /** The field that the keyboard types into. */
  focused?: number;
  /** Addresses that the app has had the phone open. */
  opened: string[] = [];

  /** What a photo brings. */
  camera!: () => Promise<unknown>;
  /** The files of the app's cache, by their address. */
  cache = new Map<string, CachedFile>();

  private realm!: typeof globalThis & { RN$AppRegistry: AppRegistry };
  private callable = new Map<string, () => Callable>();
  /** Counts the apps: one that is over does nothing more. */
  private run = 0;
  private intervals: NodeJS.Timeout[] = [];
  /** What an embedded page wants to load. */
  private wanted?: string;
  /** Where the embedded page has been led. */
  trail: string[] = [];

  constructor(private options?: ServerOptions) {}

  reset = async () => {
    this.server = await startServer(this.options);
    this.network = new Network(this.server.address);
    for (const kept of [this.storage, this.keychain, this.cache]) kept.clear();
    this.faults = [];
    this.camera = async () => ({ canceled: true, assets: null });
    await this.prepare();
  };

  /** A screen and an engine for the next run of the app. */
  private prepare = async () => {
    this.screen = await createScreen();
    this.report = this.guarded((fault: string) => this.faults.includes(fault) || this.faults.push(fault));
    Object.assign(this.screen, {
      report: this.report,
      soon: this.soon,
      onMount: this.showContent,
      onCommand: this.obey,
    });
    this.realm = vm.runInContext('globalThis', vm.createContext(vm.constants.DONT_CONTEXTIFY as never));
    this.opened = [];
    this.trail = [];
    this.focused = undefined;
    this.callable.clear();
  };

  /** Ends the app and opens it again, as a phone does that needs the room for another app. */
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

  /** Signs a player of the local server in, before the app opens. */
  signIn = async (name = 'emma') => {
    await this.network.request(`${this.server.address}/console/session`, {
      ...{ method: 'POST', headers: { 'content-type': 'application/json' } },
      body: JSON.stringify({ player: `${name}@velmora.example` }),
    });
  };

  /** Starts the app as the phone does. */
  open = () => {
    const { realm } = this;
    removeWhatPhonesLack(realm);
    Reflect.deleteProperty(realm, 'console');
    const modules = new Map<string, object>();
    const own = reactNativeModules(this);
    const moduleOf = (name: string) => {
      if (absentModules.has(name)) return null;
      if (!modules.has(name)) modules.set(name, this.takingAll(own[name] ?? {}, name));
      return modules.get(name);
    };
    const start = performance.now();
    const now = () => performance.now() - start;
    const setTimer = (task: () => void, ms = 0, ...args: []) => setTimeout(this.guarded(task), ms, ...args);
    const setRepeated = (task: () => void, ms: number) => {
      const timer = setInterval(this.guarded(task), ms);
      this.intervals.push(timer);
      return timer;
    };
    Object.assign(realm, {
      ...{ global: realm, window: realm, self: realm, __DEV__: false, RN$Bridgeless: true, performance: { now } },
      ...{ atob, btoa, TextEncoder, nativePerformanceNow: now, nativeLoggingHook: () => {} },
      setTimeout: setTimer,
      setInterval: setRepeated,
      requestAnimationFrame: (task: (time: number) => void) => setTimer(() => task(now()), 16),
      ...{ clearTimeout, clearInterval, cancelAnimationFrame: clearTimeout },
      HermesInternal: { hasPromise: () => true, enablePromiseRejectionTracker: () => {} },
      expo: createExpo(this),
      __turboModuleProxy: moduleOf,
      nativeModuleProxy: new Proxy({}, { get: (_, name: string) => moduleOf(name) }),
      RN$registerCallableModule: (name: string, make: () => Callable) => this.callable.set(name, make),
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

  /** Waits until a text shows, and all that is drawn has a size. */
  says = async (text: string | RegExp) => {
    const isThere = () => this.texts().some((one) => (typeof text === 'string' ? one.includes(text) : text.test(one)));
    await this.until(
      () => isThere() && !this.screen.unseen().length,
      () => `${text} among ${this.texts().join(' · ')}`,
    );
  };

  /** Where the view with this text, label or placeholder stands on the screen. */
  placeOf = (name: string) => {
    const [left, top, width, height] = this.screen.rectangle(this.find(name) as View);
    return { left, top, width, height };
  };

  /** Presses the view with this text, label or placeholder: the topmost, once it is there. */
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
    await letGoOn();
  };

  type = async (field: string, text: string) => {
    await this.until(
      () => this.find(field),
      () => field,
    );
    const { tag } = this.find(field) as View;
    this.obey(tag, 'focus');
    this.screen.fire(tag, 'topChange', { text, eventCount: 1 });
    await letGoOn();
  };

  /** What the topmost embedded page tells the app. Its scripts don't run here. */
  pageSays = async (message: object) => {
    const { messagingModuleName, newSource } = (await this.page()).props as unknown as WebViewProps;
    const nativeEvent = { data: JSON.stringify(message), url: newSource.uri };
    this.call('RNCWebViewMessagingModule', 'onMessage', { messagingModuleName, nativeEvent });
  };

  /** Follows a link of the topmost embedded page. Android doesn't wait for an app that is busy. */
  pageLeadsTo = async (url: string, { isBusy = false } = {}) => {
    const { tag, props } = await this.page();
    const { messagingModuleName } = props as unknown as WebViewProps;
    this.wanted = url;
    const nativeEvent = { url, lockIdentifier: tag };
    if (isBusy) this.loadWanted(true, tag);
    this.call('RNCWebViewMessagingModule', 'onShouldStartLoadWithRequest', { messagingModuleName, nativeEvent });
    await letGoOn();
  };

  /** The app has decided on it. The web view itself knows nothing but the web. */
  loadWanted = (isLet: boolean, tag: number) => {
    if (!isLet) return;
    this.trail.push(this.wanted ?? '');
    this.loadPage(tag, { uri: this.wanted });
  };

  /** The topmost embedded page opens a new window, which comes in its place unless the app takes care of it. */
  pageOpens = async (url: string) => {
    const { tag, props } = await this.page();
    if (props.setSupportMultipleWindows === false) return this.pageLeadsTo(url);
    this.screen.fire(tag, 'topOpenWindow', { targetUrl: url });
  };

  /** The phone takes the memory of embedded pages for something else. */
  endPages = async () => this.screen.fire((await this.page()).tag, 'topRenderProcessGone', { didCrash: false });

  private page = async () => {
    const isPage = ({ name }: View) => name === 'RNCWebView';
    await this.until(
      () => this.screen.shown(true).some(isPage),
      () => 'an embedded page',
    );
    return this.screen.shown(true).findLast(isPage) as View;
  };

  /** All that a player reads or hears, and the addresses of embedded pages. */
  texts = () =>
    this.screen.shown().flatMap((view) => {
      if (view.name === 'RCTText') return textOf(view);
      if (view.name === 'RNCWebView') return (view.props as unknown as WebViewProps).newSource.uri ?? [];
      return (view.props.accessibilityLabel as string) ?? [];
    });

  /** Tells the app of an event. */
  emit = (event: string, value: unknown) => this.call('RCTDeviceEventEmitter', 'emit', event, value);

  /** Calls the script, with records of its own realm. */
  private call = (module: string, method: string, ...values: unknown[]) => {
    const own = this.realm.JSON.parse(JSON.stringify(values));
    this.guarded(() =>
      this.callable
        .get(module)?.()
        [method]?.(...own),
    )();
  };

  /** A native module that takes every call. */
  takingAll = (own: object, name?: string) => {
    const methods: Record<PropertyKey, unknown> = {};
    return new Proxy(own as Record<PropertyKey, unknown>, {
      get: (module, key) => {
        const value = module[key];
        if (typeof key !== 'string' || ['then', 'toJSON', '$$typeof', '__esModule'].includes(key)) return value;
        if (value !== undefined && (typeof value !== 'function' || !name)) return value;
        methods[key] ??= (...args: unknown[]) => {
          if (name) for (const fault of refusedCall(name, key, args)) this.report(fault);
          if (typeof value === 'function') return value(...args);
          return key === 'getConstants' ? {} : Promise.resolve();
        };
        return methods[key];
      },
    });
  };

  private until = async (isDone: () => unknown, describe: () => string) => {
    for (const end = Date.now() + 20_000 * load(); !isDone(); await wait(50)) {
      if (Date.now() > end)
        throw new Error([`Waited in vain for ${describe()}`, ...this.screen.unseen(), ...this.faults].join('\n'));
    }
  };

  private find = (name: string) =>
    this.screen.shown().findLast((view) => {
      const { accessibilityLabel, placeholder } = view.props;
      return [accessibilityLabel, placeholder, view.name === 'RCTText' && textOf(view)].includes(name);
    });

  /** An error ends no more than the task in which it happens. */
  private guarded = <Args extends unknown[]>(task: (...args: Args) => void) => {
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

  soon = (task: () => void, ms = 0) => {
    setTimeout(this.guarded(task), ms);
  };

  /** Pictures and pages come from the network. */
  private showContent = ({ tag, name, props }: View) => {
    if (/ExpoImage/.test(name))
      this.soon(() => this.screen.fire(tag, 'topLoad', { source: { width: 300, height: 200 } }), 20);
    if (name === 'RNCWebView') this.loadPage(tag, (props as unknown as WebViewProps).newSource);
  };

  private loadPage = async (tag: number, { uri }: WebViewProps['newSource']) => {
    const page = { url: uri, loading: false, title: '', canGoBack: this.trail.length > 0, canGoForward: false };
    const answer = uri && (await this.network.request(uri, {}).catch(() => undefined));
    this.soon(() => {
      if (!uri || answer) this.screen.fire(tag, 'topLoadingFinish', page);
      else this.screen.fire(tag, 'topLoadingError', { ...page, code: -2, description: 'net::ERR_FAILED' });
    });
  };

  private obey = (tag: number, command: string, [script]: unknown[] = []) => {
    // Of a page's scripts only those run here that lead it on.
    const [, next] = /^location\.href = (".*?");/.exec(String(script)) ?? [];
    if (next) this.pageLeadsTo(JSON.parse(next));
    if (command === 'goBack') {
      this.trail.pop();
      this.loadPage(tag, { uri: this.trail.at(-1) });
    }
    if (command === 'focus' && this.focused !== tag) {
      this.focused = tag;
      this.soon(() => this.screen.fire(tag, 'topFocus'));
    }
    if (command === 'blur' && this.focused === tag) {
      this.focused = undefined;
      this.soon(() => this.screen.fire(tag, 'topBlur'));
    }
  };
}
