import { decodeValue } from '@/platform/decodeValue';

interface CompiledPattern {
  expression: RegExp;
  names: string[];
}

const compiled = new Map<string, CompiledPattern>();

/** Matches a path and returns its parameters. ":name" matches one segment, and a final "/*" everything that follows. */
export function matchPath(pattern: string, path: string) {
  const { expression, names } = compilePattern(pattern);
  const [match, ...values] = expression.exec(path) ?? [];
  if (match === undefined) return;
  return Object.fromEntries(names.map((name, index) => [name, decodeValue(values[index] ?? '')]));
}

/** Converts a pattern to a regular expression with one group for each parameter. */
function compilePattern(pattern: string) {
  const cached = compiled.get(pattern);
  if (cached) return cached;

  const names: string[] = [];
  const source = pattern.replace(/\/(?::(\w+)|\*)/g, (_, name?: string) => {
    names.push(name ?? '*');
    return name ? '/([^/]+)' : '(?:/(.*))?';
  });
  // Ignores case and slashes at the end of the path.
  const result = { names, expression: new RegExp(`^${source}/*$`, 'i') };
  compiled.set(pattern, result);
  return result;
}
