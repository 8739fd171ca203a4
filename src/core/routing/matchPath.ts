import { decodeValue } from '@/platform/decodeValue';

interface CompiledPattern {
  expression: RegExp;
  names: string[];
}

const compiled = new Map<string, CompiledPattern>();

/**
 * The parameters of a path, if the pattern fits it: ":name" stands for one segment, and "*" at the end for all that
 * follow. Unless it is exact, a pattern also fits the paths below its own.
 */
export function matchPath(pattern: string, path: string, exact = false) {
  const { expression, names } = compile(pattern, exact);
  const [match, ...values] = expression.exec(path) ?? [];
  if (match === undefined) return;
  return Object.fromEntries(names.map((name, index) => [name, decodeValue(values[index] ?? '')]));
}

function compile(pattern: string, exact: boolean) {
  const key = `${pattern} ${exact}`;
  const known = compiled.get(key);
  if (known) return known;

  const names: string[] = [];
  const source = pattern.replace(/\/(?::(\w+)|\*)/g, (_, name?: string) => {
    names.push(name ?? '*');
    return name ? '/([^/]+)' : '(?:/(.*))?';
  });
  const made = { names, expression: new RegExp(`^${source}${exact ? '/*$' : '(?:/|$)'}`, 'i') };
  compiled.set(key, made);
  return made;
}
