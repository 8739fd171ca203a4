import { createContext } from 'react';

/** For what is drawn in a layer: whether it shows at all, and whether nothing lies above it. */
export const LayerContext = createContext({ isShown: true, isTop: true });
