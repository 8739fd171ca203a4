import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { act, render, waitFor } from '@testing-library/react-native';
import { md, pki, util } from 'node-forge';
import { getApiUrl, setApiUrl } from '@/core/global/apiUrl';
import { settings } from '@/core/settings';
import { showBlockingAlert } from '@/platform/alert';
import { endApp } from '@/platform/endApp';
import { hideNativeSplash } from '@/platform/nativeSplash';
import { waitForNetworkState } from '@/platform/reachability';
import { PreApp } from './PreApp';

const mockLoaded: string[] = [];

jest.mock('@/platform/alert', () => ({ showBlockingAlert: jest.fn() }));
jest.mock('@/platform/endApp', () => ({ endApp: jest.fn() }));
jest.mock('@/platform/nativeSplash', () => ({ hideNativeSplash: jest.fn() }));
jest.mock('@/platform/reachability', () => ({
  noteFailure() {},
  noteResponse() {},
  setPingServer: jest.fn(),
  waitForNetworkState: jest.fn(),
}));
jest.mock('@/shell/splash/OfflineBeforeStart', () => ({ OfflineBeforeStart: () => 'Offline' }));
jest.mock('./store', () => {
  mockLoaded.push(`store of ${jest.requireActual('@/core/global/apiUrl').getApiUrl()}`);
  return { __esModule: true, default: { getState: () => ({}), subscribe: () => () => {}, dispatch: jest.fn() } };
});
jest.mock('./App', () => {
  mockLoaded.push('app');
  return { __esModule: true, default: () => 'The app' };
});

const keys = pki.rsa.generateKeyPair(512);
const certificate = pki.createCertificate();
certificate.publicKey = keys.publicKey;
certificate.sign(keys.privateKey);

const signed = (text: string) => util.encode64(keys.privateKey.sign(md.sha1.create().update(text)));

/** Response texts of the mirrors /1 to /5. Undefined means that there is none. */
type Mirror = (time: string) => { type?: string; x?: string } | undefined;
let mirrors: Mirror[] = [];
const probes: string[] = [];

const server = createServer((request, response) => {
  const [, mirror, time] = /^\/(\d)\/signature\/\?x=(\d+)$/.exec(request.url ?? '') ?? [];
  probes.push(mirror ?? '');
  const answer = mirrors[Number(mirror) - 1]?.(time ?? '');
  if (!answer) return response.destroy();
  response.setHeader('Content-Type', answer.type ?? 'application/json; charset=utf-8');
  response.end(JSON.stringify({ x: answer.x }));
});

const ours: Mirror = (time) => ({ x: signed(time) });
const silent: Mirror = () => undefined;

beforeAll(async () => {
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  settings.mirrors = ['1', '2', '3', '4', '5'].map((path) => `${address}/${path}`);
  // Environment variables lose their line breaks.
  settings.mirrorCertificate = pki.certificateToPem(certificate).replace(/\r\n/g, '    ');
});

afterAll(() => {
  server.close();
});

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  probes.length = 0;
  setApiUrl('');
});

it('shows an alert and loads nothing if no mirror has a valid signature', async () => {
  mirrors = [silent, () => ({ x: '' }), () => ({}), () => ({ x: '%' }), () => ({ x: signed('1') })];
  jest.mocked(waitForNetworkState).mockResolvedValue(true);

  const screen = render(<PreApp />);
  await waitFor(() => expect(showBlockingAlert).toHaveBeenCalled());

  expect(showBlockingAlert).toHaveBeenCalledWith({
    title: 'Hello There!',
    message: 'We are so sorry but we do not allow visitors from your country.',
    button: 'Close',
    onPress: endApp,
  });
  expect(hideNativeSplash).toHaveBeenCalled();
  expect(screen.toJSON()).toBeNull();
  expect(mockLoaded).toEqual([]);
});

it('waits for the network, then chooses the first mirror with a valid signature', async () => {
  let networkReturns = (_: boolean) => {};
  const network = new Promise<boolean>((resolve) => {
    networkReturns = resolve;
  });
  jest.mocked(waitForNetworkState).mockResolvedValueOnce(false).mockReturnValueOnce(network);
  mirrors = [];

  const screen = render(<PreApp />);
  await waitFor(() => expect(screen.toJSON()).toBe('Offline'));
  expect(showBlockingAlert).not.toHaveBeenCalled();

  probes.length = 0;
  mirrors = [silent, silent, silent, (time) => ({ type: 'text/plain', x: signed(time) }), ours];
  await act(async () => networkReturns(true));
  await waitFor(() => expect(screen.toJSON()).toBe('The app'));

  expect(probes).toEqual(['1', '2', '3', '4', '5']);
  expect(getApiUrl()).toBe(settings.mirrors[4]);
  expect(mockLoaded).toEqual([`store of ${settings.mirrors[4]}`, 'app']);
});

it('requests no further mirrors after the first valid one', async () => {
  mirrors = [ours, ours];
  const screen = render(<PreApp />);
  await waitFor(() => expect(screen.toJSON()).toBe('The app'));
  expect(probes).toEqual(['1']);
});
