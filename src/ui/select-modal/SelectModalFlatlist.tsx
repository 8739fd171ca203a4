/*
 * Lists the options from `SelectModalContext` in rows of one fixed height. That height lets
 * `getItemLayout` compute positions without measuring, which starting at the selected option
 * relies on. The list only starts there if the options exceed the dropdown: three rows of 24 take
 * 72 and fit into 175, so it starts at the top.
 */
import { type ReactNode, useContext } from 'react';
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { type ColorToken, useColorTheme } from '@/ui/theme';
import { Typography, useTextScale } from '@/ui/typography';
import { ROW_HEIGHT, SelectModalContext, type SelectOption } from './SelectModalContext';

interface SelectModalFlatlistProps {
  /**
   * Called for each row that is rendered, with whether its label is the selected one.
   */
  getColor?: (option: SelectOption, isSelected: boolean) => ColorToken;
  renderIcon?: (option: SelectOption) => ReactNode;
}

// Typed as `object`, since React Native's types lack this role.
const listboxRole: object = { role: 'listbox' };

/**
 * Ignores the selection, so by default the selected row looks like the others and differs only in
 * `aria-selected`.
 */
const getDefaultColor = (): ColorToken => 'primary-1-600';

export function SelectModalFlatlist({ getColor = getDefaultColor, renderIcon }: SelectModalFlatlistProps) {
  const {
    options,
    selectedValue: selectedLabel,
    selectedIndex,
    dropdownHeight,
    handleChange,
    closeDropdown,
  } = useContext(SelectModalContext);
  // Rows grow with the phone's text size.
  const height = ROW_HEIGHT * useTextScale();
  const pressedBackground = useColorTheme('secondary-5');
  return (
    <FlatList
      {...listboxRole}
      data={options}
      persistentScrollbar
      // Each scroll renders all mounted rows again, which are 150 by default.
      windowSize={9}
      keyExtractor={({ value }, index) => `${value}-${index}`}
      getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
      initialScrollIndex={options.length * height > dropdownHeight ? selectedIndex : 0}
      contentContainerStyle={stylesBase.list}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item, index }) => {
        // Not by `selectedIndex`, which is 0 if nothing is selected.
        const isSelected = item.label === selectedLabel;
        return (
          <Pressable
            role="option"
            aria-selected={isSelected}
            onPress={() => {
              // The choice is reported before closing, so the parent gets `onChange` before
              // `onBlur`.
              handleChange(item.label, index);
              closeDropdown();
            }}
            style={({ pressed }) => [stylesBase.row, { height }, pressed && { backgroundColor: pressedBackground }]}
          >
            {renderIcon?.(item)}
            <Typography numberOfLines={1} kind={getColor(item, isSelected)} style={stylesBase.label}>
              {item.label}
            </Typography>
          </Pressable>
        );
      }}
    />
  );
}

/**
 * The height of a row is missing here because it depends on the text scale. `renderItem` adds it.
 */
const stylesBase = StyleSheet.create({
  // Keeps the last option clear of the dropdown's rounded corners.
  list: { paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 14 },
  label: { flexShrink: 1, lineHeight: ROW_HEIGHT },
});
