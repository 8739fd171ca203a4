import { Suspense } from 'react';
import { modalMap } from './modalMap';
import type { ModalRecord } from './types';

/** Draws the component that a feature has registered under the id; nothing when there is none. */
export function ModalFactory({ id, settings }: ModalRecord) {
  const Modal = modalMap[id];
  return (
    Modal && (
      <Suspense>
        <Modal id={id} settings={settings as never} />
      </Suspense>
    )
  );
}
