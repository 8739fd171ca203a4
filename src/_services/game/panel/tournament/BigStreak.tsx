import type { Tournament } from '@/_services/tournaments/types';
import { NumericProgressBar } from './NumericProgressBar';

/** Formulas that count by steps. */
export enum ETournamentFormulas {
  WIN_MULTIPLIER = 'win multiplier',
  WIN_STREAK = 'win streak',
}

interface BigStreakProps {
  tournament: Tournament;
  formula: ETournamentFormulas;
}

/** The step that the player's last bets have reached, and what each step is worth. */
export function BigStreak({ tournament: { scoreMap, userStatus }, formula }: BigStreakProps) {
  const steps = { ...(scoreMap?.[formula] as Record<string, number> | undefined) };
  const [levels] = Object.values(userStatus?.trigger ?? {});
  const isMultiplier = formula === ETournamentFormulas.WIN_MULTIPLIER;
  return (
    <NumericProgressBar
      label={formula}
      steps={{ ...steps, 0: steps[0] || 0 }}
      current={Number(levels?.[formula]) || 0}
      color={isMultiplier ? 'fancy' : 'primary'}
      renderStageMethod={(level) => (isMultiplier ? `x${level}` : level)}
    />
  );
}
