import { createContext } from 'react';

/** For content of a layer: whether the layer is visible, and whether it is the topmost one. */
export const LayerContext = createContext({ isShown: true, isTop: true });
