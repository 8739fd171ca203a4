import { Suspense } from 'react';
import { modalMap } from './modalMap';
import type { ModalRecord } from './types';

/** Draws the window that a feature has registered under the id; nothing when there is none. */
export function ModalFactory({ id, settings = {} }: ModalRecord) {
  const Window = modalMap.get(id);
  return (
    Window && (
      <Suspense>
        <Window id={id} settings={settings as never} />
      </Suspense>
    )
  );
}
