import type { JackpotEntry, JackpotTotal } from '@/_services/jackpots/records';
import type { Feature, Player } from '../feature';
import { byLanguage } from '../languages';
import { payPrize } from './competitions/prizes';
import { catalogue } from './games/catalogue';
import { jackpotOf } from './games/records';
import { baseCurrency, currencies } from './site/currencies';

interface Pot {
  id: string;
  operator: string;
  name: string;
  /** What it begins with after it was won, in hundredths of a euro. */
  seed: number;
  value: number;
  /** What comes in every `period` milliseconds. */
  growth: number;
  period: number;
  /** When `value` was right. */
  since: number;
}

const sizes = [
  { name: 'Grand', seed: 25_000_000, growth: 184, period: 700 },
  { name: 'Major', seed: 1_200_000, growth: 31, period: 500 },
  { name: 'Daily', seed: 150_000, growth: 7, period: 400 },
];

/** Those of the provider "rt" have a place of their own in the app. */
const redTiger = ['rt-0', 'rt-1', 'rt-2'];

/** What a bet brings on average. */
const RETURN = 0.02;

/** The jackpots of the casino: they grow by the second, until someone wins one. */
export const jackpots: Feature = (demo) => {
  const { get, every, emit, situations, rounds } = demo;
  const ids = [...new Set([...catalogue.flatMap((game) => jackpotOf(game) ?? []), ...redTiger])].sort();
  const pots = ids.map((id, index): Pot => {
    const [operator = '', size] = id.split('-');
    const kind = sizes[Number(size)] ?? sizes[0];
    const value = (kind?.seed ?? 0) * (1.2 + ((index * 7) % 10) / 6);
    return { id, operator, name: '', seed: 0, growth: 0, period: 1_000, ...kind, value, since: Date.now() };
  });

  const worthOf = ({ value, growth, period, since }: Pot) =>
    Math.round(value + (growth * (Date.now() - since)) / period);

  /** Amounts in the currency that the app asks for. */
  function money(code: unknown) {
    const { code: currency, rate } = currencies.find((one) => one.code === code) ?? { code: baseCurrency, rate: 1 };
    // Crypto coins are worth so much that a growth in whole hundredths would be none.
    const round = (amount: number) => (rate > 100 ? amount : Math.max(1, Math.round(amount)));
    return { currency, of: (euros: number) => round(euros / rate) };
  }

  get('/jsapi/jackpots/get', ({ query }) => {
    const { currency, of } = money(query.game_currency);
    const total = pots.reduce((sum, pot) => sum + worthOf(pot), 0);
    const perSecond = pots.reduce((sum, { growth, period }) => sum + (growth * 1_000) / period, 0);
    return {
      jackpots: {
        JackpotTotal: {
          currency,
          currentValue: of(total),
          difference: of(perSecond),
          filteredValue: of(total),
          localValue: of(total),
          updated: Date.now(),
        } satisfies JackpotTotal,
        jackpots: Object.fromEntries(
          pots.map((pot) => [
            pot.id,
            {
              jackpotCValue: of(worthOf(pot)),
              currency,
              value_dif: of(pot.growth),
              updatePeriod: pot.period,
            } satisfies JackpotEntry,
          ]),
        ),
      },
    };
  });

  get('/jsapi/jackpot_widgets', ({ query }) => {
    const { currency, of } = money(query.game_currency);
    return {
      widgets: ['rt', 'emberline', 'aurelia', 'oldharbour'].map((operator) => ({
        operator,
        jackpots: pots
          .filter((pot) => pot.operator === operator)
          .map((pot) => ({
            id: pot.id,
            name: pot.name,
            currency,
            amount: of(worthOf(pot)),
            difference: of((pot.growth * 1_000) / pot.period),
          })),
      })),
    };
  });

  const beginAnew = (pot: Pot) => Object.assign(pot, { value: pot.seed, since: Date.now() });

  /** Someone wins the jackpot that has grown most since it began. */
  function win() {
    const growth = (pot: Pot) => worthOf(pot) / pot.seed;
    beginAnew(pots.reduce((best, pot) => (growth(pot) > growth(best) ? pot : best)));
  }

  /** Whose next spin wins, as the console wants it. */
  const lucky = new Set<Player>();
  rounds.subscribe(({ player, slug, euros: { bet } }) => {
    const game = demo.catalogue.find(slug);
    const id = game && jackpotOf(game);
    const pot = pots.find((one) => one.id === id);
    if (!pot || (!lucky.delete(player) && Math.random() >= (bet * RETURN) / worthOf(pot))) return;
    payPrize(
      demo,
      player,
      worthOf(pot) / 100,
      byLanguage(() => `${pot.name} Jackpot`),
    );
    beginAnew(pot);
    emit('rt_jackpots_changed');
  });

  every(120_000, () => {
    win();
    emit('rt_jackpots_changed');
  });
  situations('Games', [
    { title: 'Someone wins a jackpot', event: 'rt_jackpots_changed', run: win },
    {
      title: 'The player’s next spin at a jackpot game wins it',
      run: ({ player }) => player && lucky.add(player),
    },
  ]);
};
