/*
 * Shows the current theme's palette: a swatch for each colour token and a block for each gradient
 * token, labelled with the token's name. Both lists come from the keys of the theme object, so a
 * token added to the theme appears without a change here.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { GradientBlock } from '@/ui/gradient';
import { type ColorToken, type GradientToken, useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

export function ColoursPage() {
  // `Object.keys` returns plain strings, so the keys are cast back to token types before they can
  // index `colors` or serve as a gradient's `kind`.
  const { colors, gradients } = useTheme();
  return (
    <>
      <Section title="Colours" row>
        {(Object.keys(colors) as ColorToken[]).map((token) => (
          <View key={token} style={stylesBase.pair}>
            <View style={[stylesBase.color, { backgroundColor: colors[token] }]} />
            <Typography size="xxs" kind="primary-1-300" style={stylesBase.name}>
              {token}
            </Typography>
          </View>
        ))}
      </Section>
      <Section title="Gradients" row>
        {(Object.keys(gradients) as GradientToken[]).map((token) => (
          <View key={token} style={{ backgroundColor: colors['primary-1-100'] }}>
            <GradientBlock kind={token} style={stylesBase.gradient}>
              <Typography size="xxs">{token}</Typography>
            </GradientBlock>
          </View>
        ))}
      </Section>
    </>
  );
}

/**
 * `name` takes the width that the swatch and gap leave: 158 - 32 - 6 = 120.
 */
const stylesBase = StyleSheet.create({
  pair: { flexDirection: 'row', alignItems: 'center', gap: 6, width: 158 },
  color: { width: 32, height: 32, borderRadius: 6 },
  name: { flex: 1 },
  gradient: { width: 80, height: 56, padding: 6 },
});
