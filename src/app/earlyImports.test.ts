// Loading either module must not pull in the init-data reducer, whose mock throws on import.
jest.mock('@/core/init-data/reducer', () => {
  throw new Error('Its initial state would contain an empty URL');
});

it.each(['./PreApp', '@/shell/splash/OfflineBeforeStart'])(
  '%s does not load the store, which needs the URL of the chosen server',
  (module) => {
    expect(() => require(module)).not.toThrow();
  },
);
