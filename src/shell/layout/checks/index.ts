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
 * Checks for what the player has to do or know, such as accepting new terms. Each check shows a modal or notice,
 * redirects or signs out. The checks have a component of their own, so that they don't re-render the layout.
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
