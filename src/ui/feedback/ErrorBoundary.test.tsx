/*
 * Tests that the error screen replaces only what is inside the boundary, and that navigating
 * removes it. `Page` throws for a single path, so `openBrokenPage` can first draw a working page
 * and then move on, which leaves a page to go back to.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { BackHandler, Text } from 'react-native';
import { history } from '@/core/routing/history';
import { useLocation } from '@/core/routing/Router';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ErrorBoundary } from '.';

/**
 * Records the registered listeners, so that a test can call the latest one as the back button
 * would.
 */
const onBackPress = jest.spyOn(BackHandler, 'addEventListener');

function Page() {
  const { pathname } = useLocation();
  if (pathname === '/broken') throw new Error('This page fails to draw');
  return <Text>{`At ${pathname}`}</Text>;
}

function openBrokenPage() {
  // Silences the errors that React logs even when a boundary catches them.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  history.push('/casino');
  renderWithProviders(
    <>
      <Text>Tab bar</Text>
      <ErrorBoundary>
        <Page />
      </ErrorBoundary>
    </>,
  );
  act(() => history.push('/broken'));
  expect(screen.getByText('Oops!')).toBeTruthy();
  expect(screen.getByText('Tab bar')).toBeTruthy();
}

test.each([
  ['"Go Back"', () => fireEvent.press(screen.getByText('Go Back'))],
  ['the back button', () => act(() => void onBackPress.mock.lastCall?.[1]())],
])('%s returns from a page that failed to render to the previous one', (_, goBack) => {
  openBrokenPage();
  goBack();
  expect(screen.getByText('At /casino')).toBeTruthy();
});

test('navigating back in another way also clears the error', () => {
  openBrokenPage();
  act(() => history.push('/sports'));
  expect(screen.getByText('At /sports')).toBeTruthy();
});
