/*
 * Connects gifts and bonuses to payments, game rounds and sports bets. A deposit or a request
 * activates a gift, and a gift with tiers turns into a bonus, which bets then wager until it is
 * wagered, lost, cancelled or expired. The shared state is each player's gift list, bonus list and
 * `credited` bonus, the one whose money is in a wallet now. Code that ends a bonus sets its status
 * first and then calls `updateCurrentBonus` or `handleLostBonus`, which compare `credited` with
 * the current bonus and move the money. A timer does the same for expiry.
 */
import type { Call, Feature, Player } from '../../feature';
import { playerOf } from '../../sessions';
import { HOUR, SECOND } from '../../time';
import { competitionsOf } from '../competitions';
import { gamesBySlug } from '../games/gamesBySlug';
import { takesBonus, wagerShare } from '../games/records';
import { tables } from '../games/tables';
import type { Round } from '../play/rounds';
import { changeBalance } from '../player/changeBalance';
import { sendMessage } from '../player/messages';
import { parseRange } from '../profile/paginate';
import { questsOf } from '../promos/quests';
import { baseCurrency, exchange, inCurrency, inWallet } from '../site/currencies';
import { activeRecord, type Bonus, createBonus, endOf, historyRecord, isWaiting, targetOf } from './bonuses';
import {
  cashbackOf,
  consolation,
  createGift,
  freeBetOf,
  type Gift,
  giftRecord,
  limitedBoosters,
  MAX_BET,
  MIN_BET,
  missingBetsOf,
  missingOf,
  type Offer,
  offers,
  sportsShare,
} from './offers';
import { bonusesOnDeposit, freeRoundsOf, playerBonuses, playerGifts, roundsOnDeposit } from './playerGifts';
import { stakesOf } from './sportsStakes';
import { giftsTexts } from './texts';

const unavailable = 'The Present is not available.';

/**
 * Offers with tiers are the ones that `activate` turns into bonuses. The others stay gifts after
 * their activation.
 */
const isCashBonus = ({ offer }: Gift) => Boolean(offer.tiers);
/** A deposit can activate one cash bonus and one other gift. */
const isSameKind = (gift: Gift) => (other: Gift) => isCashBonus(other) === isCashBonus(gift);

/** Gifts and bonuses: activation, wagering and expiry. */
export const gifts: Feature = (demo) => {
  const { get, post, emit, every, sessions, situations, translate, translationsOf } = demo;
  const { catalogue, rounds, payments } = demo;
  translate(giftsTexts);
  const findGames = gamesBySlug(catalogue);
  // Live tables are looked up after the catalogue. An unknown slug gives undefined, which callers
  // treat as a game that adds nothing to the wager and isn't refused.
  const findGame = (slug: string) => catalogue.find(slug) ?? tables.find((table) => table.slug === slug);
  const giftsOf = playerGifts(demo);
  const bonusesOf = playerBonuses(demo);

  const readerOf = (player: Player) => {
    const { currency, bonusbalance, lang = 'en' } = player.record;
    return {
      currency: currency as string,
      // `Infinity` if the bonus is in another wallet.
      left: bonusesOf(player).currency === currency ? Number(bonusbalance) : Infinity,
      lang: lang as string,
      // A text without a translation is shown as it is.
      t: (text: string) => translationsOf(lang)[text] ?? text,
    };
  };

  /** Returns the active bonuses in the order in which they are wagered. Only the current one can expire. */
  const activeBonusesOf = (player: Player) => {
    // `filter` makes a new array, so sorting doesn't reorder the stored list, which has new
    // bonuses at its front.
    const active = bonusesOf(player)
      .list.filter(({ status }) => status === 'Active')
      .sort((one, other) => one.given - other.given);
    // A paused bonus is passed over, so a younger one can be current while it is paused.
    const current = active.find(({ isFrozen }) => !isFrozen);
    if (!current) return active;
    // The clock starts when a bonus first becomes current, not when it is given. One of 96 hours
    // that waited for two days still has its 96 hours.
    current.started ??= Date.now();
    if (endOf(current) >= Date.now()) return active;
    current.status = 'Nulled';
    sendMessage(demo, player, {
      name: 'expired-bonus',
      text: 'Your bonus has expired',
      button: 'See my bonuses',
      url: '/account/promo/active-bonuses',
    });
    // Looks again, because the next bonus is now current and has to be started or may have expired
    // as well. Each pass takes one bonus out of the active ones, so this ends.
    return activeBonusesOf(player);
  };
  /** The bonus that bets count towards: the oldest active one. */
  const currentOf = (player: Player) => activeBonusesOf(player).find(({ isFrozen }) => !isFrozen);

  /** Credits the current bonus to the balance, after removing the previous one, unless that was wagered. */
  const updateCurrentBonus = (player: Player, wallet: string = player.record.currency) => {
    const { record } = player;
    const bonuses = bonusesOf(player);
    // Both are read before `Object.assign` overwrites them, since the old bonus must be taken from
    // the wallet that it was credited to.
    const { credited, currency } = bonuses;
    const current = currentOf(player);
    // Also true if there is neither a credited nor a current bonus. This makes repeated calls
    // harmless: a bonus is credited once.
    if (credited === current) return;
    const changeBonus = (amount: number, isKept: boolean, code: string) => {
      // `balance` includes the bonus money, so both change together. With 3000 of bonus money
      // left, a lost bonus takes 3000 from both, while a wagered one takes it from `bonusbalance`
      // alone and the player keeps it as ordinary money.
      const data = changeBalance(player, { balance: isKept ? 0 : amount, bonusbalance: amount }, code);
      emit('balance', data, { player });
    };

    Object.assign(bonuses, { credited: current, currency: wallet });
    record.current_bonus_amount = inWallet(current?.amount ?? 0, record.currency);
    // Removes what is left in the wallet, not the original amount, since bets and wins have
    // changed it.
    if (credited) changeBonus(-record.currencies[currency].bonusbalance, credited.status === 'Wagered', currency);
    if (current) changeBonus(inWallet(current.amount, wallet), false, wallet);
  };

  /** Notifies the app if the credited bonus has expired, was lost or canceled. */
  const handleLostBonus = (player: Player) => {
    // Does nothing while the credited bonus is still current. Callers therefore have to change the
    // status before they call this.
    if (bonusesOf(player).credited === currentOf(player)) return;
    updateCurrentBonus(player);
    emit('canceled_minbonus', {}, { player });
    emit('bonus_lost', undefined, { player });
  };

  // Returns a new array, so a caller can delete stakes from the player's collection while it loops
  // over the result.
  const openSportsBets = (player: Player, bonus: Bonus) =>
    [...stakesOf(demo)(player)].filter((stake) => stake.bonus === bonus);

  /**
   * Ends the credited bonus if the balance is too low for another bet, so that the next bonus follows. If another bonus
   * waits or is about to be activated, a small remainder of the old one is given up, too.
   */
  const endSpentBonus = (player: Player, isReplaced = activeBonusesOf(player).some(isWaiting)) => {
    const { credited, currency } = bonusesOf(player);
    // An open sports bet could still win, so the bonus is kept until the bet is settled. The
    // sports subscription calls this again then.
    if (!credited || openSportsBets(player, credited).length) return;
    const { balance, bonusbalance } = player.record.currencies[currency];
    // Small means less than a fiftieth of the bonus: for one of 2500, anything below 50.
    const isSmall = bonusbalance < inWallet(credited.amount, currency) / 50;
    // `bonusbalance` is checked, too: a deposit after the loss doesn't restore the bonus.
    const canBet = bonusbalance && balance >= inCurrency(MIN_BET, currency);
    // With 40 left of a bonus of 2500 and enough balance for a bet, the bonus goes on if nothing
    // follows it, but ends if another one is waiting.
    if (canBet && !(isReplaced && isSmall)) return;
    credited.status = 'Nulled';
    handleLostBonus(player);
  };

  const removeGift = (player: Player, gift: Gift) => {
    const gifts = giftsOf(player);
    // Assigns a new array instead of changing the old one, so a loop over the earlier list doesn't
    // skip a gift. The gift is found by identity, since two gifts can come from the same offer.
    gifts.list = gifts.list.filter((other) => other !== gift);
  };

  const payCashback = (player: Player, gift: Gift, currency: string = player.record.currency) => {
    payments.award(player, inWallet(cashbackOf(gift), currency), currency, gift.offer.name);
    // Removing the gift with the payment means that its cashback can't be collected twice.
    removeGift(player, gift);
  };

  /** Removes expired gifts. Their uncollected cashback is paid. */
  const removeExpiredGifts = (player: Player) => {
    for (const gift of giftsOf(player).list.filter(({ ends }) => ends <= Date.now())) {
      if (cashbackOf(gift)) payCashback(player, gift);
      else removeGift(player, gift);
    }
  };

  /** Activates a gift. Cash gifts become bonuses. */
  const activate = (player: Player, gift: Gift, currency: string = player.record.currency) => {
    const { offer } = gift;
    // Has to be read before the next step sets `paid` to 0, as the tier depends on it.
    const deposit = inWallet(gift.paid, currency);
    Object.assign(gift, { isActivated: true, isChosen: false, paid: 0 });
    if (offer.type === 'sport_quest') questsOf(demo).begin(player, gift.ends);
    // The end so far was the deadline for activating the gift. From here it is the time left to
    // use it, counted from now.
    if (offer.type === 'extra_cashback' || offer.spins) gift.ends = Date.now() + offer.hours * HOUR;
    if (offer.type === 'tournament_booster') {
      const booster = { multiplier: 2, hours: 24 };
      // From now on, the countdown shows how long the booster is active.
      gift.ends = competitionsOf(demo).tournaments.boost(player, booster.multiplier, booster.hours);
      emit('user_tournament_booster_present_activated', booster, { player });
    }
    if (offer.deposit && offer.spins) {
      sendMessage(demo, player, {
        name: 'free-spins',
        text: 'Your free spins are ready',
        button: 'See my gifts',
        url: '/account/promo/promotions',
      });
    }
    // The same round amounts as in the gift's description.
    const advertised = (euros: number) => inCurrency(euros * 100, currency);
    // Takes the last tier that the deposit reaches, so tiers must be sorted by rising `from`. With
    // tiers from 20 and 50 euros, a deposit of 60 gets the second and one of 30 the first.
    const tier = offer.tiers?.findLast(({ from }) => deposit >= advertised(from));
    // Gifts without tiers are finished here and stay in the list as activated. The rest of the
    // function is about the new bonus.
    if (!tier) return;

    // Otherwise `tier.bonus` is a percentage: a deposit of 8000 at 50 gives 4000, or the tier's
    // highest amount if that is lower.
    const amount = offer.isFixed
      ? advertised(tier.bonus)
      : Math.min((deposit * tier.bonus) / 100, advertised(tier.highest));
    // Must run before the new bonus is in the list, and with `true`, because the new one can't be
    // seen as waiting yet. Otherwise a tiny rest of the old bonus would keep the new one waiting.
    endSpentBonus(player, true);
    // Bonuses are stored in euros, so the amount is converted back from the wallet's currency. The
    // offer is cut down to the tier that was reached, so the bonus record shows that one alone.
    const activated = createBonus({
      amount: exchange(amount, currency, baseCurrency),
      wager: tier.wager,
      hours: offer.hours,
      description: offer.name,
      offer: { ...offer, tiers: [tier] },
    });
    bonusesOf(player).list.unshift(activated);
    // Credits the new bonus if it is current now. If an older one is still running, nothing
    // changes and the player is told below.
    updateCurrentBonus(player, currency);
    removeGift(player, gift);
    // Read after the crediting, so that `left` holds the new bonus balance.
    const reader = readerOf(player);
    emit(
      'user_cash_bonus_present_activated',
      { gift: giftRecord(gift, [], reader), bonus: activeRecord(activated, currentOf(player) === activated, reader) },
      { player },
    );
    announceWaiting(player, activated);
  };

  /** Tells the player if a new bonus has to wait, since the balance doesn't change then. */
  const announceWaiting = (player: Player, bonus: Bonus) => {
    if (currentOf(player) === bonus) return;
    sendMessage(demo, player, {
      name: 'waiting-bonus',
      text: 'Your new bonus begins when the current one ends',
      button: 'See my bonuses',
      url: '/account/promo/active-bonuses',
    });
  };

  get('/jsapi/v2/user/promo/gifts', (call) => {
    const { player, currency, lang, t } = call;
    if (!player) return { error: 'user_not_logged' };
    removeExpiredGifts(player);
    const reader = { currency, lang, t };
    const { allow_presents } = player.record;
    const list = allow_presents ? giftsOf(player).list : [];
    return {
      gifts: list.map((gift) => giftRecord(gift, findGames(call, gift.offer.games ?? []), reader)),
      allow_presents,
    };
  });

  // The app identifies a gift by the id of its offer. Without a player the result is undefined,
  // which the callers answer with an error.
  const find = ({ player }: Call, id: unknown) => player && giftsOf(player).list.find(({ offer }) => offer.id === id);

  post('/jsapi/user/promo/gifts/accept', (call) => {
    const { player, body, currency } = call;
    const gift = find(call, body.present);
    if (!player || !gift) return { error: call.t(unavailable) };
    const { type, deposit } = gift.offer;
    const isExclusive = type === 'extra_cashback' || type === 'sport_quest';
    // Compares types, not ids: an activated extra cashback blocks a second extra cashback, but not
    // a sports quest.
    if (isExclusive && giftsOf(player).list.some((other) => other.offer.type === type && other.isActivated)) {
      return { error: 'another active present found' };
    }
    if (player.record.should_confirm_email) return { errors: { email: call.t('Please confirm your e-mail') } };
    if (missingOf(gift, currency) || missingBetsOf(gift, currency)) return { error: call.t(unavailable) };
    activate(player, gift, currency);
    // Comes after the activation, which still needs the paid sum. One deposit can't activate two
    // gifts of the same kind, but it still counts for the other kind.
    if (deposit) resetDeposits(player, isSameKind(gift));
    emit('user_gifts_updated', {}, { player });
    return {};
  });

  for (const status of ['set', 'unset']) {
    post(`/jsapi/cash/deposit_gift/${status}`, (call) => {
      const gift = find(call, call.body.offer_id);
      if (!call.player || !gift) return { error: call.t(unavailable) };
      for (const other of giftsOf(call.player).list.filter(isSameKind(gift))) {
        // Choosing a gift deselects the others of its kind, so at most one of each kind is
        // selected. With `unset`, the whole kind is deselected.
        other.isChosen = status === 'set' && other === gift;
      }
      emit('user_gifts_updated', {}, { player: call.player });
      return { success: true };
    });
  }

  post('/jsapi/user/promo/get_extra_cashback_bonus', (call) => {
    const gift = find(call, call.body.present_id);
    if (!call.player || !gift || !cashbackOf(gift)) return { error: call.t(unavailable) };
    payCashback(call.player, gift, call.currency);
    emit('user_gifts_updated', {}, { player: call.player });
    return { success: true };
  });

  /** Stops counting past deposits towards gifts, because the player has made a bet or a payout. */
  const resetDeposits = (player: Player, isAffected = (_: Gift) => true) => {
    // Gifts without a counted deposit are left out, so the app is notified only if something
    // changed.
    const counted = giftsOf(player).list.filter((gift) => gift.paid > 0 && isAffected(gift));
    for (const gift of counted) {
      gift.paid = 0;
      // A gift for the first deposit can't wait for another one, so it goes once that deposit no
      // longer counts.
      if (gift.offer.isForFirstDeposit) removeGift(player, gift);
    }
    if (counted.length) emit('user_gifts_updated', {}, { player });
  };

  payments.subscribe(({ player, kind, euros, currency }) => {
    if (kind === 'withdrawal') {
      resetDeposits(player);
      // The status has to change before `handleLostBonus` below, which would otherwise still see
      // the bonus as current and leave its money in the wallet.
      for (const one of bonusesOnDeposit(demo, player)) one.status = 'Cancelled';
      const freeRounds = roundsOnDeposit(demo, player);
      for (const gift of freeRounds) removeGift(player, gift);
      if (freeRounds.length) emit('user_gifts_updated', {}, { player });
      handleLostBonus(player);
      return;
    }
    const waiting = giftsOf(player).list.filter(({ offer, isActivated }) => offer.deposit && !isActivated);
    // The deposit is added to every waiting gift first, because the selection below and a later
    // request both check the total paid so far.
    for (const gift of waiting) gift.paid += euros;
    const chosen = waiting.filter((gift) => gift.isChosen && !missingOf(gift, currency));
    // Without a selected gift, the player can still activate one for this deposit.
    if (!chosen.length) return;
    for (const gift of chosen) {
      activate(player, gift, currency);
      resetDeposits(player, isSameKind(gift));
    }
    // Gifts of the other kind wait for the next deposit. One that is still selected needs further deposits.
    for (const gift of waiting) if (!gift.isChosen) gift.paid = 0;
  });

  get('/jsapi/user/promo/cashbonuses/get', ({ player, t }) => {
    if (!player) return { bonuses: [] };
    const current = currentOf(player);
    const reader = { ...readerOf(player), t };
    return { bonuses: activeBonusesOf(player).map((one) => activeRecord(one, one === current, reader)) };
  });

  const findBonus = ({ player, body }: Call) => player && activeBonusesOf(player).find(({ id }) => id === body.bonus);

  post('/jsapi/user/promo/gifts/popup_cancel/', (call) => {
    const one = findBonus(call);
    if (!call.player || !one) return { error: call.t(unavailable) };
    return { has_active_sport_bets: openSportsBets(call.player, one).length > 0 };
  });

  post('/jsapi/user/promo/gifts/cancel', (call) => {
    const { player } = call;
    const one = findBonus(call);
    if (!player || !one) return { error: call.t(unavailable) };
    one.status = 'Cancelled';
    // Bets placed with the cancelled bonus are dropped along with it.
    for (const stake of openSportsBets(player, one)) stakesOf(demo)(player).delete(stake);
    // Moves the money without the events for a lost bonus, since the player asked for this. If the
    // cancelled bonus was still waiting, no money moves.
    updateCurrentBonus(player);
    emit('user_gifts_updated', {}, { player });
    return { success: true };
  });

  post('/jsapi/user/profile/bonus_history', ({ player, body }) => {
    const { from, to } = parseRange(body);
    // Marks expired bonuses.
    if (player) activeBonusesOf(player);
    const all = (player ? bonusesOf(player).list : [])
      .filter(({ given }) => given >= from && given < to)
      .sort((one, other) => other.given - one.given);
    const size = Number(body.page_size) || 10;
    // Pages count from 1: page 3 with 10 records each begins at index 20. The total below covers
    // the whole period, not just the page.
    const start = (Number(body.page_num || 1) - 1) * size;
    const records = all.map((one) => historyRecord(one, body.chosen_currency ?? 'EUR'));
    return {
      success: true,
      bonuses: records.slice(start, start + size),
      total: records.reduce((sum, { amount }) => sum + amount, 0),
      page_count: Math.ceil(all.length / size),
    };
  });

  rounds.subscribe((round) => {
    const { player, slug, euros } = round;
    if (euros.paid) {
      resetDeposits(player);
      const game = findGame(slug);
      // Counts the bet before the check for a spent bonus. If the last of the money completes the
      // wagering, the bonus ends as wagered and not as lost.
      addWager(player, euros.paid, (offer) => (game ? wagerShare(game, offer?.wagering) : 0));
      endSpentBonus(player);
    }
    const free = freeRoundsOf(demo, player, slug);
    if (free) {
      // Without a wager on the offer, the win simply stays in the balance.
      if (free.offer.wager && round.win) addWinToBonus(round, free);
      spendFreeRound(player, free);
    }
    for (const gift of giftsOf(player).list) updateProgress(player, gift, euros);
  });

  rounds.subscribeToSportBets(({ player, odds, stake, isOver }) => {
    // A settled bet was already counted when it was placed, so all that remains is to see whether
    // the bonus is used up.
    if (isOver) return endSpentBonus(player);
    resetDeposits(player);
    addWager(player, stake, (offer) => (offer?.countsOnSports ? sportsShare(odds) : 0));
  });

  rounds.provideFreeBets(({ slug, currency }, player) => {
    const gift = freeRoundsOf(demo, player, slug);
    return gift ? inCurrency(freeBetOf(gift.offer), currency) : 0;
  });
  const spendFreeRound = (player: Player, gift: Gift) => {
    gift.spins -= 1;
    if (gift.spins) return;
    removeGift(player, gift);
    emit('user_gifts_updated', {}, { player });
  };

  /** Moves the win of a free round, which was already paid, to a bonus. All rounds of a gift share one bonus. */
  const addWinToBonus = ({ player, win, currency, euros }: Round, { offer }: Gift) => {
    const bonuses = bonusesOf(player);
    // The bonus takes the offer's id, which is how later rounds find it. If it has ended in the
    // meantime, the next win starts a new one.
    let bonus = bonuses.list.find(({ id, status }) => id === offer.id && status === 'Active');
    if (!bonus) {
      const { id, wager = 0, hours, name: description } = offer;
      bonus = createBonus({ id, amount: 0, wager, hours, description, offer });
      bonuses.list.unshift(bonus);
      announceWaiting(player, bonus);
    }
    // The target grows with the amount: at a wager of 20, wins of 300 and 200 make a bonus of 500
    // and a target of 10000.
    bonus.amount += euros.win;
    changeBalance(player, -win, currency);
    // A credited bonus has to be topped up here, since `updateCurrentBonus` does nothing if the
    // bonus stays the same. A new one is credited there with its whole amount.
    if (bonuses.credited === bonus) {
      const amount = exchange(win, currency, bonuses.currency);
      changeBalance(player, { balance: amount, bonusbalance: amount }, bonuses.currency);
      player.record.current_bonus_amount = inWallet(bonus.amount, player.record.currency);
    }
    updateCurrentBonus(player, currency);
    // The win may have left one wallet and entered another, so both balances are sent. The set
    // avoids sending the same one twice, and a change of 0 just fetches the data.
    for (const wallet of new Set([currency, bonuses.currency])) {
      emit('balance', changeBalance(player, 0, wallet), { player });
    }
  };

  // Bets from all wallets count towards the bonus, so its rules apply to all of them.
  rounds.limitBets(({ slug, currency }, player) => {
    // `Infinity` means no limit from this feature, while 0 leaves no room for a bet in a game that
    // the bonus excludes.
    if (!currentOf(player)) return Infinity;
    return refusesBonus(slug, player) ? 0 : inCurrency(MAX_BET, currency);
  });
  // Free rounds can be played in every game, since they don't use the bonus.
  rounds.guardGame((slug, player) =>
    refusesBonus(slug, player) && !freeRoundsOf(demo, player, slug) ? 'not_allowed_with_bonus' : undefined,
  );
  const refusesBonus = (slug: string, player: Player) => {
    const current = currentOf(player);
    const game = findGame(slug);
    return current && game && !takesBonus(game, current.offer?.wagering);
  };

  // Expired gifts and bonuses are removed without a request.
  every(SECOND, () => {
    // `handleLostBonus` looks up the current bonus, which marks an expired one as a side effect.
    // That is how expiry is noticed while the app sends no requests.
    for (const { player } of sessions.all()) {
      if (!player) continue;
      removeExpiredGifts(player);
      handleLostBonus(player);
    }
  });

  /** Counts a bet towards the current bonus. `shareOf` returns the share that counts. */
  const addWager = (player: Player, bet: number, shareOf: (offer?: Offer) => number) => {
    const current = currentOf(player);
    if (!current) return;
    const target = targetOf(current);
    // Stops at the target. For a bonus of 2500 with a wager of 10, the target is 25000; at 18000
    // wagered, a bet of 1000 with a share of 0.5 leads to 18500.
    current.wagered = Math.min(current.wagered + bet * shareOf(current.offer), target);
    const isDone = current.wagered >= target;
    if (isDone) current.status = 'Wagered';
    const { currency } = bonusesOf(player);
    // Read before the update, which takes a wagered bonus out of `bonusbalance`. The final event
    // reports this amount.
    const amount = player.record.currencies[currency].bonusbalance;
    updateCurrentBonus(player);

    const money = (euros: number) => inWallet(euros, player.record.currency);
    const progress = { cb: money(current.amount), wb: money(current.wagered), wt: money(target) };
    emit('wager_percent', { btr: current.id, ...progress }, { player });
    if (isDone) emit('bonus_wagered', { btr: current.id, amount, currency }, { player });
  };

  /** Updates the bets that a gift requires, or the losses that its cashback is based on. */
  const updateProgress = (player: Player, gift: Gift, { paid, win }: Round['euros']) => {
    const { offer, isActivated } = gift;
    const { currency } = player.record;
    // The required bets come first, and the app is notified just once, by the bet that completes
    // them.
    if (missingBetsOf(gift, currency)) {
      gift.bets += paid;
      if (!missingBetsOf(gift, currency)) emit('user_gifts_updated', {}, { player });
    } else if (isActivated && offer.type === 'extra_cashback' && paid) {
      const before = cashbackOf(gift);
      // A win larger than the bet lowers the losses again.
      gift.lost += paid - win;
      // Losses that don't change the cashback aren't reported.
      if (cashbackOf(gift) === before) return;
      const {
        id: _id,
        cashback_amount,
        cashback_available,
        image_description,
      } = giftRecord(gift, [], readerOf(player));
      emit('extra_cashback_present', { _id, cashback_amount, cashback_available, image_description }, { player });
    }
  };

  situations('Gifts', [
    {
      title: 'Give a present after a loss',
      run: (session) => {
        const player = playerOf(session);
        const gifts = giftsOf(player);
        // Replaces an earlier consolation gift, so there is never a second one with the same id.
        gifts.list = [...gifts.list.filter(({ offer }) => offer !== consolation), createGift(consolation)];
        emit('user_gifts_updated', { present_ids: [consolation.id] }, { player });
      },
    },
    {
      title: 'Give every kind of present at once',
      run: (session) => {
        const player = playerOf(session);
        const gifts = giftsOf(player);
        gifts.list = [...offers, ...limitedBoosters(), consolation].map(createGift);
        emit('user_gifts_updated', { present_ids: gifts.list.map(({ offer }) => offer.id) }, { player });
      },
    },
    {
      title: 'Take the first gift back',
      event: 'user_present_removed',
      data: (session) => {
        giftsOf(playerOf(session)).list.shift();
        return { redirect_promo: true };
      },
    },
    {
      title: 'Let the first gift end in ten seconds',
      event: 'user_gifts_updated',
      data: (session) => {
        const [first] = giftsOf(playerOf(session)).list;
        if (first) first.ends = Date.now() + 10_000;
        return {};
      },
    },
    {
      title: 'Cash bonus present activated',
      event: 'user_cash_bonus_present_activated',
      isSent: true,
      run: (session) => {
        const player = playerOf(session);
        const isTreat = ({ type }: Offer) => type === 'raw_cashbonus';
        const owned = giftsOf(player).list.find(({ offer }) => isTreat(offer));
        // Without such a gift in the list, new ones are activated directly. They were never in the
        // list, so their removal changes nothing.
        for (const gift of owned ? [owned] : offers.filter(isTreat).map(createGift)) activate(player, gift);
        emit('user_gifts_updated', {}, { player });
      },
    },
    {
      title: 'The player loses 50 euros with the extra cashback',
      event: 'extra_cashback_present',
      isSent: true,
      run: (session) => {
        const player = playerOf(session);
        const gift = giftsOf(player).list.find(({ offer }) => offer.type === 'extra_cashback');
        if (!gift) return;
        if (!gift.isActivated) activate(player, gift);
        updateProgress(player, gift, { bet: 5_000, paid: 5_000, win: 0 });
      },
    },
    {
      title: 'Bets of 10 euros for the current bonus',
      event: 'wager_percent',
      isSent: true,
      run: (session) => addWager(playerOf(session), 1_000, () => 1),
    },
    {
      title: 'The current bonus is wagered',
      event: 'bonus_wagered',
      isSent: true,
      // The infinite bet is cut to the target, whatever is still to be wagered.
      run: (session) => addWager(playerOf(session), Infinity, () => 1),
    },
    {
      title: 'Let the current bonus end in ten seconds',
      event: 'bonus_lost',
      isSent: true,
      run: (session) => {
        const player = playerOf(session);
        const current = currentOf(player);
        // Moves the start back so that start plus duration is ten seconds from now: 72 hours minus
        // ten seconds ago for a bonus of 72 hours. The timer then ends it like any other.
        if (current) current.started = Date.now() + 10_000 - current.hours * HOUR;
        emit('canceled_minbonus', {}, { player });
      },
    },
  ]);
};
