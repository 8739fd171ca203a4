import type { NavigationMenu } from './records';
import { ELayoutVersion, type NavigationConfigs } from './types';

export function parseNavigationConfigs(menu: NavigationMenu = []): NavigationConfigs {
  return {
    urls: Object.fromEntries(menu.flatMap(({ url }, position) => url.map((path) => [path, position]))),
    configs: menu.map(({ config }) => config),
  };
}

/** Unknown layouts fall back to the first one. */
export const parseLayoutVersion = (version: unknown) =>
  Object.values(ELayoutVersion).find((known) => known === version) ?? ELayoutVersion.B2B1;
