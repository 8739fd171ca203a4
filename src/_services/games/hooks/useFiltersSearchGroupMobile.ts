import { useEffect, useEffectEvent, useRef } from 'react';
import type { FiltersLogic } from './useFiltersLogic';
import { useSearchText } from './useSearchText';

const FIRST_PAGE = 40;

/** State of the search field on a category's page. */
export function useFiltersSearchGroupMobile({ searchWord, changeHandler, search }: FiltersLogic) {
  const { text, setText, isRestored } = useSearchText();

  const searchAgain = useEffectEvent(() => {
    if (text) search({ value: text, limit: FIRST_PAGE });
  });
  useEffect(() => searchAgain(), []);

  // Clears the field when the search is removed.
  const lastWord = useRef(searchWord);
  useEffect(() => {
    if (lastWord.current && !searchWord) setText('');
    lastWord.current = searchWord;
  }, [searchWord, setText]);

  const onChangeText = (value: string) => {
    setText(value);
    changeHandler({ value, limit: FIRST_PAGE });
  };
  return { text, onChangeText, isRestored };
}
