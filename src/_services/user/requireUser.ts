import type { UserRecord } from './records';

/** An answer that should bring the player; one without would sign in nobody as somebody. */
export function requireUser<Answer extends { user?: UserRecord }>(answer: Answer | undefined) {
  // Some servers write nobody as an empty record.
  if (!Object.keys(answer?.user ?? {}).length) throw new Error('The answer brings no player');
  return answer as Answer & { user: UserRecord };
}
