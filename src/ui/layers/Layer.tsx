import { type ReactNode, useContext, useEffectEvent, useId, useLayoutEffect } from 'react';
import { LayerContext } from './LayerContext';
import { layerStack } from './layerStack';

interface LayerProps {
  /** False hides the layer without unmounting its children. */
  isShown?: boolean;
  /** Keeps the layer above those that open later. */
  staysOnTop?: boolean;
  /** Has to unmount the layer, whose content has thrown while rendering. */
  onRenderError: () => void;
  children: ReactNode;
}

/** Renders its children above the page, at the app's root. They can only use contexts that are provided there. */
export function Layer({ isShown = true, staysOnTop, onRenderError, children }: LayerProps) {
  const key = useId();
  const parentLayer = useContext(LayerContext);
  const handleRenderError = useEffectEvent(onRenderError);

  useLayoutEffect(() => {
    layerStack.put({
      key,
      isShown: isShown && parentLayer.isShown,
      staysOnTop,
      onRenderError: () => handleRenderError(),
      content: children,
    });
  }, [key, isShown, staysOnTop, parentLayer.isShown, children]);
  useLayoutEffect(() => () => layerStack.remove(key), [key]);
  return null;
}
