import type { ReactNode } from 'react';
import { createListeners } from '@/platform/listeners';

export interface LayerRecord {
  key: string;
  /** Hidden layers stay mounted. */
  isShown: boolean;
  staysOnTop?: boolean;
  /** Called if the content throws while rendering. */
  onRenderError: () => void;
  content: ReactNode;
}

/** All layers from bottom to top. */
let layers: readonly LayerRecord[] = [];
const listeners = createListeners();

function update(next: readonly LayerRecord[]) {
  layers = next;
  listeners.notify();
}

export const layerStack = {
  get: () => layers,
  subscribe: listeners.add,
  /** Adds a layer on top, or updates an existing one in its place. */
  put(layer: LayerRecord) {
    const isNew = layers.every(({ key }) => key !== layer.key);
    const next = isNew ? [...layers, layer] : layers.map((other) => (other.key === layer.key ? layer : other));
    update([...next.filter(({ staysOnTop }) => !staysOnTop), ...next.filter(({ staysOnTop }) => staysOnTop)]);
  },
  remove: (key: string) => update(layers.filter((layer) => layer.key !== key)),
};
