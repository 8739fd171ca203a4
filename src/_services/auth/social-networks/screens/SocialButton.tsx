import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { SocialNetwork } from '@/core/init-data/records';
import { getInitDataMediaUrlSelector } from '@/core/init-data/selectors';
import { ButtonBox } from '@/ui/button';
import { SvgUri } from '@/ui/image';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { useCheckSocialButtons } from '../useSocialNetworks';

export function SocialButton({ name, title, icon, href }: SocialNetwork) {
  const themed = useStylesTheme(getStylesTheme);
  const mediaUrl = useSelector(getInitDataMediaUrlSelector);
  const { handlePress } = useCheckSocialButtons();
  return (
    <ButtonBox style={[stylesBase.button, themed.button]} onPress={() => handlePress({ href, name })}>
      {icon && <SvgUri uri={`${mediaUrl}/svg/${icon}`} width={24} height={24} />}
      <Typography size="lg" numberOfLines={1} style={stylesBase.title}>
        {title}
      </Typography>
    </ButtonBox>
  );
}

const stylesBase = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 48,
    // Two buttons and "+" fit beside each other on a screen of 320 points.
    paddingHorizontal: 6,
    borderRadius: 24,
  },
  title: { flexShrink: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ button: { backgroundColor: colors['primary-1-100'] } });
