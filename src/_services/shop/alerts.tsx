/*
 * Renders the two shop notices that have a button: one after a purchase, one when the balance is
 * too low. In both, the button gets the function that closes the notice as well as the page to
 * open.
 */
import { useUser } from '@/_services/user/hooks';
import { AlertButton } from '@/system/notifications/AlertButton';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { useShopMessages } from './messages';
import { useShopNotificationClose } from './notifications';

/** "warning" is the colour of notices about successful payments. */
export function ShopSuccessPurchased({ id, status = 'warning' }: AlertProps) {
  const { activate, successfullyPurchased } = useShopMessages();
  const close = useShopNotificationClose(id);
  return (
    <Notification kind={status} button={<AlertButton text={activate} onPress={close} to="/account/promo/promotions" />}>
      <AlertText>{successfullyPurchased}</AlertText>
    </Notification>
  );
}

/**
 * The default colour applies only if the notice is opened without a status; the purchase saga
 * passes "error".
 */
export function ShopNotEnoughFund({ id, status = 'warning' }: AlertProps) {
  const { deposit, dontHaveEnoughMoney } = useShopMessages();
  const close = useShopNotificationClose(id);
  const user = useUser();
  // Without a user or with a `freezed` one, the notice has no deposit button and shows its text
  // alone.
  const canDeposit = user && !user.freezed;
  return (
    <Notification
      kind={status}
      button={canDeposit && <AlertButton text={deposit} onPress={close} to="/account/cashier/deposit" />}
    >
      <AlertText>{dontHaveEnoughMoney}</AlertText>
    </Notification>
  );
}
