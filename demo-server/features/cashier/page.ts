import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply } from 'fastify';
import type { Data, Demo, Player } from '../../feature';
import { MINUTE } from '../../time';
import { currencies, exchange, toCoins } from '../site/currencies';
import { isVerified } from './hints';
import { methodOf, methods } from './methods';
import { CANCELED, type Invoice, minimumPayment, PAID, PAYOUT_TIME, WAITS_FOR_COMMISSION } from './payments';
import { pageTexts } from './texts';

const read = (name: string) => readFileSync(join(__dirname, name), 'utf8');
const cashierPage = read('cashier.html');
const bankPage = read('bank.html');

/** A payout that isn't free waits until the player accepts what it costs. */
const COMMISSION = 0.1;

interface Order {
  player: Player;
  amount: number;
  currency: string;
  method: string;
  /** The cashier's own address, to come back to. */
  back: string;
  /** What the bank has answered, once it is paid. */
  receipt?: { isFirst: boolean };
}

type Route = { Params: { key: string }; Querystring: Data; Body: Data };

/** The cashier's page as another company would serve it, and the bank's page that a deposit leads through. */
export function page(
  { outside, payments, emit, translationsOf }: Demo,
  findPlayer: (key: string) => Player | undefined,
) {
  const orders = new Map<string, Order>();

  const draw = (reply: FastifyReply, html: string, lang: unknown, data: Data) => {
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
    return draw(reply, cashierPage, query.lang, {
      key,
      currency,
      balance: withdrawable(player.record.currencies[currency.code]),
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

  // The app's windows change the balance, too, and answer whether a payout may cost its commission.
  outside.get<Route>('/cashier/state/:key', ({ params: { key }, query }, reply) => {
    const player = findPlayer(key);
    return player ? stateOf(player, query.currency, query.payout) : reply.callNotFound();
  });

  outside.post<Route>('/cashier/deposit/:key', ({ params: { key }, body, headers }, reply) => {
    const player = findPlayer(key);
    const { amount, currency, method } = readOrder(body);
    if (!player?.record.currencies[currency] || !methodOf(method) || !(amount >= minimumPayment('deposit', currency)))
      return reply.code(400).send({});
    const refusal = payments.rejectionReason(player, amount, currency);
    // Each feature refuses in words of its own, which the page doesn't know.
    if (refusal) return { error: translationsOf(String(body.lang))[refusal] ?? refusal };
    const order = randomUUID();
    orders.set(order, { player, amount, currency, method, back: String(headers.referer ?? '') });
    return { url: `/bank/${order}?lang=${encodeURIComponent(String(body.lang))}` };
  });

  outside.post<Route>('/cashier/payout/:key', ({ params: { key }, body }, reply) => {
    const player = findPlayer(key);
    // The page has lost the answer and asks again: the payout is made once.
    const _id = String(body.id ?? randomUUID());
    if (player && payments.of(player).some((one) => one._id === _id)) return stateOf(player, body.currency, _id);
    const { amount, currency, method } = readOrder(body);
    const wallet = player?.record.currencies[currency];
    const purse = methodOf(method)?.purse;
    if (!player || !wallet || !purse || !(amount >= minimumPayment('payout', currency)))
      return reply.code(400).send({});
    if (amount > withdrawable(wallet)) return { error: 'Your balance is too low' };

    const commission = payments.isNextFree(player) ? undefined : toCoins(amount * COMMISSION, currency);
    payments.withdraw(player, { _id, amount, currency, method, purse }, commission);
    if (commission) {
      const question = { invoice_id: _id, currency, payout_commission_amount: commission };
      emit('invoice_commission_confirmation_required', question, { player });
    }
    // It waits until the player has proven who they are.
    const { has_confirmed_phone, personality_confirmed } = player.record;
    const warnings = [
      ...(has_confirmed_phone ? [] : ['NO_CONFIRMED_PHONES']),
      ...(personality_confirmed ? [] : ['UNAPPROVED_ID', 'UNAPPROVED_ADDRESS']),
    ];
    if (warnings.length) emit('payout_request_check_user', { warnings }, { player });
    return stateOf(player, currency, _id);
  });

  // After a first deposit the page offers to go on to the games.
  outside.post<Route>('/cashier/play/:key', ({ params: { key } }) => {
    emit('first_payment', { redirect_section: 'casino' }, { player: findPlayer(key) });
    return {};
  });

  outside.get<Route>('/bank/:key', ({ params: { key }, query }, reply) => {
    const order = orders.get(key);
    if (!order) return reply.callNotFound();
    const { amount, method, back } = order;
    const currency = currencies.find(({ code }) => code === order.currency);
    return draw(reply, bankPage, query.lang, { key, amount, currency, back, method: methodOf(method) });
  });

  outside.post<Route>('/bank/:key', ({ params: { key } }, reply) => {
    const order = orders.get(key);
    const method = methodOf(order?.method);
    if (!order || !method) return reply.code(410).send({});
    // A payment is made once, however often it is asked for.
    if (order.receipt) return order.receipt;
    const { player, amount, currency } = order;
    if (payments.rejectionReason(player, amount, currency)) return reply.code(410).send({});
    const isFirst = payments.deposit(player, { amount, currency, method: method.slug, purse: method.purse });
    order.receipt = { isFirst };
    return order.receipt;
  });

  /** What can be paid out, and how the payout stands that the page asks about, if it was made. */
  function stateOf(player: Player, currency: string, id: unknown) {
    const payout = payments.of(player).find(({ _id }) => _id === id);
    return {
      balance: withdrawable(player.record.currencies[currency]),
      ...(payout && {
        id,
        standing: statusOf(player, payout),
        amount: payout.amount / 100,
        arrives: (payout.amount - (payout.commission ?? 0)) / 100,
      }),
    };
  }
}

/** What the page says of a payout. */
function statusOf(player: Player, { state }: Invoice) {
  if (state === CANCELED) return 'canceled';
  if (state === PAID) return 'paid';
  if (state === WAITS_FOR_COMMISSION) return 'asks';
  return isVerified(player) ? 'sent' : 'held';
}

/** A bonus can't be paid out. */
const withdrawable = ({ balance = 0, bonusbalance = 0 }: Data = {}) => balance - bonusbalance;

const readOrder = ({ amount, currency, method }: Data) => ({
  amount: toCoins(Number(amount) * 100, String(currency)),
  currency: String(currency),
  method: String(method),
});
