import { type RefObject, useContext, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { preventFullScreen } from '@/platform/fullScreen';
import { useIgnoreRepeatedPress } from '@/platform/repeatedPress';
import { getFocused, labelLayer, restoreFocus, trapFocus } from './focus';
import { LayerContext } from './LayerContext';

/** Gives a modal the screen, the back button and the keyboard focus while its layer is the topmost one. */
export function useTopLayer(box: RefObject<View | null>, onClose?: () => void, label?: string) {
  const { isTop } = useContext(LayerContext);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    if (!isTop) return;
    const handleBack = () => {
      close();
      // The press is handled, even without `onClose`.
      return true;
    };
    return onBackPress(handleBack, { isOverlay: true });
  }, [isTop]);

  useEffect(() => (isTop ? preventFullScreen() : undefined), [isTop]);

  // The second tap of a double tap must not press a button in the modal, or behind it once it has closed.
  useIgnoreRepeatedPress(isTop);

  useLayoutEffect(() => {
    // A modal that waits behind another one is announced only when it is visible.
    if (isTop) labelLayer(box.current, label);
  }, [isTop, box, label]);
  useLayoutEffect(() => (isTop ? trapFocus(box.current) : undefined), [isTop, box]);
  const [previouslyFocused] = useState(getFocused);
  useEffect(() => () => restoreFocus(previouslyFocused), [previouslyFocused]);
}
