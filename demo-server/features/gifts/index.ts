import type { Call, Feature, Player } from '../../feature';
import { HOUR, SECOND } from '../../time';
import { competitionsOf } from '../competitions';
import { gamesBySlug } from '../games/gamesBySlug';
import { takesBonus, wagerShare } from '../games/records';
import { tables } from '../games/tables';
import { changeBalance } from '../player/changeBalance';
import { questsOf } from '../promos/quests';
import { baseCurrency, exchange, inCurrency, inWallet } from '../site/currencies';
import { activeRecord, bonus, bonusesOfRegular, endOf, historyRecord, targetOf } from './bonuses';
import { consolation, freeBetOf, giftRecord, narrowBoosters, offers, type Present, present } from './offers';
import { presentsOf } from './presents';
import { giftsTexts } from './texts';

const unavailable = 'The Present is not available.';

const isCash = ({ offer }: Present) => Boolean(offer.tiers);
/** Clocks of phones may be ahead of ours, and write their own time. */
const FARTHEST_TIME_ZONE = 14 * HOUR;

/** Gifts, the bonuses that they become, and what playing and paying in make of them. */
export const gifts: Feature = (demo) => {
  const { get, post, emit, every, sessions, stateOf, situations, translate, translationsOf } = demo;
  const { players, catalogue, rounds, payments } = demo;
  translate(giftsTexts);
  const findGames = gamesBySlug(catalogue);
  const giftsOf = presentsOf(demo);
  const bonusesOf = stateOf((player: Player) => {
    const list = player.record._id === 'player-emma' ? bonusesOfRegular(offers[0]) : [];
    return { list, held: list[0], currency: Object.keys(player.record.currencies)[0] as string };
  });

  const readerOf = (player: Player) => {
    const { currency, bonusbalance, lang = 'en' } = player.record;
    return {
      currency: currency as string,
      // Another wallet may hold the bonus: then nothing of it is gone here.
      left: bonusesOf(player).currency === currency ? Number(bonusbalance) : Infinity,
      lang: lang as string,
      t: (text: string) => translationsOf(lang)[text] ?? text,
    };
  };

  /** Those whose time is over are history. */
  const runningOf = (player: Player) => {
    const running = bonusesOf(player).list.filter(({ status }) => status === 'Active');
    for (const one of running) if (!one.isFrozen && endOf(one) < Date.now()) one.status = 'Nulled';
    return running.filter(({ status }) => status === 'Active');
  };
  const currentOf = (player: Player) =>
    runningOf(player)
      .filter(({ isFrozen }) => !isFrozen)
      .sort((one, other) => one.given - other.given)[0];

  /** The bonus that play counts for is part of the balance. Once wagered it is the player's own. */
  const tellCurrent = (player: Player) => {
    const { record } = player;
    const own = bonusesOf(player);
    const { held, currency } = own;
    const current = currentOf(player);
    if (held === current) return;
    const change = (part: number, isKept: boolean, code: string) => {
      const data = changeBalance(player, { balance: isKept ? 0 : part, bonusbalance: part }, code);
      emit('balance', data, { player });
    };

    Object.assign(own, { held: current, currency: record.currency });
    record.current_bonus_amount = inWallet(current?.amount ?? 0, record.currency);
    if (held) change(-record.currencies[currency].bonusbalance, held.status === 'Wagered', currency);
    if (current) change(record.current_bonus_amount, false, record.currency);
  };

  const drop = (player: Player, gift: Present) => {
    const own = giftsOf(player);
    own.list = own.list.filter((other) => other !== gift);
  };

  /** The gift becomes a bonus to be wagered, or something to be played. `deposit` is in the player's currency. */
  const activate = (player: Player, gift: Present, deposit = 0) => {
    const { offer } = gift;
    Object.assign(gift, { isActivated: true, isChosen: false, paid: 0 });
    if (offer.type === 'sport_quest') questsOf(demo).begin(player, gift.ends);
    if (offer.type === 'tournament_booster') {
      const booster = { multiplier: 2, hours: 24 };
      // What counted down to the end of the offer now shows how long it helps.
      gift.ends = Date.now() + booster.hours * HOUR;
      competitionsOf(demo).tournaments.boost(player, booster.multiplier, booster.hours);
      emit('user_tournament_booster_present_activated', booster, { player });
    }
    const { currency } = player.record;
    // In the round figures that the gift has named.
    const promised = (euros: number) => inCurrency(euros * 100, currency);
    const tier = offer.tiers?.findLast(({ from }) => deposit >= promised(from));
    if (!tier) return;

    const amount = offer.isFixed
      ? promised(tier.bonus)
      : Math.min((deposit * tier.bonus) / 100, promised(tier.highest));
    const gained = bonus({
      amount: exchange(amount, currency, baseCurrency),
      wager: tier.wager,
      hours: offer.hours,
      description: offer.name,
      offer: { ...offer, tiers: [tier] },
    });
    bonusesOf(player).list.unshift(gained);
    tellCurrent(player);
    drop(player, gift);
    const reader = readerOf(player);
    emit(
      'user_cash_bonus_present_activated',
      { gift: giftRecord(gift, [], reader), bonus: activeRecord(gained, currentOf(player) === gained, reader) },
      { player },
    );
  };

  get('/jsapi/v2/user/promo/gifts', (call) => {
    const { player, query, lang, t } = call;
    if (!player) return { error: 'user_not_logged' };
    const own = giftsOf(player);
    own.list = own.list.filter(({ ends }) => ends > Date.now());
    const reader = { currency: query.chosen_currency ?? player.record.currency, lang, t };
    return {
      gifts: own.list.map((gift) => giftRecord(gift, findGames(call, gift.offer.games ?? []), reader)),
      allow_presents: player.record.allow_presents,
    };
  });

  const find = ({ player }: Call, id: unknown) => player && giftsOf(player).list.find(({ offer }) => offer.id === id);

  post('/jsapi/user/promo/gifts/accept', (call) => {
    const { player, body } = call;
    const gift = find(call, body.present);
    if (!player || !gift) return { error: call.t(unavailable) };
    const { type, deposit, bets } = gift.offer;
    const isOnlyOne = type === 'extra_cashback' || type === 'sport_quest';
    if (isOnlyOne && giftsOf(player).list.some((other) => other.offer.type === type && other.isActivated)) {
      return { error: 'another active present found' };
    }
    if (player.record.should_confirm_email) return { errors: { email: call.t('Please confirm your e-mail') } };
    if ((deposit && !gift.paid) || (bets && gift.bets < bets)) return { error: call.t(unavailable) };
    activate(player, gift, gift.paid);
    return {};
  });

  for (const status of ['set', 'unset']) {
    post(`/jsapi/cash/deposit_gift/${status}`, (call) => {
      const gift = find(call, call.body.offer_id);
      if (!call.player || !gift) return { error: call.t(unavailable) };
      for (const other of giftsOf(call.player).list) {
        if (isCash(other) === isCash(gift)) other.isChosen = status === 'set' && other === gift;
      }
      return { success: true };
    });
  }

  post('/jsapi/user/promo/get_extra_cashback_bonus', (call) => {
    const gift = find(call, call.body.present_id);
    if (!call.player || !gift?.cashback) return { error: call.t(unavailable) };
    const { currency } = call.player.record;
    payments.award(call.player, inWallet(gift.cashback, currency), currency, gift.offer.name);
    drop(call.player, gift);
    return { success: true };
  });

  payments.follow(({ player, kind, amount, currency }) => {
    if (kind !== 'deposit') return;
    const own = player.record.currency;
    const deposit = exchange(amount, currency, own);
    const reached = giftsOf(player).list.filter(
      ({ offer, isActivated }) => offer.deposit && !isActivated && deposit >= inCurrency(offer.deposit, own),
    );
    const chosen = reached.filter(({ isChosen }) => isChosen);
    for (const gift of chosen) activate(player, gift, deposit);
    // Who forgot to choose may still do so.
    if (!chosen.length) for (const gift of reached) gift.paid = deposit;
  });

  get('/jsapi/user/promo/cashbonuses/get', ({ player, t }) => {
    if (!player) return { bonuses: [] };
    const current = currentOf(player);
    const reader = { ...readerOf(player), t };
    return { bonuses: runningOf(player).map((one) => activeRecord(one, one === current, reader)) };
  });

  const findBonus = ({ player, body }: Call) => player && runningOf(player).find(({ id }) => id === body.bonus);

  post('/jsapi/user/promo/gifts/popup_cancel/', (call) => {
    const one = findBonus(call);
    return one ? { has_active_sport_bets: Boolean(one.offer?.countsOnSports) } : { error: call.t(unavailable) };
  });

  post('/jsapi/user/promo/gifts/cancel', (call) => {
    const one = findBonus(call);
    if (!one) return { error: call.t(unavailable) };
    one.status = 'Cancelled';
    if (call.player) tellCurrent(call.player);
    return { success: true };
  });

  post('/jsapi/user/profile/bonus_history', ({ player, body }) => {
    const from = Date.parse(`${body.date_from}Z`) - FARTHEST_TIME_ZONE;
    const to = Date.parse(`${body.date_to}Z`) + FARTHEST_TIME_ZONE;
    if (player) runningOf(player);
    const had = player ? bonusesOf(player).list : [];
    const all = had.filter(({ given }) => given >= from && given <= to).sort((one, other) => other.given - one.given);
    // Who has never had one hears of no failure.
    if (had.length && !all.length) return { success: false };
    const size = Number(body.page_size) || 10;
    const start = (Number(body.page_num || 1) - 1) * size;
    const records = all.map((one) => historyRecord(one, body.chosen_currency ?? 'EUR'));
    return {
      success: true,
      bonuses: records.slice(start, start + size),
      total: records.reduce((sum, { amount }) => sum + amount, 0),
      page_count: Math.ceil(all.length / size),
    };
  });

  rounds.follow(({ player, slug, euros: { bet, win } }) => {
    wagerOn(player, slug, bet);
    const free = freeRoundsOf(player, slug);
    if (free) spendRound(player, free);
    for (const gift of giftsOf(player).list) playWith(player, gift, bet, win);
  });

  /** The gift that pays for the next round of a game. */
  const freeRoundsOf = (player: Player, slug: string) =>
    giftsOf(player).list.find(
      ({ offer, isActivated, spins, ends }) =>
        isActivated && spins > 0 && ends > Date.now() && offer.games?.includes(slug),
    );
  rounds.sponsor(({ slug, currency }, player) => {
    const gift = freeRoundsOf(player, slug);
    return gift ? inCurrency(freeBetOf(gift.offer), currency) : 0;
  });
  const spendRound = (player: Player, gift: Present) => {
    gift.spins -= 1;
    if (gift.spins) return;
    drop(player, gift);
    emit('user_gifts_updated', {}, { player });
  };

  /** A bonus decides what can be played as long as it is part of the balance. */
  rounds.refuse((slug, player) => {
    const current = player.record.bonusbalance > 0 && currentOf(player);
    const game = catalogue.find(slug) ?? tables.find((table) => table.slug === slug);
    return current && game && !takesBonus(game, current.offer?.wagering) ? 'not_allowed_with_bonus' : undefined;
  });

  // Whose time is up leaves the balance by itself.
  every(SECOND, () => {
    for (const { player } of sessions.all()) {
      if (!player || bonusesOf(player).held === currentOf(player)) continue;
      tellCurrent(player);
      emit('canceled_minbonus', {}, { player });
      emit('bonus_lost', undefined, { player });
    }
  });

  /** A round counts for the bonus that was given first, as far as the game does. */
  const wagerOn = (player: Player, slug: string, bet: number) => {
    const current = currentOf(player);
    if (!current) return;
    const target = targetOf(current);
    const game = catalogue.find(slug) ?? tables.find((table) => table.slug === slug);
    const counts = game ? bet * wagerShare(game, current.offer?.wagering) : 0;
    current.wagered = Math.min(current.wagered + counts, target);
    const isDone = current.wagered >= target;
    if (isDone) current.status = 'Wagered';
    const { currency } = bonusesOf(player);
    const amount = player.record.currencies[currency].bonusbalance;
    tellCurrent(player);

    const money = (euros: number) => inWallet(euros, player.record.currency);
    const progress = { cb: money(current.amount), wb: money(current.wagered), wt: money(target) };
    emit('wager_percent', { btr: current.id, ...progress }, { player });
    if (isDone) emit('bonus_wagered', { btr: current.id, amount, currency }, { player });
  };

  const playWith = (player: Player, gift: Present, bet: number, win: number) => {
    const { offer, isActivated } = gift;
    if (offer.bets && gift.bets < offer.bets) {
      gift.bets += bet;
      if (gift.bets >= offer.bets) emit('user_gifts_updated', {}, { player });
    } else if (isActivated && offer.type === 'extra_cashback' && bet > win) {
      gift.cashback += Math.round((bet - win) / 10);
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
      run: ({ player }) => {
        if (!player) return;
        const own = giftsOf(player);
        own.list = [...own.list.filter(({ offer }) => offer !== consolation), present(consolation)];
        emit('user_gifts_updated', { present_ids: [consolation.id] }, { player });
      },
    },
    {
      title: 'Give every kind of present at once',
      run: ({ player }) => {
        if (!player) return;
        const own = giftsOf(player);
        own.list = [...offers, ...narrowBoosters(), consolation].map(present);
        emit('user_gifts_updated', { present_ids: own.list.map(({ offer }) => offer.id) }, { player });
      },
    },
    {
      title: 'Take the first gift back',
      event: 'user_present_removed',
      data: ({ player }) => {
        if (player) giftsOf(player).list.shift();
        return { redirect_promo: true };
      },
    },
    {
      title: 'Let the first gift end in ten seconds',
      event: 'user_gifts_updated',
      data: ({ player }) => {
        const [first] = player ? giftsOf(player).list : [];
        if (first) first.ends = Date.now() + 10_000;
        return {};
      },
    },
    {
      title: 'Cash bonus present activated',
      event: 'user_cash_bonus_present_activated',
      data({ player = players[0] }) {
        const [treat] = offers.filter(({ type }) => type === 'raw_cashbonus');
        if (!player || !treat) return undefined;
        const reader = readerOf(player);
        const { amount = 0, hours, name } = treat;
        const gained = bonus({ amount, wager: 1, hours, description: name, offer: treat });
        const gift = { ...present(treat), isActivated: true };
        return { gift: giftRecord(gift, [], reader), bonus: activeRecord(gained, true, reader) };
      },
    },
    {
      title: 'Let the current bonus end in ten seconds',
      run: ({ player }) => {
        const current = player && currentOf(player);
        if (current) current.given = Date.now() + 10_000 - current.hours * HOUR;
        emit('canceled_minbonus', {}, { player });
      },
    },
  ]);
};
