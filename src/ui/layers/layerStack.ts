import type { ReactNode } from 'react';
import { createListeners } from '@/platform/listeners';

export interface LayerRecord {
  key: string;
  /** Hidden layers stay mounted. */
  isShown: boolean;
  staysOnTop?: boolean;
  onRenderError: () => void;
  content: ReactNode;
}

/** From bottom to top. */
let layers: readonly LayerRecord[] = [];
const listeners = createListeners();

function update(next: readonly LayerRecord[]) {
  layers = next;
  listeners.notify();
}

export const layerStack = {
  get: () => layers,
  subscribe: listeners.add,
  put(layer: LayerRecord) {
    const isNew = layers.every(({ key }) => key !== layer.key);
    const next = isNew ? [...layers, layer] : layers.map((other) => (other.key === layer.key ? layer : other));
    update([...next.filter(({ staysOnTop }) => !staysOnTop), ...next.filter(({ staysOnTop }) => staysOnTop)]);
  },
  remove: (key: string) => update(layers.filter((layer) => layer.key !== key)),
};
