/*
 * Shows a modal sheet with a searchable list of countries. The countries are localized first, then
 * filtered by the search text, and the list renders the result. Without a search it opens near the
 * selected country, and with one it starts at the top. The only state kept here is the search
 * text: picking and closing are reported to the parent, which shows the picker by mounting it and
 * hides it by unmounting it.
 */
import { useState } from 'react';
import { FlatList, Platform, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { ariaCurrent } from '@/platform/buttonState';
import { useKeyboardHeight } from '@/platform/keyboard';
import { ButtonBox } from '@/ui/button';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { Motion } from '@/ui/motion';
import { Overlay } from '@/ui/overlay';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import type { PhoneCountry } from './countryList';
import { Flag } from './Flag';
import { findCountries, type LocalizedCountry, localizeCountries } from './findCountries';

interface CountryPickerProps {
  countries: PhoneCountry[];
  /** ISO code. */
  selected?: string;
  onPick: (country: PhoneCountry) => void;
  onClose: () => void;
}

/**
 * Rows have exactly this height, and `getItemLayout` computes their offsets from it without
 * measuring. If the two differed, the list would open at the wrong place.
 */
const ROW_HEIGHT = 48;
/**
 * Leaves some context above the selected country: if its index is 10, the list starts at row 8,
 * which is an offset of 8 * 48 = 384.
 */
const ROWS_BEFORE_SELECTED = 2;

/**
 * A press on a row calls only `onPick`, not `onClose`, so the parent has to close the picker after
 * a pick too.
 */
export function CountryPicker({ countries, selected, onPick, onClose }: CountryPickerProps) {
  const { t, i18n } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  // Becomes the sheet's bottom margin, so the sheet shrinks and its last rows stay reachable above
  // the keyboard.
  const keyboardHeight = useKeyboardHeight();
  const [search, setSearch] = useState('');
  // Part of the list's key, so the list remounts when a search starts or is cleared, but not with
  // each further letter.
  const isSearch = search !== '';

  const localizedCountries = localizeCountries(countries, t, i18n.language);
  // Is -1 if nothing is selected or the country isn't in the list. Minus 2 that gives -3, which is
  // raised to 0, so the list opens at the top. The index belongs to the unfiltered list, so it's
  // used only while the search is empty.
  const selectedIndex = localizedCountries.findIndex(({ iso2 }) => iso2 === selected);

  return (
    <Overlay onClose={onClose} label={t('Country')} backdropStyle={themed.backdrop}>
      <Motion
        from={{ translateY: 200 }}
        to={{ translateY: 0 }}
        duration={200}
        style={[stylesBase.sheet, themed.sheet, { marginBottom: keyboardHeight }]}
      >
        <View style={stylesBase.header}>
          <Input
            value={search}
            onChangeText={setSearch}
            placeholder={t('Search')}
            accessibilityLabel={t('Search')}
            autoCorrect={false}
            startAdornment={<Icon name="search" size={16} color="primary-1-300" />}
            styleWrap={stylesBase.search}
          />
          <ButtonBox accessibilityLabel={t('Close')} onPress={onClose}>
            <Icon name="close" size={20} color="primary-1-300" />
          </ButtonBox>
        </View>
        <FlatList
          // Remounts the list: with an `initialScrollIndex`, a FlatList stops adding rows after its data changes.
          key={String(isSearch)}
          data={findCountries(localizedCountries, search)}
          keyExtractor={({ iso2 }) => iso2}
          renderItem={({ item }) => <Row country={item} isSelected={item.iso2 === selected} onPick={onPick} />}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
          initialScrollIndex={isSearch ? 0 : Math.max(selectedIndex - ROWS_BEFORE_SELECTED, 0)}
          initialNumToRender={20}
          keyboardShouldPersistTaps="handled"
          // Browsers also report a drag when a search shortens the list.
          keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
          contentContainerStyle={stylesBase.list}
          ListEmptyComponent={
            <Typography kind="primary-1-300" align="center" style={stylesBase.nothing}>
              {t('Nothing found')}
            </Typography>
          }
        />
      </Motion>
    </Overlay>
  );
}

interface RowProps {
  country: LocalizedCountry;
  isSelected: boolean;
  onPick: CountryPickerProps['onPick'];
}

/**
 * The title takes the free width and is cut after one line, since the row can't grow. That also
 * keeps the dial codes aligned at the right edge.
 */
function Row({ country, isSelected, onPick }: RowProps) {
  const dialCode = `+${country.dialCode}`;
  return (
    <ButtonBox
      {...ariaCurrent(isSelected)}
      // Adjacent rows leave no room for a larger touch area.
      hitSlop={null}
      onPress={() => onPick(country)}
      style={stylesBase.row}
    >
      <Flag iso2={country.iso2} />
      <Typography strong={isSelected} numberOfLines={1} style={stylesBase.title}>
        {country.title}
      </Typography>
      <Typography kind="primary-1-300">{dialCode}</Typography>
    </ButtonBox>
  );
}

/**
 * The sheet's top margin leaves a strip of the backdrop free, where a press closes the picker. The
 * hidden overflow cuts off the content at the rounded corners.
 */
const stylesBase = StyleSheet.create({
  sheet: { flex: 1, marginTop: 56, borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  search: { flex: 1, width: 'auto' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: ROW_HEIGHT, paddingHorizontal: 16 },
  title: { flex: 1 },
  list: { paddingBottom: 16 },
  nothing: { padding: 24 },
});

const getStylesTheme = ({ colors }: Theme) => ({
  backdrop: { backgroundColor: colors['secondary-14'] },
  sheet: { backgroundColor: colors['secondary-5'] },
});
