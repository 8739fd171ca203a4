import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useSilentFetch } from '@/core/queries/useFetch';
import { ServerHtml } from '@/ui/html';
import { getFooterAction } from './actions';
import { BottomMenu } from './BottomMenu';
import { useDisableFooter } from './hooks';
import { FooterOperatorsSlider, FooterPaymentsSlider } from './IconSlider';
import { PartnersList } from './PartnersList';
import { SocialList } from './SocialList';
import { getLegalInfoHTMLSelector } from './selectors';

/**
 * Page footer with links, partners and the legal notice. On some paths the server disables all but the legal notice.
 */
export function Footer() {
  const { isFooterEnabled } = useDisableFooter();
  const legalInfo = useSelector(getLegalInfoHTMLSelector);

  useSilentFetch(getFooterAction());

  return (
    <View style={stylesBase.footer}>
      {isFooterEnabled && (
        <>
          <BottomMenu />
          <SocialList />
          <FooterPaymentsSlider />
          <FooterOperatorsSlider />
          <PartnersList />
        </>
      )}
      {legalInfo && <ServerHtml html={unescapeHtml(legalInfo)} kind="primary-1-300" />}
    </View>
  );
}

const stylesBase = StyleSheet.create({ footer: { marginVertical: 40 } });
