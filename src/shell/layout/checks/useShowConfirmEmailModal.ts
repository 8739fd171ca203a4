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

/** Opens the e-mail confirmation that the query asks for. Sign-in and registration set these parameters. */
export function useShowConfirmEmailModal() {
  const dispatch = useDispatch();
  const { search } = useLocation();
  const { email: ownEmail } = useSelector(getConfirmEmailState);
  const showCodeModal = useAuthModal(EAuthModalNames.confirmEmailByCodeModal);
  const showLinkModal = useSystemModal(ESystemModalNames.showConfirmUserModal);

  const query = LocationManager.locationSearchToQuery(search) || {};
  const email = ownEmail || query.user_email;
  // Ignores a link for another player's address.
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
    // Closing the modal removes the query. Skip a render that still has the old one.
    if (search !== history.location.search) return;
    if (isByCode) return showCodeModal();
    if (!isAsked) return;
    go('/', { state: {} });
    showLinkModal({ email });
  });
}
