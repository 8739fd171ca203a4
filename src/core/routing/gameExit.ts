import { go, history } from './history';

// Leaving a game leads back to the page from which it was opened, whatever the game has opened since.

interface GameExit {
  /** Index of the history entry to return to. Undefined if a link has opened the game. */
  index?: number;
  wasGameOpened?: boolean;
}

/** By the index of the history entry. */
const gameExits: GameExit[] = [];

interface PageKind {
  isGame: boolean;
  /** False for games, and for pages such as the sign-in page. */
  isRemembered: boolean;
  isSectionPage: boolean;
}

/** Stores the game exit of a history entry. Pages that a game has opened keep the exit of the game. */
export function storeGameExit({ isGame, isRemembered, isSectionPage }: PageKind, index = history.index) {
  const previous = gameExits[index - 1] ?? {};
  const isOwnExit = isSectionPage || (isRemembered && !previous.wasGameOpened);
  gameExits[index] = isOwnExit ? { index } : { ...previous, wasGameOpened: previous.wasGameOpened || isGame };
}

export function returnFromGame(lobby = '/') {
  const exit = gameExits[history.index]?.index;
  if (exit === undefined) go(lobby, { replace: true });
  else history.go(exit - history.index);
}

export const forgetGameExits = () => {
  gameExits.length = 0;
};
