import type { Data } from '../../feature';

type ErrorBody = (asked: Data) => Data | undefined;

/** One game for each way in which the platform says no. */
export const startErrors: Record<string, ErrorBody> = {
  'yeti-on-the-loose': () => ({ error: 'not_allowed_with_bonus' }),
  'royal-plums': () => ({ error: 'user_has_freegames' }),
  // Doesn't say which currencies it takes.
  'seahorse-serenade': ({ game_currency }) =>
    ['USD', 'BRL', 'USDT'].includes(game_currency) ? undefined : { error: 'blacklisted_game' },
  'salamander-seven': ({ game_currency }) => {
    const accepted = ['USD', 'GBP'];
    if (accepted.includes(game_currency)) return;
    return { error: 'invalid_currency', error_code: 'INVALID_GAME_CURRENCY', available_game_currencies: accepted };
  },
  'voltage-vixen': () => ({ error: 'provider_unavailable' }),
};

/** Starts, but says beside it that the player's cash bonus forbids it. */
export const errorWithCashBonus = 'peach-perfect';
