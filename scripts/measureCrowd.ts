import { HIDDEN_SPREAD, NETWORK_CHECK_INTERVAL, SCREEN_SPREAD, spread } from '../src/core/spread';

const PHONES = 10_000;
/** Delay before the first refetch after the end of a round, in ms. */
const ROUND_DELAY = 1_000;
/** Longest delay between two attempts of socket.io to connect, in ms. After a long outage it applies to all phones. */
const RECONNECT_INTERVAL = 5_000;

/** Requests of the open casino lobby after an outage, besides the network check, the connection and the player's record. */
const ON_SCREEN = ['slider', 'promotions', 'gifts', 'notifications', 'footer'].length;
const HIDDEN = ['payouts', 'jackpots', 'jackpot widgets'].length;

/** Returns the times of one phone's requests, in ms after the moment that all phones share. */
type Phone = () => number[];

const repeat = (count: number, time: () => number) => Array.from({ length: count }, time);

/** All phones show the offline screen when the server is back. */
const afterRestart: Phone = () => {
  const checked = spread(NETWORK_CHECK_INTERVAL + spread(NETWORK_CHECK_INTERVAL));
  const connected = spread(RECONNECT_INTERVAL);
  return [
    checked,
    // The connection, and then the player's record with the balance.
    connected,
    connected,
    ...repeat(ON_SCREEN, () => checked + spread(SCREEN_SPREAD)),
    ...repeat(HIDDEN, () => connected + spread(HIDDEN_SPREAD)),
    // Init data.
    checked + spread(HIDDEN_SPREAD),
  ];
};

const afterRound: Phone = () => [ROUND_DELAY + spread(SCREEN_SPREAD)];

/** The same moments before the delays were random: the page and init data were fetched at once, and again once connected. */
const restartBefore: Phone = () => {
  const checked = spread(NETWORK_CHECK_INTERVAL);
  const connected = spread(RECONNECT_INTERVAL);
  return [...repeat(2 + ON_SCREEN, () => checked), ...repeat(2 + ON_SCREEN + HIDDEN, () => connected)];
};
const roundBefore: Phone = () => [ROUND_DELAY];

/** Returns the requests of all phones: those of the worst second, and the total. */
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

const moments = [
  { title: 'a restart of the server', now: afterRestart, before: restartBefore },
  { title: 'the end of a round', now: afterRound, before: roundBefore },
];

/** Calculates what many phones ask of the server at the same moment, from the app's own delays. */
export function measureCrowd() {
  return moments.map(({ title, now, before }) => ({ title, now: measure(now), before: measure(before) }));
}
