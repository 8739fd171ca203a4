import type { JackpotEntry, JackpotTotal } from '@/_services/jackpots/records';
import type { Feature, Player } from '../feature';
import { byLanguage } from '../languages';
import { playerOf } from '../sessions';
import { payPrize } from './competitions/prizes';
import { catalogue } from './games/catalogue';
import { jackpotOf } from './games/records';
import { baseCurrency, currencies } from './site/currencies';

interface Pot {
  id: string;
  operator: string;
  name: string;
  /** Value after it was won, in hundredths of a euro. */
  seed: number;
  value: number;
  /** Increase every `period` ms. */
  growth: number;
  period: number;
  /** Timestamp of `value`, which grows from then on. */
  since: number;
}

const sizes = [
  { name: 'Grand', seed: 25_000_000, growth: 184, period: 700 },
  { name: 'Major', seed: 1_200_000, growth: 31, period: 500 },
  { name: 'Daily', seed: 150_000, growth: 7, period: 400 },
];

/** The jackpots of the provider "rt", which the app shows separately. */
const redTiger = ['rt-0', 'rt-1', 'rt-2'];

/** Average share of a bet that jackpots pay out. */
const RETURN = 0.02;

/** Jackpots, which grow continuously until a player wins them. */
export const jackpots: Feature = (demo) => {
  const { get, every, emit, situations, rounds } = demo;
  const ids = [...new Set([...catalogue.flatMap((game) => jackpotOf(game) ?? []), ...redTiger])].sort();
  const pots = ids.map((id, index): Pot => {
    const [operator = '', size] = id.split('-');
    const kind = sizes[Number(size)] ?? sizes[0];
    const value = (kind?.seed ?? 0) * (1.2 + ((index * 7) % 10) / 6);
    return { id, operator, name: '', seed: 0, growth: 0, period: 1_000, ...kind, value, since: Date.now() };
  });

  const currentValue = ({ value, growth, period, since }: Pot) =>
    Math.round(value + (growth * (Date.now() - since)) / period);

  /** Returns a function that converts hundredths of a euro to the requested currency. */
  function converterTo(code: unknown) {
    const { code: currency, rate } = currencies.find((one) => one.code === code) ?? { code: baseCurrency, rate: 1 };
    // Cryptocurrencies keep their fractions: in whole hundredths, a jackpot wouldn't grow.
    const round = (amount: number) => (rate > 100 ? amount : Math.max(1, Math.round(amount)));
    return { currency, convert: (euros: number) => round(euros / rate) };
  }

  get('/jsapi/jackpots/get', ({ query }) => {
    const { currency, convert } = converterTo(query.game_currency);
    const total = pots.reduce((sum, pot) => sum + currentValue(pot), 0);
    const perSecond = pots.reduce((sum, { growth, period }) => sum + (growth * 1_000) / period, 0);
    return {
      jackpots: {
        JackpotTotal: {
          currency,
          currentValue: convert(total),
          difference: convert(perSecond),
          filteredValue: convert(total),
          localValue: convert(total),
          updated: Date.now(),
        } satisfies JackpotTotal,
        jackpots: Object.fromEntries(
          pots.map((pot) => [
            pot.id,
            {
              jackpotCValue: convert(currentValue(pot)),
              currency,
              value_dif: convert(pot.growth),
              updatePeriod: pot.period,
            } satisfies JackpotEntry,
          ]),
        ),
      },
    };
  });

  get('/jsapi/jackpot_widgets', ({ query }) => {
    const { currency, convert } = converterTo(query.game_currency);
    return {
      widgets: ['rt', 'emberline', 'aurelia', 'oldharbour'].map((operator) => ({
        operator,
        jackpots: pots
          .filter((pot) => pot.operator === operator)
          .map((pot) => ({
            id: pot.id,
            name: pot.name,
            currency,
            amount: convert(currentValue(pot)),
            difference: convert((pot.growth * 1_000) / pot.period),
          })),
      })),
    };
  });

  const reset = (pot: Pot) => Object.assign(pot, { value: pot.seed, since: Date.now() });

  /** Simulates that another player wins the jackpot that has grown most. */
  function simulateWin() {
    const growth = (pot: Pot) => currentValue(pot) / pot.seed;
    reset(pots.reduce((best, pot) => (growth(pot) > growth(best) ? pot : best)));
  }

  /** Players whose next spin wins, selected in the console. */
  const nextWinners = new Set<Player>();
  rounds.subscribe(({ player, slug, euros: { bet } }) => {
    const game = demo.catalogue.find(slug);
    const id = game && jackpotOf(game);
    const pot = pots.find((one) => one.id === id);
    if (!pot) return;
    const isWon = nextWinners.delete(player) || Math.random() < (bet * RETURN) / currentValue(pot);
    if (!isWon) return;
    payPrize(
      demo,
      player,
      currentValue(pot) / 100,
      byLanguage(() => `${pot.name} Jackpot`),
    );
    reset(pot);
    emit('rt_jackpots_changed');
  });

  every(120_000, () => {
    simulateWin();
    emit('rt_jackpots_changed');
  });
  situations('Games', [
    { title: 'Someone wins a jackpot', event: 'rt_jackpots_changed', run: simulateWin },
    {
      title: 'The player’s next spin at a jackpot game wins it',
      run: (session) => nextWinners.add(playerOf(session)),
    },
  ]);
};
