import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply } from 'fastify';
import type { Data, Demo, Player } from '../../feature';
import { MINUTE } from '../../time';
import { ownMoneyIn } from '../player/changeBalance';
import { currencies, exchange, toCoins } from '../site/currencies';
import { playerDocuments } from '../verification/documents';
import { canceledByPayout, isVerified } from './hints';
import { methodOf, methods } from './methods';
import { CANCELED, type Invoice, minimumPayment, PAID, PAYOUT_TIME, WAITS_FOR_COMMISSION } from './payments';
import { pageTexts } from './texts';

const read = (name: string) => readFileSync(join(__dirname, name), 'utf8');
const cashierPage = read('cashier.html');
const bankPage = read('bank.html');

/** Share of a payout that is charged unless it is free. The player has to accept it first. */
const COMMISSION = 0.1;

/** A deposit that the player has to complete on the bank's page. */
interface Order {
  player: Player;
  amount: number;
  currency: string;
  method: string;
  /** The cashier's URL, to return to. */
  back: string;
  /** The bank's response once the deposit is paid. */
  receipt?: { isFirst: boolean };
}

type Route = { Params: { key: string }; Querystring: Data; Body: Data };

/** Serves the third-party pages of the cashier and of the bank, which completes deposits. */
export function page(demo: Demo, findPlayer: (key: string) => Player | undefined) {
  const { outside, payments, emit, translationsOf } = demo;
  const orders = new Map<string, Order>();

  const sendPage = (reply: FastifyReply, html: string, lang: unknown, data: Data) => {
    const translated = translationsOf(String(lang));
    const texts = Object.fromEntries(pageTexts.map((text) => [text, translated[text] ?? text]));
    const script = JSON.stringify({ ...data, lang, texts }).replaceAll('<', '\\u003c');
    return reply.type('text/html').send(html.replace('"{{data}}"', () => script));
  };

  outside.get<Route>('/cashier/:key', ({ params: { key }, query }, reply) => {
    const player = findPlayer(key);
    const currency = currencies.find(({ code }) => code === query.currency);
    if (!player || !currency) return reply.callNotFound();
    const last = payments.of(player).findLast(({ kind }) => kind === 'deposit');
    const inUnits = (euros: number) => Number((exchange(euros, 'EUR', currency.code) / 100).toPrecision(2));
    return sendPage(reply, cashierPage, query.lang, {
      key,
      currency,
      balance: ownMoneyIn(player, currency.code),
      lostBonuses: lostBonusesOf(player, query.lang),
      methods,
      saved: last && { method: last.method, purse: last.purse },
      minimum: {
        deposit: minimumPayment('deposit', currency.code) / 100,
        payout: minimumPayment('payout', currency.code) / 100,
      },
      amounts: [2_000, 5_000, 10_000, 25_000].map(inUnits),
      payoutMinutes: PAYOUT_TIME / MINUTE,
    });
  });

  // Polled by the page: the app can also change the balance, or accept a payout's commission.
  outside.get<Route>('/cashier/state/:key', ({ params: { key }, query }, reply) => {
    const player = findPlayer(key);
    if (!player) return reply.callNotFound();
    return { ...stateOf(player, query.currency, query.payout), lostBonuses: lostBonusesOf(player, query.lang) };
  });

  outside.post<Route>('/cashier/deposit/:key', ({ params: { key }, body, headers }, reply) => {
    const player = findPlayer(key);
    const { amount, currency, method } = readOrder(body);
    if (!player?.record.currencies[currency] || !methodOf(method) || !(amount >= minimumPayment('deposit', currency)))
      return reply.code(400).send({});
    const reason = payments.rejectionReason(player, amount, currency);
    // Translated here, because the page doesn't contain the texts of other features.
    if (reason) return { error: translationsOf(String(body.lang))[reason] ?? reason };
    const order = randomUUID();
    orders.set(order, { player, amount, currency, method, back: String(headers.referer ?? '') });
    return { url: `/bank/${order}?lang=${encodeURIComponent(String(body.lang))}` };
  });

  outside.post<Route>('/cashier/payout/:key', ({ params: { key }, body }, reply) => {
    const player = findPlayer(key);
    // A retry after a lost response must not create a second payout.
    const _id = String(body.id ?? randomUUID());
    if (player && payments.of(player).some((one) => one._id === _id)) return stateOf(player, body.currency, _id);
    const { amount, currency, method } = readOrder(body);
    const wallet = player?.record.currencies[currency];
    const purse = methodOf(method)?.purse;
    if (!player || !wallet || !purse || !(amount >= minimumPayment('payout', currency)))
      return reply.code(400).send({});
    if (amount > ownMoneyIn(player, currency)) return { error: 'Your balance is too low' };

    const commission = payments.isNextFree(player) ? undefined : toCoins(amount * COMMISSION, currency);
    payments.withdraw(player, { _id, amount, currency, method, purse }, commission);
    if (commission) {
      const confirmation = { invoice_id: _id, currency, payout_commission_amount: commission };
      emit('invoice_commission_confirmation_required', confirmation, { player });
    }
    // The payout is held until the player is verified.
    const { has_confirmed_phone, personality_confirmed } = player.record;
    const warnings = [
      ...(has_confirmed_phone ? [] : ['NO_CONFIRMED_PHONES']),
      ...(personality_confirmed || playerDocuments(demo)(player).isIdentityPending() ? [] : ['UNAPPROVED_ID']),
    ];
    // Its message calls the payout submitted, which it isn't before the player accepts the commission.
    if (warnings.length && !commission) emit('payout_request_check_user', { warnings }, { player });
    return stateOf(player, currency, _id);
  });

  // The page's "Play" button after a first deposit.
  outside.post<Route>('/cashier/play/:key', ({ params: { key } }) => {
    emit('first_payment', { redirect_section: 'casino' }, { player: findPlayer(key) });
    return {};
  });

  outside.get<Route>('/bank/:key', ({ params: { key }, query }, reply) => {
    const order = orders.get(key);
    if (!order) return reply.callNotFound();
    const { amount, method, back } = order;
    const currency = currencies.find(({ code }) => code === order.currency);
    return sendPage(reply, bankPage, query.lang, { key, amount, currency, back, method: methodOf(method) });
  });

  outside.post<Route>('/bank/:key', ({ params: { key } }, reply) => {
    const order = orders.get(key);
    const method = methodOf(order?.method);
    if (!order || !method) return reply.code(410).send({});
    // Retries must not pay twice.
    if (order.receipt) return order.receipt;
    const { player, amount, currency } = order;
    if (payments.rejectionReason(player, amount, currency)) return reply.code(410).send({});
    const isFirst = payments.deposit(player, { amount, currency, method: method.slug, purse: method.purse });
    order.receipt = { isFirst };
    return order.receipt;
  });

  /** Returns the names of the bonuses that a payout would cancel. */
  function lostBonusesOf(player: Player, lang: unknown) {
    const translated = translationsOf(String(lang));
    return canceledByPayout(demo, player).map((name) => translated[name] ?? name);
  }

  /** Returns the withdrawable balance, and the status of the payout with this id, if it exists. */
  function stateOf(player: Player, currency: string, id: unknown) {
    const payout = payments.of(player).find(({ _id }) => _id === id);
    return {
      balance: ownMoneyIn(player, currency),
      ...(payout && {
        id,
        standing: statusOf(player, payout),
        amount: payout.amount / 100,
        arrives: (payout.amount - (payout.commission ?? 0)) / 100,
      }),
    };
  }
}

/** Returns a payout's status as named by the page. */
function statusOf(player: Player, { state }: Invoice) {
  if (state === CANCELED) return 'canceled';
  if (state === PAID) return 'paid';
  if (state === WAITS_FOR_COMMISSION) return 'asks';
  return isVerified(player) ? 'sent' : 'held';
}

const readOrder = ({ amount, currency, method }: Data) => ({
  amount: toCoins(Number(amount) * 100, String(currency)),
  currency: String(currency),
  method: String(method),
});
