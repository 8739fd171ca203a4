import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/actions';
import { EAuthModalNames, useAuthModal } from '@/_services/auth/modals';
import { getConfirmEmailState } from '@/_services/user/selectors';
import { go, history } from '@/core/routing/history';
import { LocationManager } from '@/core/routing/LocationManager';
import { useLocation } from '@/core/routing/Router';
import { useEffectOn } from '@/core/useEffectOn';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

const YES = 'True';

export function useShowConfirmEmailModal() {
  const dispatch = useDispatch();
  const { search } = useLocation();
  const { email: ownEmail } = useSelector(getConfirmEmailState);
  const showCodeModal = useAuthModal(EAuthModalNames.confirmEmailByCodeModal);
  const showLinkModal = useSystemModal(ESystemModalNames.showConfirmUserModal);

  const query = LocationManager.locationSearchToQuery(search) || {};
  const email = ownEmail || query.user_email;
  const isForOtherPlayer = query.user_email !== undefined && query.user_email !== email;
  const isRequired = query.should_confirm_email === YES && Boolean(email) && !isForOtherPlayer;
  const isByCode = isRequired && query.confirm_by_code === YES;

  const storeConfirmation = () => {
    if (!isByCode) return;
    dispatch(
      setShowEmailConfirmationWithCode({
        // Not `email`: the modal looks up the player's own address itself.
        userEmail: query.user_email ?? '',
        canChangeEmail: query.can_change_email === YES,
        userId: query.user_id,
      }),
    );
  };
  useEffectOn(storeConfirmation, isByCode, search);

  // Runs after every render: while the query requires the code, a closed modal opens again.
  useEffect(() => {
    // `search` is outdated if the modal's "Cancel" has just removed the query.
    if (search !== history.location.search) return;
    if (isByCode) return showCodeModal();
    if (!isRequired) return;
    // Replaces the history entry, so that "back" doesn't open the modal again.
    go('/', { replace: true, state: {} });
    showLinkModal({ email });
  });
}
