import { useEffect } from 'react';
import { useUser } from '@/_services/user/hooks';
import { historyInstance } from '@/core/routing/history';
import { useMakeUrl } from '@/core/routing/hooks';
import { isAtRequiredFields, REQUIRED_FIELDS_PAGE, useMissingField } from '../../useMissingField';

export function useCheckRequiredFields() {
  const user = useUser();
  const { makeUrl } = useMakeUrl();
  const isFieldMissing = useMissingField();

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of the player's record asks again
  useEffect(() => {
    if (isFieldMissing && !isAtRequiredFields()) historyInstance.instance.push(makeUrl({ to: REQUIRED_FIELDS_PAGE }));
  }, [user, isFieldMissing, makeUrl]);
}
