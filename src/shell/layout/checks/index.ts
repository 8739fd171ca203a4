import { useAlertDocumentsRequired } from './useAlertDocumentsRequired';
import { useCheckRequiredFields } from './useCheckRequiredFields';
import { useClockAutoLogout } from './useClockAutoLogout';
import { useResponsibleGamingReminderModal } from './useResponsibleGamingReminderModal';
import { useShowConfirmEmailModal } from './useShowConfirmEmailModal';
import { useShowConfirmEmailOptionalNotification } from './useShowConfirmEmailOptionalNotification';
import { useShowConfirmLicenseModal, useShowConfirmTerms } from './useShowConfirmTerms';
import { useShowSelectGameCurrency } from './useShowSelectGameCurrency';
import { useShowSourceOfWealth } from './useShowSourceOfWealth';
import { useShowTerritoryNotProhibited } from './useShowTerritoryNotProhibited';
import { useUserBlocked } from './useUserBlocked';

/**
 * Brings the player to what the server demands before play goes on: each check reacts by a modal, a notification or a
 * redirect. They run in this order after every change of the place or of the player's record. It draws nothing, so what
 * a check changes redraws no layout.
 */
export function StartUpChecks() {
  useShowConfirmTerms();
  useShowConfirmEmailOptionalNotification();
  useShowConfirmLicenseModal();
  useShowConfirmEmailModal();
  useShowSelectGameCurrency();
  useClockAutoLogout();
  useAlertDocumentsRequired();
  useResponsibleGamingReminderModal();
  useShowSourceOfWealth();
  useShowTerritoryNotProhibited();
  useCheckRequiredFields();
  useUserBlocked();
  return null;
}
