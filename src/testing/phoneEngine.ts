const intl = ['getCanonicalLocales', 'Collator', 'DateTimeFormat', 'NumberFormat'];

/** Takes out of a realm of Node.js what the phone's JavaScript engine lacks, so that a slip fails in a test already. */
export function removeWhatPhonesLack(realm: typeof globalThis) {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf(new realm.Array().values()));
  const lacking: [object, PropertyKey[]][] = [
    [iterator, Reflect.ownKeys(iterator).filter((key) => key !== Symbol.iterator)],
    [realm.Array, ['fromAsync']],
    [realm.Array.prototype, ['toSorted', 'toReversed', 'toSpliced', 'with']],
    [realm.Object, ['groupBy']],
    [realm.Map, ['groupBy']],
    [realm.Promise, ['withResolvers', 'try']],
    [realm.Intl, Object.getOwnPropertyNames(realm.Intl).filter((name) => !intl.includes(name))],
  ];
  for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);
}
