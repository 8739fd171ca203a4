import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getRegistrationPartner, setRegistrationPartnerAction } from '@/_services/auth/registration/firstPage';
import { history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { useRedirectToMissingField } from './useMissingField';

/** Runs outside of all pages, on every navigation. */
export function ModalPublisherRoute() {
  // Redirects to the required fields on every navigation, until they are filled in.
  useRedirectToMissingField(useLocation().pathname);
  useKeepPartner();
  return null;
}

/** Keeps the affiliate partner in the query, and in the store for the registration. */
function useKeepPartner() {
  const dispatch = useDispatch();
  const query = useQuery();
  const stored = useSelector(getRegistrationPartner);
  const given = query.get('partner');

  useEffect(() => {
    if (!stored || stored === given) return;
    const { pathname, state } = history.location;
    const withPartner = new URLSearchParams(query);
    withPartner.set('partner', stored);
    history.replace({ pathname, search: `?${withPartner}` }, state);
  }, [stored, given, query]);

  const partner = stored || given;
  useEffect(() => {
    if (partner !== stored) dispatch(setRegistrationPartnerAction(partner));
  }, [dispatch, partner, stored]);
}
