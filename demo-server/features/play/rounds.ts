import { randomUUID } from 'node:crypto';
import type { Player } from '../../sessions';

/** An open game. The game's page and the app identify it by its id. */
export interface GameSession {
  id: string;
  slug: string;
  /** This server's address for the app. */
  address: string;
  /** Undefined in demo mode. */
  player?: Player;
  /** Currency of bets and wins. */
  currency: string;
  /** Currency of the wallet that pays. It stays the same if the player selects another one. */
  wallet: string;
  minBet: number;
  /** Remaining play money in demo mode. */
  credit: number;
  /** Wins minus bets since the start. */
  netPosition: number;
  /** Paused by a reality check. */
  isStopped: boolean;
}

/** A bet with real money and its result, in hundredths of the currency. Listeners run after the balance has changed. */
export interface Round {
  player: Player;
  session: GameSession;
  slug: string;
  bet: number;
  /** The part of the bet that the player paid. 0 for free rounds. */
  paid: number;
  win: number;
  /** Currency of the wallet that paid. */
  currency: string;
  /** The amounts in hundredths of a euro. */
  euros: { bet: number; paid: number; win: number };
  at: number;
}

/** A single sports bet. The stake is in hundredths of a euro. */
interface SportBet {
  player: Player;
  odds: number;
  stake: number;
  /** Listeners run twice: when the bet is placed, and after the match, when wins have been paid. */
  isOver: boolean;
}

/** All open games and their rounds. Other features can react to them, or restrict them. */
export class Rounds {
  private open = new Map<string, GameSession>();
  private listeners: ((round: Round) => void)[] = [];
  private sportListeners: ((bet: SportBet) => void)[] = [];
  private guards: ((player: Player) => boolean)[] = [];
  private gameGuards: ((slug: string, player: Player) => string | undefined)[] = [];
  private limits: ((session: GameSession, player: Player) => number)[] = [];
  private freeBets: ((session: GameSession, player: Player) => number)[] = [];

  /** Runs after every round: `rounds.subscribe(({ player, euros }) => …)`. */
  subscribe(listener: (round: Round) => void) {
    this.listeners.push(listener);
  }

  notify(round: Round) {
    for (const listener of this.listeners) listener(round);
  }

  subscribeToSportBets(listener: (bet: SportBet) => void) {
    this.sportListeners.push(listener);
  }

  notifySportBet(bet: SportBet) {
    for (const listener of this.sportListeners) listener(bet);
  }

  /** Stops a player from playing while `check` returns true. */
  guard(check: (player: Player) => boolean) {
    this.guards.push(check);
  }

  mayPlay(player: Player) {
    return !this.guards.some((check) => check(player));
  }

  /** Rejects a game while `check` returns an error code, such as "not_allowed_with_bonus". */
  guardGame(check: (slug: string, player: Player) => string | undefined) {
    this.gameGuards.push(check);
  }

  rejectionReason(slug: string, player?: Player) {
    return player && this.gameGuards.map((check) => check(slug, player)).find(Boolean);
  }

  /** Makes bets free up to the returned amount, in the game's currency. */
  provideFreeBets(amountOf: (session: GameSession, player: Player) => number) {
    this.freeBets.push(amountOf);
  }

  freeBet(session: GameSession) {
    const { player } = session;
    return player ? Math.max(0, ...this.freeBets.map((amountOf) => amountOf(session, player))) : 0;
  }

  /** Limits the part of a bet that the player pays to the returned amount, in the game's currency. */
  limitBets(amountOf: (session: GameSession, player: Player) => number) {
    this.limits.push(amountOf);
  }

  maxBet(session: GameSession) {
    const { player } = session;
    return player ? Math.min(...this.limits.map((amountOf) => amountOf(session, player))) : Infinity;
  }

  isPaused({ isStopped, player }: GameSession) {
    return isStopped || Boolean(player && !this.mayPlay(player));
  }

  start(session: Omit<GameSession, 'id' | 'netPosition' | 'isStopped'>) {
    const started: GameSession = { ...session, id: randomUUID(), netPosition: 0, isStopped: false };
    this.open.set(started.id, started);
    return started;
  }

  find(id: string) {
    return this.open.get(id);
  }

  /** A closed game accepts no more bets. */
  close(id: string) {
    this.open.delete(id);
  }

  /** Closes the player's games on all devices. */
  closeAll(player: Player) {
    for (const session of this.open.values()) if (session.player === player) this.close(session.id);
  }
}
