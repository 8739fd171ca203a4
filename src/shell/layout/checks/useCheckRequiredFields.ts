import { useEffect } from 'react';
import { useUser } from '@/_services/user/hooks';
import { useGo } from '@/core/routing/hooks';
import { isAtRequiredFields, REQUIRED_FIELDS_PAGE, useMissingField } from '../../useMissingField';

export function useCheckRequiredFields() {
  const user = useUser();
  const go = useGo();
  const isFieldMissing = useMissingField();

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of the player's record asks again
  useEffect(() => {
    if (isFieldMissing && !isAtRequiredFields()) go(REQUIRED_FIELDS_PAGE);
  }, [user, isFieldMissing, go]);
}
