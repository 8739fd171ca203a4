/*
 * Draws a controlled search field beside the button that opens the filters. The parent owns the
 * text and gets every edit through `onChangeText`, so nothing is stored here. The same text
 * decides whether the button can be pressed, and `isFiltered` adds a dot to it.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { useGamesTranslationMessages } from '../messages';

interface FiltersSearchGroupMobileProps {
  text: string;
  onChangeText: (text: string) => void;
  /**
   * Independent of the text, so the dot can also be visible on a disabled button.
   */
  isFiltered: boolean;
  onSideButtonClick: () => void;
}

/** Search field and a button for the filters. The button is disabled while the field contains text. */
export function FiltersSearchGroupMobile({
  text,
  onChangeText,
  isFiltered,
  onSideButtonClick,
}: FiltersSearchGroupMobileProps) {
  const themed = useStylesTheme(getStylesTheme);
  const { filters } = useGamesTranslationMessages();
  // The text is not trimmed, so a single space is enough to disable the button.
  const isDisabled = text !== '';
  return (
    <View style={stylesBase.row}>
      <Input
        value={text}
        onChangeText={onChangeText}
        // In English in all languages.
        placeholder="Game Search"
        inputMode="search"
        autoCorrect={false}
        startAdornment={<Icon name="search" size={26} color="primary-1-400" />}
        styleWrap={stylesBase.field}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={filters}
        hitSlop={4}
        disabled={isDisabled}
        onPress={onSideButtonClick}
      >
        {({ pressed }) => (
          <>
            <IconBox icon="filters" size="l" pressed={pressed} disabled={isDisabled} />
            {isFiltered && <View testID="filters-dot" style={[stylesBase.dot, themed.dot]} />}
          </>
        )}
      </Pressable>
    </View>
  );
}

/**
 * The dot is positioned absolutely, so it lies over the icon and does not move it when it appears.
 */
const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 16 },
  field: { flex: 1, width: 'auto' },
  dot: { position: 'absolute', top: 4, right: 4, width: 8, height: 8, borderRadius: 4 },
});

/**
 * Kept out of `stylesBase` because the colour depends on the current theme, which is only known
 * while rendering.
 */
const getStylesTheme = ({ colors }: Theme) => ({ dot: { backgroundColor: colors['brand-color-1-500'] } });
