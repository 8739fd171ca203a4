import * as Updates from 'expo-updates';
import { checkForUpdate } from './scriptUpdate';

const mockBuiltIn = { manifest: '' };
jest.mock('expo', () => ({ requireOptionalNativeModule: () => mockBuiltIn }));
jest.mock('expo-updates', () => ({
  addUpdatesStateChangeListener: jest.fn(),
  checkForUpdateAsync: jest.fn(),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
  runtimeVersion: '1.0.0',
  setExtraParamAsync: jest.fn(),
}));

const updates = jest.mocked(Updates);
const setDeploymentKey = (CodePushDeploymentKey: string) => {
  mockBuiltIn.manifest = JSON.stringify({ extra: { CodePushDeploymentKey } });
};

const offer = (file: object, runtimeVersion = '1.0.0') =>
  updates.checkForUpdateAsync.mockResolvedValue({
    isAvailable: true,
    manifest: {
      runtimeVersion,
      launchAsset: file,
      assets: [],
      metadata: { description: 'Faster tables', packageSize: '2000' },
    },
  } as never);

beforeEach(() => {
  jest.clearAllMocks();
  setDeploymentKey('production');
});

it.each(['', 'CodePushDeploymentKey'])('doesn’t check for updates with the deployment key "%s"', async (key) => {
  setDeploymentKey(key);
  expect(await checkForUpdate()).toBeUndefined();
  expect(updates.checkForUpdateAsync).not.toHaveBeenCalled();
});

it('rejects files without a hash', async () => {
  offer({ url: 'https://updates.example/app.js' });
  expect(await checkForUpdate()).toBeUndefined();
});

it('doesn’t offer scripts for another version of the app', async () => {
  offer({ url: 'https://updates.example/app.js', hash: 'hash' }, '1.1.0');
  expect(await checkForUpdate()).toBeUndefined();
});

it('reports the download progress and installs the update', async () => {
  offer({ url: 'https://updates.example/app.js', hash: 'hash' });
  updates.fetchUpdateAsync.mockResolvedValue({ isNew: true } as never);
  const remove = jest.fn();
  updates.addUpdatesStateChangeListener.mockImplementation((listener) => {
    listener({ context: { isDownloading: true, downloadProgress: 0.5 } } as never);
    return { remove };
  });

  const update = await checkForUpdate();
  expect(update).toMatchObject({ description: 'Faster tables', packageSize: 2000 });
  expect(updates.setExtraParamAsync).toHaveBeenCalledWith('deployment-key', 'production');

  const onProgress = jest.fn();
  const download = await update?.download(onProgress);
  expect(onProgress).toHaveBeenCalledWith(1000);
  expect(remove).toHaveBeenCalled();
  await download?.install();
  expect(updates.reloadAsync).toHaveBeenCalled();

  // The server has withdrawn the update.
  updates.fetchUpdateAsync.mockResolvedValue({ isNew: false } as never);
  await expect(update?.download(onProgress)).rejects.toThrow('no longer available');
});
