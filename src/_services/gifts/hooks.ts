import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useLayoutOnChange } from '@/core/useOnChange';
import { getGiftsAction, showDialogAboutForgottenGiftsAction } from './actions';
import type { Props } from './records';
import { getGiftAllowPresentsSelector, getGiftDataSelector, getGiftsRequestStatusSelector } from './selectors';

/** Reminds of gifts whose deposit is made, once the screen is there. */
export function useShowDialogAboutForgottenGifts() {
  const dispatch = useDispatch();
  const status = useSelector(getGiftsRequestStatusSelector);
  const remind = useEffectEvent(() => {
    if (status === ERequestStatus.INIT) dispatch(getGiftsAction());
    if (status === ERequestStatus.INIT || status === ERequestStatus.FULFILLED) {
      dispatch(showDialogAboutForgottenGiftsAction(status === ERequestStatus.INIT));
    }
  });
  useEffect(remind, []);
}

/** The lines of all groups as one list, in the player's language. */
export function useLines(lines: Props) {
  const { t } = useTranslation();
  return lines.flat().map(({ key, value, template_variables }) => ({
    key,
    label: `${t(key)}:`,
    value: t(value, template_variables ?? {}),
  }));
}

/** The player's gifts. Their number, which each of these screens shows too, keeps them true. */
export function useGifts() {
  const dispatch = useDispatch();
  const gifts = useSelector(getGiftDataSelector);
  const status = useSelector(getGiftsRequestStatusSelector);
  const isAllowPresents = useSelector(getGiftAllowPresentsSelector);
  const load = () => void dispatch(getGiftsAction());
  // The server sorts them for the page. Before the first picture, or that would be one of an empty list.
  useLayoutOnChange(load);
  return {
    gifts,
    isAllowPresents,
    isLoaded: gifts.length > 0 || status !== ERequestStatus.PENDING,
    hasFailed: status === ERequestStatus.REJECTED,
    retry: load,
  };
}
