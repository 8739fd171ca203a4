import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/firstBundle';
import { EAuthModalNames, useAuthModal } from '@/_services/auth/modals';
import { getConfirmEmailState } from '@/_services/user/selectors';
import { go, history } from '@/core/routing/history';
import { LocationManager } from '@/core/routing/LocationManager';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

const YES = 'True';

/**
 * Opens the modal to confirm the email address, by a code or by a link, if the URL's query requires it. Sign-in and
 * registration set these parameters.
 */
export function useShowConfirmEmailModal() {
  const dispatch = useDispatch();
  const { search } = useLocation();
  const { email: ownEmail } = useSelector(getConfirmEmailState);
  const showCodeModal = useAuthModal(EAuthModalNames.confirmEmailByCodeModal);
  const showLinkModal = useSystemModal(ESystemModalNames.showConfirmUserModal);

  const query = LocationManager.locationSearchToQuery(search) || {};
  const email = ownEmail || query.user_email;
  // Ignores a link for another player's address.
  const isForThisPlayer = Boolean(email) && (query.user_email === undefined || query.user_email === email);
  const isRequired = query.should_confirm_email === YES && isForThisPlayer;
  const isByCode = isRequired && query.confirm_by_code === YES;

  /** Stores what the modal for the code needs. */
  const storeConfirmation = () => {
    if (!isByCode) return;
    dispatch(
      setShowEmailConfirmationWithCode({
        userEmail: query.user_email ?? '',
        canChangeEmail: query.can_change_email === YES,
        userId: query.user_id,
      }),
    );
  };
  useEffectOn(storeConfirmation, isByCode, search);

  // Runs after every render: the modal stays open as long as the query requires it.
  useEffect(() => {
    // Closing the modal removes the query. Skip a render that still has the old one.
    if (search !== history.location.search) return;
    if (isByCode) return showCodeModal();
    if (!isRequired) return;
    // Removes the history entry that has this query. Otherwise "back" would open the modal again.
    go('/', { replace: true, state: {} });
    showLinkModal({ email });
  });
}
