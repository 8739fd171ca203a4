import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useUserField } from '@/_services/user/hooks';
import { useTranslation } from '@/core/i18n/useTranslation';
import { ERequestStatus } from '@/core/redux/requestStatus';
import { useAsk } from '@/core/redux/useAsk';
import { useLayoutOnChange, useOnChange } from '@/core/useOnChange';
import { getGiftsAction, showDialogAboutForgottenGiftsAction } from './actions';
import {
  getGiftAllowPresentsSelector,
  getGiftDataSelector,
  getGiftsDepositLabelsCounter,
  getGiftsLabelsCounter,
  getGiftsRequestStatusSelector,
} from './selectors';
import type { GiftProps } from './types';

/** Asks for the player's gifts while nobody has. */
function useAskForGifts() {
  const dispatch = useDispatch();
  const player = useUserField('_id');
  const status = useSelector(getGiftsRequestStatusSelector);
  const attempts = useRef(0);

  useOnChange(
    () => {
      if (!player || status === ERequestStatus.FULFILLED) attempts.current = 0;
    },
    player,
    status,
  );

  // Nobody asks for a visitor's gifts. A server that takes the player for one has the list start anew each time.
  useAsk(player ? status : ERequestStatus.PENDING, () => {
    attempts.current += 1;
    if (attempts.current <= 2) dispatch(getGiftsAction());
  });
}

/** How many gifts wait for the player, or only those for a deposit. */
export function useGiftsLabelCounter(isForDeposit = false) {
  useAskForGifts();
  return useSelector(isForDeposit ? getGiftsDepositLabelsCounter : getGiftsLabelsCounter);
}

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
export function useLines(lines?: GiftProps) {
  const { t } = useTranslation();
  return (lines ?? []).flat().map(({ key, value, template_variables }) => ({
    key,
    label: `${t(key)}:`,
    value: t(String(value ?? ''), template_variables ?? {}),
  }));
}

/** The player's gifts, asked for anew by each screen that shows them. */
export function useGifts() {
  const dispatch = useDispatch();
  const gifts = useSelector(getGiftDataSelector);
  const status = useSelector(getGiftsRequestStatusSelector);
  const isAllowPresents = useSelector(getGiftAllowPresentsSelector);
  const load = () => {
    dispatch(getGiftsAction());
  };
  // Before the first picture, or that would be one of an empty list.
  useLayoutOnChange(load);
  useAskForGifts();
  return {
    gifts,
    isAllowPresents,
    isLoaded: gifts.length > 0 || status !== ERequestStatus.PENDING,
    hasFailed: status === ERequestStatus.REJECTED,
    retry: load,
  };
}
