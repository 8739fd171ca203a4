import { Linking } from 'react-native';
import { openUrl } from './openUrl';

const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);

it.each(['https://velmora.example/terms', 'mailto:help@velmora.example', 'tel:+3725550100'])(
  'opens %s',
  async (url) => {
    await openUrl(url);
    expect(open).toHaveBeenCalledWith(url);
  },
);

it.each(['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///data/app', '/terms'])('rejects %s', async (url) => {
  open.mockClear();
  await expect(openUrl(url)).rejects.toThrow();
  expect(open).not.toHaveBeenCalled();
});
