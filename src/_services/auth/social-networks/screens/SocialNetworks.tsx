import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { ButtonBox } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { EAuthModalNames, useAuthModal } from '../../modals';
import { getRegistrationConstructorFormSelector } from '../../registration/selectors';
import { NETWORKS_IN_ROW, useSocialNetworks, withoutCryptoWallets } from '../useSocialNetworks';
import { SocialButton } from './SocialButton';

/** Sign-in buttons for the social networks that the server offers. */
export function SocialNetworks({ title }: { title?: string }) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const networks = withoutCryptoWallets(useSocialNetworks().socials);
  const isLoaded = Boolean(useSelector(getRegistrationConstructorFormSelector));
  const showOthers = useAuthModal(EAuthModalNames.socialNetworksModal);

  // Reserves space until the registration's configuration is loaded, which lists the networks.
  if (!isLoaded) return <View style={title ? stylesBase.titledPlaceholder : stylesBase.row} />;
  if (!networks.length) return null;

  return (
    <View style={stylesBase.block}>
      <View style={stylesBase.row}>
        {networks.slice(0, NETWORKS_IN_ROW).map((network) => (
          <SocialButton key={network.name} {...network} />
        ))}
        {networks.length > NETWORKS_IN_ROW && (
          <ButtonBox
            accessibilityLabel={t('Other methods')}
            style={[stylesBase.others, themed.others]}
            // `true` opens the modal on top of others: `SocialNetworksErrorModal` also contains this button.
            onPress={() => showOthers({}, true)}
          >
            <Icon name="plus" size={20} color="brand-color-2-500" />
          </ButtonBox>
        )}
      </View>
      {title && (
        <View style={stylesBase.title}>
          <View style={[stylesBase.divider, themed.divider]} />
          <Typography size="sm" transforms="uppercase" kind="primary-1-400">
            {title}
          </Typography>
          <View style={[stylesBase.divider, themed.divider]} />
        </View>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  block: { width: '100%', gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, minHeight: 48 },
  titledPlaceholder: { height: 80 },
  others: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 16 },
  divider: { flex: 1, height: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  others: { backgroundColor: colors['primary-1-100'] },
  divider: { backgroundColor: colors['primary-1-200'] },
});
