/*
 * Draws the footer's partner and licence icons and, where `getIsWL` gives a truthy value, the
 * operating company's text with the current year. The entries come from the footer's state and go
 * one by one to `Partner`, which makes an icon pressable only if it is not a licence and has a
 * URL.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsWL } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { logFailure } from '@/core/log';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/openUrl';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { FooterIcon } from './FooterIcon';
import type { FooterPartnerIcon } from './records';
import { getHost } from './SocialList';
import { getPartnerIconsSelector } from './selectors';

/** Icons of partners and licences. */
export function PartnersList() {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const isMaltaOrOntario = useSelector(getIsWL);
  // The field is optional in a loaded footer, hence the fallback. Entries with an empty icon are
  // dropped here, before they reach the list's keys.
  const partners = (useSelector(getPartnerIconsSelector) ?? []).filter(({ icon }) => icon);

  return (
    <View style={[stylesBase.block, themed.block]}>
      <View style={stylesBase.list}>
        {partners.map((partner) => (
          <Partner key={`${partner.icon} ${partner.license_type}`} {...partner} />
        ))}
      </View>
      {isMaltaOrOntario && (
        <Typography kind="primary-1-300" align="center" style={stylesBase.company}>
          {t(settings.operatingCompany, { year: new Date().getFullYear() })}
        </Typography>
      )}
    </View>
  );
}

/** An icon with a link to the partner's website. Licences have no link. */
function Partner({ icon, url, is_license, license_type }: FooterPartnerIcon) {
  const iconProps = { icon, iconStyle: stylesBase.icon, style: stylesBase.partner };
  // A licence stays plain even if it has a URL. A partner without one is labelled by its
  // `license_type`, which can be undefined.
  if (is_license || !url) return <FooterIcon {...iconProps} label={license_type} />;
  // `openUrl` is asynchronous, so its failure is caught and logged here instead of ending as an
  // unhandled rejection.
  return <FooterIcon {...iconProps} label={getHost(url)} hitSlop={6} onPress={() => openUrl(url).catch(logFailure)} />;
}

const stylesBase = StyleSheet.create({
  block: { borderTopWidth: 1, paddingTop: 24, paddingBottom: 14 },
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  partner: { margin: 15 },
  icon: { minWidth: 32, height: 32 },
  company: { marginBottom: 32 },
});

const getStylesTheme = ({ colors }: Theme) => ({ block: { borderTopColor: colors['primary-1-200'] } });
