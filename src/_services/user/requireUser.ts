import { UnusableResponseException } from '@/core/http/exceptions';
import type { UserRecord } from './records';

/** Returns the response, or throws if it contains no player. */
export function requireUser<Answer extends { user?: UserRecord }>(answer: Answer | undefined) {
  if (!answer?.user) throw new UnusableResponseException('The response contains no player');
  return answer as Answer & { user: UserRecord };
}
