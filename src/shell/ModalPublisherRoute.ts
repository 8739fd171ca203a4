import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getRegistrationPartner, setRegistrationPartnerAction } from '@/_services/auth/registration/firstBundle';
import { history } from '@/core/routing/history';
import { useQuery } from '@/core/routing/hooks';
import { useLocation } from '@/core/routing/Router';
import { useRedirectToMissingField } from './useMissingField';

/** Renders nothing. Opens the form for missing required fields, and keeps the affiliate partner in the query. */
export function ModalPublisherRoute() {
  // Checks again whenever the path changes.
  useRedirectToMissingField(useLocation().pathname);
  useKeepPartner();
  return null;
}

/** Keeps the affiliate partner in the query, and in the store for the registration. */
function useKeepPartner() {
  const dispatch = useDispatch();
  const query = useQuery();
  const storedPartner = useSelector(getRegistrationPartner);
  const queryPartner = query.get('partner');

  useEffect(() => {
    if (!storedPartner || storedPartner === queryPartner) return;
    const { pathname, state } = history.location;
    const withPartner = new URLSearchParams(query);
    withPartner.set('partner', storedPartner);
    history.replace({ pathname, search: `?${withPartner}` }, state);
  }, [storedPartner, queryPartner, query]);

  useEffect(() => {
    if (!storedPartner && queryPartner) dispatch(setRegistrationPartnerAction(queryPartner));
  }, [dispatch, storedPartner, queryPartner]);
}
