/** The start-up checks: each follows the player's record and reacts by a modal, a notification or a redirect. */
function useShowConfirmTerms() {}
function useShowConfirmEmailOptionalNotification() {}
function useShowConfirmLicenseModal() {}
function useShowConfirmEmailModal() {}
function useShowSelectGameCurrency() {}
function useClockAutoLogout() {}
function useAlertDocumentsRequired() {}
function useResponsibleGamingReminderModal() {}
function useShowSourceOfWealth() {}
function useShowTerritoryNotProhibited() {}
function useCheckRequiredFields() {}
function useUserBlocked() {}

/** Runs the checks, always in this order. Draws nothing, so that what a check changes redraws no layout. */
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
