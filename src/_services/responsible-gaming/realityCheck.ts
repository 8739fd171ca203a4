/*
 * Turns reality check figures into display values: minutes as text, amounts in hundredths.
 */
import { toHundredths } from '@/core/language/hundredths';
import type { RealityCheckData } from './records';

const MINUTE = 60_000;

/**
 * Takes milliseconds, unlike `playTimeMaltaHelper`, whose `play_time` is already in minutes.
 */
export const playTimeHelper = (period: number) => String(Math.round(period / MINUTE));
export const playTimeMaltaHelper = ({ play_time }: RealityCheckData) => String(play_time ?? 0);
export const winsSumHelper = ({ wins_sum = 0 }: RealityCheckData) => toHundredths(wins_sum);
export const betsSumHelper = ({ bets_sum = 0 }: RealityCheckData) => toHundredths(bets_sum);
/**
 * Negative when the player has lost: 12.5 won and 20 bet give -750.
 */
export const resultsSumHelper = ({ wins_sum = 0, bets_sum = 0 }: RealityCheckData) => toHundredths(wins_sum - bets_sum);
