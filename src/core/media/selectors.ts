import type { RootState } from '@/app/state';
import { getInitDataMediaUrlSelector, getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import type { ELayoutVersion } from '@/core/system-layout/types';

/** The arguments that parsers of games, promotions and pages take after the server's record. */
export type ParserArguments = readonly [mediaUrl: string, layoutVersion: ELayoutVersion, sportUrl?: string];

export const getParserArguments = (state: RootState): ParserArguments => [
  getInitDataMediaUrlSelector(state),
  getLayoutVersionSelector(state),
  getInitDataSportServiceSelector(state)?.url,
];
