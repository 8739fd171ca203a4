import { Alert, Linking } from 'react-native';
import { openLink } from './openLink';

const open = jest.spyOn(Linking, 'openURL');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const opened = () => open.mock.calls.map(([address]) => address);

/** Simulates an installed app that handles URLs with this prefix. */
const install = (beginning: string) =>
  open.mockImplementation(async (address) => {
    if (!address.startsWith(beginning)) throw new Error('No app');
  });

beforeEach(() => jest.clearAllMocks());

const intent = (settings: string) => `intent://pay?id=7#Intent;${settings};package=com.bank;end`;
const shop = 'https://bank.example/app?from=casino';
const fallback = `S.browser_fallback_url=${encodeURIComponent(shop)}`;

it.each([
  ['bankid:///?autostarttoken=7', 'bankid:///?autostarttoken=7'],
  ['mailto:help@velmora.example', 'mailto:help@velmora.example'],
  ['https://bank.example/', 'https://bank.example/'],
  [intent('scheme=bank'), 'bank://pay?id=7'],
])('opens %s', async (link, address) => {
  install(address);
  await openLink(link);
  expect(opened()).toEqual([address]);
  expect(alert).not.toHaveBeenCalled();
});

it('opens the fallback page if the app is not installed', async () => {
  install('https:');
  await openLink(intent(`scheme=bank;${fallback}`));
  expect(opened()).toEqual(['bank://pay?id=7', shop]);
  expect(alert).not.toHaveBeenCalled();
});

it.each(['bank://pay', intent('scheme=bank'), intent('scheme=bank;S.browser_fallback_url=file%3A%2F%2F%2Fdata')])(
  'shows a notice if no app can open %s',
  async (link) => {
    install('https:');
    await openLink(link);
    expect(opened()).toHaveLength(1);
    expect(alert).toHaveBeenCalledTimes(1);
  },
);

it.each([
  'javascript:alert(1)',
  'data:text/html,x',
  'FILE:///data/app',
  'content://contacts/1',
  intent('scheme=content'),
  'intent:file:///data/app#Intent;end',
])('opens nothing for %s', async (link) => {
  install('');
  await openLink(link);
  expect(opened()).toEqual([]);
  expect(alert).not.toHaveBeenCalled();
});
