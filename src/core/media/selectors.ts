import type { RootState } from '@/app/state';
import { getInitDataMediaUrlSelector, getInitDataSportServiceSelector } from '@/core/init-data/selectors';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import type { ELayoutVersion } from '@/core/system-layout/types';

/** The arguments that parsers of games, promotions and pages take after the server's record. */
export type ParserArguments = readonly [mediaUrl: string, layoutVersion: ELayoutVersion, sportUrl?: string];

export const getMediaSettings = (state: RootState) => ({
  mediaUrl: getInitDataMediaUrlSelector(state),
  layoutVersion: getLayoutVersionSelector(state),
  sportUrl: getInitDataSportServiceSelector(state)?.url,
});
