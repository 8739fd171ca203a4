import { randomUUID } from 'node:crypto';
import type { Player } from '../../sessions';

/** A game that is open somewhere. Its id is what its page plays with, and what the app names it by. */
export interface GameSession {
  id: string;
  slug: string;
  /** Where the app reaches this server. */
  address: string;
  /** Nobody's money is played without one. */
  player?: Player;
  /** In what bets and wins count. */
  currency: string;
  /** The wallet that pays, also when the player chooses another one meanwhile. */
  wallet: string;
  leastBet: number;
  /** What is left of the play money of a demo. */
  credit: number;
  /** What the player is up or down since the start. */
  netPosition: number;
  /** The reality check holds the game. */
  isStopped: boolean;
}

/** One bet for real money, and what came of it, in hundredths. The balance has changed already. */
export interface Round {
  player: Player;
  session: GameSession;
  slug: string;
  bet: number;
  /** What the player has paid of the bet: nothing, if the round was free. */
  paid: number;
  win: number;
  /** The wallet that paid. */
  currency: string;
  /** The same in euros, for what counts alike in all currencies. */
  euros: { bet: number; paid: number; win: number };
  at: number;
}

/** A bet on sports is no round. The stake is in hundredths of a euro. */
interface SportBet {
  player: Player;
  odds: number;
  stake: number;
  /** It is told when it is placed, and again once its match is over and its win is paid. */
  isOver: boolean;
}

/** All that is played here: other features follow from it. */
export class Rounds {
  private open = new Map<string, GameSession>();
  private listeners: ((round: Round) => void)[] = [];
  private sportListeners: ((bet: SportBet) => void)[] = [];
  private guards: ((player: Player) => boolean)[] = [];
  private gameGuards: ((slug: string, player: Player) => string | undefined)[] = [];
  private limits: ((session: GameSession, player: Player) => number)[] = [];
  private sponsors: ((session: GameSession, player: Player) => number)[] = [];

  /** `rounds.subscribe(({ player, euros }) => …)`: what a played round means to a feature. */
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

  /** Keeps a player from playing on, as long as the check says so. */
  guard(check: (player: Player) => boolean) {
    this.guards.push(check);
  }

  mayPlay(player: Player) {
    return !this.guards.some((check) => check(player));
  }

  /** Keeps players from a game as long as there is a reason, named as the app knows it: "not_allowed_with_bonus". */
  guardGame(find: (slug: string, player: Player) => string | undefined) {
    this.gameGuards.push(find);
  }

  rejectionReason(slug: string, player?: Player) {
    return player && this.gameGuards.map((find) => find(slug, player)).find(Boolean);
  }

  /** Pays for the next bet in the player's place, up to an amount in the game's currency. */
  provideFreeBets(find: (session: GameSession, player: Player) => number) {
    this.sponsors.push(find);
  }

  freeBet(session: GameSession) {
    const { player } = session;
    return player ? Math.max(0, ...this.sponsors.map((find) => find(session, player))) : 0;
  }

  /** Holds the player's own part of a bet down to an amount in the game's currency. */
  limitBets(find: (session: GameSession, player: Player) => number) {
    this.limits.push(find);
  }

  maxBet(session: GameSession) {
    const { player } = session;
    return player ? Math.min(...this.limits.map((find) => find(session, player))) : Infinity;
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

  /** A closed game takes no more bets. */
  close(id: string) {
    this.open.delete(id);
  }

  /** All of a player's games are closed, wherever they are open. */
  end(player: Player) {
    for (const session of this.open.values()) if (session.player === player) this.close(session.id);
  }
}
