/*
 * Shows tooltips around information icons in two rows. The first row sets no placement and tries
 * short and long texts at the edges and in the middle, while the second asks for one placement per
 * icon.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { IconBox } from '@/ui/icon-box';
import { Tooltip, type TooltipPlacement } from '@/ui/tooltip';

const SHORT = 'Only real money counts.';
const LONG =
  'Bets on all sports count towards the wagering, but for those that were cancelled or returned. Each bet counts once, with its full amount, as soon as it is settled.';

/**
 * Each name is the placement, the tooltip's text and the React key at once, so it may appear only
 * once. The order puts "left" at the row's left end and "right" at its right end.
 */
const placements: TooltipPlacement[] = ['left', 'top', 'bottom', 'right'];

export function TooltipsPage() {
  return (
    <>
      <Section title="At the edges">
        <View style={stylesBase.row}>
          {[SHORT, LONG, SHORT].map((content, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the list is static
            <Tooltip key={index} content={content} color="dark" padding="s" typographySize="xs">
              <IconBox icon="information" kind="info" size="xs" radial />
            </Tooltip>
          ))}
        </View>
      </Section>
      <Section title="On each side">
        <View style={stylesBase.row}>
          {placements.map((placement) => (
            <Tooltip key={placement} content={placement} placement={placement}>
              <IconBox icon="information" size="s" radial />
            </Tooltip>
          ))}
        </View>
      </Section>
    </>
  );
}

/**
 * The first and last icons sit at the row's edges, with space above and below for the tooltips.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 60 },
});
