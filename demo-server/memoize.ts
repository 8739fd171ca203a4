/** Makes something for each owner at its first use: `const stateOf = memoize((player: Player) => ({ bets: 0 }))`. */
export function memoize<Owner extends object, Made>(make: (owner: Owner) => Made) {
  const known = new WeakMap<Owner, Made>();
  return (owner: Owner) => {
    const made = known.get(owner) ?? make(owner);
    known.set(owner, made);
    return made;
  };
}
