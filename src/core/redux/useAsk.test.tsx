/*
 * Feeds the asking hooks a sequence of request statuses through `rerender` and counts the calls of
 * `ask`, so no store or saga is needed.
 */
import { renderHook } from '@testing-library/react-native';
import { ERequestStatus } from './requestStatus';
import { useAsk, useAskAnew } from './useAsk';

const { INIT, PENDING, FULFILLED, REJECTED } = ERequestStatus;

it.each([
  ['once for what nobody has asked for', [INIT, PENDING, FULFILLED], 1],
  ['not for what is there', [FULFILLED], 0],
  ['not again when it fails', [INIT, PENDING, REJECTED, REJECTED], 1],
  ['once more at the visit after a failure', [REJECTED, PENDING, REJECTED], 1],
  ['again after a reset', [INIT, PENDING, FULFILLED, INIT, PENDING], 2],
])('asks %s', (_, [first, ...later], times) => {
  // In the row that fails, `ask` runs once for INIT on mount. The later REJECTED adds no call,
  // since the hook looks for an earlier failure only in its first status.
  const ask = jest.fn();
  const { rerender } = renderHook((status: ERequestStatus) => useAsk(status, ask), { initialProps: first });
  for (const status of later) rerender(status);
  expect(ask).toHaveBeenCalledTimes(times);
});

it('asks anew once what it has asked for is gone', () => {
  const ask = jest.fn();
  const { rerender } = renderHook((status: ERequestStatus) => useAskAnew(status, ask), { initialProps: INIT });
  // The first call comes from the mount and the second from the return to INIT.
  for (const status of [PENDING, FULFILLED, INIT, PENDING]) rerender(status);
  expect(ask).toHaveBeenCalledTimes(2);
});

it('asks anew at every visit, and for another value', () => {
  // As a dispatch does, it returns something.
  const ask = jest.fn(() => ({}));
  const visit = () => renderHook((currency) => useAskAnew(FULFILLED, ask, currency), { initialProps: 'EUR' });
  // Unmounting makes the next call a new visit. Two visits give two calls, the repeated 'EUR'
  // none, and 'USD' the third.
  visit().unmount();
  const { rerender } = visit();
  rerender('EUR');
  rerender('USD');
  expect(ask).toHaveBeenCalledTimes(3);
});
