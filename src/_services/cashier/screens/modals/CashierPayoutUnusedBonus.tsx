/*
 * Warns that unused gifts will be lost if the player goes on with a payout. PayoutHints opens it
 * when the payout hint names such gifts, and passes their list in the settings. Keeping them leads
 * to the promotions page, while the other button leaves the player where they are. Nothing is sent
 * to the server from here.
 */
import { StyleSheet } from 'react-native';
import { go } from '@/core/routing/history';
import type { ModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { List, ListItem } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalHeader } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useCashierTranslations } from '../../messages';
import { type LostGifts, useCashierModalClose } from '../../modals';

/** Lists the gifts that a payout would cancel. The remove button only closes the modal: the payout cancels them. */
export function CashierPayoutUnusedBonus({ id, settings }: ModalProps<LostGifts>) {
  const { unusedBonus, stillHaveUnusedBonus, bonusWillBeRemoved, keepBonus, removeBonus } = useCashierTranslations();
  const close = useCashierModalClose(id);
  // Closes the modal first, so that it doesn't cover the promotions page.
  const openGifts = () => {
    close();
    go('/account/promo/promotions');
  };
  // The close control does the same as the remove button, so dismissing the modal doesn't keep the
  // gifts.
  return (
    <Modal onClose={close}>
      <ModalHeader>{unusedBonus}</ModalHeader>
      <ModalContent styleContentWrap={stylesBase.content}>
        <Typography>{`${stillHaveUnusedBonus}:`}</Typography>
        <List>
          {settings.giftsToCancel.map(({ title }) => (
            <ListItem key={title} withMarker>
              <Typography>{title}</Typography>
            </ListItem>
          ))}
        </List>
        <Typography>{`${bonusWillBeRemoved}.`}</Typography>
      </ModalContent>
      <ModalFooter style={stylesBase.footer}>
        <Button text={keepBonus} onPress={openGifts} />
        <Button kind="secondary1" text={removeBonus} onPress={close} />
      </ModalFooter>
    </Modal>
  );
}

/**
 * The footer stacks its two buttons and stretches them to the full width.
 */
const stylesBase = StyleSheet.create({
  content: { gap: 8 },
  footer: { flexDirection: 'column', flexWrap: 'nowrap', alignItems: 'stretch' },
});
