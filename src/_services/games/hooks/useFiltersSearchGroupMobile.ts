import { useEffect, useState } from 'react';
import type { FiltersLogic } from './useFiltersLogic';

const FIRST_PAGE = 40;

/** The search field of a category's page. */
export function useFiltersSearchGroupMobile({ searchWord, changeHandler }: FiltersLogic) {
  const [text, setText] = useState('');

  // The results have gone, and the word with them.
  useEffect(() => {
    if (!searchWord) setText('');
  }, [searchWord]);

  const onChangeText = (value: string) => {
    setText(value);
    changeHandler({ value, limit: FIRST_PAGE });
  };
  return { text, onChangeText };
}
