import { DAY, utcText } from '../../time';

/** What begins anew again and again. */
export interface Series {
  id: string;
  /** Of a round, in milliseconds. */
  length: number;
  /** When the first round begins, if that is still to come. */
  begins?: number;
}

export interface Round {
  /** Its number in the series. */
  index: number;
  start: number;
  end: number;
  /** The series with the round's date, as addresses name it. */
  slug: string;
  date: string;
  state: 'upcoming' | 'active' | 'finished';
}

export function roundOf({ id, length, begins = 0 }: Series, index: number): Round {
  const start = begins + index * length;
  const now = Date.now();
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

/** The one that runs, or that comes first. */
export const currentRound = (series: Series) =>
  roundOf(series, Math.max(Math.floor((Date.now() - (series.begins ?? 0)) / series.length), 0));

/** The last ones that have ended, the newest first. */
export function pastRounds(series: Series, count = 6) {
  const { index } = currentRound(series);
  const past = series.begins ? Math.min(count, index) : count;
  return Array.from({ length: past }, (_, back) => roundOf(series, index - 1 - back));
}

/** The rounds that have ended since the last call, each of them once. */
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

/** What a page can tell apart by the date alone. */
export const listedPastRounds = (series: Series) => (series.length < DAY ? [] : pastRounds(series));

/** The round that an address names. One without a date, which the app asks for as "undefined", is the present one. */
export function findRound(series: Series, slug: string) {
  const present = currentRound(series);
  if (slug.endsWith('/undefined')) return present;
  return [present, ...pastRounds(series, 60)].find((round) => round.slug === slug);
}

/** What the app needs to know of when a round ends, or begins. */
export const roundTimes = ({ state, start, end }: Round) => ({
  current_state: state,
  next_state_counter: state === 'upcoming' ? start : end,
  finish_date: utcText(end),
});
