import { call, race, take } from 'typed-redux-saga';
import { setUserLogout } from '@/_services/user/actions';

/** The server's answer that lets a player in, or nothing if they have signed out before it came. */
export function* unlessSignedOut<Answer>(ask: () => Promise<Answer>) {
  const { answer } = yield* race({ answer: call(ask), signedOut: take(setUserLogout) });
  return answer;
}
