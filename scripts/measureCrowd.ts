import { HIDDEN_SPREAD, NETWORK_CHECK_INTERVAL, RECONNECT_INTERVAL, SCREEN_SPREAD, spread } from '../src/core/spread';

const PHONES = 10_000;
/** Delay before the first refetch after the end of a round, in ms. */
const ROUND_DELAY = 1_000;

// Requests of the open casino lobby after an outage, besides the network check, the connection and the player's record.
const ON_SCREEN = ['slider', 'promotions', 'gifts', 'notifications'].length;
const HIDDEN = ['payouts', 'jackpots', 'jackpot widgets'].length;

/** Returns the times of one phone's requests, in ms after the moment that all phones share. */
type Phone = () => number[];

const repeat = (count: number, time: () => number) => Array.from({ length: count }, time);

/** The server is back after some minutes, and all phones show the offline screen. */
const afterRestart: Phone = () => {
  const checked = spread(NETWORK_CHECK_INTERVAL + spread(NETWORK_CHECK_INTERVAL));
  const connected = spread(RECONNECT_INTERVAL + spread(RECONNECT_INTERVAL));
  const shown = Math.max(checked, connected);
  return [
    checked,
    // The connection, and then the player's record with the balance.
    ...repeat(2, () => connected),
    ...repeat(ON_SCREEN, () => shown + spread(SCREEN_SPREAD)),
    ...repeat(HIDDEN, () => connected + spread(HIDDEN_SPREAD)),
    // Init data, if it is old.
    checked + spread(HIDDEN_SPREAD),
  ];
};
const afterRound: Phone = () => {
  const refetched = ROUND_DELAY + spread(SCREEN_SPREAD);
  // The competition, and then the player's record with the currency of its amounts.
  return [refetched, refetched + SCREEN_SPREAD + spread(SCREEN_SPREAD)];
};

// The same before the delays were random. The page, its footer and init data were fetched as soon as the offline screen
// closed, and all but init data again once connected.
const restartBefore: Phone = () => {
  const checked = spread(NETWORK_CHECK_INTERVAL);
  const connected = spread(RECONNECT_INTERVAL);
  return [...repeat(ON_SCREEN + 3, () => checked), ...repeat(ON_SCREEN + HIDDEN + 3, () => connected)];
};
const roundBefore: Phone = () => [ROUND_DELAY];

/** Returns the number of requests of all phones in the worst second, and in total. */
function measure(phone: Phone) {
  const times = repeat(PHONES, () => 0)
    .flatMap(phone)
    .sort((a, b) => a - b);
  let worst = 0;
  let start = 0;
  for (const [end, time] of times.entries()) {
    while (time - (times[start] ?? time) >= 1000) start += 1;
    worst = Math.max(worst, end - start + 1);
  }
  return { worst, total: times.length };
}

/** Calculates what many phones request at the same moment, from the app's own delays. */
export const measureCrowd = () => [
  { title: 'a restart of the server', now: measure(afterRestart), before: measure(restartBefore) },
  { title: 'the end of a round', now: measure(afterRound), before: measure(roundBefore) },
];
