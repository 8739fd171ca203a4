/*
 * Presents one gift in a modal: picture, expiry, activation conditions, description and a link to
 * the general terms. The settings decide what activating means: a custom action if the opener
 * passed one, otherwise the deposit cart or a direct request, depending on whether the gift needs
 * a deposit. `close` is shared by the back button, the modal itself and the activation handler,
 * while the link to the terms removes all open modals.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { useTranslation } from '@/core/language/useTranslation';
import { go } from '@/core/routing/history';
import { removeAllModal } from '@/system/modals/actions';
import type { RecordModalProps } from '@/system/modals/types';
import { Button } from '@/ui/button';
import { ListItemText } from '@/ui/list';
import { Modal, ModalContent, ModalFooter, ModalFooterItem } from '@/ui/modal';
import { Typography } from '@/ui/typography';
import { useGiftRequests, useLeaveGiftDetails } from '../activation';
import { DefaultGiftPicture } from '../cards';
import { useGiftMessages } from '../messages';
import { type DepositGiftModalSettings, usePromoModalClose } from '../modals';
import { isCashBonus, needsDeposit } from '../slots';
import type { Gift } from '../types';
import { ContributionLink } from './ContributionLink';
import { GiftDescription } from './GiftDescription';
import { GiftExpiry } from './GiftExpiry';

/** Modal with the details of a gift that can be selected for a deposit. */
export function GiftInfo({
  id,
  settings: { customActivate, stayOnPage },
  record: gift,
}: RecordModalProps<DepositGiftModalSettings, Gift>) {
  const { back, activate, forFullTermsPlease, clickHere } = useGiftMessages();
  const close = usePromoModalClose(id);
  const onActivate = useShowGiftInfo(gift, close, stayOnPage, customActivate);
  const dispatch = useDispatch();
  const openTerms = () => {
    // A dialog with a choice of gifts may be open behind this one.
    dispatch(removeAllModal());
    // Runs after the modals are removed, so that the terms page doesn't open beneath them.
    go('/termsandconditions');
  };

  return (
    <Modal onClose={close}>
      <ModalContent withHeader={false} styleContentWrap={stylesBase.content}>
        <DefaultGiftPicture gift={gift} />
        <GiftExpiry gift={gift} />
        <ActivationConditions gift={gift} />
        <GiftDescription gift={gift} />
        <ContributionLink gift={gift} />
        <Typography align="center">
          {forFullTermsPlease}{' '}
          <Typography role="link" kind="brand-color-3-500" onPress={openTerms}>
            {clickHere}
          </Typography>
        </Typography>
      </ModalContent>
      <ModalFooter>
        <ModalFooterItem>
          <Button kind="link" text={back} onPress={close} />
        </ModalFooterItem>
        <ModalFooterItem>
          <Button kind="primary1" text={activate} onPress={onActivate} />
        </ModalFooterItem>
      </ModalFooter>
    </Modal>
  );
}

/** Returns the handler of the activate button. */
export function useShowGiftInfo(gift: Gift, close: () => void, stayOnPage = false, customActivate?: () => void) {
  // Passed on for gifts that need a deposit; the other paths use the plain `close`. `stayOnPage`
  // is false unless the opener sets it.
  const leaveDetails = useLeaveGiftDetails(close, stayOnPage);
  const { accept, addToDepositCart } = useGiftRequests();
  return () => {
    // The closing functions are handed over as callbacks rather than called here, so on this path
    // the handler itself leaves the modal open.
    if (!customActivate) return needsDeposit(gift) ? addToDepositCart(gift, leaveDetails) : accept(gift, close);
    // A custom action replaces both requests: neither the cart nor `accept` is used. It isn't
    // awaited, and if it throws, `close` isn't reached and the modal stays open.
    customActivate();
    close();
  };
}

function ActivationConditions({ gift }: { gift: Gift }) {
  const { t } = useTranslation();
  const { activationCondition, Deposit, from } = useGiftMessages();
  const { getAmount } = useAmount();
  // A cash bonus that needs a deposit gets a single row built from `gift.deposit`, and the
  // conditions in its long description are ignored. Other gifts list those conditions. Keys serve
  // as React keys as well as labels, so they must differ within one gift.
  const conditions =
    isCashBonus(gift) && needsDeposit(gift)
      ? [{ key: Deposit, value: `${from} ${getAmount({ value: gift.deposit })}` }]
      : gift.long_description.activation_conditions;
  // Without conditions the heading is dropped as well, rather than standing over an empty list.
  if (!conditions.length) return null;
  return (
    <View style={stylesBase.conditions}>
      <Typography align="center">{`${activationCondition}:`}</Typography>
      {conditions.map(({ key, value }) => (
        <ListItemText key={key} firstElement={`${t(key)}:`} secondElement={value} style={stylesBase.condition} />
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  content: { alignItems: 'center', gap: 12 },
  conditions: { gap: 8 },
  condition: { justifyContent: 'center' },
});
