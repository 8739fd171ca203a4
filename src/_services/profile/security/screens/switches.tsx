/*
 * Connects the two security switches to the user's data. Neither changes its own position: one
 * opens a modal and the other dispatches a request, and the switch moves only when the stored user
 * field changes.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useUser, useUserField } from '@/_services/user/hooks';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { EProfileModalNames, useProfileModal } from '../../modals';
import { useSecurityPageTranslationMessages } from '../../profileTranslationMessages';
import { changePaymentConfirmAction } from '../actions';
import { getPaymentConfirmRequestSelector } from '../selectors';
import { SwitcherTooltipQuestion } from './SwitcherTooltipQuestion';

/** Switch for two-factor authentication. It opens the modal that changes the setting. */
export function SecurityTwoFAConfirm() {
  const { twoFactorAuthorization, twoFactorAuthorizationHint } = useSecurityPageTranslationMessages();
  const isOn = useUserField('is_two_factor_verification_enabled');
  // Called through an arrow function below, so the switch's new value isn't passed to the modal as
  // an argument.
  const openModal = useProfileModal(EProfileModalNames.twoFAModal);
  return (
    <SwitcherTooltipQuestion
      text={twoFactorAuthorization}
      tooltipText={twoFactorAuthorizationHint}
      numberOfLines={2}
      checked={isOn}
      onChange={() => openModal()}
    />
  );
}

/** Switch for confirming withdrawals by e-mail. The player can't switch it off again. */
export function SecurityPaymentConfirm() {
  const { confirmationByEmail, confirmationByEmailHint } = useSecurityPageTranslationMessages();
  const dispatch = useDispatch();
  const user = useUser();
  // Blocks a second press during the request. The user's field hasn't changed yet at that point,
  // so the saga would send the same value again.
  const isPending = useSelector(getPaymentConfirmRequestSelector) === ERequestStatus.PENDING;
  // Without a user there is no setting to show. The action toggles the setting, which is why the
  // switch below is also disabled once it is on.
  if (!user) return null;
  return (
    <SwitcherTooltipQuestion
      text={confirmationByEmail}
      tooltipText={confirmationByEmailHint}
      numberOfLines={3}
      checked={user.payment_confirmation_enabled}
      disabled={isPending || user.payment_confirmation_enabled}
      onChange={() => dispatch(changePaymentConfirmAction())}
    />
  );
}
