/*
 * Shows the loading indicators and the error indicator with few or no props. The spinners stand in
 * areas of fixed height.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { ErrorIndicator, Loader, Preloader, Spinner } from '@/ui/feedback';
import { useTheme } from '@/ui/theme';

export function FeedbackPage() {
  // `Loader` takes the theme as a prop, so the page has to read it first.
  const theme = useTheme();
  return (
    <>
      <Section title="Loading">
        <View style={stylesBase.area}>
          <Spinner />
        </View>
        <View style={stylesBase.area}>
          <Spinner size="m" />
        </View>
        <Preloader />
        <Loader theme={theme} />
      </Section>
      <Section title="Failure">
        <ErrorIndicator />
      </Section>
    </>
  );
}

const stylesBase = StyleSheet.create({ area: { height: 100, width: '100%' } });
