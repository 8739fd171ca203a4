/*
 * Renders submenu entries in a scrolling column inside a `SubmenuPanel`. Entries with `content`
 * become a title above a block of `TabBar2Subitem` rows, and the others a pressable around their
 * `children`. Both close the panel through `closeThen` before their own action runs.
 */
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { SubmenuPanel } from '../SubmenuPanel';
import type { SubmenuEntry } from '../types';
import { TabBar2Subitem } from './TabBar2Subitem';

/** What the bar and the edge above the panel keep of the window. */
const AROUND = 88;

interface TabBar2SubmenuProps {
  show: boolean;
  submenu: SubmenuEntry[];
  /**
   * Closes the submenu. It serves as the panel's `onClose` and as the first step of each entry's
   * press.
   */
  setSubmenu: () => void;
}

/** Titled groups of rows. An entry without a group shows only what its spec draws. */
export function TabBar2Submenu({ show, submenu, setSubmenu }: TabBar2SubmenuProps) {
  const themed = useStylesTheme(getStylesTheme);
  // Follows the window, so the limit adapts when the device is rotated. In a window 800 high the
  // list takes up to 712 and scrolls beyond that.
  const { height } = useWindowDimensions();

  // Called while rendering and returns the actual press handler. An entry without `onClick` still
  // gets one that closes the submenu.
  const closeThen = (onClick?: () => void) => () => {
    setSubmenu();
    onClick?.();
  };

  return (
    <SubmenuPanel show={show} onClose={setSubmenu}>
      <ScrollView style={[stylesBase.scroll, { maxHeight: height - AROUND }]} contentContainerStyle={stylesBase.column}>
        {submenu.map(({ title, content, children, onClick }) => {
          // Checks only that `content` exists, so an empty array still gives a titled block.
          if (content) {
            return (
              <View key={title} style={stylesBase.column}>
                <Typography kind="primary-1-300" strong>
                  {title}
                </Typography>
                <View style={[stylesBase.group, themed.group]}>
                  {content.map((entry) => (
                    <TabBar2Subitem
                      key={`${entry.title} ${entry.href}`}
                      {...entry}
                      onClick={closeThen(entry.onClick)}
                    />
                  ))}
                </View>
              </View>
            );
          }
          // Without `children` there is nothing to press, and the entry is left out. Otherwise the
          // handler is attached directly, so `onClick` is the only action after closing.
          return (
            children && (
              <Pressable key={title} accessibilityRole="button" onPress={closeThen(onClick)}>
                {children}
              </Pressable>
            )
          );
        })}
      </ScrollView>
    </SubmenuPanel>
  );
}

/**
 * `column` is also the style of the scroll view's content container: the gap has to be set there,
 * since that is the direct parent of the entries. `group` clips its rows to the rounded corners.
 */
const stylesBase = StyleSheet.create({
  scroll: { padding: 8 },
  column: { gap: 8 },
  group: { borderRadius: 8, overflow: 'hidden' },
});

const getStylesTheme = ({ colors }: Theme) => ({ group: { backgroundColor: colors['secondary-7'] } });
