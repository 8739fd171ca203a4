import type { ReactNode } from 'react';

export interface LayerRecord {
  key: string;
  isShown: boolean;
  staysOnTop?: boolean;
  /** Takes away a layer that fails to draw. */
  onFailure: () => void;
  content: ReactNode;
}

/** What floats above the screens, the newest last. */
let layers: readonly LayerRecord[] = [];
const listeners = new Set<() => void>();

function change(next: readonly LayerRecord[]) {
  layers = next;
  for (const listener of listeners) listener();
}

export const layerStack = {
  get: () => layers,
  listen(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  /** A new one comes on top; one that is there keeps its place. */
  put(layer: LayerRecord) {
    const isNew = layers.every(({ key }) => key !== layer.key);
    const next = isNew ? [...layers, layer] : layers.map((other) => (other.key === layer.key ? layer : other));
    change([...next.filter((one) => !one.staysOnTop), ...next.filter((one) => one.staysOnTop)]);
  },
  remove: (key: string) => change(layers.filter((layer) => layer.key !== key)),
};
