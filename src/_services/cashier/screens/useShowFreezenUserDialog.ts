import { useEffect, useEffectEvent } from 'react';
import { useUserField } from '@/_services/user/hooks';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

/** Opens a modal once per visit if the account is frozen, which prevents deposits. */
export function useShowFreezenUserDialog() {
  const isFrozen = useUserField('freezed');
  const show = useSystemModal(ESystemModalNames.userFrozenModal);
  const showIfFrozen = useEffectEvent(() => {
    if (isFrozen) show();
  });
  useEffect(() => showIfFrozen(), []);
}
