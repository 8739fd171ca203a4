/*
 * Loading this module runs React Native's codegen over the sources of four packages and sorts the
 * result into two maps: properties by view, and parameters by module and method. The two exported
 * functions look up a view or a call in these maps and test the actual values with `fits`. Both
 * return messages rather than throw, so an empty array means that nothing was refused.
 */
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

interface Type {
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

/** What the packages declare of their native side, read by React Native's own tool. */
function readDeclarations(): Declaration[] {
  // Codegen is resolved from React Native's own folder, because it is a dependency of that package
  // and needn't be reachable from here.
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
  const { modules } = combineSchemasInFileList(folders, 'android', /__tests__|IOS\.js/);
  return Object.values(modules);
}

const components = new Map<string, Parameter[]>();
const modules = new Map<string, Map<string, Parameter[]>>();
for (const { components: views = {}, moduleName, spec } of readDeclarations()) {
  for (const [name, { props }] of Object.entries(views)) components.set(name, props);
  // Schemas of components carry no method spec, so they end here and add nothing to `modules`.
  if (!moduleName || !spec) continue;
  modules.set(moduleName, new Map(spec.methods.map(({ name, typeAnnotation }) => [name, typeAnnotation.params])));
}

/** React Native's oldest views declare nothing: these are the properties that the app sets most. */
const ofEveryView: Record<string, string> = {
  ...{ opacity: 'number', zIndex: 'number', elevation: 'number', fontSize: 'number', lineHeight: 'number' },
  ...{ letterSpacing: 'number', numberOfLines: 'number', maxLength: 'number', borderWidth: 'number' },
  ...{ testID: 'string', nativeID: 'string', accessibilityLabel: 'string', accessibilityHint: 'string' },
  ...{ accessible: 'boolean', focusable: 'boolean', editable: 'boolean', multiline: 'boolean' },
};

/**
 * An annotation missing from this table, such as that of an object, is not checked: `fits` lets
 * its values pass.
 */
const kinds: Record<string, string> = {
  ...{ BooleanTypeAnnotation: 'boolean', StringTypeAnnotation: 'string', FunctionTypeAnnotation: 'function' },
  ...{ Int32TypeAnnotation: 'number', DoubleTypeAnnotation: 'number', FloatTypeAnnotation: 'number' },
  NumberTypeAnnotation: 'number',
};

function fits({ type, options, typeAnnotation }: Type, value: unknown): boolean {
  // The wrapper is peeled off by recursion: a nullable string takes null, undefined and 'a', but
  // not 5.
  if (type === 'NullableTypeAnnotation' && typeAnnotation) return value == null || fits(typeAnnotation, value);
  if (type === 'StringEnumTypeAnnotation') return options?.includes(value as string) ?? false;
  if (type === 'ArrayTypeAnnotation') return Array.isArray(value);
  return !kinds[type] || typeof value === kinds[type];
}

/** The properties that Android would refuse, at worst by ending the app. */
export function refusedProps(view: string, props: Record<string, unknown>) {
  const declared = components.get(view) ?? [];
  return Object.entries(props).flatMap(([name, value]) => {
    if (value === null || value === undefined) return [];
    const own = declared.find((prop) => prop.name === name);
    // A declaration of the view itself comes first, and the shared table is asked only without
    // one. A name found in neither passes.
    const isRight = own ? fits(own.typeAnnotation, value) : !ofEveryView[name] || typeof value === ofEveryView[name];
    // NaN needs its own test, since its `typeof` is 'number'. `JSON.stringify` returns undefined
    // for a function, in which case the message shows the value itself.
    return isRight && !Number.isNaN(value) ? [] : [`${view} refuses ${name} = ${JSON.stringify(value) ?? value}`];
  });
}

/** What Android would refuse of a call. A module that declares nothing takes all. */
export function refusedCall(module: string, method: string, args: unknown[]) {
  const methods = modules.get(module);
  if (!methods) return [];
  const parameters = methods.get(method);
  // Surplus arguments are refused. For an undeclared method `parameters` is undefined, so the
  // result is falsy and even a call without arguments is refused.
  const isRight =
    (parameters ?? []).length >= args.length &&
    parameters?.every(({ optional, typeAnnotation: type }, index) => {
      // The loop runs over the parameters, so an argument missing at the end is read as undefined
      // and passes only if it is optional or nullable.
      const isLeftOut = args[index] === undefined && (optional || type.type === 'NullableTypeAnnotation');
      return isLeftOut || fits(type, args[index]);
    });
  if (isRight) return [];
  return [`Android refuses ${module}.${method}(${args.map((value) => JSON.stringify(value) ?? typeof value)})`];
}
