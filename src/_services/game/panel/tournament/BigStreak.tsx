import type { Tournament } from '@/_services/tournaments/types';
import { NumericProgressBar } from './NumericProgressBar';

/** Score formulas with levels. */
export enum ETournamentFormulas {
  WIN_MULTIPLIER = 'win multiplier',
  WIN_STREAK = 'win streak',
}

interface BigStreakProps {
  tournament: Tournament;
  formula: ETournamentFormulas;
}

/** Shows the levels of a score formula, and which one the player has reached. */
export function BigStreak({ tournament: { scoreMap, userStatus }, formula }: BigStreakProps) {
  // The score map may lack level 0, at which every player starts.
  const scoreByLevel = { 0: 0, ...scoreMap[formula] };
  // The first entry of `trigger` contains the player's level for each formula.
  const [levels] = Object.values(userStatus?.trigger ?? {});
  const isMultiplier = formula === ETournamentFormulas.WIN_MULTIPLIER;
  return (
    <NumericProgressBar
      label={formula}
      steps={scoreByLevel}
      current={Number(levels?.[formula]) || 0}
      color={isMultiplier ? 'fancy' : 'primary'}
      renderStageMethod={(level) => (isMultiplier ? `x${level}` : level)}
    />
  );
}
