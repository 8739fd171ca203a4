import { randomUUID } from 'node:crypto';
import type { Emit, Player } from '../../sessions';
import { changeBalance } from '../player/changeBalance';
import { exchange } from '../site/currencies';

/** Money that came in or went out, in hundredths. The balance has changed already. */
export interface Payment {
  player: Player;
  kind: 'deposit' | 'withdrawal';
  amount: number;
  currency: string;
  /** The same in euros, for what counts alike in all currencies. */
  euros: number;
  at: number;
}

/** How a payment stands. */
export const PENDING = 0;
const WAITS_FOR_COMMISSION = -5;
export const PAID = 1;
export const CANCELED = -1;

export interface Invoice {
  _id: string;
  kind: Payment['kind'];
  at: number;
  amount: number;
  currency: string;
  /** The player's account at the payment method. */
  purse: string;
  /** A name of `payments` in the pictures. */
  method: string;
  state: number;
  commission?: number;
}

type Order = Pick<Invoice, 'amount' | 'currency' | 'purse' | 'method'>;

/** All that is paid in and out here: other features follow from it. */
export class Payments {
  private invoices = new WeakMap<Player, Invoice[]>();
  private listeners: ((payment: Payment) => void)[] = [];
  private guards: ((player: Player, amount: number, currency: string) => string | undefined)[] = [];

  constructor(private emit: Emit) {}

  /** `payments.follow(({ player, kind, euros }) => …)`: what a payment means to a feature. */
  follow(listener: (payment: Payment) => void) {
    this.listeners.push(listener);
  }

  /** Keeps deposits back, such as those above a limit, by giving the English text that says why. */
  guard(check: (player: Player, amount: number, currency: string) => string | undefined) {
    this.guards.push(check);
  }

  whyNot(player: Player, amount: number, currency: string) {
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
    this.tell(player, invoice);
    this.emit('payment', { amount, currency, tickets: 0, is_first_deposit: isFirst }, { player });
    return isFirst;
  }

  /** The money leaves the balance at once, and is held until it is paid or given back. */
  withdraw(player: Player, order: Order, commission?: number) {
    const state = commission ? WAITS_FOR_COMMISSION : PENDING;
    const invoice = this.write(player, { ...order, kind: 'withdrawal', state, commission });
    this.hold(player, invoice, invoice.amount);
    this.emit('invoice_created', undefined, { player });
    return invoice;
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
  acceptCommission(invoice: Invoice) {
    invoice.state = PENDING;
  }

  waiting(player: Player) {
    return this.of(player).filter(({ state }) => state === PENDING || state === WAITS_FOR_COMMISSION);
  }

  /** The money of a withdrawal arrives. */
  payOut(player: Player) {
    for (const invoice of this.waiting(player).filter(({ state }) => state === PENDING)) {
      invoice.state = PAID;
      player.record.currencies[invoice.currency].holdbalance -= invoice.amount;
      this.emit('balance', changeBalance(player, 0, invoice.currency), { player });
      this.emit('invoice_created', undefined, { player });
      this.tell(player, invoice);
    }
  }

  private write(player: Player, invoice: Omit<Invoice, '_id' | 'at'>) {
    const written = { ...invoice, _id: randomUUID(), at: Date.now() };
    this.of(player).push(written);
    return written;
  }

  private hold(player: Player, { currency }: Invoice, amount: number) {
    player.record.currencies[currency].holdbalance += amount;
    this.emit('balance', changeBalance(player, -amount, currency), { player });
  }

  private tell(player: Player, { kind, amount, currency, at }: Invoice) {
    const payment = { player, kind, amount, currency, euros: exchange(amount, currency, 'EUR'), at };
    for (const listener of this.listeners) listener(payment);
  }
}
