import { StyleSheet, View } from 'react-native';
import { useTranslated, useTranslation } from '@/core/language/useTranslation';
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
export function useIconMeaning(name?: IconName) {
  const { t } = useTranslation();
  if (name === 'checkmark-success') return t('confirmed');
  if (name === 'checkmark-error') return t('unconfirmed');
  return name === 'pending' ? t('Pending') : undefined;
}

export const AccountMenuSub = ({ subMenu }: { subMenu: ProfileMenuItem[] }) => (
  <View>
    {subMenu.map((item, index) => (
      <Row key={item.to} {...item} isDivided={index > 0} />
    ))}
  </View>
);

function Row({ name: icon, title, to, isDivided }: ProfileMenuItem & { isDivided: boolean }) {
  const themed = useStylesTheme(getStylesTheme);
  const text = useTranslated(title);
  return (
    <ButtonBox
      // The rows adjoin, so they have no room for a larger touch area.
      hitSlop={null}
      accessibilityLabel={[text, useIconMeaning(icon)].filter(Boolean).join(', ')}
      onPress={() => go(to)}
      style={[stylesBase.row, isDivided && themed.divided]}
    >
      {icon && <Icon name={icon} size={30} color={ICON_COLORS_BY_NAME[icon]} />}
      <Typography style={stylesBase.title}>{text}</Typography>
      <Icon name="arrow-round" size={12} />
    </ButtonBox>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  title: { flex: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  divided: { borderTopWidth: 1, borderColor: colors['primary-1-200'] },
});
