import type { Action } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { useIsHere } from './useWhileHere';

/** An action whose sender waits for the end of the work that it begins. */
export interface Followed extends Action {
  onEnd?: () => void;
  /** Whether the sender is gone from the screen, and with it the place for what came of the work. */
  isLeft?: () => boolean;
  /** Whether the app asks again by itself for what has just failed: that is told once. */
  isRepeated?: () => boolean;
  /** Whether the app asks again by itself for what is on the screen: neither a wait nor a failure shows. */
  isUnseen?: () => boolean;
}

/**
 * Sends an action, and gives the end of its workflow, however that goes. For what must not be asked for twice: a button
 * stays busy, and a form is being submitted, until the promise that they get is settled.
 *
 *     const work = useWork();
 *     <Button text={t('Collect')} onPress={() => work(acceptRebateAction())} />
 *     const submit = form.handleSubmit((info) => work(saveProfile(info)));
 */
export function useWork() {
  const dispatch = useDispatch();
  const isHere = useIsHere();
  const isLeft = () => !isHere();

  return (action: Action) =>
    new Promise<void>((onEnd) => {
      dispatch({ ...action, onEnd, isLeft } satisfies Followed);
    });
}
