/*
 * Shows the referral link in a read-only field with a copy button, and confirms a copy with a
 * notice.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ESystemNotificationNames, useSystemNotification } from '@/system/notifications/system';
import { useCopy } from '@/system/notifications/system/useCopy';
import { ButtonBox } from '@/ui/button';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { TextField } from '@/ui/labelled-field';

/** The player's referral link with a copy button. Blurred until the account is verified. */
export function BonusLink({ link, isActive }: { link: string; isActive: boolean }) {
  const { t } = useTranslation();
  const showNotice = useSystemNotification(ESystemNotificationNames.copyClipBoardSuccessAlert);
  // The notice is handed to `useCopy` as a callback instead of being shown directly on press.
  const copy = useCopy(() => showNotice({ status: 'success' }));
  // An inactive link is passed as the placeholder only, since `value` is undefined and only the
  // placeholder can be blurred. Pressing the button then does nothing, and the same goes for an
  // empty link.
  return (
    <TextField
      style={stylesBase.field}
      render={() => (
        <Input
          id="friend-bonus-code"
          editable={false}
          value={isActive ? link : undefined}
          placeholder={link}
          blurredPlaceholder={!isActive}
          endAdornment={
            <ButtonBox accessibilityLabel={t('Copy')} hitSlop={14} onPress={() => isActive && link && copy(link)}>
              <Icon name="copy" size={16} color="primary-1-600" />
            </ButtonBox>
          }
        />
      )}
    />
  );
}

const stylesBase = StyleSheet.create({ field: { marginBottom: 32 } });
