/*
 * Draws a themed box that fills its parent, with a square loading picture in the middle, so the
 * size of the card is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme, useTheme } from '@/ui/theme';

/** Placeholder of a card while its game is loading. */
export function CardPlaceholder() {
  const { Placeholder } = useTheme();
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View style={[stylesBase.card, themed.card]}>
      <View style={stylesBase.picture}>
        <Placeholder width="100%" height="100%" />
      </View>
    </View>
  );
}

/**
 * The picture takes half of the card up to 72: a card 120 wide gets 60, and one 200 wide gets 72
 * instead of 100.
 */
const stylesBase = StyleSheet.create({
  card: { flex: 1, borderRadius: 6, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '50%', maxWidth: 72, aspectRatio: 1 },
});

const getStylesTheme = ({ colors }: Theme) => ({ card: { backgroundColor: colors['secondary-5'] } });
