import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { history } from '@/core/routing/history';
import { draw } from '@/testing/draw';
import { Link } from '.';
import { FixedRoom } from './FixedRoom';

const label = 'Read on';

test('a link closes what holds it, then goes to its place in the app', () => {
  history.push('/casino');
  const placeAtPress: string[] = [];
  draw(
    <Link to="/sports" onPress={() => placeAtPress.push(history.location.pathname)}>
      {label}
    </Link>,
  );
  fireEvent.press(screen.getByRole('link'));
  expect(placeAtPress).toEqual(['/casino']);
  expect(history.location.pathname).toBe('/sports');
});

test('an outside link leaves the app where it is', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  draw(
    <Link to="https://example.org/rules" isExternal>
      {label}
    </Link>,
  );
  fireEvent.press(screen.getByRole('link'));
  expect(openURL).toHaveBeenCalledWith('https://example.org/rules');
  expect(history.location.pathname).toBe('/sports');
});

test('a text that can be pressed grows no further than its place allows', () => {
  draw(
    <FixedRoom>
      <Link>{label}</Link>
    </FixedRoom>,
  );
  expect(screen.getByText(label)).toHaveProp('maxFontSizeMultiplier', 1.3);
});
