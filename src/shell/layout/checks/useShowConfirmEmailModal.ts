import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { setShowEmailConfirmationWithCode } from '@/_services/auth/email-confirmation/firstPage';
import { EAuthModalNames, useAuthModal } from '@/_services/auth/modals';
import { getConfirmEmailState } from '@/_services/user/selectors';
import { go, history } from '@/core/routing/history';
import { LocationManager } from '@/core/routing/LocationManager';
import { useLocation } from '@/core/routing/Router';
import { useOnChange } from '@/core/useOnChange';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

const YES = 'True';

/** Sign-in and registration write into the query that the e-mail address has to be confirmed, and how. */
export function useShowConfirmEmailModal() {
  const dispatch = useDispatch();
  const { search } = useLocation();
  const { email: ownEmail } = useSelector(getConfirmEmailState);
  const showCodeModal = useAuthModal(EAuthModalNames.confirmEmailByCodeModal);
  const showLinkModal = useSystemModal(ESystemModalNames.showConfirmUserModal);

  const query = LocationManager.locationSearchToQuery(search) || {};
  const email = ownEmail || query.user_email;
  // A link from someone else's letter asks nothing of the player who is in.
  const isMeant = Boolean(email) && [undefined, email].includes(query.user_email);
  const isAsked = query.should_confirm_email === YES && isMeant;
  const isByCode = isAsked && query.confirm_by_code === YES;

  const prepare = () => {
    if (!isByCode) return;
    dispatch(
      setShowEmailConfirmationWithCode({
        userEmail: query.user_email ?? '',
        canChangeEmail: query.can_change_email === YES,
        userId: query.user_id,
      }),
    );
  };
  useOnChange(prepare, isByCode, search);

  useEffect(() => {
    // The window removes the query as it closes, and this render may still have the old one.
    if (search !== history.location.search) return;
    if (isByCode) return showCodeModal();
    if (!isAsked) return;
    go('/', { state: {} });
    showLinkModal({ email });
  });
}
