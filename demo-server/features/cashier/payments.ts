import { randomUUID } from 'node:crypto';
import type { Emit, Player } from '../../sessions';
import { DAY, MINUTE } from '../../time';
import { changeBalance } from '../player/changeBalance';
import { exchange, inCurrency } from '../site/currencies';

/** How long a payout takes, as the terms, the support and the cashier say. */
export const PAYOUT_TIME = 5 * MINUTE;

/** The smallest payment that is taken. */
export const minimumPayment = (kind: 'deposit' | 'payout', currency: string) =>
  inCurrency(kind === 'deposit' ? 1_000 : 2_000, currency);

/** Money that came in, or that the player has asked to be paid, in hundredths. The balance has changed already. */
export interface Payment {
  player: Player;
  kind: 'deposit' | 'withdrawal';
  amount: number;
  currency: string;
  /** The same in euros, for what counts alike in all currencies. */
  euros: number;
  at: number;
}

/** In English, or in each language. */
type Text = string | Record<string, string>;

/** How a payment stands. */
export const PENDING = 0;
export const WAITS_FOR_COMMISSION = -5;
export const PAID = 1;
export const CANCELED = -1;

export interface Invoice {
  _id: string;
  /** An award comes from the house: a prize, or a reward. A purchase is paid from the balance. */
  kind: Payment['kind'] | 'award' | 'purchase';
  at: number;
  amount: number;
  currency: string;
  /** The player's account at the payment method; of an award or a purchase, what it is for. */
  purse: Text;
  /** A name of `payments` in the pictures. */
  method: string;
  state: number;
  commission?: number;
}

type Order = Pick<Invoice, 'amount' | 'currency' | 'purse' | 'method'> & { _id?: string };

/** All that is paid in and out here: other features follow from it. */
export class Payments {
  private invoices = new WeakMap<Player, Invoice[]>();
  private listeners: ((payment: Payment) => void)[] = [];
  private guards: ((player: Player, amount: number, currency: string) => string | undefined)[] = [];

  constructor(private emit: Emit) {}

  /** `payments.subscribe(({ player, kind, euros }) => …)`: what a payment means to a feature. */
  subscribe(listener: (payment: Payment) => void) {
    this.listeners.push(listener);
  }

  /** Keeps deposits back, such as those above a limit, by giving the English text that says why. */
  guard(check: (player: Player, amount: number, currency: string) => string | undefined) {
    this.guards.push(check);
  }

  rejectionReason(player: Player, amount: number, currency: string) {
    for (const check of this.guards) {
      const reason = check(player, amount, currency);
      if (reason) return reason;
    }
  }

  /** Everything that a player has paid in and out, the oldest first. */
  of(player: Player) {
    const own = this.invoices.get(player) ?? [];
    this.invoices.set(player, own);
    return own;
  }

  deposit(player: Player, order: Order) {
    const { amount, currency } = order;
    const isFirst = !player.record.has_payin_invoices;
    const invoice = this.write(player, { ...order, kind: 'deposit', state: PAID });
    player.record.has_payin_invoices = true;
    this.emit('balance', changeBalance(player, amount, currency), { player });
    this.notify(player, 'deposit', invoice);
    this.emit('payment', { amount, currency, tickets: 0, is_first_deposit: isFirst }, { player });
    return isFirst;
  }

  /** What the house gives is in the balance at once. It counts as no deposit. */
  award(player: Player, amount: number, currency: string, purse: Text) {
    this.recordAward(player, amount, currency, purse);
    this.emit('balance', changeBalance(player, amount, currency), { player });
  }

  /** For the history alone. */
  recordAward(player: Player, amount: number, currency: string, purse: Text, at?: number) {
    this.write(player, { kind: 'award', amount, currency, purse, method: '', state: PAID }, at);
  }

  /** It counts as no withdrawal. */
  buy(player: Player, amount: number, currency: string, purse: Text) {
    this.write(player, { kind: 'purchase', amount, currency, purse, method: '', state: PAID });
    this.emit('balance', changeBalance(player, -amount, currency), { player });
  }

  /** The money leaves the balance at once, and is held until it is paid or given back. */
  withdraw(player: Player, order: Order, commission?: number) {
    const state = commission ? WAITS_FOR_COMMISSION : PENDING;
    const invoice = this.write(player, { ...order, kind: 'withdrawal', state, commission });
    this.hold(player, invoice, invoice.amount);
    this.emit('invoice_created', undefined, { player });
    // Who has yet to agree to what it costs loses nothing by it.
    if (!commission) this.notify(player, 'withdrawal', invoice);
    return invoice;
  }

  /** One payout within 24 hours is free; those that follow it cost a commission. */
  isNextFree(player: Player) {
    return !this.of(player).some(
      ({ kind, state, commission, at }) =>
        kind === 'withdrawal' && state !== CANCELED && !commission && at > Date.now() - DAY,
    );
  }

  /** Whatever still waits can be taken back. */
  cancel(player: Player, id: unknown) {
    const invoice = this.waiting(player).find(({ _id }) => _id === id);
    if (!invoice) return false;
    invoice.state = CANCELED;
    this.hold(player, invoice, -invoice.amount);
    this.emit('invoice_canceled', undefined, { player });
    return true;
  }

  /** What arrives is less, and on its way as any other. */
  acceptCommission(player: Player, invoice: Invoice) {
    if (invoice.state !== WAITS_FOR_COMMISSION) return;
    invoice.state = PENDING;
    this.emit('invoice_created', undefined, { player });
    this.notify(player, 'withdrawal', invoice);
  }

  waiting(player: Player) {
    return this.of(player).filter(({ state }) => state === PENDING || state === WAITS_FOR_COMMISSION);
  }

  /** The money of the withdrawals arrives that have been on their way for so long. */
  payOut(player: Player, time = 0) {
    for (const invoice of this.waiting(player)) {
      if (invoice.state !== PENDING || invoice.at + time > Date.now()) continue;
      invoice.state = PAID;
      this.emit('balance', changeBalance(player, { holdbalance: -invoice.amount }, invoice.currency), { player });
      this.emit('invoice_created', undefined, { player });
    }
  }

  private write(player: Player, invoice: Omit<Invoice, '_id' | 'at'> & { _id?: string }, at = Date.now()) {
    const written = { _id: randomUUID(), ...invoice, at };
    this.of(player).push(written);
    return written;
  }

  private hold(player: Player, { currency }: Invoice, amount: number) {
    this.emit('balance', changeBalance(player, { balance: -amount, holdbalance: amount }, currency), { player });
  }

  private notify(player: Player, kind: Payment['kind'], { amount, currency, at }: Invoice) {
    const payment = { player, kind, amount, currency, euros: exchange(amount, currency, 'EUR'), at };
    for (const listener of this.listeners) listener(payment);
  }
}
