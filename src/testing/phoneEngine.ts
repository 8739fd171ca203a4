const intl = ['getCanonicalLocales', 'Collator', 'DateTimeFormat', 'NumberFormat'];

/** Removes the JavaScript features that the phone's engine lacks, so that using them fails in tests. */
export function removeMissingFeatures(realm: typeof globalThis) {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf(new realm.Array().values()));
  const missing: [object, PropertyKey[]][] = [
    [iterator, Reflect.ownKeys(iterator).filter((key) => key !== Symbol.iterator)],
    [realm.Array, ['fromAsync']],
    [realm.Array.prototype, ['toSorted', 'toReversed', 'toSpliced', 'with']],
    [realm.Object, ['groupBy']],
    [realm.Map, ['groupBy']],
    [realm.Promise, ['withResolvers', 'try']],
    [realm.Intl, Object.getOwnPropertyNames(realm.Intl).filter((name) => !intl.includes(name))],
  ];
  for (const [owner, names] of missing) for (const name of names) Reflect.deleteProperty(owner, name);
}
