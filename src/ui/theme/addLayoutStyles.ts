import { ELayoutVersion } from '@/core/system-layout/types';

interface LayoutStylesOptions<Style, Prefix extends string> {
  commonStyles?: Style;
  prefix?: Prefix;
}

/** One entry for each layout version, under "<prefix>_<version>": the common styles overlaid by the version's own. */
export function addLayoutStyles<Style extends object, Prefix extends string = ''>(
  stylesByVersion: Partial<Record<ELayoutVersion, Style>>,
  { commonStyles, prefix }: LayoutStylesOptions<Style, Prefix> = {},
) {
  return Object.fromEntries(
    Object.values(ELayoutVersion).map((version) => [
      `${prefix ?? ''}_${version}`,
      { ...commonStyles, ...stylesByVersion[version] },
    ]),
  ) as Record<`${Prefix}_${ELayoutVersion}`, Style>;
}
