/*
 * Holds the sign-in form and sends its values as `postAuthLogin`. A normal submit first clears old
 * errors and any second-factor code, while `submitCode` stores the code and sends the same login
 * again. Both call `getValues` after `setValue`, so the request carries the change just made.
 */
import { useForm } from 'react-hook-form';
import { useDispatch, useSelector } from 'react-redux';
import { EInitDataRegulation } from '@/core/init-data/enums';
import { getInitDataRegulationSelector } from '@/core/init-data/selectors';
import { getNextPath } from '@/core/routing/getNextPath';
import { useLocation } from '@/core/routing/Router';
import { postAuthLogin, resetAuthErrors } from '../actions';
import type { LoginData } from '../types';
import type { LoginType } from './useEmailOrPhone';

export interface LoginFormValues extends LoginData {
  /**
   * Both extra fields stay in the form, as `signIn` leaves them out of the request.
   */
  loginType?: LoginType;
  ontario_fit?: boolean;
}

export function useLoginForm() {
  const dispatch = useDispatch();
  const nextPathName = getNextPath(useLocation()) ?? '';
  const methods = useForm<LoginFormValues>({ mode: 'onChange', defaultValues: { login: '', password: '' } });

  /** Sends only the fields of `LoginData`, and no session id. */
  const signIn = ({ captcha_type, login, password, captcha, two_fv_code }: LoginFormValues) =>
    dispatch(postAuthLogin({ captcha_type, login, password, captcha, two_fv_code }, undefined, nextPathName));

  return {
    isOntario: useSelector(getInitDataRegulationSelector) === EInitDataRegulation.ONTARIO,
    methods,
    onSubmit: methods.handleSubmit(() => {
      dispatch(resetAuthErrors());
      // A code from an earlier attempt would otherwise be sent with the new login.
      methods.setValue('two_fv_code', undefined);
      signIn(methods.getValues());
    }),
    /** Sends the form again with the second-factor code. */
    submitCode: (code: string) => {
      methods.setValue('two_fv_code', code);
      // Bypasses `handleSubmit`, so the fields aren't validated again.
      signIn(methods.getValues());
    },
  };
}
