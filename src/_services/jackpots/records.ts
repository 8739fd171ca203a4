import { byKey, list, number, optional, type Read, record, required, text } from '@/core/http/readers';

// All amounts are in hundredths of the record's currency. A `difference` is the increase per second.

const jackpotTotal = record({
  currency: optional(text()),
  currentValue: number(0),
  difference: number(0),
  filteredValue: number(0),
  localValue: number(0),
  updated: number(0),
});
export type JackpotTotal = Read<typeof jackpotTotal>;

const jackpotEntry = record({
  jackpotCValue: number(0),
  currency: text(''),
  /** Increase in each period. */
  value_dif: number(0),
  /** In ms. */
  updatePeriod: number(0),
});
export type JackpotEntry = Read<typeof jackpotEntry>;

export const runningJackpots = record({
  jackpots: required(record({ JackpotTotal: optional(jackpotTotal), jackpots: byKey(jackpotEntry) })),
});

const jackpotWidgetGroup = record({
  operator: text(''),
  jackpots: list(
    record({ id: text(''), name: text(''), currency: text(''), amount: number(0), difference: number(0) }),
  ),
});
export type JackpotWidgetGroup = Read<typeof jackpotWidgetGroup>;
export const jackpotWidgets = record({ widgets: list(jackpotWidgetGroup) });
