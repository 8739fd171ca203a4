import { type RefObject, use, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { View } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { getFocused, keepFocus, nameLayer, recoverFocus } from './focus';
import { LayerContext } from './LayerContext';

/**
 * While its layer lies on top, the back button and the keyboard belong to the box alone. A press is used up even where
 * the box may not be closed: what lies below stays as it is.
 *
 * Screen readers call the box by its heading, unless it has a `name`.
 */
export function useTopLayer(box: RefObject<View | null>, onClose?: () => void, name?: string) {
  const { isTop } = use(LayerContext);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    if (!isTop) return;
    const press = () => {
      close();
      return true;
    };
    return onBackPress(press, { isOverlay: true });
  }, [isTop]);

  useLayoutEffect(() => nameLayer(box.current, name), [box, name]);
  useLayoutEffect(() => (isTop ? keepFocus(box.current) : undefined), [isTop, box]);
  const [before] = useState(getFocused);
  useEffect(
    () => () => {
      before?.focus({ preventScroll: true });
      recoverFocus();
    },
    [before],
  );
}
