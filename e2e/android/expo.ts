/*
 * This code stands in for the native half of Expo, so that Expo's JavaScript packages run without
 * a device. `createExpo` builds the global object, whose `modules` proxy creates a module when its
 * name is first read and then keeps it. Modules with meaningful results come from `createModules`,
 * and work on the state of the given phone: its cache, network, keychain and camera. Tests can
 * therefore change or inspect that state while the app is running.
 */
import { EventEmitter } from 'node:events';
import type { RequestInit, Response } from 'undici';
import type { Network } from './network';

interface Phone {
  camera: () => Promise<unknown>;
  /**
   * The keys are file URIs, as returned by `writePicture`.
   */
  cache: Map<string, CachedFile>;
  network: Network;
  keychain: Map<string, string>;
  acceptAllCalls: (own: object) => object;
}

export interface CachedFile {
  size: number;
  modificationTime: number;
}

/**
 * Each call of the returned function ignores its arguments and resolves to the same value.
 */
const resolves = (value?: unknown) => async () => value;

/** Writes a photo into the cache folder of the image picker, like the camera and the gallery do. Returns its URI. */
export function writePicture({ cache }: Pick<Phone, 'cache'>, name: string) {
  const uri = `file:///cache/ImagePicker/${name}`;
  // The size varies with the length of the name: `front.jpeg` has 10 characters and gives
  // 1,000,010 bytes.
  cache.set(uri, { size: 1_000_000 + name.length, modificationTime: Date.now() });
  return uri;
}

/**
 * The file is written when the picker is launched, not when the modules are created.
 * `passport.heic` ends up as `passport.heic.jpeg` in the cache, while `fileName` keeps the
 * original name.
 */
const pickPicture = (phone: Phone, fileName: string) => async () => ({
  canceled: false,
  // The URI is that of a compressed copy. The other fields describe the original photo.
  assets: [{ uri: writePicture(phone, `${fileName}.jpeg`), mimeType: 'image/heic', fileName, fileSize: 9_000_000 }],
});

const granted = resolves({ status: 'granted', granted: true, canAskAgain: true });

/**
 * Base of all simulated modules and shared objects. Each instance has its own emitter, so events
 * of one never reach listeners of another.
 */
class NativeModule {
  private events = new EventEmitter();

  addListener(event: string, listener: () => void) {
    this.events.on(event, listener);
    return { remove: () => this.events.off(event, listener) };
  }

  /**
   * As arrow functions these stay bound to their instance, even when they are called detached from
   * it.
   */
  removeAllListeners = (event: string) => this.events.removeAllListeners(event);
  emit = (event: string, ...values: unknown[]) => this.events.emit(event, ...values);
  release() {}
}

/** Uses getters, since Expo's subclass overrides them. */
class NativeResponse extends NativeModule {
  /**
   * Stays undefined until the request has been answered. The getters read it on each access, so
   * they need no update afterwards.
   */
  result?: Response;

  get status() {
    return this.result?.status;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.result?.url;
  }
  get redirected() {
    return false;
  }
  get _rawHeaders() {
    // Spreading the headers gives pairs of name and value, or an empty list before the answer.
    return [...(this.result?.headers ?? [])];
  }

  text = () => this.result?.text();
}

function networkModule({ network }: Phone) {
  return {
    NativeResponse,
    NativeRequest: class extends NativeModule {
      /**
       * Each request has its own controller, so `cancel` aborts this request alone.
       */
      private control = new AbortController();
      constructor(private response: NativeResponse) {
        super();
      }
      async start(url: string, { method, headers, redirect }: RequestInit, body?: Uint8Array) {
        // The response object was handed to the constructor and is filled in here. If the network
        // rejects, `start` rejects too and `result` stays unset.
        this.response.result = await network.request(url, {
          ...{ method, headers: Object.fromEntries(headers as [string, string][]), signal: this.control.signal },
          ...{ body: body && Buffer.from(body), redirect: redirect === 'follow' ? 'follow' : 'manual' },
        });
      }
      cancel = () => this.control.abort();
    },
  };
}

class VideoPlayer extends NativeModule {
  play() {}
  pause() {}
}

/** The file system, limited to the cache folder of the image picker. */
function fileModule({ cache }: Phone) {
  class Entry extends NativeModule {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  class NativeFile extends Entry {
    get size() {
      // Looked up on each access, so the size becomes undefined as soon as the file is deleted.
      return cache.get(this.uri)?.size;
    }
    get modificationTime() {
      return cache.get(this.uri)?.modificationTime;
    }
    delete() {
      cache.delete(this.uri);
    }
  }
  class NativeFolder extends Entry {
    exists = true;
    listAsRecords() {
      return [...cache.keys()].filter((uri) => uri.startsWith(this.uri)).map((uri) => ({ uri, isDirectory: false }));
    }
  }
  return {
    ...{ documentDirectory: 'file:///data/', cacheDirectory: 'file:///cache/', bundleDirectory: 'asset:///' },
    ...{ FileSystemFile: NativeFile, FileSystemDirectory: NativeFolder },
    // Only the exact URI of a cached file exists here; that of a folder does not.
    info: (uri: string) => ({ exists: cache.has(uri), isDirectory: false }),
  };
}

/** Returns the Expo modules whose results matter to the app. All other modules accept every call and return nothing. */
function createModules(phone: Phone): Record<string, object> {
  const { keychain } = phone;
  return {
    ExponentConstants: {
      manifest: JSON.stringify({ name: 'Velmora', slug: 'velmora', version: '1.0.0' }),
      ...{ executionEnvironment: 'bare', statusBarHeight: 24, systemFonts: [] },
      getWebViewUserAgentAsync: resolves('Mozilla/5.0 (Linux; Android 15; Pixel 8)'),
    },
    ExpoDevice: { brand: 'google', modelName: 'Pixel 8', osName: 'Android', osVersion: '15', isDevice: true },
    ExpoApplication: {
      ...{ applicationId: 'app.velmora', nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
      androidId: 'a1b2c3',
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      // The value comes before the key here, unlike in `keychain.set`.
      setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
      canUseBiometricAuthentication: () => true,
    },
    ExpoUpdates: { isEnabled: false, manifest: null, manifestString: '{}', initialContext: {} },
    ExpoLocalAuthentication: {
      ...{
        hasHardwareAsync: resolves(true),
        isEnrolledAsync: resolves(true),
        authenticateAsync: resolves({ success: true }),
      },
      ...{ getEnrolledLevelAsync: resolves(3), supportedAuthenticationTypesAsync: resolves([1]) },
    },
    ExpoFetchModule: networkModule(phone),
    ExpoVideo: { VideoPlayer },
    FileSystem: fileModule(phone),
    ExpoLocation: { requestForegroundPermissionsAsync: granted, hasServicesEnabledAsync: resolves(false) },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: granted,
      launchImageLibraryAsync: pickPicture(phone, 'passport.heic'),
      // The wrapper reads `phone.camera` at the time of the call. Passing the function itself
      // would fix the first camera, and tests could no longer replace it.
      launchCameraAsync: () => phone.camera(),
    },
  };
}

/** Creates the global `expo` object, through which Expo's packages access their native modules. */
export function createExpo(phone: Phone) {
  const modules = createModules(phone);
  const cached = new Map<string, object>();
  const getModule = (name: string) => {
    // These names must look absent. Without this line they would get a module that accepts
    // everything, like any other unknown name.
    if (['NativeModulesProxy', 'ExpoGo', 'GameODRManager'].includes(name)) return undefined;
    // A name without an entry in `modules` still gets the event methods, since `Object.assign`
    // ignores undefined. Keeping the result matters: listeners added through one access must be
    // reachable through the next.
    const module = cached.get(name) ?? phone.acceptAllCalls(Object.assign(new NativeModule(), modules[name]));
    cached.set(name, module);
    return module;
  };
  return {
    ...{ EventEmitter: NativeModule, NativeModule, SharedObject: NativeModule, SharedRef: NativeModule },
    modules: new Proxy({}, { get: (_, name: string) => getModule(name) }),
    // Every view gets this same configuration, whatever its name.
    getViewConfig: () => ({ validAttributes: { source: true, player: true }, directEventTypes: {} }),
    uuidv4: () => crypto.randomUUID(),
  };
}
