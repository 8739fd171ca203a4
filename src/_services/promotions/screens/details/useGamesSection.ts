import { useState } from 'react';
import { useCasinoCardWidth } from '@/_services/games/cards/useCasinoCardWidth';
import { type CasinoGame, EGameSections, type LiveDealersGame } from '@/_services/games/types';

type Game = CasinoGame | LiveDealersGame;

// Numbers of games shown while folded.
const casinoGamesCount = 4;
const liveDealersGamesCount = 2;

/** Splits the games of a competition into casino and live-dealer games, each with its own folded state. */
export function useGamesSection({ games }: { games: Game[] }) {
  const [isFoldedCasino, setFoldedCasino] = useState(true);
  const [isFoldedLiveDealers, setFoldedLiveDealers] = useState(true);
  const casinoGames = games.filter(({ section }) => section === EGameSections.CASINO) as CasinoGame[];
  const liveDealersGames = games.filter(({ section }) => section === EGameSections.LIVEDEALERS) as LiveDealersGame[];
  return {
    casinoGames,
    liveDealersGames,
    casinoGamesCount,
    liveDealersGamesCount,
    showCasinoButton: casinoGames.length > casinoGamesCount,
    showLiveDealersButton: liveDealersGames.length > liveDealersGamesCount,
    isFoldedCasino,
    isFoldedLiveDealers,
    // These two fold or unfold the section.
    handleSetCasinoFolder: () => setFoldedCasino((isFolded) => !isFolded),
    handleSetLdFolder: () => setFoldedLiveDealers((isFolded) => !isFolded),
    cardCasinoWidth: useCasinoCardWidth(),
    cardLdWidth: useCasinoCardWidth({ isLd: true }),
  };
}
