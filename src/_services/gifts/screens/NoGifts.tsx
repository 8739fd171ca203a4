/*
 * Draws the two messages that can stand in for the list of gifts: gifts are disabled for the
 * player, or there are none at present. Both pass a drawing and a text to the same centred layout,
 * and the second may add a button to the shop.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { EInitDataServices } from '@/core/init-data/enums';
import { getIsServiceEnabledSelector } from '@/core/init-data/selectors';
import { go } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../messages';
import { NoGiftsImage, NotAllowedGiftsImage } from './noGiftsImages';

/** Shown if gifts are disabled for the player. */
export function NotAllowedGifts() {
  const { giftsDisabled } = useGiftMessages();
  return <Placeholder drawing={<NotAllowedGiftsImage />} text={giftsDisabled} />;
}

export function NoGifts() {
  const { findGiftsInShop, noAnyGiftsAvailable, visitShop } = useGiftMessages();
  // One flag selects both the text and the button, so the text doesn't send players to a shop that
  // is turned off.
  const hasShop = useSelector(getIsServiceEnabledSelector(EInitDataServices.SHOP));
  return (
    <Placeholder drawing={<NoGiftsImage />} text={hasShop ? findGiftsInShop : noAnyGiftsAvailable}>
      {hasShop && <Button text={visitShop} onPress={() => go('/account/promo/shop')} />}
    </Placeholder>
  );
}

/**
 * `children` goes below the text. `NoGifts` passes `false` when there is no shop, for which React
 * renders nothing.
 */
function Placeholder({ drawing, text, children }: { drawing: ReactNode; text: string; children?: ReactNode }) {
  return (
    <View style={stylesBase.page}>
      {drawing}
      <Typography size="xl" align="center">
        {text}
      </Typography>
      {children}
    </View>
  );
}

const stylesBase = StyleSheet.create({ page: { alignItems: 'center', gap: 16, padding: 16 } });
