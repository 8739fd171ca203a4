import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { FoldArrow } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Tooltip } from '@/ui/tooltip';
import { Typography } from '@/ui/typography';

interface FiltersCollapserProps {
  title?: ReactNode;
  description?: string;
  children: ReactNode;
}

/** Collapsible box. A press on the title toggles it. */
export function FiltersCollapser({ title, description, children }: FiltersCollapserProps) {
  const themed = useStylesTheme(getStylesTheme);
  const [isOpen, setOpen] = useState(true);
  return (
    <View style={[stylesBase.box, themed.box]}>
      {title && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={stylesBase.header}
        >
          {typeof title === 'string' ? <Typography kind="primary-1-600">{title}</Typography> : title}
          {description && (
            <Tooltip content={description} color="dark">
              <IconBox icon="information" size="xs" kind="info" radial />
            </Tooltip>
          )}
          <View style={stylesBase.arrow}>
            <FoldArrow isOpen={isOpen} size={10} />
          </View>
        </Pressable>
      )}
      <View aria-hidden={!isOpen} style={isOpen ? stylesBase.open : stylesBase.folded}>
        {children}
      </View>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { width: '100%', borderRadius: 6 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 12 },
  arrow: { marginLeft: 'auto' },
  open: { paddingHorizontal: 12, paddingBottom: 12 },
  folded: { height: 0, overflow: 'hidden' },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  box: { backgroundColor: colors['secondary-5'], ...shadows['shadow-1'] },
});
