it('keeps the path for a reload, even if the browser rejects the state of the location', () => {
  const browser = {
    state: null as unknown,
    replaceState(state: unknown) {
      this.state = structuredClone(state);
    },
  };
  const location = new URL('https://casino.example/');
  Object.assign(globalThis, { history: browser, location });
  jest.spyOn(console, 'error').mockImplementation();
  const { showPaths } = require('./backButton.web') as typeof import('./backButton.web');

  showPaths(['/', '/login?phone=1'], { nextPathName: '/shop' });
  expect(browser.state).toMatchObject({ path: '/login?phone=1', state: { nextPathName: '/shop' } });
  showPaths(['/', '/casino'], { onClose: () => {} });
  expect(browser.state).toMatchObject({ previousPaths: ['/'], path: '/casino', state: undefined });
});
