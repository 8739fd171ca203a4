import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/routing/params';
import { Redirect } from '@/core/routing/Redirect';
import { usePageTitle } from '@/platform/pageTitle';
import { AsyncContent } from '@/ui/feedback';
import { CasinoPromoMenu } from './CasinoPromoMenu';
import { type PromoSection, usePromoSections } from './usePromoSections';

/** Promotions page: a menu and the selected section. For an unknown section, only the menu. */
export function CasinoPromoPage() {
  const { section = '' } = useRouteParams();
  const sections = usePromoSections();
  const currentSection = sections.find(({ name }) => name === section);
  usePageTitle(currentSection?.title);
  return (
    <View style={stylesBase.page}>
      <CasinoPromoMenu section={section} sections={sections} />
      {currentSection && <Section key={section} {...currentSection} />}
    </View>
  );
}

/** Renders a section. Redirects to the 404 page if it is disabled or empty. */
function Section({ isEnabled, isLoaded, request, size, Body }: PromoSection) {
  if (isEnabled && !isLoaded) return <AsyncContent {...request} isBlank style={stylesBase.waiting} />;
  return isEnabled && size > 0 ? <Body /> : <Redirect to="/page404" />;
}

const stylesBase = StyleSheet.create({ page: { flex: 1 }, waiting: { minHeight: 300 } });
