import { useContext } from 'react';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Countdown } from '@/ui/countdown';
import { GiftSettingsContext, useActivateButton, useOnClickActivate, useOnPlayNow } from '../activation';
import { useGiftMessages } from '../messages';
import { EPromoModalNames, usePromoModal } from '../modals';
import type { Gift } from '../types';
import { GiftPromoAction } from './GiftPromo';

interface GiftButtonProps {
  gift: Gift;
}

/** What is to be done with the gift next; nothing, once it has become a bonus that any game wagers. */
function nextStepOf({ type, is_activated, games }: Gift) {
  if (!is_activated || type === 'extra_cashback') return 'activate';
  if (type === 'tournament_booster') return 'boost';
  if (games?.length) return 'play';
  if (type === 'sport_quest') return 'bet';
}

/** The foot of a gift's tile: the time left, and the way to its next step. */
export function GiftButton({ gift }: GiftButtonProps) {
  const { customActivateButton } = useContext(GiftSettingsContext);
  const { d } = useGiftMessages();
  const step = nextStepOf(gift);
  if (!step) return null;
  return (
    <GiftPromoAction>
      {step !== 'play' && gift.time ? <Countdown isRow daysLabel={d} totalTime={gift.time} /> : null}
      {customActivateButton ?? (step === 'activate' ? <ActivateButton gift={gift} /> : <PlayButton gift={gift} />)}
    </GiftPromoAction>
  );
}

function ActivateButton({ gift }: GiftButtonProps) {
  return <Button size="s" {...useActivateButton(gift)} onPress={useOnClickActivate(gift)} />;
}

function PlayButton({ gift }: GiftButtonProps) {
  const { play } = useGiftMessages();
  const playNow = useOnPlayNow({ games: gift.games, gameCurrency: gift.game_currency });
  const playBooster = useOnPlayTournamentBooster(gift);
  const ways = { boost: playBooster, play: playNow, bet: () => go('/sports'), activate: undefined };
  return <Button size="s" text={play} onPress={ways[nextStepOf(gift) ?? 'activate']} />;
}

/** Leads to the booster's tournament, or lets the player choose; one for certain games alone starts those. */
export function useOnPlayTournamentBooster(gift: Gift) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const chooseTournament = usePromoModal(EPromoModalNames.giftDialogSelectTournament);
  const playNow = useOnPlayNow({ games: gift.games, gameCurrency: gift.game_currency });
  return () => {
    if (gift.type !== 'tournament_booster') return;
    const [tournament, ...others] = gift.tournaments ?? [];
    if (!tournament && gift.games?.length) return playNow();

    additionalAction?.();
    if (others.length) chooseTournament({ gift, showActivate: false }, isChildWindow);
    else go(tournament ? `/tournaments/${tournament.slug}` : '/casino-promo/tournaments');
  };
}
