/*
 * Shows tabs in their underlined, tile and primary looks, with variants of icon, colour and bold
 * text. Each group gets only a starting index and no change handler, so this page neither knows
 * nor controls which tab is active afterwards.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { TabPane, Tabs, TabTile } from '@/ui/tabs';
import { Typography } from '@/ui/typography';

const count = '3';

export function TabsPage() {
  // Indexes count from 0, so 1 stands for "Notifications" in the second group and for "Year" in
  // the last. The primary kind is given both to the group and to each of its tiles.
  return (
    <>
      <Section title="Underlined">
        <Tabs defaultActiveIndex={0}>
          <TabPane text="Current month" />
          <TabPane text="Lifetime" />
        </Tabs>
        <Tabs defaultActiveIndex={1}>
          <TabPane text="Messages" icon="chat" activeBold />
          <TabPane
            text="Notifications"
            icon="notifications"
            activeBold
            textWrap={(label) => (
              <View style={stylesBase.wrap}>
                {label}
                <Typography size="xs" kind="brand-color-1-500">
                  {count}
                </Typography>
              </View>
            )}
          />
        </Tabs>
        <Tabs defaultActiveIndex={0}>
          <TabPane text="Gold" icon="star" iconCircle fixedColor color="brand-color-1-500" />
          <TabPane text="Blue" icon="star" iconCircle fixedColor color="brand-color-3-500" />
          <TabPane text="Plain" icon="star" iconCircle />
        </Tabs>
      </Section>
      <Section title="Tiles">
        <Tabs kind="tile" defaultActiveIndex={0}>
          <TabTile text="Slots" />
          <TabTile text="Live" />
          <TabTile text="Tables" />
        </Tabs>
        <Tabs kind="primary" defaultActiveIndex={1}>
          <TabTile kind="primary" size="s" text="Month" />
          <TabTile kind="primary" size="s" text="Year" />
        </Tabs>
      </Section>
    </>
  );
}

/**
 * Puts the count beside the label that `textWrap` receives, since a View stacks its children by
 * default.
 */
const stylesBase = StyleSheet.create({ wrap: { flexDirection: 'row', gap: 4 } });
