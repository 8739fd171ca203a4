import type { NavigationConfigs, NavigationMenu } from './types';

export function parseNavigationConfigs(menu?: NavigationMenu | null): NavigationConfigs {
  const entries = menu ?? [];
  return {
    urls: Object.fromEntries(entries.flatMap(({ url }, position) => url.map((path) => [path, position]))),
    configs: entries.map(({ config }) => config),
  };
}
