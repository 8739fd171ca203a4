import { type ReactNode, use, useEffectEvent, useId, useLayoutEffect } from 'react';
import { LayerContext } from './LayerContext';
import { layerStack } from './layerStack';

interface LayerProps {
  /** False leaves it as it is, out of sight. */
  isShown?: boolean;
  /** Lies above those that open later, too: a guide leads through what it opens. */
  staysOnTop?: boolean;
  /** Called when it fails to draw: its owner takes it away. */
  onFailure: () => void;
  children: ReactNode;
}

/**
 * Whatever floats: a window, a list that drops down, a calendar, a bubble. It lies above all that opened before it, and
 * goes out of sight together with the layer that it opened from.
 *
 * It is drawn at the app's root (`Layers`), so its content finds the app's contexts there, but none from around here.
 */
export function Layer({ isShown = true, staysOnTop, onFailure, children }: LayerProps) {
  const key = useId();
  const below = use(LayerContext);
  const fail = useEffectEvent(onFailure);

  useLayoutEffect(() => {
    layerStack.put({
      key,
      isShown: isShown && below.isShown,
      staysOnTop,
      onFailure: () => fail(),
      content: children,
    });
  }, [key, isShown, staysOnTop, below.isShown, children]);
  useLayoutEffect(() => () => layerStack.remove(key), [key]);
  return null;
}
