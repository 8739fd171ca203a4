import { randomUUID } from 'node:crypto';
import type { Emit, Player } from '../../sessions';
import { DAY, MINUTE } from '../../time';
import { changeBalance } from '../player/changeBalance';
import { exchange, inCurrency } from '../site/currencies';

/** Duration of a payout. The terms, the support chat and the cashier mention it. */
export const PAYOUT_TIME = 5 * MINUTE;

/** The smallest accepted payment, in hundredths of the currency. */
export const minimumPayment = (kind: 'deposit' | 'payout', currency: string) =>
  inCurrency(kind === 'deposit' ? 1_000 : 2_000, currency);

/** A deposit or a requested withdrawal, in hundredths of the currency. Listeners run after the balance has changed. */
export interface Payment {
  player: Player;
  kind: 'deposit' | 'withdrawal';
  amount: number;
  currency: string;
  /** The amount in hundredths of a euro. */
  euros: number;
  at: number;
}

/** An English text, or one for each language. */
type Text = string | Record<string, string>;

/** States of an invoice. */
export const PENDING = 0;
export const WAITS_FOR_COMMISSION = -5;
export const PAID = 1;
export const CANCELED = -1;

export interface Invoice {
  _id: string;
  /** Awards are prizes and rewards from the casino. Purchases are paid from the balance. */
  kind: Payment['kind'] | 'award' | 'purchase';
  at: number;
  amount: number;
  currency: string;
  /** The player's account with the payment method, or the title of an award or purchase. */
  purse: Text;
  /** Slug of the payment method. Empty for awards and purchases. */
  method: string;
  state: number;
  commission?: number;
}

type Order = Pick<Invoice, 'amount' | 'currency' | 'purse' | 'method'> & { _id?: string };

/** All payments. Other features can react to them. */
export class Payments {
  private invoices = new WeakMap<Player, Invoice[]>();
  private listeners: ((payment: Payment) => void)[] = [];
  private guards: ((player: Player, amount: number, currency: string) => string | undefined)[] = [];

  constructor(private emit: Emit) {}

  /** Runs after every deposit and withdrawal: `payments.subscribe(({ player, kind, euros }) => …)`. */
  subscribe(listener: (payment: Payment) => void) {
    this.listeners.push(listener);
  }

  /** Rejects deposits, such as those above a limit, if `check` returns a reason, as an English text. */
  guard(check: (player: Player, amount: number, currency: string) => string | undefined) {
    this.guards.push(check);
  }

  rejectionReason(player: Player, amount: number, currency: string) {
    for (const check of this.guards) {
      const reason = check(player, amount, currency);
      if (reason) return reason;
    }
  }

  /** Returns all invoices of a player, the oldest first. */
  of(player: Player) {
    const invoices = this.invoices.get(player) ?? [];
    this.invoices.set(player, invoices);
    return invoices;
  }

  deposit(player: Player, order: Order) {
    const { amount, currency } = order;
    const isFirst = !player.record.has_payin_invoices;
    const invoice = this.addInvoice(player, { ...order, kind: 'deposit', state: PAID });
    player.record.has_payin_invoices = true;
    this.emit('balance', changeBalance(player, amount, currency), { player });
    this.notify(player, 'deposit', invoice);
    this.emit('payment', { amount, currency, tickets: 0, is_first_deposit: isFirst }, { player });
    return isFirst;
  }

  /** Adds a prize or reward to the balance. It doesn't count as a deposit. */
  award(player: Player, amount: number, currency: string, purse: Text) {
    this.recordAward(player, amount, currency, purse);
    this.emit('balance', changeBalance(player, amount, currency), { player });
  }

  /** Adds an award to the history without changing the balance. */
  recordAward(player: Player, amount: number, currency: string, purse: Text, at?: number) {
    this.addInvoice(player, { kind: 'award', amount, currency, purse, method: '', state: PAID }, at);
  }

  /** Pays a purchase from the balance. It doesn't count as a withdrawal. */
  buy(player: Player, amount: number, currency: string, purse: Text) {
    this.addInvoice(player, { kind: 'purchase', amount, currency, purse, method: '', state: PAID });
    this.emit('balance', changeBalance(player, -amount, currency), { player });
  }

  /** Moves the amount from the balance to the held balance, until the payout is completed or canceled. */
  withdraw(player: Player, order: Order, commission?: number) {
    const state = commission ? WAITS_FOR_COMMISSION : PENDING;
    const invoice = this.addInvoice(player, { ...order, kind: 'withdrawal', state, commission });
    this.hold(player, invoice, invoice.amount);
    this.emit('invoice_created', undefined, { player });
    // With a commission, listeners run once the player accepts it.
    if (!commission) this.notify(player, 'withdrawal', invoice);
    return invoice;
  }

  /** One payout within 24 hours is free. Others cost a commission. */
  isNextFree(player: Player) {
    return !this.of(player).some(
      ({ kind, state, commission, at }) =>
        kind === 'withdrawal' && state !== CANCELED && !commission && at > Date.now() - DAY,
    );
  }

  /** Cancels a payout that is still pending. If it was the free one, the next one becomes free. */
  cancel(player: Player, id: unknown) {
    const invoice = this.waiting(player).find(({ _id }) => _id === id);
    if (!invoice) return false;
    invoice.state = CANCELED;
    this.hold(player, invoice, -invoice.amount);
    const next = this.waiting(player)[0];
    if (next && this.isNextFree(player)) {
      this.acceptCommission(player, next);
      next.commission = undefined;
    }
    this.emit('invoice_canceled', undefined, { player });
    return true;
  }

  /** Continues a payout after the player has accepted its commission. */
  acceptCommission(player: Player, invoice: Invoice) {
    if (invoice.state !== WAITS_FOR_COMMISSION) return;
    invoice.state = PENDING;
    this.emit('invoice_created', undefined, { player });
    this.notify(player, 'withdrawal', invoice);
  }

  waiting(player: Player) {
    return this.of(player).filter(({ state }) => state === PENDING || state === WAITS_FOR_COMMISSION);
  }

  /** Completes the payouts that have been pending for at least `time` ms, and returns them. */
  payOut(player: Player, time = 0) {
    const due = this.waiting(player).filter(({ state, at }) => state === PENDING && at + time <= Date.now());
    for (const invoice of due) {
      invoice.state = PAID;
      this.emit('balance', changeBalance(player, { holdbalance: -invoice.amount }, invoice.currency), { player });
      this.emit('invoice_created', undefined, { player });
    }
    return due;
  }

  private addInvoice(player: Player, invoice: Omit<Invoice, '_id' | 'at'> & { _id?: string }, at = Date.now()) {
    const created = { _id: randomUUID(), ...invoice, at };
    this.of(player).push(created);
    return created;
  }

  private hold(player: Player, { currency }: Invoice, amount: number) {
    this.emit('balance', changeBalance(player, { balance: -amount, holdbalance: amount }, currency), { player });
  }

  private notify(player: Player, kind: Payment['kind'], { amount, currency, at }: Invoice) {
    const payment = { player, kind, amount, currency, euros: exchange(amount, currency, 'EUR'), at };
    for (const listener of this.listeners) listener(payment);
  }
}
