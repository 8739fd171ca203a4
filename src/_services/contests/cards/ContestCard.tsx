/*
 * Draws the card of one contest. The shared promo card gets the picture, the icon and the footer,
 * with the prize and the countdown as its content. The player's bets and the completion counts in
 * the footer both choose what to show by `currentState`, so they switch together when the contest
 * moves on.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { usePrizeText } from '@/_services/promotions/cards/PrizeView';
import { PromoCard } from '@/_services/promotions/cards/PromoCard';
import { PromoCardCountdown } from '@/_services/promotions/cards/PromoCardCountdown';
import { PromoCardInfo } from '@/_services/promotions/cards/PromoCardInfo';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { CardFooter, CardMediaPrize } from '@/ui/card';
import type { Contest } from '../types';
import { ContestCompletion } from './ContestCompletion';
import { ContestStatus } from './ContestStatus';

interface ContestCardProps {
  promo: Contest;
  style?: StyleProp<ViewStyle>;
}

/** Card of a contest: its prize, with the progress of the player and the contest in the footer. */
export function ContestCard({ promo, style }: ContestCardProps) {
  const { t } = useTranslation();
  // `userStatus` can be undefined. The parts of the footer handle that themselves, so it is passed
  // on unchecked.
  const { currentState, userStatus, currentRound, completion, totalFinalists } = promo;
  // Shared by the card and its info button, so that both lead to the same page.
  const openPage = () => go(`/contests/${promo.slug}`);

  // `usePrizeText` is a hook that is called inside this JSX. Don't return early above it or make
  // it conditional, or the order of hooks would change between renders.
  return (
    <PromoCard
      promo={promo}
      icon="contests"
      picture={promo.imageSrc}
      openPage={openPage}
      style={style}
      footer={
        <CardFooter center>
          <ContestStatus promoStatus={currentState} promoUserStatus={userStatus} promoRound={currentRound} />
          <PromoCardInfo onPress={openPage} />
          <ContestCompletion
            status={currentState}
            completion={completion}
            finalists={totalFinalists}
            userStatus={userStatus}
          />
        </CardFooter>
      }
    >
      <CardMediaPrize
        title={t('Each finalist will get')}
        subtitle={usePrizeText(promo.prize)}
        count={
          <PromoCardCountdown
            status={currentState}
            counter={promo.nextStateCounter}
            finishDate={promo.finishDate}
            round={currentRound}
          />
        }
      />
    </PromoCard>
  );
}
