import { useDispatch, useSelector } from 'react-redux';
import { Layer } from '@/ui/layers';
import { hideModal } from './actions';
import { ModalFactory } from './ModalFactory';
import { modalMap } from './modalMap';
import { getModals } from './selectors';
import type { ModalRecord } from './types';

/** Only the first modal is visible; the others stay mounted and keep their state. */
export function ModalList() {
  const dispatch = useDispatch();
  // The server may send ids of modals that don't exist.
  const modals = useSelector(getModals).filter(({ id }) => modalMap.get(id));

  return modals.map(({ id, settings }, position) => (
    <Layer key={getKey(modals, position)} isShown={position === 0} onRenderError={() => dispatch(hideModal(id))}>
      <ModalFactory id={id} settings={settings} />
    </Layer>
  ));
}

/** Counts the modals behind, so that a modal keeps its state when another one with its id opens in front. */
function getKey(modals: ModalRecord[], position: number) {
  const id = modals[position]?.id;
  return `${id} ${modals.slice(position + 1).filter((modal) => modal.id === id).length}`;
}
