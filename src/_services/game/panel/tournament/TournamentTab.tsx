/*
 * Reads the tournaments of the active games from the store and stacks a card for each, or renders
 * nothing if there are none.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getTournamentsByGameSlugs } from '../../selectors';
import { useMultiGamesIds } from '..';
import { TabCard } from '../tabs/TabCard';
import { IframeTournamentCard } from './IframeTournamentCard';

/** Lists the tournaments of the current games. */
export function TournamentTab() {
  const { activeGames } = useMultiGamesIds();
  // The factory creates a selector, which is kept until `activeGames` changes. The result is
  // spread into an array below, to give each card its index.
  const tournaments = useSelector(useMemo(() => getTournamentsByGameSlugs(activeGames), [activeGames]));
  if (!tournaments.size) return null;
  return (
    <TabCard style={stylesBase.list}>
      {[...tournaments].map((tournament, index) => (
        <IframeTournamentCard key={tournament.slug} tournament={tournament} index={index} />
      ))}
    </TabCard>
  );
}

const stylesBase = StyleSheet.create({ list: { alignItems: 'center', gap: 32 } });
