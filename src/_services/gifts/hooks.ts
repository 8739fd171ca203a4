import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { getGiftsAction, showDialogAboutForgottenGiftsAction } from './actions';
import type { Props } from './records';
import { getGiftAllowPresentsSelector, getGiftDataSelector, getGiftsRequestStatusSelector } from './selectors';

/** On mounting, opens a modal if there are gifts whose deposit was made but which aren't activated yet. */
export function useShowDialogAboutForgottenGifts() {
  const dispatch = useDispatch();
  const status = useSelector(getGiftsRequestStatusSelector);
  const showForgottenGifts = useEffectEvent(() => {
    if (status === ERequestStatus.INIT) dispatch(getGiftsAction());
    if (status === ERequestStatus.INIT || status === ERequestStatus.FULFILLED) {
      const afterSetGifts = status === ERequestStatus.INIT;
      dispatch(showDialogAboutForgottenGiftsAction(afterSetGifts));
    }
  });
  useEffect(showForgottenGifts, []);
}

/** Flattens the groups of props and translates them. */
export function useTranslatedProps(lines: Props) {
  const { t } = useTranslation();
  return lines.flat().map(({ key, value, template_variables }) => ({
    key,
    label: `${t(key)}:`,
    value: t(value, template_variables ?? {}),
  }));
}

/** Fetches the gifts on mounting. `useGiftsLabelCounter`, which the same screens use, keeps them up to date. */
export function useGifts() {
  const dispatch = useDispatch();
  const gifts = useSelector(getGiftDataSelector);
  const status = useSelector(getGiftsRequestStatusSelector);
  const isAllowPresents = useSelector(getGiftAllowPresentsSelector);
  // Always refetches, since the server sorts the gifts for the current page. In a layout effect, so that no
  // empty list shows first.
  useLayoutEffect(() => {
    dispatch(getGiftsAction());
  }, [dispatch]);
  return {
    gifts,
    isAllowPresents,
    isLoaded: gifts.length > 0 || status !== ERequestStatus.PENDING,
    hasFailed: status === ERequestStatus.REJECTED,
    retry: () => void dispatch(getGiftsAction()),
  };
}
