import type { Data } from '../../feature';

type StartError = (query: Data) => Data | undefined;

/** Games that always fail to start, one for each kind of error. */
export const startErrors: Record<string, StartError> = {
  'yeti-on-the-loose': () => ({ error: 'not_allowed_with_bonus' }),
  'royal-plums': () => ({ error: 'user_has_freegames' }),
  // Without a list of accepted currencies, unlike the next one.
  'seahorse-serenade': ({ game_currency }) =>
    ['USD', 'BRL', 'USDT'].includes(game_currency) ? undefined : { error: 'blacklisted_game' },
  'salamander-seven': ({ game_currency }) => {
    const accepted = ['USD', 'GBP'];
    if (accepted.includes(game_currency)) return;
    return { error: 'invalid_currency', error_code: 'INVALID_GAME_CURRENCY', available_game_currencies: accepted };
  },
  'voltage-vixen': () => ({ error: 'provider_unavailable' }),
};

/** A game that starts, but whose response also contains an error about the player's cash bonus. */
export const errorWithCashBonus = 'peach-perfect';
