/** Creates a value once per object: `const stateOf = memoize((player: Player) => ({ bets: 0 }))`. */
export function memoize<Key extends object, Value>(create: (key: Key) => Value) {
  const cache = new WeakMap<Key, Value>();
  return (key: Key) => {
    const value = cache.get(key) ?? create(key);
    cache.set(key, value);
    return value;
  };
}
