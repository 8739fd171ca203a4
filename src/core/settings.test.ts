jest.mock('@/platform/localServer', () => ({ pageAddress: 'https://second.example' }));

it('tries the address of the page first, and the other mirrors in their order', () => {
  process.env.EXPO_PUBLIC_MIRRORS = 'https://first.example, https://second.example/,https://third.example';
  const { settings } = require('./settings');
  expect(settings.mirrors).toEqual(['https://second.example', 'https://first.example', 'https://third.example']);
});
