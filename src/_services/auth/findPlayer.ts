import { call, type SagaGenerator } from 'typed-redux-saga';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import type { UserRecord } from '@/_services/user/records';
import { context } from '@/core/saga/context';

interface Found {
  user?: UserRecord;
  demand?: ConfirmEmailWithEnterCodeException;
}

/** Who is signed in, or the code that the server demands before it says so. */
export function* findPlayer(): SagaGenerator<Found> {
  const { User } = yield* context('API');
  try {
    return yield* call(() => User.getUserInfo());
  } catch (demand) {
    if (!(demand instanceof ConfirmEmailWithEnterCodeException)) throw demand;
    return { demand };
  }
}
