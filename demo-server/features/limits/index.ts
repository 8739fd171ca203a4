import type { Call, Data, Feature, Player } from '../../feature';
import { DAY, HOUR, isOver, MINUTE, SECOND, utcText } from '../../time';
import { ACCOUNT_CLOSED, breakKeys, isOnBreak } from '../account/signInPlayer';
import { signOutEverywhere } from '../account/signOutEverywhere';
import { PAID } from '../cashier/payments';
import { nextPayday } from '../player/cashback';
import { changeBalance } from '../player/changeBalance';
import { sendMessage } from '../player/messages';
import { exchange, toCoins } from '../site/currencies';
import { realityCheck } from './realityCheck';
import { limitsTexts } from './texts';

// Shorter than on the real platform, so that they can be tried.
const COOL_OFF = 30 * SECOND;
const PAUSE = 3 * MINUTE;

/** Breaks that are longer than this forfeit the rebate. */
const REBATE_EXPIRY = 10 * DAY;

/** Maximum number of days, weeks or months that overlap with one day, week or month. */
const overlappingPeriods: Record<string, Record<string, number>> = {
  daily: { daily: 1, weekly: 1, monthly: 1 },
  weekly: { daily: 7, weekly: 1, monthly: 2 },
  monthly: { daily: 31, weekly: 6, monthly: 1 },
};

/** Whether `limit` is at least as strict as `previous` in every period. */
const isAsStrict = (limit: Data, previous: Data) =>
  limit.amount * (overlappingPeriods[previous.interval]?.[limit.interval] ?? Infinity) <= previous.amount;

/** Returns the start of the current day, week or month in the player's time zone. */
function startOfPeriod(interval: string, { record: { tz = 0 } }: Player) {
  const localTime = new Date(Date.now() + tz * HOUR);
  let day = localTime.getUTCDate();
  if (interval === 'monthly') day = 1;
  // Weeks start on Monday.
  if (interval === 'weekly') day -= (localTime.getUTCDay() + 6) % 7;
  return Date.UTC(localTime.getUTCFullYear(), localTime.getUTCMonth(), day) - tz * HOUR;
}

function forfeitRebate(player: Player) {
  const { currencies } = player.record;
  for (const currency of Object.keys(currencies)) {
    changeBalance(player, { bet_cashback: -(currencies[currency].bet_cashback ?? 0) }, currency);
  }
}

/** Limits that players set for themselves: deposits, spending, pauses, breaks and self-exclusion. */
export const limits: Feature = (demo) => {
  const { post, payments, rounds, emit, every, players, situations, initData, translate } = demo;
  translate(limitsTexts);
  realityCheck(demo);

  const limitsOf = ({ record }: Player): Data => {
    record.casino_limits ??= {};
    return record.casino_limits;
  };

  /** Applies a stricter limit at once. A higher one stays pending until the player confirms it after the cool-off. */
  const setAmount = (playerLimits: Data, key: string, { value, confirmed }: Data) => {
    const current = playerLimits[key];
    const pending = playerLimits.pending?.[key];
    const isConfirmed = confirmed && pending && isOver(pending.due_date);
    const isRaised = current?.amount && (!value.amount || !isAsStrict(value, current));
    if (isRaised && !isConfirmed) {
      if (!confirmed)
        playerLimits.pending = { ...playerLimits.pending, [key]: { value, due_date: utcText(Date.now() + COOL_OFF) } };
      return { is_pending_limit: true };
    }
    playerLimits[key] = isConfirmed ? pending.value : value;
    if (key === 'cash_spend_limit') playerLimits.deposit_limit = playerLimits[key];
    delete playerLimits.pending?.[key];
  };

  post('/jsapi/user/profile/update_casino_limits', ({ player, body, t }: Call) => {
    if (!player) return { errors: [t('Please sign in')] };
    const playerLimits = limitsOf(player);
    const { key, value } = body;
    let pendingStatus: Data | undefined;

    if (key === 'pause_my_play') {
      if (!value && playerLimits.pause_my_play_cool_off_date && !isOver(playerLimits.pause_my_play_cool_off_date)) {
        return { errors: [t('The first part of the pause has yet to pass')] };
      }
      Object.assign(playerLimits, {
        pause_my_play: value,
        pause_my_play_until_date: value ? utcText(Date.now() + PAUSE) : '',
        pause_my_play_cool_off_date: value ? utcText(Date.now() + COOL_OFF) : '',
      });
    } else if (breakKeys.includes(key)) {
      if (!(Number(value) > 0)) return { success: false };
      playerLimits[key] = utcText(Date.now() + Number(value) * MINUTE);
      if (Number(value) * MINUTE > REBATE_EXPIRY) forfeitRebate(player);
      signOutEverywhere(demo, player);
    } else if (key === 'cash_spend_limit' || key === 'spend_limit') {
      pendingStatus = setAmount(playerLimits, key, body);
    } else if (key === 'reality_check_period') {
      playerLimits[key] = value;
    } else {
      return { success: false };
    }
    return { success: true, casino_limits: playerLimits, ...pendingStatus };
  });

  post('/jsapi/user/profile/remove_pending_limit', ({ player, body, t }) => {
    if (!player) return { errors: [t('Please sign in')] };
    const playerLimits = limitsOf(player);
    delete playerLimits.pending?.[body.key];
    return { success: true, casino_limits: playerLimits };
  });

  post('/jsapi/user/profile/net_deposits', ({ player, body, t }) => {
    if (!player) return { errors: [t('Please sign in')] };
    const { tz = 0, reg_date } = player.record;
    // The period consists of whole days in the player's time zone.
    const startOfDay = (text: unknown) => Date.parse(String(text).slice(0, 10)) - tz * HOUR;
    // The app sends the registration date in UTC. It means all payments.
    const from = body.date_from === reg_date ? 0 : startOfDay(body.date_from);
    const to = startOfDay(body.date_to) + DAY - 1;
    if (!(from <= to)) return { errors: [t('The period ends before it begins')] };
    return { value: sumOf(player, from, to, true) };
  });

  /** Returns deposits, optionally minus payouts, in the player's currency. */
  function sumOf(player: Player, from: number, to: number, withPayouts: boolean) {
    return payments
      .of(player)
      .filter(({ state, at }) => state === PAID && at >= from && at <= to)
      .filter(({ kind }) => kind === 'deposit' || (withPayouts && kind === 'withdrawal'))
      .reduce((sum, { kind, amount, currency }) => {
        const converted = toCoins(exchange(amount, currency, player.record.currency), player.record.currency);
        return kind === 'deposit' ? sum + converted : sum - converted;
      }, 0);
  }

  /** Whether the player has paused their play. If so, the app is notified of the rejected attempt. */
  const isPaused = (player: Player) => {
    const playerLimits = limitsOf(player);
    if (!playerLimits.pause_my_play || isOver(playerLimits.pause_my_play_until_date)) return false;
    emit('payment_declined_due_to_pause_my_play', undefined, { player });
    return true;
  };
  rounds.guard(isPaused);
  // The sportsbook's page doesn't close immediately.
  rounds.guard(isOnBreak);

  payments.guard((player, amount, currency) => {
    const playerLimits = limitsOf(player);
    if (isOnBreak(player)) return ACCOUNT_CLOSED;
    if (isPaused(player)) return 'Your play is paused';
    for (const key of ['cash_spend_limit', 'spend_limit']) {
      const limit = playerLimits[key];
      if (!limit?.amount) continue;
      const paid = sumOf(player, startOfPeriod(limit.interval, player), Date.now(), key === 'spend_limit');
      const total = paid + exchange(amount, currency, player.record.currency);
      if (toCoins(total, player.record.currency) > limit.amount) {
        emit('payment_declined_due_to_limit', { name: `${limit.interval}_${key}`, limit: limit.amount }, { player });
        return 'This deposit is above your limit';
      }
    }
  });

  /** Higher limits whose players have been asked to confirm them. */
  const announced = new Set<string>();
  const askToConfirm = (player: Player) => {
    for (const [key, pending] of Object.entries<Data>(limitsOf(player).pending ?? {})) {
      const id = [player.login, key, pending.due_date].join();
      if (announced.has(id) || !isOver(pending.due_date)) continue;
      announced.add(id);
      const isSpending = key === 'spend_limit';
      sendMessage(demo, player, {
        name: key,
        text: 'You can now confirm your new limit',
        button: isSpending ? 'Spending Limits' : 'Deposit Limits',
        url: `/account/profile/limits/${isSpending ? 'spending' : 'deposit'}-limits`,
      });
    }
  };

  // An open limits page confirms the limit itself, mostly before this asks.
  every(15 * SECOND, () => players.forEach(askToConfirm));

  every(SECOND, () => {
    for (const { record } of players) {
      const playerLimits = record.casino_limits ?? {};
      if (playerLimits.pause_my_play && isOver(playerLimits.pause_my_play_until_date))
        playerLimits.pause_my_play = false;
      for (const key of breakKeys) if (playerLimits[key] && isOver(playerLimits[key])) delete playerLimits[key];
    }
  });

  // With these dates, the app warns that a long break forfeits cashback or rebate.
  initData(() => ({
    cashback_next_date: {
      regular_cashback: utcText(nextPayday()),
      bet_cashback: utcText(Date.now() + REBATE_EXPIRY),
    },
  }));

  situations('Player', [
    {
      title: 'Breaks and self-exclusions are over',
      restart: true,
      run: () => {
        for (const { record } of players) for (const key of breakKeys) delete record.casino_limits?.[key];
      },
    },
  ]);

  let isMalta = false;
  initData(() => (isMalta ? { is_malta: true, regulation: 'mga' } : {}));
  situations('Rules', [
    {
      title: 'Malta’s regulation, or Curaçao’s again',
      restart: true,
      isOn: () => isMalta,
      run: () => {
        isMalta = !isMalta;
      },
    },
  ]);
};
