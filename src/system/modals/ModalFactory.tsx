import { Suspense } from 'react';
import { modalMap } from './modalMap';
import type { ModalRecord } from './types';

/** Renders the component that is registered for the id, if there is one. */
export function ModalFactory({ id, settings = {} }: ModalRecord) {
  const ModalComponent = modalMap.get(id);
  return (
    ModalComponent && (
      <Suspense>
        <ModalComponent id={id} settings={settings as never} />
      </Suspense>
    )
  );
}
