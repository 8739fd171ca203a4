/*
 * Shows a game's card with its rebate and wagering shares below their titles. The shares are
 * worked out from the game and passed to the general `GameCard` as its media info, so this code
 * adds only the two columns and a style.
 */
import { StyleSheet } from 'react-native';
import { useRouteParams } from '@/core/routing/params';
import { CardMediaInfo, CardMediaInfoColumn } from '@/ui/card';
import { Typography } from '@/ui/typography';
import { GameCard } from '../../cards/GameCard';
import type { CasinoGame, LiveDealersGame } from '../../types';
import { useContributionMessages } from '../messages';
import { getRebate, getWagering } from '../shares';

/** Card of a game with its rebate and wagering percentages. */
export function ContributionCard({ game }: { game: CasinoGame | LiveDealersGame }) {
  // Wagering is worked out for the gift in the route as well as for the game, whereas rebate needs
  // the game alone.
  const { giftId } = useRouteParams();
  const { rebate, wagering } = useContributionMessages();
  const percentages = (
    <CardMediaInfo size="m" isColumn>
      <Percentage title={rebate} value={getRebate(game)} />
      <Percentage title={wagering} value={getWagering(game, giftId)} />
    </CardMediaInfo>
  );
  return <GameCard game={game} cardMediaInfo={percentages} style={stylesBase.card} />;
}

/**
 * Title and value take one line each: a long translated title is cut off instead of making the
 * block taller.
 */
function Percentage({ title, value }: { title: string; value: string }) {
  return (
    <CardMediaInfoColumn style={stylesBase.percentage}>
      <Typography size="sm" kind="secondary-17" numberOfLines={1}>{`${title}:`}</Typography>
      <Typography size="sm" kind="secondary-17" strong numberOfLines={1}>
        {value}
      </Typography>
    </CardMediaInfoColumn>
  );
}

const stylesBase = StyleSheet.create({
  // Fills its cell, even in the layout version whose cards are square.
  card: { aspectRatio: undefined },
  percentage: { alignItems: 'center', gap: 2 },
});
