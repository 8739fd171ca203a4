import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import type { NotificationStatus } from './types';

type NotificationKind = NotificationStatus | 'brand-color-1-500';

interface NotificationProps {
  ref?: Ref<View>;
  kind?: NotificationKind;
  withShadow?: boolean;
  /** Shows the close control, which calls `onIconPress`. */
  withIcon?: boolean;
  onIconPress?: () => void;
  labelIcon?: IconName;
  button?: ReactNode;
  children?: ReactNode;
}

const colorsByKind: Record<NotificationKind, { background: ColorToken; border: ColorToken; label: ColorToken }> = {
  info: { background: 'info-600', border: 'info-500', label: 'info-600' },
  success: { background: 'success-600', border: 'success-500', label: 'success-600' },
  warning: { background: 'warning-600', border: 'warning-500', label: 'warning-600' },
  error: { background: 'error-600', border: 'error-500', label: 'error-600' },
  'brand-color-1-500': { background: 'brand-color-1-500', border: 'brand-color-1-400', label: 'brand-color-1-500' },
};

/** The toast with which every alert draws itself. */
export function Notification({
  ref,
  kind = 'info',
  withShadow,
  withIcon,
  onIconPress,
  labelIcon,
  button,
  children,
}: NotificationProps) {
  const { t } = useTranslation();
  const { colors, shadow, labelBox } = useStylesTheme(getStylesTheme);
  const { background, border, label } = colorsByKind[kind];
  return (
    <View
      ref={ref}
      role="alert"
      style={[
        stylesBase.box,
        { backgroundColor: colors[background], borderColor: colors[border] },
        withShadow && shadow,
      ]}
    >
      <View style={stylesBase.row}>
        {labelIcon && (
          <View style={[stylesBase.label, labelBox]}>
            <Icon name={labelIcon} size={32} color={label} />
          </View>
        )}
        <View style={stylesBase.content}>{children}</View>
        {withIcon && (
          <ButtonBox accessibilityLabel={t('Close')} onPress={onIconPress}>
            <Icon name={kind === 'success' ? 'checkmark' : 'close'} size={24} color="secondary-17" />
          </ButtonBox>
        )}
      </View>
      {button ? <View style={stylesBase.button}>{button}</View> : null}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { width: '100%', minHeight: 56, padding: 8, borderWidth: 2, borderRadius: 6, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: { borderRadius: 24, padding: 4 },
  content: { flexShrink: 1, flexGrow: 1 },
  button: { marginTop: 16, marginBottom: 8, alignItems: 'center' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  colors,
  shadow: shadows['shadow-1'],
  labelBox: { backgroundColor: colors['secondary-17'] },
});
