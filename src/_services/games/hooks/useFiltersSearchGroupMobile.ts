import { useEffect, useEffectEvent, useRef } from 'react';
import { usePlaceState } from '@/core/routing/usePlaceState';
import type { FiltersLogic } from './useFiltersLogic';

const FIRST_PAGE = 40;

/** The search field of a category's page. Who comes back from a game finds the word and its results again. */
export function useFiltersSearchGroupMobile({ searchWord, changeHandler }: FiltersLogic) {
  const [text, setText] = usePlaceState('search', '');

  const searchAgain = useEffectEvent(() => {
    if (text) changeHandler({ value: text, limit: FIRST_PAGE });
  });
  useEffect(() => searchAgain(), []);

  // The results have gone, and the word with them.
  const lastWord = useRef(searchWord);
  useEffect(() => {
    if (lastWord.current && !searchWord) setText('');
    lastWord.current = searchWord;
  }, [searchWord, setText]);

  const onChangeText = (value: string) => {
    setText(value);
    changeHandler({ value, limit: FIRST_PAGE });
  };
  return { text, onChangeText };
}
