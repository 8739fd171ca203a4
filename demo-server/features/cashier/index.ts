/*
 * Connects the app to the cashier: it hands out the URL of the third-party page, answers requests
 * about payouts and past payments, and pays out waiting withdrawals on a timer. The payments
 * themselves live in `demo.payments`, which the routes here and the page both work on, so each
 * sees the other's changes. A random key per player links the two origins. The console can replace
 * a player's payout hint by a sample, and trigger a deposit or payout.
 */
import { randomUUID } from 'node:crypto';
import type { Call, Data, Feature, Player, Session } from '../../feature';
import { playerOf } from '../../sessions';
import { DAY, HOUR, SECOND } from '../../time';
import { notifyPayment } from '../competitions/prizes';
import { extendToNow, paginate } from '../profile/paginate';
import { inWallet } from '../site/currencies';
import { hintOf, isVerified, samples } from './hints';
import { methodOf, methods } from './methods';
import { page } from './page';
import { CANCELED, type Invoice, PAID, PAYOUT_TIME } from './payments';
import { cashierTexts } from './texts';

/** The cashier: a third-party page, and the app's requests about payouts and past payments. */
export const cashier: Feature = (demo) => {
  const { get, post, initData, every, payments, players, situations, stateOf, translate } = demo;
  translate(cashierTexts);
  /** Identifies the player on the third-party origin, which has no session. Anyone with the key can pay. */
  const keyOf = stateOf((_: Player) => randomUUID());
  /** The player's hint selected in the console. Without `sample`, the actual one. */
  const hintChoiceOf = stateOf((_: Player): { sample?: Data } => ({}));

  // Returns undefined for visitors, who have no wallet to open. The default theme applies to the
  // initial data and also to a request whose body has no `theme`.
  const cashData = ({ player, outsideAddress, lang }: Call, theme = 'dark') => {
    if (!player) return undefined;
    const cash_key = keyOf(player);
    const chosen_currency = player.record.currency;
    const query = new URLSearchParams({ currency: chosen_currency, lang, theme });
    return {
      cash_key,
      chosen_currency,
      cash_url: `${outsideAddress}/cashier/${cash_key}?${query}`,
      cash_host: outsideAddress,
      theme_name: theme,
      version: '1',
    };
  };

  initData((call) => ({ cash_data: cashData(call) }));
  post('/jsapi/cash/url', (call) => cashData(call, call.body.theme) ?? {});
  for (const path of ['/jsapi/cash/opened', '/jsapi/cash/crypto_wallet', '/jsapi/check_cashier/:what']) {
    post(path, () => ({ success: true }));
  }
  // The page knows only the key from its URL, so the player is found by comparing it with each
  // player's key. This needs `keyOf` to return the same key for a player on every call.
  page(demo, (key) => players.find((player) => keyOf(player) === key));

  // Shared by the timer, which passes a waiting time, and the console, which passes none. The
  // message names what arrives after the fee: 10_000 with a commission of 1_000 is announced as
  // 9_000.
  const payOut = (player: Player, time?: number) => {
    for (const { amount, commission = 0, currency } of payments.payOut(player, time)) {
      notifyPayment(demo, player, 'Your withdrawal of {{amount}} has arrived', amount - commission, currency);
    }
  };
  every(SECOND, () => {
    // Payouts of unverified players stay waiting here. The console's action below doesn't make
    // this check.
    for (const player of players) if (isVerified(player)) payOut(player, PAYOUT_TIME);
  });

  get('/jsapi/cash/pending_payouts', (call) => ({
    invoices: call.player ? payments.waiting(call.player).map((one) => invoiceRecord(one, call)) : [],
  }));
  post('/jsapi/cash/cancel_payout', ({ player, body, t }) => {
    if (player && payments.cancel(player, body.invoice_id)) return { success: true };
    // Reached only if nothing was canceled. The state is looked up just to choose the message.
    const isCanceled = player && payments.of(player).find(({ _id }) => _id === body.invoice_id)?.state === CANCELED;
    return { errors: { invoice_id: t(isCanceled ? 'Payout has been canceled' : 'This payout is already on its way') } };
  });
  post('/jsapi/cash/commission_confirm', ({ player, body }) => {
    const invoice = player && payments.waiting(player).find(({ _id }) => _id === body.invoice_id);
    if (!invoice) return { errors: { invoice: true } };
    // The body carries text, so only the string `1` accepts the fee. Any other value cancels the
    // payout.
    if (body.is_confirmed === '1') payments.acceptCommission(player, invoice);
    else payments.cancel(player, invoice._id);
    return { success: true };
  });
  post('/jsapi/cash/transaction_history', (call) => {
    const { player, body } = call;
    const from = parseHour(body.date_from);
    // The last hour counts in full: an end of "2026-03-14-11" gives 12:00, which `at < to`
    // excludes.
    const to = extendToNow(parseHour(body.date_to) + HOUR);
    // Without awards and purchases, which have no payment method. The profile's history contains them.
    const withMethod = player ? payments.of(player).filter(({ method }) => method) : [];
    const all = withMethod.filter(({ at }) => at >= from && at < to);
    const isFinished = ({ state }: Invoice) => state === PAID || state === CANCELED;
    // Only pending entries keep their `_id`.
    return {
      pending_invoices: all.filter((one) => !isFinished(one)).map((one) => invoiceRecord(one, call)),
      // Canceled payouts are left out.
      invoices: all.filter(({ state }) => state === PAID).map(({ _id, ...one }) => invoiceRecord(one, call)),
    };
  });

  post('/jsapi/cash/cash_transaction_history', (call) => {
    // Without canceled payouts, which the app would show like completed ones.
    const all = call.player ? payments.of(call.player).filter(({ state }) => state !== CANCELED) : [];
    const { rows, page_count } = paginate(all, call.body);
    return { invoices: rows.map((one) => invoiceRecord(one, call)), page_count };
  });

  get('/jsapi/v2/payout_hints', ({ player, query, t }) => {
    if (!player) return {};
    // A sample chosen in the console wins over the actual hint. Gift titles are English up to here
    // and are translated last.
    const { gifts_to_cancel = [], ...rest } =
      hintChoiceOf(player).sample ?? hintOf(demo, player, query.chosen_currency ?? player.record.currency);
    return { ...rest, gifts_to_cancel: gifts_to_cancel.map(({ title }: Data) => ({ title: t(title) })) };
  });
  get('/jsapi/v2/user/promo/available_scratchcards', () => ({ available_scratchcards: null }));

  const emma = players.find(({ login }) => login.startsWith('emma'));
  // Adds to the list that `payments.of` returns, so that must be the player's own list and not a
  // copy.
  if (emma) payments.of(emma).push(...pastPayments());

  situations('Cashier', [
    {
      title: 'The player pays in 50 euros',
      event: 'payment',
      isSent: true,
      // Deposits directly by the first method, without an order on the bank's page. Amounts are in
      // hundredths, so 5_000 is 50 euros.
      run: (session) => {
        const player = playerOf(session);
        const [method] = methods;
        if (!method) return;
        const { currency } = player.record;
        const { slug, purse } = method;
        payments.deposit(player, { amount: inWallet(5_000, currency), currency, purse, method: slug });
      },
    },
  ]);
  situations('Payouts', [
    {
      title: 'Pay out what waits at once',
      run: (session) => payOut(playerOf(session)),
    },
    ...[...Object.entries(samples), ['what is true of the player', undefined] as const].map(([title, sample]) => ({
      title: `Hint: ${title}`,
      // Compares by identity, so `run` must store the sample object itself. Undefined stands for
      // the actual hint.
      isOn: ({ player }: Session) => player !== undefined && hintChoiceOf(player).sample === sample,
      path: () => '/account/cashier/deposit',
      run: (session: Session) => {
        hintChoiceOf(playerOf(session)).sample = sample;
      },
    })),
  ]);
};

/** Parses "2026-03-14-09" in the player's time zone, which is the server's. */
function parseHour(text: unknown) {
  // Missing parts get defaults: "2026-03" is March 1, 0:00. Text that isn't a number gives NaN,
  // which no payment's time matches.
  const [year = 0, month = 1, day = 1, hour = 0] = String(text).split('-').map(Number);
  return new Date(year, month - 1, day, hour).getTime();
}

const formatDate = (at: number) => {
  const date = new Date(at);
  const [day, month, hour, minute] = [date.getDate(), date.getMonth() + 1, date.getHours(), date.getMinutes()].map(
    (part) => String(part).padStart(2, '0'),
  );
  return `${day}.${month}.${date.getFullYear()} ${hour}:${minute}`;
};

/**
 * A purse is either a text to translate or an object with one text per language. Kinds other than
 * withdrawals and purchases count as `payin`.
 */
const invoiceRecord = (
  { _id, kind, at, amount, currency, purse, method, state, commission }: Omit<Invoice, '_id'> & { _id?: string },
  { t, lang }: Call,
) => ({
  _id,
  date: formatDate(at),
  amount,
  currency,
  customer_purse: typeof purse === 'string' ? t(purse) : purse[lang],
  paid: state,
  payment_icon: method ? [{ payment_icon: methodOf(method)?.icon }] : [],
  type: kind === 'withdrawal' || kind === 'purchase' ? 'payout' : 'payin',
  payout_commission_amount: commission,
});

/** Sample payments of the last months. */
function pastPayments(): Invoice[] {
  // Oldest first, because the cashier page takes the last deposit in the list as the saved method.
  const past: [daysAgo: number, method: string, kind: Invoice['kind'], amount: number][] = [
    [94, 'cardiva', 'deposit', 20_000],
    [71, 'nordpay', 'withdrawal', 41_200],
    [66, 'quickbank', 'deposit', 15_000],
    [43, 'cardiva', 'deposit', 5_000],
    [27, 'cardiva', 'deposit', 10_000],
    [22, 'cardiva', 'deposit', 5_000],
    [19, 'quickbank', 'withdrawal', 32_000],
    [15, 'nordpay', 'deposit', 20_000],
    [11, 'bitlane', 'deposit', 15_000],
    [9, 'cardiva', 'withdrawal', 18_050],
    [5, 'cardiva', 'deposit', 10_000],
    [1, 'quickbank', 'deposit', 25_000],
  ];
  return past.map(([daysAgo, method, kind, amount], index) => ({
    _id: `past-${index}`,
    at: Date.now() - daysAgo * DAY,
    kind,
    method,
    amount,
    currency: 'EUR',
    purse: methodOf(method)?.purse ?? '',
    state: PAID,
  }));
}
