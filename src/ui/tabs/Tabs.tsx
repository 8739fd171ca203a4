import { Children, cloneElement, isValidElement, type Ref } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useSyncedState } from '@/ui/useSyncedState';
import type { TabProps } from './types';

export interface TabsProps extends ViewProps {
  ref?: Ref<View>;
  kind?: 'default' | 'tile' | 'primary';
  /** The initially active tab. Without it, the parent sets `active` on each tab. */
  defaultActiveIndex?: number;
  /** Only called if `defaultActiveIndex` is set. */
  onChange?: (index: number) => void;
}

export function Tabs({ kind = 'default', defaultActiveIndex, onChange, style, children, ...rest }: TabsProps) {
  const themed = useStylesTheme(getStylesTheme);
  // A new default index resets the selection.
  const [activeIndex, setActiveIndex] = useSyncedState(defaultActiveIndex);

  const selectTab = (index: number) => {
    onChange?.(index);
    setActiveIndex(index);
  };

  return (
    <View
      role="tablist"
      {...rest}
      style={[stylesBase.row, kind !== 'default' && stylesBase.filled, themed[kind], style]}
    >
      {defaultActiveIndex === undefined
        ? children
        : Children.map(children, (tab, index) =>
            isValidElement<TabProps>(tab)
              ? cloneElement(tab, { index, active: index === activeIndex, onChange: selectTab })
              : tab,
          )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row' },
  filled: { borderRadius: 4 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  default: {},
  tile: { backgroundColor: colors['secondary-15'] },
  primary: { backgroundColor: colors['primary-1-200'] },
});
