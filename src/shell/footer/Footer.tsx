import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLang } from '@/core/language/hooks';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { useOnChange } from '@/core/useOnChange';
import { ServerHtml } from '@/ui/html';
import { getFooterAction } from './actions';
import { BottomMenu } from './BottomMenu';
import { useDisableFooter } from './hooks';
import { FooterOperatorsSlider, FooterPaymentsSlider } from './IconSlider';
import { PartnersList } from './PartnersList';
import { SocialList } from './SocialList';
import { getLegalInfoHTMLSelector } from './selectors';

/** Closes the content of a page: links, partners and the legal notice, all as the server says. */
export function Footer() {
  const dispatch = useDispatch();
  const lang = useLang();
  const { isFooterEnabled } = useDisableFooter();
  const legalInfo = useSelector(getLegalInfoHTMLSelector);

  // The texts come in the player's language.
  useOnChange(() => dispatch(getFooterAction()), lang);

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
