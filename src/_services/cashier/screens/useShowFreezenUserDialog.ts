import { useEffect, useEffectEvent } from 'react';
import { useUserField } from '@/_services/user/hooks';
import { ESystemModalNames, useSystemModal } from '@/system/modals/system';

/** Tells once a visit that a frozen account can't deposit. */
export function useShowFreezenUserDialog() {
  const isFrozen = useUserField('freezed');
  const show = useSystemModal(ESystemModalNames.userFrozenModal);
  const tell = useEffectEvent(() => {
    if (isFrozen) show();
  });
  useEffect(() => tell(), []);
}
