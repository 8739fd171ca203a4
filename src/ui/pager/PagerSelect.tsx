/*
 * Draws a framed field between two arrows, with a dropdown of all pages. The dropdown works with
 * strings, so pages are converted on the way in and back to numbers on the way out. Arrows and
 * dropdown both report through `onClick`, and the shown page changes only when the parent passes
 * another `activePage`.
 */
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Icon } from '@/ui/icon';
import { SelectModal } from '@/ui/select-modal';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { PagerSelectFlatlist } from './PagerSelectFlatlist';
import { PagerSelectPressable } from './PagerSelectPressable';
import type { PagerKindProps } from './types';

interface PagerSelectProps extends PagerKindProps {
  /** In a ranking, the page that lists the player. */
  userPage?: number;
}

export function PagerSelect({ ref, activePage = 1, pageCount = 0, userPage, onClick, style }: PagerSelectProps) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const pages = Array.from({ length: pageCount }, (_, index) => String(index + 1));

  // The icon serves as the back arrow as it is, so only the next arrow passes a style that turns
  // it.
  const renderArrow = (label: string, page: number, iconStyle?: ViewStyle) => {
    // On page 1 of 9 the arrows stand for pages 0 and 2, so just the first one is disabled and
    // paler.
    const isDisabled = page < 1 || page > pageCount;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        disabled={isDisabled}
        hitSlop={4}
        onPress={() => onClick?.(page)}
        style={({ pressed }) => [stylesBase.arrow, pressed && stylesBase.pressed]}
      >
        <Icon name="arrow-2" size={16} color={isDisabled ? 'primary-1-200' : 'primary-1-300'} style={iconStyle} />
      </Pressable>
    );
  };
  // The field gets no props, since it reads its text and state from the select's context. The icon
  // in the list marks the player's page, which is independent of the active one.
  return (
    <View ref={ref} style={[stylesBase.row, themed.row, style]}>
      {renderArrow(t('Previous page'), activePage - 1)}
      <SelectModal
        accessibilityLabel={t('Page')}
        options={pages.map((page) => ({ value: page, label: page }))}
        shownOption={String(activePage)}
        onChange={(page) => onClick?.(Number(page))}
        pressableComponent={<PagerSelectPressable />}
        flatlistComponent={<PagerSelectFlatlist activeOptionIcon="your-place" optionWithIcon={userPage} />}
        dropdownStyle={themed.dropdown}
        dropdownPosition={dropdownPosition}
      />
      {renderArrow(t('Next page'), activePage + 1, stylesBase.next)}
    </View>
  );
}

/** Relative to the field. */
const dropdownPosition = { x: 10, y: 4 };

/**
 * The borders take 2 of the row's width of 148 and the field takes 80, which leaves 66, or 33 for
 * each arrow. In the same way, 38 is the row's height without its borders.
 */
const stylesBase = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 148,
    height: 40,
    borderWidth: 1,
  },
  arrow: { flex: 1, height: 38, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  next: { transform: [{ rotate: '180deg' }] },
});

/**
 * The dropdown is 60 wide and the field 80, so an x offset of 10 centres it. Change these numbers
 * together.
 */
const getStylesTheme = ({ colors, borderRadius }: Theme) => ({
  row: { borderColor: colors['primary-1-200'], borderRadius: borderRadius.input },
  dropdown: {
    width: 60,
    backgroundColor: colors['secondary-5'],
    // `SelectModal` sets single corners, which `borderRadius` wouldn't replace.
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
  },
});
