import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Id, isSameId } from '@/core/http/readers';
import { ERequestStatus } from '@/core/redux/requestStatus';
import type { RecordModalProps } from '@/system/modals/types';
import type { NoSettings } from '@/system/settings';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Modal, ModalContent, ModalFooter, ModalFooterItem, ModalHeader } from '@/ui/modal';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useGiftRequests } from '../activation';
import { DepositGiftList } from '../deposit/DepositGiftList';
import { DepositSettingsContext } from '../deposit/DepositSettingsContext';
import { useGiftMessages } from '../messages';
import { usePromoModalClose } from '../modals';
import type { Gift, GiftCartSlot } from '../types';

/** Modal that activates gifts whose deposit was already made. */
export function DepositFulfilled({ id, record: gifts }: RecordModalProps<NoSettings, Gift[]>) {
  const { bonusAvailable, activateIt, ifYouDontActivate, cancel, ok } = useGiftMessages();
  const { warning } = useStylesTheme(getStylesTheme);
  const { selected, closeModal, onSelectBonus, onActivateBonuses } = useGiftDepositFulfilled(id, gifts);
  return (
    <Modal onClose={closeModal}>
      <ModalHeader>
        {[bonusAvailable, activateIt].map((line) => (
          <Typography key={line} role="heading" size="lg" align="center" kind="brand-color-2-500">
            {line}
          </Typography>
        ))}
      </ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        {/* "Activate" in the details of a gift only selects the gift here. */}
        <DepositSettingsContext value={{ customActivate: onSelectBonus }}>
          <DepositGiftList
            showOnlyDepositFulfilledGifts
            onChange={onSelectBonus}
            selectedCartCashCustom={selected.cash_bonus}
            selectedCartAdditionalCustom={selected.additional_bonus}
          />
        </DepositSettingsContext>
        <View style={stylesBase.warning}>
          <View style={[stylesBase.mark, warning]}>
            {/* An exclamation mark. */}
            <Icon name="small" size={16} color="secondary-13" />
          </View>
          <Typography size="sm" kind="warning-500" style={stylesBase.text}>
            {ifYouDontActivate}
          </Typography>
        </View>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={cancel} onPress={closeModal} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button disabled={!selected.cash_bonus && !selected.additional_bonus} text={ok} onPress={onActivateBonuses} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

export function useGiftDepositFulfilled(id: string, gifts: Gift[]) {
  const closeModal = usePromoModalClose(id);
  const { accept } = useGiftRequests();
  const [selectedIds, setSelectedIds] = useState<Partial<Record<GiftCartSlot, Id>>>({});
  const findSelected = (slot: GiftCartSlot) => gifts.find((gift) => isSameId(gift.id, selectedIds[slot]));
  const selected = { cash_bonus: findSelected('cash_bonus'), additional_bonus: findSelected('additional_bonus') };

  const onActivateBonuses = () => {
    const selectedGifts = Object.values(selected).filter((gift) => gift !== undefined);
    let pending = selectedGifts.length;
    const onEnd = (outcome: ERequestStatus) => {
      // After a failure the offer stays open, since the next bet would end it.
      if (outcome === ERequestStatus.FULFILLED) pending -= 1;
      if (pending === 0) closeModal();
    };
    return Promise.all(selectedGifts.map((gift) => accept(gift, onEnd)));
  };
  const onSelectBonus = (slot: GiftCartSlot, gift?: Gift) =>
    setSelectedIds((current) => ({ ...current, [slot]: gift?.id }));

  return { selected, closeModal, onSelectBonus, onActivateBonuses };
}

const stylesBase = StyleSheet.create({
  content: { gap: 16 },
  warning: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1, maxWidth: 280 },
});

const getStylesTheme = ({ colors }: Theme) => ({ warning: { backgroundColor: colors['warning-500'] } });
