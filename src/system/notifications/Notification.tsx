import type { ReactNode, Ref } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import type { NotificationStatus } from './types';

/** Notices about gifts have the brand's colour instead of that of a status. */
type NotificationKind = NotificationStatus | 'brand-color-1-500';

interface NotificationProps {
  ref?: Ref<View>;
  kind?: NotificationKind;
  withShadow?: boolean;
  /** Shows the close button. */
  withIcon?: boolean;
  onIconPress?: () => void;
  labelIcon?: IconName;
  button?: ReactNode;
  children?: ReactNode;
}

interface KindStyle {
  background: ColorToken;
  border: ColorToken;
  icon?: IconName;
}

const kindStyles: Record<NotificationKind, KindStyle> = {
  info: { background: 'info-600', border: 'info-500', icon: 'information' },
  success: { background: 'success-600', border: 'success-500' },
  warning: { background: 'warning-600', border: 'warning-500', icon: 'notifications' },
  // The icon "small" is an exclamation mark.
  error: { background: 'error-600', border: 'error-500', icon: 'small' },
  'brand-color-1-500': { background: 'brand-color-1-400', border: 'brand-color-1-500' },
};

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
  const { colors, shadow, shade, labelBox } = useStylesTheme(getStylesTheme);
  const { background, border, icon } = kindStyles[kind];
  const { height } = useWindowDimensions();
  return (
    <Pressable
      ref={ref}
      role="alert"
      // Screen readers and keyboards use the close button.
      accessible={false}
      tabIndex={-1}
      onPress={button ? undefined : onIconPress}
      style={[
        stylesBase.box,
        { backgroundColor: colors[background], borderColor: colors[border] },
        withShadow && shadow,
      ]}
    >
      <View style={[StyleSheet.absoluteFill, shade]} />
      <View style={stylesBase.row}>
        {labelIcon ? (
          <View style={[stylesBase.label, labelBox]}>
            <Icon name={labelIcon} size={32} color={background} />
          </View>
        ) : (
          icon && <Icon name={icon} size={24} />
        )}
        <ScrollView
          alwaysBounceVertical={false}
          // The notification itself handles taps, also while the keyboard is open.
          keyboardShouldPersistTaps="always"
          style={[stylesBase.content, { maxHeight: height / 2 }]}
        >
          {children}
        </ScrollView>
        {withIcon && (
          <ButtonBox accessibilityLabel={t('Close')} onPress={onIconPress}>
            <Icon name={kind === 'success' ? 'checkmark' : 'close'} size={24} color="secondary-17" />
          </ButtonBox>
        )}
      </View>
      {button ? <View style={stylesBase.button}>{button}</View> : null}
    </Pressable>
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
  // The colours alone have too little contrast to the light text.
  shade: { backgroundColor: colors['secondary-14'], opacity: 0.6 },
  labelBox: { backgroundColor: colors['secondary-17'] },
});
