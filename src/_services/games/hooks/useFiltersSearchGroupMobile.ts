import { useEffect, useRef } from 'react';
import { useEffectOn } from '@/core/useEffectOn';
import type { FiltersLogic } from './useFiltersLogic';
import { useSearchText } from './useSearchText';

/** Number of results to load at first. */
const FIRST_PAGE_SIZE = 40;

/** State of the search field on a category's page. */
export function useFiltersSearchGroupMobile({ searchWord, changeHandler, search }: FiltersLogic) {
  const { text, setText, isRestored } = useSearchText();

  // Without further values, this runs only on mount. Repeats the search if the player has returned to the page and the
  // text was restored.
  useEffectOn(() => text && search({ value: text, limit: FIRST_PAGE_SIZE }));

  // Clears the field when the search word is removed from the store.
  const lastWord = useRef(searchWord);
  useEffect(() => {
    if (lastWord.current && !searchWord) setText('');
    lastWord.current = searchWord;
  }, [searchWord, setText]);

  const onChangeText = (value: string) => {
    setText(value);
    // Unlike `search`, this waits until the player stops typing.
    changeHandler({ value, limit: FIRST_PAGE_SIZE });
  };
  return { text, onChangeText, isRestored };
}
