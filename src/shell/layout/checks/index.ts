import { useAlertDocumentsRequired } from './useAlertDocumentsRequired';
import { useClockAutoLogout } from './useClockAutoLogout';
import { useResponsibleGamingReminderModal } from './useResponsibleGamingReminderModal';
import { useShowConfirmEmailModal } from './useShowConfirmEmailModal';
import { useShowConfirmEmailOptionalNotification } from './useShowConfirmEmailOptionalNotification';
import { useShowConfirmLicenseModal, useShowConfirmTerms } from './useShowConfirmTerms';
import { useShowSelectGameCurrency } from './useShowSelectGameCurrency';
import { useShowTerritoryNotProhibited } from './useShowTerritoryNotProhibited';
import { useUserBlocked } from './useUserBlocked';

/** Checks what the player has to do or know, such as accept new terms. Each shows a modal or notice, or signs out. */
export function StartUpChecks() {
  useShowConfirmTerms();
  useShowConfirmEmailOptionalNotification();
  useShowConfirmLicenseModal();
  useShowConfirmEmailModal();
  useShowSelectGameCurrency();
  useClockAutoLogout();
  useAlertDocumentsRequired();
  useResponsibleGamingReminderModal();
  useShowTerritoryNotProhibited();
  useUserBlocked();
  return null;
}
