import i18n from 'i18next';
import { StyleSheet, View } from 'react-native';
import { go } from '@/core/routing/history';
import { ButtonBox } from '@/ui/button';
import { Icon, type IconName } from '@/ui/icon';
import { type ColorToken, type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { ProfileMenuItem } from './types';

export const ICON_COLORS_BY_NAME: Partial<Record<IconName, ColorToken>> = {
  'checkmark-success': 'success-500',
  'checkmark-verify': 'primary-1-200',
  'checkmark-error': 'error-500',
  dot: 'warning-500',
  pending: 'warning-500',
};

/** Returns a status icon's meaning for screen readers. */
export function getIconMeaning(name?: IconName) {
  if (name === 'checkmark-success') return i18n.t('confirmed');
  if (name === 'checkmark-error') return i18n.t('unconfirmed');
  return name === 'pending' ? i18n.t('Pending') : undefined;
}

export function AccountMenuSub({ subMenu }: { subMenu: ProfileMenuItem[] }) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View>
      {subMenu.map(({ name: icon, title, to }, index) => (
        <ButtonBox
          key={to}
          // The rows adjoin, so they have no room for a larger touch area.
          hitSlop={null}
          accessibilityLabel={[title(), getIconMeaning(icon)].filter(Boolean).join(', ')}
          onPress={() => go(to)}
          style={[stylesBase.row, index > 0 && themed.divided]}
        >
          {icon && <Icon name={icon} size={30} color={ICON_COLORS_BY_NAME[icon]} />}
          <Typography style={stylesBase.title}>{title()}</Typography>
          <Icon name="arrow-round" size={12} />
        </ButtonBox>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  title: { flex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  divided: { borderTopWidth: 1, borderColor: colors['primary-1-200'] },
});
