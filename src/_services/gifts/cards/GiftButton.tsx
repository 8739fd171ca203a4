import { useContext } from 'react';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Countdown } from '@/ui/countdown';
import { GiftSettingsContext, useActivateButton, useOnClickActivate, useOnPlayNow } from '../activation';
import { useGiftMessages } from '../messages';
import { EPromoModalNames, usePromoModal } from '../modals';
import { endOf, nextStepOf } from '../nextStep';
import type { Gift } from '../types';
import { GiftPromoAction } from './GiftPromo';
import { useNameWithGift } from './useGiftTitle';

interface GiftButtonProps {
  gift: Gift;
}

/** The foot of a gift's tile: the time left, and the way to its next step. */
export function GiftButton({ gift }: GiftButtonProps) {
  const { customActivateButton } = useContext(GiftSettingsContext);
  const { d } = useGiftMessages();
  const step = nextStepOf(gift);
  const end = endOf(gift);
  if (!step) return null;
  return (
    <GiftPromoAction>
      {end && <Countdown isRow daysLabel={d} totalTime={end} />}
      {customActivateButton ?? (step === 'activate' ? <ActivateButton gift={gift} /> : <PlayButton gift={gift} />)}
    </GiftPromoAction>
  );
}

function ActivateButton({ gift }: GiftButtonProps) {
  const button = useActivateButton(gift);
  const nameOf = useNameWithGift(gift);
  return <Button size="s" {...button} accessibilityLabel={nameOf(button.text)} onPress={useOnClickActivate(gift)} />;
}

function PlayButton({ gift }: GiftButtonProps) {
  const { play } = useGiftMessages();
  const nameOf = useNameWithGift(gift);
  const playNow = useOnPlayNow(gift);
  const playBooster = useOnPlayTournamentBooster(gift);
  const ways = { boost: playBooster, play: playNow, bet: () => go('/sports'), activate: undefined };
  return (
    <Button size="s" text={play} accessibilityLabel={nameOf(play)} onPress={ways[nextStepOf(gift) ?? 'activate']} />
  );
}

/** Leads to the booster's tournament, or lets the player choose; one for certain games alone starts those. */
export function useOnPlayTournamentBooster(gift: Gift) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const chooseTournament = usePromoModal(EPromoModalNames.giftDialogSelectTournament);
  const playNow = useOnPlayNow(gift);
  return () => {
    if (gift.type !== 'tournament_booster') return;
    const [tournament, ...others] = gift.tournaments;
    if (!tournament && gift.games.length) return playNow();

    additionalAction?.();
    if (others.length) chooseTournament({ giftId: gift.id, showActivate: false }, isChildWindow);
    else go(tournament ? `/tournaments/${tournament.slug}` : '/casino-promo/tournaments');
  };
}
