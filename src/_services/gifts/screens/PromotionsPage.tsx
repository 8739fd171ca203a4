/*
 * Chooses what the player sees in place of the gifts until they can be listed: a preloader, a
 * notice, an error with a retry, or the list itself. The order of the checks matters, as several
 * of these states can hold at once.
 */
import { StyleSheet, View } from 'react-native';
import { MovedItemsGuard } from '@/platform/repeatedPress';
import { LoadingFailed, Preloader } from '@/ui/feedback';
import { LongList } from '@/ui/scroll/LongList';
import { Gift } from '../cards';
import { useGifts } from '../hooks';
import type { Gift as GiftRecord } from '../types';
import { NoGifts, NotAllowedGifts } from './NoGifts';

/** Page with the player's gifts. */
export function PromotionsPage() {
  const { gifts, isLoaded, hasFailed, retry, isAllowPresents } = useGifts();
  if (!isLoaded) return <Preloader style={stylesBase.waiting} />;
  if (!isAllowPresents) return <NotAllowedGifts />;
  // Gifts that are present win over a failed request, so the error appears only when there is
  // nothing to list.
  if (gifts.length) return <GiftList gifts={gifts} />;
  return hasFailed ? <LoadingFailed retry={retry} /> : <NoGifts />;
}

/**
 * The guard receives the ids in the same order as the cards.
 */
export function GiftList({ gifts }: { gifts: GiftRecord[] }) {
  return (
    <View style={stylesBase.list}>
      <LongList name="gifts">
        {gifts.map((gift) => (
          <Gift key={gift.id} gift={gift} style={stylesBase.gift} />
        ))}
      </LongList>
      <MovedItemsGuard ids={gifts.map(({ id }) => id)} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  waiting: { backgroundColor: 'transparent' },
  gift: { flexGrow: 1 },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 12,
    paddingTop: 16,
    paddingBottom: 24,
  },
});
