import { useSelector } from 'react-redux';
import { useUser } from '@/_services/user/hooks';
import { getRequiredUserFields } from '@/_services/user/selectors';
import type { LoggedUser } from '@/_services/user/types';
import { historyInstance } from '@/core/routing/history';

export const REQUIRED_FIELDS_PAGE = '/fill-required-fields';

const notAskedFor = ['password', 'curp', 'cpf'];

/** Whether the player's account lacks something that the server asks for. */
export function useMissingField() {
  const user = useUser();
  const { requiredFields, fillRequiredFields } = useSelector(getRequiredUserFields);
  if (!user) return false;

  const isEmpty = (name: string) => [undefined, null, ''].includes(user[name as keyof LoggedUser] as string);
  return (
    requiredFields.some(
      (name: string) => !notAskedFor.includes(name) && isEmpty(name === 'dateOfBirth' ? 'year' : name),
    ) || fillRequiredFields.some((name: string) => name !== 'password' && isEmpty(name))
  );
}

/** Looks at the place of this moment: somebody else may just have led there. */
export const isAtRequiredFields = () => historyInstance.instance.location.pathname.includes(REQUIRED_FIELDS_PAGE);
