import type { ViewStyle } from 'react-native';
import { ELayoutVersion } from '@/core/system-layout/types';

interface LayoutStylesOptions<Prefix extends string> {
  commonStyles?: ViewStyle;
  prefix?: Prefix;
}

/**
 * Returns a style for each layout version, named `<prefix>_<version>`: the common styles merged with the version's own.
 */
export function addLayoutStyles<Prefix extends string = ''>(
  stylesByVersion: Partial<Record<ELayoutVersion, ViewStyle>>,
  { commonStyles, prefix }: LayoutStylesOptions<Prefix> = {},
) {
  return Object.fromEntries(
    Object.values(ELayoutVersion).map((version) => [
      `${prefix ?? ''}_${version}`,
      { ...commonStyles, ...stylesByVersion[version] },
    ]),
  ) as Record<`${Prefix}_${ELayoutVersion}`, ViewStyle>;
}
