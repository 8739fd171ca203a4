import type { Id } from '@/core/http/readers';
import { history } from '@/core/routing/history';

/** Returns the URL's query with the given changes. An empty value removes the parameter. */
export function changeQuery(changes: Record<string, Id | undefined>) {
  const query = new URLSearchParams(history.location.search);
  for (const [name, value] of Object.entries(changes)) {
    if (value) query.set(name, String(value));
    else query.delete(name);
  }
  return query;
}

/** Query with which `useShowConfirmEmailModal` asks the player to confirm the address by the link in an e-mail. */
export const confirmByLink = (user_email: string) => ({
  should_confirm_email: 'True',
  confirm_by_code: 'False',
  user_email,
});
