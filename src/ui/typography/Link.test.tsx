/*
 * Renders links and presses them to check their navigation, and checks the text size limit on an
 * unpressed one. The tests share one `history` and depend on their order: the second expects the
 * '/sports' that the first leaves behind.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { history } from '@/core/routing/history';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { Link } from '.';
import { LimitTextScale } from './LimitTextScale';

const label = 'Read on';

test('an in-app link calls onPress before it navigates', () => {
  history.push('/casino');
  // Filled during the press, so '/casino' shows that `go` hasn't run yet.
  const placeAtPress: string[] = [];
  renderWithProviders(
    <Link to="/sports" onPress={() => placeAtPress.push(history.location.pathname)}>
      {label}
    </Link>,
  );
  fireEvent.press(screen.getByRole('link'));
  expect(placeAtPress).toEqual(['/casino']);
  expect(history.location.pathname).toBe('/sports');
});

test('an external link doesn’t navigate in the app', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  renderWithProviders(
    <Link to="https://example.org/rules" isExternal>
      {label}
    </Link>,
  );
  fireEvent.press(screen.getByRole('link'));
  expect(openURL).toHaveBeenCalledWith('https://example.org/rules');
  expect(history.location.pathname).toBe('/sports');
});

// `Link` always passes `onPress`, so `Typography` renders a `PressableLine` here, which must hand
// the limit to its inner `Text`.
test('limits the size of pressable text, too', () => {
  renderWithProviders(
    <LimitTextScale>
      <Link>{label}</Link>
    </LimitTextScale>,
  );
  expect(screen.getByText(label)).toHaveProp('maxFontSizeMultiplier', 1.3);
});
