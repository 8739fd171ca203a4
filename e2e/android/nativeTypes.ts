/*
 * This code checks values that JavaScript hands to Android against the types that packages declare
 * for their native side. The declarations are parsed once, when the module loads, into
 * `components` and `modules`, which don't change afterwards. `findInvalidProps` and
 * `findInvalidCall` look up the expected types there and leave the comparison to `hasType`. They
 * report problems as strings in an array, which is empty if all is well.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

interface Type {
  /**
   * Name of codegen's annotation. `options` matters only for string enums, and `typeAnnotation`
   * only for nullable types, where it holds the wrapped type.
   */
  type: string;
  options?: string[];
  typeAnnotation?: Type;
}
interface Parameter {
  name: string;
  optional: boolean;
  typeAnnotation: Type;
}
interface Declaration {
  components?: Record<string, { props: Parameter[] }>;
  moduleName?: string;
  spec?: { methods: { name: string; typeAnnotation: { params: Parameter[] } }[] };
}

/** Reads the types of native modules and components that the packages declare, with React Native's codegen. */
function readDeclarations(): Declaration[] {
  // Creates a `require` that searches from React Native's folder, where codegen can be found even
  // if the app itself doesn't depend on it.
  const reactNative = createRequire(require.resolve('react-native/package.json'));
  const { combineSchemasInFileList } = reactNative('@react-native/codegen/lib/cli/combine/combine-js-to-schema');
  const sources = {
    'react-native': ['Libraries', 'src/private'],
    'react-native-svg': ['src'],
    'react-native-webview': ['src'],
    'react-native-safe-area-context': ['src'],
  };
  const folders = Object.entries(sources).flatMap(([name, paths]) =>
    paths.map((path) => join(dirname(require.resolve(`${name}/package.json`)), path)),
  );
  // The platform and the pattern keep tests and iOS declarations out, so values are compared with
  // Android's types alone.
  const { modules } = combineSchemasInFileList(folders, 'android', /__tests__|IOS\.js/);
  return Object.values(modules);
}

const components = new Map<string, Parameter[]>();
const modules = new Map<string, Map<string, Parameter[]>>();
for (const { components: views = {}, moduleName, spec } of readDeclarations()) {
  // Views are stored by name alone. If two files declared the same name, the later one would
  // replace the earlier.
  for (const [name, { props }] of Object.entries(views)) components.set(name, props);
  if (!moduleName || !spec) continue;
  // Only the parameters are kept; nothing here checks what a method returns.
  modules.set(moduleName, new Map(spec.methods.map(({ name, typeAnnotation }) => [name, typeAnnotation.params])));
}

/** Types of common props. React Native's core views don't declare theirs. */
const commonProps: Record<string, string> = {
  ...{ opacity: 'number', zIndex: 'number', elevation: 'number', fontSize: 'number', lineHeight: 'number' },
  ...{ letterSpacing: 'number', numberOfLines: 'number', maxLength: 'number', borderWidth: 'number' },
  ...{ testID: 'string', nativeID: 'string', accessibilityLabel: 'string', accessibilityHint: 'string' },
  ...{ accessible: 'boolean', focusable: 'boolean', editable: 'boolean', multiline: 'boolean' },
};

/** JavaScript types of codegen's type annotations. */
const primitiveTypes: Record<string, string> = {
  ...{ BooleanTypeAnnotation: 'boolean', StringTypeAnnotation: 'string', FunctionTypeAnnotation: 'function' },
  ...{ Int32TypeAnnotation: 'number', DoubleTypeAnnotation: 'number', FloatTypeAnnotation: 'number' },
  NumberTypeAnnotation: 'number',
};

/** Checks a value against a declared type. Objects aren't checked. */
function hasType({ type, options, typeAnnotation }: Type, value: unknown): boolean {
  // `== null` covers undefined as well. Any other value must match the wrapped type, which may
  // itself be an enum or an array.
  if (type === 'NullableTypeAnnotation' && typeAnnotation) return value == null || hasType(typeAnnotation, value);
  // An enum with the options 'auto' and 'none' takes just these two strings. Without a list of
  // options every value fails.
  if (type === 'StringEnumTypeAnnotation') return options?.includes(value as string) ?? false;
  // The elements aren't looked at, so an array of strings passes for an array of numbers.
  if (type === 'ArrayTypeAnnotation') return Array.isArray(value);
  return !primitiveTypes[type] || typeof value === primitiveTypes[type];
}

/** Returns an error for each prop whose type Android would reject. Some of these would crash the app. */
export function findInvalidProps(view: string, props: Record<string, unknown>) {
  const declared = components.get(view) ?? [];
  return Object.entries(props).flatMap(([name, value]) => {
    // An unset prop is never an error, even if its declared type isn't nullable.
    if (value === null || value === undefined) return [];
    const declaration = declared.find((prop) => prop.name === name);
    const isValid = declaration
      ? hasType(declaration.typeAnnotation, value)
      : !commonProps[name] || typeof value === commonProps[name];
    // `opacity: '1'` is reported, as a string where a number is expected. NaN would pass as a
    // number, so it is excluded separately.
    return isValid && !Number.isNaN(value) ? [] : [`${view} rejects ${name} = ${JSON.stringify(value) ?? value}`];
  });
}

/** Returns an error if Android would reject a call of a native module. Undeclared modules accept every call. */
export function findInvalidCall(module: string, method: string, args: unknown[]) {
  const methods = modules.get(module);
  if (!methods) return [];
  // Undefined if the module is declared but lacks this method. Every call is then an error, unlike
  // calls of a module that is unknown altogether.
  const parameters = methods.get(method);
  const isValid =
    (parameters ?? []).length >= args.length &&
    parameters?.every(({ optional, typeAnnotation: type }, index) => {
      // With two parameters and one argument, `args[1]` is undefined. That is accepted if the
      // second parameter is optional or nullable, and otherwise left to `hasType`.
      const isOmitted = args[index] === undefined && (optional || type.type === 'NullableTypeAnnotation');
      return isOmitted || hasType(type, args[index]);
    });
  if (isValid) return [];
  // `JSON.stringify` gives undefined for functions, so a callback appears in the message as the
  // word 'function'.
  return [`Android rejects ${module}.${method}(${args.map((value) => JSON.stringify(value) ?? typeof value)})`];
}
