import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgUri } from '@/ui/image';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** Logo of the game's provider. White, so it has a dark background. */
export function ProviderIcon({ uri }: { uri: string }) {
  const themed = useStylesTheme(getStylesTheme);
  const [isLoaded, setLoaded] = useState(false);
  return (
    <View style={[stylesBase.background, isLoaded && themed.background]}>
      <SvgUri uri={uri} height={18} style={stylesBase.logo} onLoad={() => setLoaded(true)} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  background: { alignSelf: 'flex-start', padding: 3, borderRadius: 4 },
  // Fits the narrowest card.
  logo: { maxWidth: 112 },
});

const getStylesTheme = ({ colors }: Theme) => ({ background: { backgroundColor: colors['secondary-14'] } });
