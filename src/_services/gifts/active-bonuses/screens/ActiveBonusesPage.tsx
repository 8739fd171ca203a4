/*
 * Shows the active bonuses in a carousel, with the bonus history below it. The position is
 * remembered as the ID of the shown bonus, not as an index, so it survives a change of the list.
 * If there are no bonuses, links to the promotions and perhaps to their terms take the place of
 * the carousel.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useUserField } from '@/_services/user/hooks';
import { type Id, isSameId } from '@/core/http/readers';
import { useHistoryState } from '@/core/routing/useHistoryState';
import { Button } from '@/ui/button';
import { AsyncContent } from '@/ui/feedback';
import { Swiper, SwiperSlide } from '@/ui/swiper';
import { Typography } from '@/ui/typography';
import { BonusHistory } from '../../bonus-history/screens/BonusHistory';
import { useGiftMessages } from '../../messages';
import { useActiveBonuses } from '../hooks';
import { ActiveBonusItem } from './ActiveBonusItem';

export function ActiveBonusesPage() {
  return (
    <View style={stylesBase.page}>
      <ActiveBonus />
      <BonusHistory />
    </View>
  );
}

export function ActiveBonus() {
  const { width } = useWindowDimensions();
  // Comes from the user's data and not from the list, so it can reserve the height of a card while
  // the list is loading.
  const hasBonus = Boolean(useUserField('current_bonus_amount'));
  const { bonuses, request, ...links } = useActiveBonuses();
  // Stays undefined until the player first swipes. It is kept in the history state under this key.
  const [shownId, setShownId] = useHistoryState<Id | undefined>('active bonus', undefined);
  const ids = bonuses.map(({ bonustransaction }) => bonustransaction);
  // It is -1 if nothing is stored or the stored bonus has ended, and the carousel then starts at
  // 0. With IDs 7, 8, 9 and 9 shown, the index is 2. Once 7 has ended it is 1, and the changed
  // `key` remounts the carousel there.
  const shownIndex = ids.findIndex((id) => isSameId(id, shownId));
  return (
    <AsyncContent
      {...request}
      isBlank={!bonuses.length}
      empty={<NoBonuses {...links} />}
      style={hasBonus && stylesBase.waiting}
    >
      <View style={stylesBase.swiper}>
        <Swiper
          // When another bonus ends, the carousel starts again at the shown one.
          key={ids.join()}
          startIndex={Math.max(shownIndex, 0)}
          onSnapToItem={(index) => setShownId(ids[index])}
          width={width - 2 * PAGE_PADDING}
          pagination
        >
          {bonuses.map((bonus, index) => (
            <SwiperSlide key={bonus.bonustransaction} index={index}>
              <ActiveBonusItem bonus={bonus} />
            </SwiperSlide>
          ))}
        </Swiper>
      </View>
    </AsyncContent>
  );
}

/**
 * What is left of `useActiveBonuses` after the list and the request are taken out.
 */
type Links = Pick<ReturnType<typeof useActiveBonuses>, 'goToPromo' | 'goToTerms' | 'promoLinkShown'>;

function NoBonuses({ goToPromo, goToTerms, promoLinkShown: hasTermsLink }: Links) {
  const { noBonuses, gifts, termsAndConditions } = useGiftMessages();
  return (
    <View style={stylesBase.empty}>
      <Typography align="center">{noBonuses}</Typography>
      <Button text={gifts} onPress={goToPromo} />
      {hasTermsLink && (
        <Typography role="link" underline kind="brand-color-3-500" onPress={goToTerms}>
          {termsAndConditions}
        </Typography>
      )}
    </View>
  );
}

/**
 * Subtracted for both sides: a window 375 wide leaves 359 for a slide.
 */
const PAGE_PADDING = 8;

const stylesBase = StyleSheet.create({
  page: { gap: 32, paddingVertical: 16 },
  // As high as a bonus. Without one, the placeholder is as high as `NoBonuses`.
  waiting: { minHeight: 420 },
  swiper: { alignItems: 'center' },
  empty: { alignItems: 'center', gap: 16, paddingVertical: 16 },
});
