/*
 * Renders the submenu as a column in a `SubmenuPanel`, mapping each entry to a titled group or to
 * a pressable around its `children`. Rows and pressables get their handlers from `closeThen`, so a
 * press closes the panel before anything else happens.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { getItemKey } from '../menu';
import { SubmenuPanel } from '../SubmenuPanel';
import type { SubmenuEntry } from '../types';
import { TabBar2Subitem } from './TabBar2Subitem';

interface TabBar2SubmenuProps {
  show: boolean;
  title: string;
  submenu: SubmenuEntry[];
  /** Closes the submenu. */
  setSubmenu: () => void;
}

/** Submenu with titled groups of rows. Entries without `content` aren't groups, and only show their `children`. */
export function TabBar2Submenu({ show, title, submenu, setSubmenu }: TabBar2SubmenuProps) {
  const themed = useStylesTheme(getStylesTheme);

  /** Returns a press handler that closes the submenu and calls `onClick`. */
  const closeThen = (onClick?: () => void) => () => {
    // Must stay ahead of `onClick`. In a row, `openItem` calls this handler and opens `href`
    // afterwards, so the order is close, action, navigation.
    setSubmenu();
    onClick?.();
  };

  return (
    <SubmenuPanel show={show} accessibilityLabel={title} onClose={setSubmenu}>
      <View style={[stylesBase.panel, stylesBase.column]}>
        {submenu.map(({ title, content, children, onClick }, position) => {
          // An empty `content` array also counts as a group and shows its title without rows. The
          // key of a group titled "Bonus" at position 0 is "0 Bonus undefined", since no `href` is
          // passed.
          if (content) {
            return (
              <View key={getItemKey({ title }, position)} style={stylesBase.column}>
                <Typography kind="primary-1-300" strong>
                  {title}
                </Typography>
                <View style={[stylesBase.group, themed.group]}>
                  {content.map((entry, row) => (
                    <TabBar2Subitem key={getItemKey(entry, row)} {...entry} onClick={closeThen(entry.onClick)} />
                  ))}
                </View>
              </View>
            );
          }
          // An entry with neither `content` nor `children` renders nothing. Here the handler is
          // attached directly, without `openItem`, so a press does only what `onClick` does.
          return (
            children && (
              <Pressable key={getItemKey({ title }, position)} accessibilityRole="button" onPress={closeThen(onClick)}>
                {children}
              </Pressable>
            )
          );
        })}
      </View>
    </SubmenuPanel>
  );
}

/**
 * `panel` adds the outer padding once, while `column` is shared by the panel and each group for
 * equal gaps. `overflow` clips the rows to the group's rounded corners.
 */
const stylesBase = StyleSheet.create({
  panel: { padding: 8 },
  column: { gap: 8 },
  group: { borderRadius: 8, overflow: 'hidden' },
});

const getStylesTheme = ({ colors }: Theme) => ({ group: { backgroundColor: colors['secondary-7'] } });
