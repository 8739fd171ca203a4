/*
 * Checks that `ChatNotifications` renders a very long list in portions, starting from its end.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import { act, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { ChatNotifications } from './screens/ChatNotifications';

it('renders the end of a long list first, and more when the player scrolls towards its start', () => {
  // Must come before the render, so that the next portion waits until the test advances the clock.
  jest.useFakeTimers();
  const notifications = Array.from({ length: 10_000 }, (_, index) => ({
    _id: `${index}`,
    text: { en: `Notice ${index}` },
    button_text: {},
    viewed: true,
    created: `${1_000_000 + index}`,
  }));
  // The reducer returns this same object for every action, so it needs only the parts of the state
  // that the component reads.
  const state = { user: { user: { _id: 'emma' }, notifications: { notifications } }, initData: { language: 'en' } };
  renderWithProviders(
    <Provider store={configureStore({ reducer: () => state, middleware: () => new Tuple() })}>
      <ChatNotifications />
    </Provider>,
  );
  expect(screen.getAllByText(/^Notice/)).toHaveLength(20);
  screen.getByText('Notice 9999');
  // Tests have no layout, so the whole list counts as visible.
  act(() => jest.advanceTimersByTime(1000));
  // The second portion joins the first instead of replacing it: 20 + 20 = 40.
  expect(screen.getAllByText(/^Notice/)).toHaveLength(40);
  jest.useRealTimers();
});
