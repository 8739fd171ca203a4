import { useEffect, useRef } from 'react';
import { useEffectOn } from '@/core/useEffectOn';
import type { FiltersLogic } from './useFiltersLogic';
import { useSearchText } from './useSearchText';

const FIRST_PAGE_SIZE = 40;

/** State of the search field on a category's page. */
export function useFiltersSearchGroupMobile({ searchWord, changeHandler, search }: FiltersLogic) {
  const { text, setText, isRestored } = useSearchText();

  // Runs only on mount: repeats the search if the player has returned to the page.
  useEffectOn(() => text && search({ value: text, limit: FIRST_PAGE_SIZE }));

  const lastWord = useRef(searchWord);
  useEffect(() => {
    if (lastWord.current && !searchWord) setText('');
    lastWord.current = searchWord;
  }, [searchWord, setText]);

  const onChangeText = (value: string) => {
    setText(value);
    changeHandler({ value, limit: FIRST_PAGE_SIZE });
  };
  return { text, onChangeText, isRestored };
}
