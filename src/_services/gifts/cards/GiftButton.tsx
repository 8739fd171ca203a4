import { useContext } from 'react';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Countdown } from '@/ui/countdown';
import { LiveRegion } from '@/ui/feedback';
import { GiftSettingsContext, useActivateButton, useOnClickActivate, useOnPlayNow } from '../activation';
import { useGiftMessages } from '../messages';
import { EPromoModalNames, usePromoModal } from '../modals';
import { getDeadline, getNextStep } from '../nextStep';
import type { Gift } from '../types';
import { GiftPromoAction } from './GiftPromo';
import { useGiftLabel } from './useGiftTitle';

interface GiftButtonProps {
  gift: Gift;
}

/** Countdown and button at the bottom of a gift's tile. */
export function GiftButton({ gift }: GiftButtonProps) {
  // In spite of its name, it also replaces the play button.
  const { customActivateButton } = useContext(GiftSettingsContext);
  const { d } = useGiftMessages();
  const nextStep = getNextStep(gift);
  const deadline = getDeadline(gift);
  if (!nextStep) return null;
  return (
    <GiftPromoAction>
      {deadline && <Countdown isRow daysLabel={d} totalTime={deadline} />}
      <LiveRegion>
        {customActivateButton ??
          (nextStep === 'activate' ? <ActivateButton gift={gift} /> : <PlayButton gift={gift} nextStep={nextStep} />)}
      </LiveRegion>
    </GiftPromoAction>
  );
}

function ActivateButton({ gift }: GiftButtonProps) {
  const button = useActivateButton(gift);
  const getLabel = useGiftLabel(gift);
  return <Button size="s" {...button} accessibilityLabel={getLabel(button.text)} onPress={useOnClickActivate(gift)} />;
}

function PlayButton({ gift, nextStep }: GiftButtonProps & { nextStep: 'boost' | 'play' | 'bet' }) {
  const { play } = useGiftMessages();
  const getLabel = useGiftLabel(gift);
  const playNow = useOnPlayNow(gift);
  const playBooster = useOnPlayTournamentBooster(gift);
  const handlers = { boost: playBooster, play: playNow, bet: () => go('/sports') };
  return <Button size="s" text={play} accessibilityLabel={getLabel(play)} onPress={handlers[nextStep]} />;
}

export function useOnPlayTournamentBooster(gift: Gift) {
  const { isChildWindow, additionalAction } = useContext(GiftSettingsContext);
  const chooseTournament = usePromoModal(EPromoModalNames.giftDialogSelectTournament);
  const playNow = useOnPlayNow(gift);
  return () => {
    if (gift.type !== 'tournament_booster') return;
    const [tournament, ...others] = gift.tournaments;
    // `playNow` calls `additionalAction` itself.
    if (!tournament && gift.games.length) return playNow();

    additionalAction?.();
    if (others.length) chooseTournament({ giftId: gift.id, showActivate: false }, isChildWindow);
    else go(tournament ? `/tournaments/${tournament.slug}` : '/casino-promo/tournaments');
  };
}
