import { useEffect, useEffectEvent } from 'react';
import { EResponsibleGamingModalNames, useResponsibleGamingModal } from '@/_services/responsible-gaming/modals';
import { useUserField } from '@/_services/user/hooks';

export function useResponsibleGamingReminderModal() {
  const isConfirmed = useUserField('rg_reminder_popup');
  const show = useEffectEvent(useResponsibleGamingModal(EResponsibleGamingModalNames.responsibleGamingReminderModal));
  useEffect(() => {
    if (isConfirmed !== undefined && isConfirmed !== true) show();
  }, [isConfirmed]);
}
