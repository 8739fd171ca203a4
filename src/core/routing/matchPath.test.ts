import { matchPath } from './matchPath';

it.each([
  ['/hunts', '/hunts/', {}],
  ['/hunts', '/hunts/7', undefined],
  ['/hunts/:id', '/hunts/7', { id: '7' }],
  ['/hunts/:id', '/hunts/7/prizes', undefined],
  ['/hunts/:id/*', '/hunts/7', { id: '7', '*': '' }],
  ['/hunts/:id/*', '/hunts/7/prizes/1', { id: '7', '*': 'prizes/1' }],
  ['/hunts/*', '/huntsman', undefined],
])('%s matches %s with %j', (pattern, path, params) => {
  expect(matchPath(pattern, path)).toEqual(params);
});
