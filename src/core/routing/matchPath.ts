import { decodeValue } from '@/platform/decodeValue';

interface CompiledPattern {
  expression: RegExp;
  names: string[];
}

const compiled = new Map<string, CompiledPattern>();

/** Matches a path and returns its parameters. ":name" matches one segment, and a final "/*" everything that follows. */
export function matchPath(pattern: string, path: string) {
  const { expression, names } = compile(pattern);
  const [match, ...values] = expression.exec(path) ?? [];
  if (match === undefined) return;
  return Object.fromEntries(names.map((name, index) => [name, decodeValue(values[index] ?? '')]));
}

function compile(pattern: string) {
  const known = compiled.get(pattern);
  if (known) return known;

  const names: string[] = [];
  const source = pattern.replace(/\/(?::(\w+)|\*)/g, (_, name?: string) => {
    names.push(name ?? '*');
    return name ? '/([^/]+)' : '(?:/(.*))?';
  });
  const made = { names, expression: new RegExp(`^${source}/*$`, 'i') };
  compiled.set(pattern, made);
  return made;
}
