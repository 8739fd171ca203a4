import { type ReactNode, useContext, useEffectEvent, useId, useLayoutEffect } from 'react';
import { LayerContext } from './LayerContext';
import { layerStack } from './layerStack';

interface LayerProps {
  /** False hides the layer without unmounting its children. */
  isShown?: boolean;
  /** Keeps the layer above those that open later, such as a guide above the menu that it explains. */
  staysOnTop?: boolean;
  /** Called if the content throws while rendering. The owner should unmount the layer. */
  onRenderError: () => void;
  children: ReactNode;
}

/**
 * Renders its children above the page: modals, dropdowns, calendars, tooltips. Later layers are above earlier ones. A
 * layer that was opened from another one is hidden together with it.
 *
 * The children are rendered by `Layers` at the app's root, so they can only use contexts that are provided there.
 */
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
