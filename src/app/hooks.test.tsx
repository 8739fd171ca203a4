/*
 * Renders the hooks with a real store that only records actions, while mocks stand in for the
 * platform's events and update service.
 */
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { onAppState } from '@/platform/appState';
import { checkForUpdate, type ScriptUpdate } from '@/platform/scriptUpdate';
import { useMirrorCheck, useUpdateCheck } from './hooks';

jest.mock('@/platform/appState', () => ({ onAppState: jest.fn(() => () => {}) }));
jest.mock('@/platform/scriptUpdate', () => ({ checkForUpdate: jest.fn() }));

const actions: Action[] = [];
const store = configureStore({
  reducer: (state: object = {}, action: Action) => {
    actions.push(action);
    return state;
  },
  // Without middleware, actions go straight to the reducer and nothing reacts to them.
  middleware: () => new Tuple(),
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(() => {
  // Needed before the first test too: creating the store has already sent Redux's own initial
  // action to the reducer.
  actions.length = 0;
});

it('reports the mirrors once, 10 s after the last of several returns to the app', () => {
  jest.useFakeTimers();
  renderHook(useMirrorCheck, { wrapper });
  // The listener that the hook has registered, called by hand below.
  const [change] = jest.mocked(onAppState).mock.lastCall ?? [];
  const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);

  change?.('active');
  pass(4);
  change?.('background');
  change?.('active');
  // Now at 13 s. The first return, at 0 s, would have reported at 10 s, but the second, at 4 s,
  // moved that to 14 s.
  pass(9);
  expect(actions).toEqual([]);
  // Goes far beyond 14 s, so that a second report would show up as well.
  pass(60);
  expect(actions).toEqual([{ type: '@vantor/CHECK_MIRRORS' }]);
  jest.useRealTimers();
});

it('offers an update, and checks for it once, however often it renders', async () => {
  const update = { description: 'Faster tables' };
  jest.mocked(checkForUpdate).mockResolvedValueOnce(update as ScriptUpdate);
  const { rerender } = renderHook(useUpdateCheck, { wrapper });
  await act(async () => rerender({}));

  expect(actions).toEqual([expect.objectContaining({ modal: { id: 'updateAvailableModal', settings: { update } } })]);
  expect(checkForUpdate).toHaveBeenCalledTimes(1);
});

it('shows nothing if there is no update or the service fails', async () => {
  for (const answer of [async () => undefined, () => Promise.reject(new Error('No network'))]) {
    jest.mocked(checkForUpdate).mockImplementationOnce(answer);
    renderHook(useUpdateCheck, { wrapper });
    // Lets the answer arrive first. Otherwise the check below could pass before the hook had
    // reacted.
    await act(async () => {});
  }
  expect(actions).toEqual([]);
});
