import { Suspense } from 'react';
import { modalMap } from './modalMap';
import type { ModalRecord } from './types';

/** Renders the component that is registered for the id, if there is one. */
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
