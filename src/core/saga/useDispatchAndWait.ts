import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { useIsMounted } from './useIfMounted';

export interface TrackedAction extends Action {
  meta?: {
    onEnd?: (isSuccessful: boolean) => void;
    /** Whether the component that dispatched the action has unmounted. */
    isUnmounted?: () => boolean;
    /** Whether the app itself has repeated a failed action. */
    isAutomaticRetry?: boolean;
    /** Whether to show neither loading state nor error. */
    isBackground?: boolean;
    /** How long the app has waited before it repeated a failed background fetch, in ms. */
    retryDelay?: number;
    /** Whether a mounted component needed the data of a background fetch when it started. */
    wasActive?: boolean;
  };
}

/**
 * Returns a dispatch whose promise resolves when the action's saga has ended: with `true` if it was successful. Buttons
 * and forms stay busy until then, so nothing is submitted twice.
 *
 *     const dispatchAndWait = useDispatchAndWait();
 *     <Button text={t('Collect')} onPress={() => dispatchAndWait(acceptRebateAction())} />
 *     const submit = form.handleSubmit(async (info) => {
 *       if (await dispatchAndWait(saveProfile(info))) close();
 *     });
 */
export function useDispatchAndWait() {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();

  return (action: Action) =>
    new Promise<boolean>((onEnd) => {
      dispatch({ ...action, meta: { onEnd, isUnmounted: () => !isMounted() } } satisfies TrackedAction);
    });
}
