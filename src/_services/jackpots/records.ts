import { byKey, list, number, optional, type Read, record, required, text } from '@/core/http/readers';

// Amounts are in hundredths of the currency that stands beside them.

const jackpotTotal = record({
  currency: optional(text()),
  currentValue: number(),
  /** The growth on every tick. */
  difference: number(),
  filteredValue: number(),
  localValue: number(),
  updated: number(),
});
export type JackpotTotal = Read<typeof jackpotTotal>;

const jackpotEntry = record({
  jackpotCValue: number(),
  currency: text(),
  /** The growth on every tick. */
  value_dif: number(),
  /** Milliseconds between the ticks. */
  updatePeriod: number(),
});
export type JackpotEntry = Read<typeof jackpotEntry>;

/** All running jackpots, by id. */
export const runningJackpots = record({
  jackpots: required(record({ JackpotTotal: optional(jackpotTotal), jackpots: byKey(jackpotEntry) })),
});

const jackpotWidgetGroup = record({
  operator: text(),
  jackpots: list(record({ id: text(), name: text(), currency: text(), amount: number(), difference: number() })),
});
export type JackpotWidgetGroup = Read<typeof jackpotWidgetGroup>;
export const jackpotWidgets = record({ widgets: list(jackpotWidgetGroup) });
