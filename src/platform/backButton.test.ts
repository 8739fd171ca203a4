// Checks that showPages stores the pages in the history entry, and falls back to the bare paths if
// their state can't be stored.
it('keeps the paths for a reload, even if the browser rejects the state of a location', () => {
  const browser = {
    state: null as unknown,
    // Cloning throws for functions, as in a real browser, so `onClose` below triggers the
    // fallback.
    replaceState(state: unknown) {
      this.state = structuredClone(state);
    },
  };
  const location = new URL('https://casino.example/');
  Object.assign(globalThis, { history: browser, location });
  jest.spyOn(console, 'error').mockImplementation();
  // Required only now, since the module reads `history` while it loads.
  const { showPages } = require('./backButton.web') as typeof import('./backButton.web');

  const pages = [{ path: '/' }, { path: '/login?phone=1', state: { nextPathName: '/shop' } }];
  showPages(pages);
  expect(browser.state).toMatchObject({ pages });
  showPages([{ path: '/' }, { path: '/casino', state: { onClose: () => {} } }]);
  expect(browser.state).toMatchObject({ pages: [{ path: '/' }, { path: '/casino' }] });
});
