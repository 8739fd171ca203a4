import { useSelector } from 'react-redux';
import { useAmount } from '@/_services/user/amount';
import { getUserEmailResend } from '@/_services/user/emailConfirmation';
import { useUser } from '@/_services/user/hooks';
import { getUserGameCurrencySelector } from '@/_services/user/selectors';
import { getCurrencySettingsSelector } from '@/core/init-data/selectors';
import { useDispatchAndWait } from '@/core/saga/useDispatchAndWait';
import { AlertText } from '@/system/notifications/AlertText';
import { Notification } from '@/system/notifications/Notification';
import type { AlertProps } from '@/system/notifications/types';
import { useGiftMessages } from './messages';
import { type BettingRule, usePromoNotificationClose } from './notifications';

export function PromoConfirmEmailForPresent({ id, status }: AlertProps) {
  const dispatchAndWait = useDispatchAndWait();
  const user = useUser();
  const { PleaseConfirmYourMail } = useGiftMessages();
  const close = usePromoNotificationClose(id);
  if (!user || !status) return null;

  const { email } = user;
  return (
    <Notification kind={status} withIcon onIconPress={close}>
      <AlertText underline onPress={() => email && dispatchAndWait(getUserEmailResend(email))}>
        {PleaseConfirmYourMail}
      </AlertText>
    </Notification>
  );
}

/** Tells the player the highest bet and the odds that the bonus allows for sports bets. */
export function PromoCashbonusConditionSportsError({
  status = 'error',
  settings: { maxbetRaw, minCoeff, maxCoeff },
}: AlertProps<BettingRule>) {
  const { ATTENTION, AccordingToTheBonus } = useGiftMessages();
  const { getAmount } = useAmount();
  const currency = useSelector(getUserGameCurrencySelector) ?? '';
  const maxbet = getAmount({ value: maxbetRaw, currency, onlyValue: true });
  // The amount may be in a smaller unit than the currency, such as mBTC.
  const unit = useSelector(getCurrencySettingsSelector)?.[currency]?.label || currency;
  return (
    <Notification kind={status}>
      <AlertText>
        {[ATTENTION, AccordingToTheBonus(unit, maxbet, String(minCoeff), String(maxCoeff))].join('\u00a0')}
      </AlertText>
    </Notification>
  );
}
