/*
 * Checks that `FiltersUrlManager` turns addresses into a normalised URL and a request object, and
 * that edits keep both in step.
 */
import { FiltersUrlManager } from './FiltersUrlManager';

// Each row has a description, the address, the expected URL and the expected request. The segment
// "-is-5" has no group name and "page" has no values, so both are dropped.
it.each([
  ['nothing', '', '', {}],
  ['groups in any order', 'b-is-2/a-is-1', 'a-is-1/b-is-2/', { a: ['1'], b: ['2'] }],
  ['values in their own order', 'x-is-7-or-3/', 'x-is-7-or-3/', { x: ['7', '3'] }],
  ['repeated values', 'x-is-1-or-1/', 'x-is-1/', { x: ['1'] }],
  ['a blank', 'a b-is-1', 'a-b-is-1/', { 'a-b': ['1'] }],
  ['invalid segments', '-is-5/page/x-is-1', 'x-is-1/', { x: ['1'] }],
  ['one end of a range', 'volatility-is-3/', 'volatility-is-3/', { volatility: ['3', '3'] }],
])('parses %s in a URL', (_, address, url, request) => {
  const manager = new FiltersUrlManager(address);
  expect(manager.getUrl()).toBe(url);
  expect(manager.getDataAsObjectFromMap()).toEqual(request);
});

// Both ways of emptying a group keep its key: `x` is cleared at once, `y` loses its last value.
it('includes a cleared group in requests, but not in the URL', () => {
  const manager = new FiltersUrlManager('x-is-1-or-2/y-is-1');
  manager.removeValuesBySlug('x');
  manager.removeValue('y', '1');
  manager.setValueBySlug('z', '4');
  expect(manager.getUrl()).toBe('z-is-4/');
  expect(manager.getDataAsObjectFromMap()).toEqual({ x: [], y: [], z: ['4'] });
});

it('copies the state, so that changes in the menu do not affect the page', () => {
  const page = new FiltersUrlManager('x-is-1');
  const menu = new FiltersUrlManager();
  menu.setNewStateFromMap(page.getManagerState());
  menu.setValueBySlug('x', '2');
  expect(page.getUrl()).toBe('x-is-1/');
});
