import type { Action } from '@reduxjs/toolkit';
import { call, race, take } from 'typed-redux-saga';
import { userLoginSuccess } from '@/_services/auth/authentication/actions';
import { setUserLogout } from '@/_services/user/actions';

/** Ends the handler's work at a sign-in or sign-out: a late answer must not bring back who played before. */
export const ofOnePlayer = <Taken extends Action>(handler: (action: Taken) => unknown) =>
  function* (action: Taken) {
    yield* race([call(handler, action), take([userLoginSuccess, setUserLogout])]);
  };
