import { useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '@/core/routing/params';
import { useEffectOn } from '@/core/useEffectOn';
import { Input } from '@/ui/form';
import { Icon } from '@/ui/icon';
import { useCancelSearch, useLazyGamesSearch, useSearchText } from '../hooks';
import { useGamesTranslationMessages } from '../messages';
import { EGameSections, ESearchGroupNames } from '../types';
import { GamesSearch } from './GamesSearch';
import { TopGames } from './TopGames';

const { CASINO, LIVEDEALERS } = EGameSections;
const FIRST_PAGE_SIZE = 40;

/** Search page for both sections. */
export function GameSearch() {
  const { type } = useRouteParams();
  const { searchPlaceholder } = useGamesTranslationMessages();
  const section = type === CASINO ? CASINO : LIVEDEALERS;
  const { text, onChangeText, isSearch } = useSearchField();
  return (
    <View>
      <Input
        // No keyboard over the results when the player returns to the page.
        autoFocus={!text}
        value={text}
        onChangeText={onChangeText}
        placeholder={searchPlaceholder}
        inputMode="search"
        autoCorrect={false}
        startAdornment={<Icon name="search" size={26} color="primary-1-400" />}
        styleWrap={stylesBase.field}
      />
      {isSearch ? <GamesSearch reversed={section !== CASINO} /> : <TopGames key={section} gameType={section} />}
    </View>
  );
}

function useSearchField() {
  const { text, setText, isRestored } = useSearchText();
  const { cancelSearch } = useCancelSearch();
  const casino = useLazyGamesSearch(CASINO, ESearchGroupNames.GAMES_SEARCH_CASINO);
  const livedealers = useLazyGamesSearch(LIVEDEALERS, ESearchGroupNames.GAMES_SEARCH_LIVEDEALERS);

  const clearSearch = useEffectEvent(() => {
    casino.clearSearch();
    livedealers.clearSearch();
  });
  // Searches again when the player returns to the page.
  useEffectOn(() => {
    if (text) {
      casino.search({ value: text, limit: FIRST_PAGE_SIZE });
      livedealers.search({ value: text, limit: FIRST_PAGE_SIZE });
    }
    return () => clearSearch();
  });

  const onChangeText = (value: string) => {
    setText(value);
    // The new searches only start after a delay.
    cancelSearch();
    casino.changeHandler({ value, limit: FIRST_PAGE_SIZE });
    livedealers.changeHandler({ value, limit: FIRST_PAGE_SIZE });
  };
  // `searchWord` is the same for both sections, and still empty when a text was just restored.
  const isSearch = isRestored || Boolean(casino.searchWord);
  return { text, onChangeText, isSearch };
}

const stylesBase = StyleSheet.create({ field: { marginTop: 24, marginBottom: 20 } });
