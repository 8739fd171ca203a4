/*
 * Tests the installation of game packages on a simulated phone. The platform modules are replaced
 * by mocks that share `mockPhone`, which holds the disk, the app store's packages and a count of
 * file operations. `start` launches the app with the real reducers and saga, and its `open` stores
 * a game's data, which makes the saga install the game. The disk outlives `start`, so calling it
 * again acts as a restart; `beforeEach` resets everything.
 */
import { Platform } from 'react-native';
import type { GameData } from '@/_services/games/play';
import { removeGameData, setGameDataByGameSlug } from '@/_services/games/play';
import { startSlices } from '@/testing/startSlices';
import { gameReducers } from '../reducer';
import { getStaticServer } from './actions';
import { gameNative } from './reducer';
import { gameNativeSaga } from './sagas';

/**
 * Jest moves the `jest.mock` calls above the imports and lets their factories use outer variables
 * only if the name begins with `mock`. The factories touch it only inside functions, because it
 * may not be initialised when they run.
 */
const mockPhone = {
  /** Contents of files by path. An archive contains its files as JSON. */
  disk: {} as Record<string, string>,
  /** Packages in the app store, by tag. */
  store: {} as Record<string, object>,
  downloads: [] as string[],
  servers: [] as object[],
  /** The phone is switched off before the file operation of this number. */
  offAt: Number.POSITIVE_INFINITY,
  /** Number of file operations. */
  steps: 0,
  // With `offAt` 3, operations 1 and 2 succeed, and the third and all later ones throw until the
  // phone is "switched on" again. The mocks call this before they change the disk, so a failed
  // operation has no effect.
  step() {
    mockPhone.steps += 1;
    if (mockPhone.steps >= mockPhone.offAt) throw new Error('The phone is off');
  },
  // The slash keeps a folder from matching others whose names merely begin the same.
  below: (folder: string) => Object.keys(mockPhone.disk).filter((path) => path.startsWith(`${folder}/`)),
};

jest.mock('@/platform/files', () => ({
  files: {
    documents: 'file:///documents/',
    bundle: 'file:///app/',
    // Folders exist only through the files in them, so an empty folder counts as missing.
    exists: (path: string) => path in mockPhone.disk || mockPhone.below(path).length > 0,
    read: async (path: string) => mockPhone.disk[path],
    write(path: string, text: string) {
      mockPhone.step();
      mockPhone.disk[path] = text;
    },
    async copy(from: string, to: string) {
      mockPhone.step();
      mockPhone.disk[to] = String(mockPhone.disk[from]);
    },
    // Counts as an operation but stores nothing, since the disk knows only files.
    makeFolder: () => mockPhone.step(),
    // One step per file: an interruption can leave a folder half deleted.
    removeFolder(path: string) {
      for (const file of mockPhone.below(path)) {
        mockPhone.step();
        delete mockPhone.disk[file];
      }
    },
    // A single step for the whole folder: a move happens completely or not at all. The
    // installation relies on this when it moves the finished game last.
    async moveFolder(from: string, to: string) {
      await null;
      mockPhone.step();
      for (const file of mockPhone.below(from)) {
        mockPhone.disk[to + file.slice(from.length)] = String(mockPhone.disk[file]);
        delete mockPhone.disk[file];
      }
    },
  },
}));
jest.mock('@/platform/archive', () => ({
  archive: {
    // One step per file, so an interruption leaves a partly unpacked folder.
    async unpack(file: string, folder: string) {
      for (const [name, text] of Object.entries(JSON.parse(String(mockPhone.disk[file])))) {
        mockPhone.step();
        mockPhone.disk[`${folder}/${name}`] = String(text);
      }
    },
  },
}));
jest.mock('@/platform/onDemand', () => ({
  onDemand: {
    // The download is noted before the package is looked up, so failed attempts are listed too.
    async getAsset(tag: string, fileName: string) {
      mockPhone.step();
      mockPhone.downloads.push(`${tag} ${fileName}`);
      if (!mockPhone.store[tag]) throw new Error('No network');
      mockPhone.disk[`file:///store/${fileName}`] = JSON.stringify(mockPhone.store[tag]);
      return `file:///store/${fileName}`;
    },
    onProgress: () => () => {},
  },
}));
jest.mock('@/platform/gameServer', () => ({
  startGameServer: async (options: object) => {
    mockPhone.servers.push(options);
    return { isRunning: () => true, stop: async () => {} };
  },
}));

const games = 'file:///documents/games';
/**
 * The saga gives no signal when it is done. Each turn lets the waiting promise callbacks run, and
 * 30 turns are meant to outlast the longest chain of file operations.
 */
const flushPromises = async () => {
  for (let turn = 0; turn < 30; turn++) await new Promise(setImmediate);
};

/** Restarts the app. Files are kept. */
async function start() {
  const app = startSlices({ game: gameReducers, gameNative }, [gameNativeSaga]);
  await flushPromises();
  const open = async (provider: string, gid: string) => {
    app.dispatch(setGameDataByGameSlug(gid, { gid, operator: provider } as GameData));
    await flushPromises();
    // Loading has to end even if the installation failed.
    expect(app.state().gameNative.isLoad).toBe(false);
    app.dispatch(removeGameData());
  };
  return { ...app, open };
}

const read = (path: string) => mockPhone.disk[`${games}/${path}`];
const listOf = (provider: string) => JSON.parse(String(read(`${provider}/${provider}.meta.json`))).games;

beforeAll(() => {
  Platform.OS = 'ios';
  console.error = () => {};
});
beforeEach(() => {
  // Changes the object in place, because the mocks hold on to it.
  Object.assign(mockPhone, { downloads: [], servers: [], offAt: Number.POSITIVE_INFINITY, steps: 0 });
  mockPhone.disk = { 'file:///app/pgp-launcher.zip': '{"launcher.html":"launch"}' };
  mockPhone.store = {
    'eg_nt.meta': { games: {} },
    'pn.meta': { games: { fruit_pn: { version: 1 } } },
    'eg_rt.meta': { games: { luck_rt_mobile: { version: 1 } } },
    'pgp.meta': { games: { wolf: { version: 1, bundleName: 'vs25wolf' } } },
    'pgp.wolf': { 'index.html': 'wolf 1' },
    'pgp.wolf_language-en': { 'words.json': 'howl' },
    'pn.fruit_pn': { 'fruit/index.html': 'fruit 1' },
    'eg_rt.luck_rt_mobile': { 'index.html': 'luck 1' },
    'eg_rt.luck_rt_mobile.en': { 'words.json': 'clover' },
  };
});

// The folder names follow `getFolderName`: "wolf" uses its bundle name, "fruit_pn" becomes
// "fruit", and "luck_rt_mobile" becomes "games.luck" with its language pack beside it.
it.each([
  ['pgp', 'wolf', { 'vs25wolf/index.html': 'wolf 1', 'vs25wolf/vs25wolf_language-en/words.json': 'howl' }],
  ['pn', 'fruit_pn', { 'fruit/index.html': 'fruit 1' }],
  ['eg_rt', 'luck_rt_mobile', { 'games.luck/index.html': 'luck 1', 'games.luck.en/words.json': 'clover' }],
])('installs a game of %s in the folder that its launcher uses, only once', async (provider, gid, expected) => {
  const { open } = await start();
  await open(provider, gid);
  for (const [path, text] of Object.entries(expected)) expect(read(`${provider}/${path}`)).toBe(text);

  // Forgets the first installation's downloads, so that the list shows only what opening the game
  // again fetches.
  mockPhone.downloads = [];
  await open(provider, gid);
  expect(mockPhone.downloads).toEqual([]);
});

// Version 1 tests a new installation, version 2 an update of an installed version 1. The phone
// goes off one operation later in each round, until a run ends before reaching `offAt`: if a run
// takes 20 operations, round 21 is the last.
it('recovers from an interruption at every step of an installation or update', async () => {
  const first = { ...mockPhone.disk };
  for (const version of [1, 2]) {
    let isWhole = false;
    for (let offAt = 1; !isWhole; offAt++) {
      mockPhone.disk = { ...first };
      if (version === 2) await (await start()).open('pgp', 'wolf');
      mockPhone.store['pgp.meta'] = { games: { wolf: { version, bundleName: 'vs25wolf' } } };
      // The second file reveals a package that was unpacked only in part.
      mockPhone.store['pgp.wolf'] = { 'index.html': `wolf ${version}`, 'last.js': 'end' };

      // Reset only now, so that the preparing installation of version 1 isn't counted or
      // interrupted.
      Object.assign(mockPhone, { steps: 0, offAt });
      await (await start()).open('pgp', 'wolf');
      isWhole = mockPhone.steps < offAt;
      // A partial game is never installed.
      expect([undefined, 'howl']).toContain(read('pgp/vs25wolf/vs25wolf_language-en/words.json'));

      // With the phone on again, a plain restart must complete the game, without any cleaning up
      // by hand.
      mockPhone.offAt = Number.POSITIVE_INFINITY;
      await (await start()).open('pgp', 'wolf');
      expect([read('pgp/vs25wolf/index.html'), read('pgp/vs25wolf/last.js')]).toEqual([`wolf ${version}`, 'end']);
      // Puts version 1 back in the store for the preparation of the next round.
      mockPhone.store['pgp.meta'] = { games: { wolf: { version: 1, bundleName: 'vs25wolf' } } };
      mockPhone.store['pgp.wolf'] = { 'index.html': 'wolf 1' };
    }
  }
});

it('installs games that are added later, and restores an unreadable list', async () => {
  await (await start()).open('pgp', 'wolf');
  mockPhone.store['pgp.meta'] = {
    games: { wolf: { version: 1, bundleName: 'vs25wolf' }, owl: { version: 1, bundleName: 'vs20owl' } },
  };
  mockPhone.store['pgp.owl'] = { 'index.html': 'owl' };
  // May be empty but has to exist, or else its download would fail and with it the installation.
  mockPhone.store['pgp.owl_language-en'] = {};
  await (await start()).open('pgp', 'owl');
  expect(read('pgp/vs20owl/index.html')).toBe('owl');
  expect(listOf('pgp')).toHaveProperty('owl.bundleName', 'vs20owl');

  // Cut off in the middle, as after an interrupted write. The restart alone has to rebuild the
  // list; no game is opened.
  mockPhone.disk[`${games}/pgp/pgp.meta.json`] = '{"games":{"wo';
  await start();
  expect(Object.keys(listOf('pgp'))).toEqual(['wolf', 'owl']);
});

it('shows a notice if a game cannot be installed, and rejects folder names that are paths', async () => {
  // The bundle name of "wolf" is a path, which `checkFileName` rejects. The name of "gone" is
  // valid, but the store has no package for it.
  mockPhone.store['pgp.meta'] = {
    games: { wolf: { version: 1, bundleName: '../../pn' }, gone: { bundleName: 'gone' } },
  };
  const { open, takeNotices } = await start();
  for (const gid of ['wolf', 'gone']) {
    await open('pgp', gid);
    expect(takeNotices()).toEqual(['gameNotPlayable']);
  }
  // The list of another provider must be untouched by these failures.
  expect(read('pn/pn.meta.json')).toBeDefined();
});

it('starts the local server only once', async () => {
  const { dispatch } = await start();
  for (let time = 0; time < 2; time++) {
    dispatch(getStaticServer());
    await flushPromises();
  }
  // The served folder holds only installed games; unpacking happens outside it.
  expect(mockPhone.servers).toEqual([{ port: 1234, folder: games }]);
});
