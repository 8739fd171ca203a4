import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { getIsWL } from '@/core/init-data/selectors';
import { useTranslation } from '@/core/language/useTranslation';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { Link } from '@/ui/typography';
import { getFooterItemsSelector } from './selectors';

/** Links to the legal pages and to support, followed by links that the server configures. */
export function BottomMenu() {
  const { t } = useTranslation();
  const isMaltaOrOntario = useSelector(getIsWL);
  const items = useSelector(getFooterItemsSelector) ?? [];

  const links = [
    { to: '/termsandconditions', label: t('Terms and Conditions') },
    ...(isMaltaOrOntario ? [{ to: '/promotionsterms', label: t('Promotions Terms') }] : []),
    { to: '/responsiblegaming', label: t('Responsible Gaming') },
    { to: '/privacypolicy', label: t('Privacy Policy') },
    { to: '/support', label: t('Contact Us') },
    ...items.flatMap(({ link, link_text }) => (link && link_text ? { to: link, label: unescapeHtml(link_text) } : [])),
  ];

  return (
    <View style={stylesBase.menu}>
      {links.map(({ to, label }) => (
        <Link key={to} to={to} underline={false} strong={false} style={stylesBase.item}>
          {label}
        </Link>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  menu: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  item: { marginHorizontal: 20, marginBottom: 20 },
});
