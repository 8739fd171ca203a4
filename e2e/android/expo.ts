import { EventEmitter } from 'node:events';
import type { RequestInit, Response } from 'undici';
import type { Network } from './network';

interface Phone {
  camera: () => Promise<unknown>;
  cache: Map<string, CachedFile>;
  network: Network;
  keychain: Map<string, string>;
  takingAll: (own: object) => object;
}

export interface CachedFile {
  size: number;
  modificationTime: number;
}

const soon = (value?: unknown) => async () => value;

/** Where the camera writes a photo, and both pickers a copy of what they hand over. */
export function writePicture({ cache }: Pick<Phone, 'cache'>, name: string) {
  const uri = `file:///cache/ImagePicker/${name}`;
  cache.set(uri, { size: 1_000_000 + name.length, modificationTime: Date.now() });
  return uri;
}

const pickPicture = (phone: Phone, fileName: string) => async () => ({
  canceled: false,
  // The file is a compressed copy, all else tells of the photo itself.
  assets: [{ uri: writePicture(phone, `${fileName}.jpeg`), mimeType: 'image/heic', fileName, fileSize: 9_000_000 }],
});

const granted = soon({ status: 'granted', granted: true, canAskAgain: true });

class NativeModule {
  private events = new EventEmitter();

  addListener(event: string, listener: () => void) {
    this.events.on(event, listener);
    return { remove: () => this.events.off(event, listener) };
  }

  removeAllListeners = (event: string) => this.events.removeAllListeners(event);
  emit = (event: string, ...values: unknown[]) => this.events.emit(event, ...values);
  release() {}
}

/** Getters, since Expo's own class overrides them. */
class NativeResponse extends NativeModule {
  answer?: Response;

  get status() {
    return this.answer?.status;
  }
  get statusText() {
    return '';
  }
  get url() {
    return this.answer?.url;
  }
  get redirected() {
    return false;
  }
  get _rawHeaders() {
    return [...(this.answer?.headers ?? [])];
  }

  text = () => this.answer?.text();
}

function networkModule({ network }: Phone) {
  return {
    NativeResponse,
    NativeRequest: class extends NativeModule {
      private control = new AbortController();
      constructor(private response: NativeResponse) {
        super();
      }
      async start(url: string, { method, headers, redirect }: RequestInit, body?: Uint8Array) {
        this.response.answer = await network.request(url, {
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

/** The app's cache, as far as the pickers write there. */
function fileModule({ cache }: Phone) {
  class Place extends NativeModule {
    constructor(readonly uri: string) {
      super();
    }
    validatePath() {}
  }
  class NativeFile extends Place {
    get size() {
      return cache.get(this.uri)?.size;
    }
    get modificationTime() {
      return cache.get(this.uri)?.modificationTime;
    }
    delete() {
      cache.delete(this.uri);
    }
  }
  class NativeFolder extends Place {
    exists = true;
    listAsRecords() {
      return [...cache.keys()].filter((uri) => uri.startsWith(this.uri)).map((uri) => ({ uri, isDirectory: false }));
    }
  }
  return {
    ...{ documentDirectory: 'file:///data/', cacheDirectory: 'file:///cache/', bundleDirectory: 'asset:///' },
    ...{ FileSystemFile: NativeFile, FileSystemDirectory: NativeFolder },
    info: (uri: string) => ({ exists: cache.has(uri), isDirectory: false }),
  };
}

/** What Expo's modules answer where that makes a difference; all others take every call and answer nothing. */
function modulesOf(phone: Phone): Record<string, object> {
  const { keychain } = phone;
  return {
    ExponentConstants: {
      manifest: JSON.stringify({ name: 'Velmora', slug: 'velmora', version: '1.0.0' }),
      ...{ executionEnvironment: 'bare', statusBarHeight: 24, systemFonts: [] },
      getWebViewUserAgentAsync: soon('Mozilla/5.0 (Linux; Android 15; Pixel 8)'),
    },
    ExpoDevice: { brand: 'google', modelName: 'Pixel 8', osName: 'Android', osVersion: '15', isDevice: true },
    ExpoApplication: {
      ...{ applicationId: 'app.velmora', nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
      androidId: 'a1b2c3',
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
      canUseBiometricAuthentication: () => true,
    },
    ExpoUpdates: { isEnabled: false, manifest: null, manifestString: '{}', initialContext: {} },
    ExpoLocalAuthentication: {
      ...{ hasHardwareAsync: soon(true), isEnrolledAsync: soon(true), authenticateAsync: soon({ success: true }) },
      ...{ getEnrolledLevelAsync: soon(3), supportedAuthenticationTypesAsync: soon([1]) },
    },
    ExpoFetchModule: networkModule(phone),
    ExpoVideo: { VideoPlayer },
    FileSystem: fileModule(phone),
    ExpoLocation: { requestForegroundPermissionsAsync: granted, hasServicesEnabledAsync: soon(false) },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: granted,
      launchImageLibraryAsync: pickPicture(phone, 'passport.heic'),
      launchCameraAsync: () => phone.camera(),
    },
  };
}

/** The global object by which Expo's libraries find their native side. */
export function createExpo(phone: Phone) {
  const own = modulesOf(phone);
  const made = new Map<string, object>();
  const moduleOf = (name: string) => {
    if (['NativeModulesProxy', 'ExpoGo', 'GameODRManager'].includes(name)) return undefined;
    const module = made.get(name) ?? phone.takingAll(Object.assign(new NativeModule(), own[name]));
    made.set(name, module);
    return module;
  };
  return {
    ...{ EventEmitter: NativeModule, NativeModule, SharedObject: NativeModule, SharedRef: NativeModule },
    modules: new Proxy({}, { get: (_, name: string) => moduleOf(name) }),
    getViewConfig: () => ({ validAttributes: { source: true, player: true }, directEventTypes: {} }),
    uuidv4: () => crypto.randomUUID(),
  };
}
