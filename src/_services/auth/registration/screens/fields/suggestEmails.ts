const MAX_MISSPELLED = 3;
const MAX_LENGTH_DIFFERENCE = 2;

/** Returns corrected addresses for a misspelled domain, the closest first. */
export function suggestEmails(email: string, domains: readonly string[]) {
  const [, name, typed = ''] = /^([^@]+)@([^@]+)$/.exec(email.toLowerCase()) ?? [];
  if (!name || domains.includes(typed)) return [];
  return (
    domains
      .filter((domain) => domain && Math.abs(domain.length - typed.length) <= MAX_LENGTH_DIFFERENCE)
      .map((domain) => ({ domain, misspelled: countMisspelled(typed, domain) }))
      // The limit of a quarter keeps unrelated short domains from matching.
      .filter(({ domain, misspelled }) => misspelled <= Math.min(MAX_MISSPELLED, domain.length / 4))
      .sort((a, b) => a.misspelled - b.misspelled)
      .map(({ domain }) => email.slice(0, name.length + 1) + domain)
  );
}

/** Edit distance: the number of insertions, deletions, replacements and swaps. */
function countMisspelled(typed: string, domain: string) {
  let beforeLast: number[] = [];
  let last = Array.from({ length: domain.length + 1 }, (_, index) => index);
  for (let row = 1; row <= typed.length; row++) {
    const next = [row];
    for (let column = 1; column <= domain.length; column++) {
      const isSame = typed[row - 1] === domain[column - 1];
      const isSwapped = typed[row - 1] === domain[column - 2] && typed[row - 2] === domain[column - 1];
      next[column] = Math.min(
        at(last, column) + 1,
        at(next, column - 1) + 1,
        at(last, column - 1) + (isSame ? 0 : 1),
        isSwapped ? at(beforeLast, column - 2) + 1 : Number.POSITIVE_INFINITY,
      );
    }
    [beforeLast, last] = [last, next];
  }
  return at(last, domain.length);
}

const at = (row: number[], column: number) => row[column] ?? Number.POSITIVE_INFINITY;
