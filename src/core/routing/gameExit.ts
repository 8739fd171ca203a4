import { go, history } from './history';

// Leaving a game leads back to the page from which it was opened, whatever the game has opened since.

/** Where the player goes when leaving a game. */
interface GameExit {
  /** Index of the history entry to return to. Undefined if a link has opened the game. */
  index?: number;
  /** Whether a game has been opened since that entry. */
  wasGameOpened?: boolean;
}

/** The game exit of each history entry, by the entry's index. */
const gameExits: GameExit[] = [];

interface PageKind {
  isGame: boolean;
  /** False for games, and for pages to which the player never returns, such as the sign-in page. */
  isRemembered: boolean;
  /** Whether the page belongs to a section, such as the lobby. */
  isSectionPage: boolean;
}

/**
 * Stores the game exit of the current history entry. Section pages are their own exit. So are other remembered pages,
 * unless a game has led there. All the rest, including games, have the same exit as the entry before them.
 */
export function storeGameExit({ isGame, isRemembered, isSectionPage }: PageKind) {
  const { index } = history;
  const previous = gameExits[index - 1] ?? {};
  const isOwnExit = isSectionPage || (isRemembered && !previous.wasGameOpened);
  gameExits[index] = isOwnExit ? { index } : { ...previous, wasGameOpened: previous.wasGameOpened || isGame };
}

/** Goes back to the page from which the game was opened, or to the lobby if a link has opened the game. */
export function returnFromGame(lobby = '/') {
  const exit = gameExits[history.index]?.index;
  if (exit === undefined) go(lobby, { replace: true });
  else history.go(exit - history.index);
}

/** Called after a sign-out, so that the next player doesn't return to a page of the previous one. */
export const forgetGameExits = () => {
  gameExits.length = 0;
};
