import { type RefObject, useContext, useEffect, useSyncExternalStore } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { blurOnSubmit } from '@/platform/keyboard';
import { FieldChainContext } from './FieldChain';

const noSubscription = () => () => {};

/** Props for the keyboard's return key: "next" focuses the next field of the form, "done" submits it. */
export function useNextField(input: RefObject<TextInput | null>, takesText: boolean): TextInputProps {
  const form = useContext(FieldChainContext);
  const chain = form?.chain;

  useEffect(() => {
    if (takesText && input.current) return chain?.add(input.current);
  }, [chain, takesText, input]);

  const next = useSyncExternalStore(chain?.subscribe ?? noSubscription, () => chain?.getNext(input.current));
  if (next) return { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => next.focus() };
  return { returnKeyType: 'done', blurOnSubmit, onSubmitEditing: () => form?.onSubmit?.() };
}
