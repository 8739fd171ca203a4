/*
 * Tests the loading of page metadata from the hook through the saga and the reducer back to the
 * hook, with the real router. The server's part is played by the test, which takes the waiting
 * calls and answers them itself.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { RootState } from '@/app/state';
import { history } from '@/core/routing/history';
import { AppRouter } from '@/core/routing/Router';
import { startSlices } from '@/testing/startSlices';
import { useGetSeoData } from './hooks';
import { seoReducer } from './reducer';
import { seoSaga } from './sagas';

const initData = { lang: 'de', langSettings: [{ slug: 'de' }], services: { seo: {} } };

function openPage(user: object | false) {
  // The location must be set before the hook renders, since the first request is made from it. The
  // language and the query are there to show that neither ends up in the requested path.
  history.replace('/de/casino?filter=new');
  const { store, takeCalls } = startSlices(
    { SEO: seoReducer, initData: () => initData as unknown as RootState['initData'], user: () => ({ user }) as never },
    [seoSaga],
  );
  // The hook reads both the store and the location, so it needs both providers.
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <AppRouter>{children}</AppRouter>
    </Provider>
  );
  // `result` is an object whose `current` changes with each render, so the tests read
  // `page.current` again after each step.
  return { page: renderHook(useGetSeoData, { wrapper }).result, takeCalls };
}

it('loads the metadata of each page that a visitor opens', async () => {
  const { page, takeCalls } = openPage(false);
  const [first] = takeCalls();
  expect(first).toMatchObject({ operation: 'getSEOData', request: { url: '/casino', lang: 'de' } });
  await act(async () => first?.answer({ title: 'Casino' }));
  expect(page.current).toEqual({ title: 'Casino' });

  act(() => history.push('/de/sports'));
  // `toMatchObject` also compares the length of an array, so this expects exactly one new request.
  expect(takeCalls()).toMatchObject([{ request: { url: '/sports' } }]);
});

it('loads nothing for a signed-in player', () => {
  const { page, takeCalls } = openPage({ _id: 'p1' });
  expect([takeCalls(), page.current]).toEqual([[], null]);
});
