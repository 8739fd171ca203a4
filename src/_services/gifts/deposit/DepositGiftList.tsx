import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { SwiperFlatList } from '@/ui/swiper';
import { Typography } from '@/ui/typography';
import {
  getGiftsChosenSelector,
  getGiftsFulfilledNotActivatedSelector,
  getGiftsNotActivatedSelector,
} from '../selectors';
import type { Gift, GiftCartSlot } from '../types';
import { DepositBonusSlide } from './DepositBonusSlide';

/** Called without a gift when the slot is emptied. */
type ChangeBonus = (slot: GiftCartSlot, gift?: Gift) => void;

interface DepositGiftListProps {
  /** Makes the list controlled by the `selected…` props. Without it the list shows the cart, read-only. */
  onChange?: ChangeBonus;
  selectedCartCashCustom?: Gift;
  selectedCartAdditionalCustom?: Gift;
  /** Shows the gifts whose deposit was already made, instead of those for the next deposit. */
  showOnlyDepositFulfilledGifts?: boolean;
}

export function DepositGiftList({
  onChange,
  selectedCartCashCustom,
  selectedCartAdditionalCustom,
  showOnlyDepositFulfilledGifts = false,
}: DepositGiftListProps) {
  const { t } = useTranslation();
  const getCandidates = showOnlyDepositFulfilledGifts
    ? getGiftsFulfilledNotActivatedSelector
    : getGiftsNotActivatedSelector;
  const renderSlot = (type: GiftCartSlot, title: string, controlledGift?: Gift) => (
    <Slot type={type} getCandidates={getCandidates} title={title} controlledGift={controlledGift} onChange={onChange} />
  );
  return (
    <View style={stylesBase.list}>
      {renderSlot('cash_bonus', t('Choose cash bonus'), selectedCartCashCustom)}
      {/* "addition" must stay: the text is also the key of its translations. */}
      {renderSlot('additional_bonus', t('Choose addition bonus'), selectedCartAdditionalCustom)}
    </View>
  );
}

interface SlotProps {
  type: GiftCartSlot;
  getCandidates: typeof getGiftsNotActivatedSelector;
  title: string;
  controlledGift?: Gift;
  onChange?: ChangeBonus;
}

function Slot({ type, getCandidates, title, controlledGift, onChange }: SlotProps) {
  const gifts = useSelector(getCandidates(type));
  const giftInCart = useSelector(getGiftsChosenSelector(type));
  if (!gifts.length) return null;
  return (
    <View style={stylesBase.slot}>
      <Typography align="center">{`${title}:`}</Typography>
      <DepositBonusesSlider
        giftList={gifts}
        type={type}
        selectedGift={onChange ? controlledGift : giftInCart}
        onChange={onChange}
      />
    </View>
  );
}

interface DepositBonusesSliderProps {
  giftList: Gift[];
  type: GiftCartSlot;
  selectedGift?: Gift;
  onChange?: ChangeBonus;
}

export function DepositBonusesSlider({ giftList, type, selectedGift, onChange }: DepositBonusesSliderProps) {
  // The swiper mirrors it at the right edge.
  const arrow = <Icon name="arrow-2" size={16} />;
  return (
    <View style={[stylesBase.row, { width: giftList.length * ITEM_WIDTH }]}>
      <SwiperFlatList
        componentWidth={ITEM_WIDTH}
        data={giftList}
        keyExtractor={({ id }) => String(id)}
        extraData={selectedGift?.id}
        renderItem={({ item }) => (
          <View style={stylesBase.item}>
            <DepositBonusSlide
              gift={item}
              type={type}
              isActive={selectedGift?.id === item.id}
              onChange={(gift) => onChange?.(type, gift)}
            />
          </View>
        )}
        withArrowLeft
        withArrowRight
        leftArrowComponent={arrow}
        rightArrowComponent={arrow}
      />
    </View>
  );
}

const ITEM_WIDTH = 160;

const stylesBase = StyleSheet.create({
  list: { gap: 16 },
  slot: { gap: 8 },
  row: { maxWidth: '100%', alignSelf: 'center' },
  // Leaves space for the focus ring.
  item: { width: ITEM_WIDTH, padding: 4 },
});
