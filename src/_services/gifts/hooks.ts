import { useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserIsLogged } from '@/_services/user/hooks';
import { getLoggedUserCurrency, getUserGameCurrencySelector } from '@/_services/user/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { useFetchOnce } from '@/core/queries/useFetch';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useEffectOn } from '@/core/useEffectOn';
import { getGiftsAction, showDialogAboutForgottenGiftsAction } from './actions';
import type { LabelledValues } from './records';
import { getGiftAllowPresentsSelector, getGiftDataSelector, getGiftsRequestStatusSelector } from './selectors';

/**
 * Opens a modal if there are gifts whose deposit was made but which aren't activated yet: on mounting, and after a change
 * of currency, which closes the modal.
 */
export function useShowDialogAboutForgottenGifts() {
  const dispatch = useDispatch();
  const isLogged = useUserIsLogged();
  useFetchOnce(useSelector(getGiftsRequestStatusSelector), isLogged ? getGiftsAction() : undefined);
  useEffectOn(
    () => isLogged && dispatch(showDialogAboutForgottenGiftsAction()),
    isLogged,
    useSelector(getLoggedUserCurrency),
    useSelector(getUserGameCurrencySelector),
  );
}

export function useTranslatedProps(lines: LabelledValues) {
  const { t } = useTranslation();
  return lines.flat().map(({ key, value, template_variables }) => ({
    key,
    label: `${t(key)}:`,
    value: t(value, template_variables ?? {}),
  }));
}

export function useGifts() {
  const dispatch = useDispatch();
  const gifts = useSelector(getGiftDataSelector);
  const status = useSelector(getGiftsRequestStatusSelector);
  const isAllowPresents = useSelector(getGiftAllowPresentsSelector);
  // Also refetches loaded gifts, since their order depends on the section that the player comes from. A layout effect
  // starts before the first paint, so the page doesn't show "no gifts" for a moment.
  useLayoutEffect(() => {
    dispatch(getGiftsAction());
  }, [dispatch]);
  return {
    gifts,
    isAllowPresents,
    /** Also true after a failure. */
    isLoaded: gifts.length > 0 || status !== ERequestStatus.PENDING,
    hasFailed: status === ERequestStatus.REJECTED,
    retry: () => void dispatch(getGiftsAction()),
  };
}
