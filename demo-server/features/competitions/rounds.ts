import { DAY, utcText } from '../../time';

/** A competition whose rounds follow each other without a break. */
export interface Series {
  id: string;
  /** Duration of a round in ms. */
  length: number;
  /** Start of the first round. Default: 1970, so that there are always past rounds. */
  begins?: number;
}

export interface Round {
  index: number;
  start: number;
  end: number;
  /** Id of the series and date of the round, as in the app's URLs. */
  slug: string;
  date: string;
  state: 'upcoming' | 'active' | 'finished';
}

function roundOf({ id, length, begins = 0 }: Series, index: number): Round {
  const start = begins + index * length;
  const now = Date.now();
  // Short rounds include the time.
  const date = new Date(start)
    .toISOString()
    .replace('T', '-')
    .replace(':', '-')
    .slice(0, length < DAY ? 16 : 10);
  return {
    index,
    start,
    end: start + length,
    slug: `${id}/${date}`,
    date,
    state: now < start ? 'upcoming' : now < start + length ? 'active' : 'finished',
  };
}

/** Returns the active round, or the first one if it hasn't started yet. */
export const currentRound = (series: Series) =>
  roundOf(series, Math.max(Math.floor((Date.now() - (series.begins ?? 0)) / series.length), 0));

/** Returns the last finished rounds, the newest first. */
export function pastRounds(series: Series, count = 6) {
  const { index } = currentRound(series);
  const past = series.begins ? Math.min(count, index) : count;
  return Array.from({ length: past }, (_, back) => roundOf(series, index - 1 - back));
}

/** Returns a function that returns the rounds that have ended since its last call. */
export function watchRounds<Plan extends Series>(plans: Plan[]) {
  const latest = new Map(plans.map((plan) => [plan, currentRound(plan).index]));
  return () =>
    plans.flatMap((plan) => {
      const { index } = currentRound(plan);
      const last = latest.get(plan) ?? index;
      latest.set(plan, index);
      return Array.from({ length: index - last }, (_, after) => ({ plan, round: roundOf(plan, last + after) }));
    });
}

/**
 * Past rounds for the app's list, which shows only dates. So it leaves out rounds shorter than a day. `date` is the
 * last day, like on the cards of finished rounds.
 */
export const listedPastRounds = (series: Series) =>
  series.length < DAY
    ? []
    : pastRounds(series).map((round) => ({ ...round, date: utcText(round.end - 1).slice(0, 10) }));

/** Finds a round by its slug. The app requests the current round as "<id>/undefined". */
export function findRound(series: Series, slug: string) {
  const present = currentRound(series);
  if (slug.endsWith('/undefined')) return present;
  // Short rounds are kept for a week, since a page may stay open overnight.
  const count = Math.max(60, (7 * DAY) / series.length);
  return [present, ...pastRounds(series, count)].find((round) => round.slug === slug);
}

/** The fields about a round's start and end, as sent to the app. */
export const roundTimes = ({ state, start, end }: Round) => ({
  current_state: state,
  next_state_counter: state === 'upcoming' ? start : end,
  finish_date: utcText(end),
});
