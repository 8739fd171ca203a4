/*
 * Shows a submenu as a subtitle above wrapping tiles, inside a `SubmenuPanel` that gets the same
 * closing function as the tiles. Each entry's `onClick` is wrapped, so a press closes the submenu,
 * runs the entry's own action and then lets `openItem` open its `href`.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/ui/typography';
import { getItemKey } from './menu';
import { SubmenuPanel } from './SubmenuPanel';
import { TabBarSubitem } from './TabBarSubitem';
import type { SubmenuEntry } from './types';

interface TabBarSubmenuProps {
  show: boolean;
  subtitle: string;
  submenu: SubmenuEntry[];
  /** Closes the submenu. */
  setSubmenu: () => void;
}

export function TabBarSubmenu({ show, subtitle, submenu, setSubmenu }: TabBarSubmenuProps) {
  return (
    <SubmenuPanel show={show} accessibilityLabel={subtitle} onClose={setSubmenu}>
      <Typography size="xl" kind="secondary-9" strong style={stylesBase.subtitle}>
        {subtitle}
      </Typography>
      <View style={stylesBase.tiles}>
        {submenu.map(({ onClick, ...entry }, position) => (
          <TabBarSubitem
            key={getItemKey(entry, position)}
            {...entry}
            onClick={() => {
              // Closing comes first, so the panel is already told to close when the action or the
              // navigation starts. The wrapper exists even for entries without `onClick`, which
              // therefore close the submenu too.
              setSubmenu();
              onClick?.();
            }}
          />
        ))}
      </View>
    </SubmenuPanel>
  );
}

const stylesBase = StyleSheet.create({
  subtitle: { minHeight: 72, padding: 24 },
  // Space for the tab bar's round items, which overlap the panel.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingBottom: 40 },
});
