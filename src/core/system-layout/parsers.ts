import { withoutNulls } from '@/core/http/withoutNulls';
import { ELayoutVersion, type NavigationConfigs, type NavigationMenu } from './types';

export function parseNavigationConfigs(menu?: NavigationMenu | null): NavigationConfigs {
  const entries = withoutNulls(menu ?? []) ?? [];
  return {
    urls: Object.fromEntries(entries.flatMap(({ url = [] }, position) => url.map((path) => [path, position]))),
    configs: entries.map(({ config = [] }) => config),
  };
}

/** A design that this app doesn't know looks like the first. */
export const parseLayoutVersion = (version: unknown) =>
  Object.values(ELayoutVersion).find((known) => known === version) ?? ELayoutVersion.B2B1;
