/*
 * Checks that `Redirect` acts on each new history entry, not just once per mount.
 */
import { render, waitFor } from '@testing-library/react-native';
import { history } from './history';
import { Redirect } from './Redirect';
import { AppRouter, useLocation } from './Router';

const Page = () => useLocation().pathname === '/finished' && <Redirect to="/" />;

it('leaves a page again that is reopened before it has unmounted', async () => {
  render(
    <AppRouter>
      <Page />
    </AppRouter>,
  );
  const opened: string[] = [];
  history.listen(({ location: { pathname } }) => {
    opened.push(pathname);
    // A sign-in returns to the last page, even if that page has just redirected.
    if (opened.length === 2) history.push('/finished');
  });
  // The listener pushes "/finished" again while "/" is being announced, so the page may never
  // render without its `Redirect`. Only the new location key tells the two visits apart.
  history.push('/finished');
  await waitFor(() => expect(opened).toEqual(['/finished', '/', '/finished', '/']));
});
