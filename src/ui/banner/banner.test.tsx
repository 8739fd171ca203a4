import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { showBlockingAlert } from '@/platform/alert';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { MainBannerActions, parseBackgroundColor, replaceHtmlEntities } from '.';

jest.mock('@/platform/alert', () => ({ showBlockingAlert: jest.fn() }));

it.each([
  ['Spins &amp; more', 'Spins & more'],
  ['100&NBSP;%', '100\u00a0%'],
  ['&amp;nbsp;', '&nbsp;'],
  ['&lt;b&gt;', '&lt;b&gt;'],
])('reads %s as %s', (text, wanted) => expect(replaceHtmlEntities(text)).toBe(wanted));

it('parses the backgrounds of promotions, with the first one as fallback', () => {
  expect(['gradient-13', 'gradient-8', '', undefined].map(parseBackgroundColor)).toEqual([
    'gradient-13',
    'gradient-1',
    'gradient-1',
    'gradient-1',
  ]);
});

it('shows an alert if an external link can’t be opened', async () => {
  const onClick = jest.fn();
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No app for it'));
  renderWithProviders(<MainBannerActions isExternal actionLink="tel:112" actionTitle="Call" onClick={onClick} />);

  fireEvent.press(screen.getByText('Call'));
  await waitFor(() => expect(showBlockingAlert).toHaveBeenCalled());
  expect(jest.mocked(showBlockingAlert).mock.lastCall?.[0].message).toBe("Don't know how to open this URL: tel:112");
  expect(onClick).toHaveBeenCalledTimes(1);
});
