import { StyleSheet, View } from 'react-native';
import { SvgUri } from '@/ui/image';
import { type Theme, useStylesTheme } from '@/ui/theme';

/** The studio's sign in a corner of a game's picture. It is white, so a ground of its own keeps it apart from any. */
export function ProviderIcon({ uri }: { uri: string }) {
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.ground, themed.ground]}>
      <SvgUri uri={uri} height={18} />
    </View>
  );
}

const stylesBase = StyleSheet.create({ ground: { alignSelf: 'flex-start', padding: 3, borderRadius: 4 } });

const getStylesTheme = ({ colors }: Theme) => ({ ground: { backgroundColor: colors['secondary-14'] } });
