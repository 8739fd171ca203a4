import { call, type SagaGenerator } from 'typed-redux-saga';
import { ConfirmEmailWithEnterCodeException } from '@/_services/user/exceptions';
import type { UserRecord } from '@/_services/user/records';
import { context } from '@/core/saga/context';

interface Found {
  user?: UserRecord;
  confirmation?: ConfirmEmailWithEnterCodeException;
}

/** Returns the signed-in player, or the exception if the server requires an e-mail code first. */
export function* findPlayer(): SagaGenerator<Found> {
  const { User } = yield* context('API');
  try {
    return yield* call(() => User.getUserInfo());
  } catch (error) {
    if (!(error instanceof ConfirmEmailWithEnterCodeException)) throw error;
    return { confirmation: error };
  }
}
