import { useDispatch, useSelector } from 'react-redux';
import { Layer } from '@/ui/layers';
import { hideModal } from './actions';
import { ModalFactory } from './ModalFactory';
import { modalMap } from './modalMap';
import { getModals } from './selectors';
import type { ModalRecord } from './types';

/**
 * Renders the open modals above the page. Only the first is visible; the others stay mounted and keep their state.
 * Unregistered ids, which the server may send, are ignored.
 */
export function ModalList() {
  const dispatch = useDispatch();
  const modals = useSelector(getModals).filter(({ id }) => modalMap.get(id));

  return modals.map(({ id, settings }, position) => (
    <Layer key={getKey(modals, position)} isShown={position === 0} onRenderError={() => dispatch(hideModal(id))}>
      <ModalFactory id={id} settings={settings} />
    </Layer>
  ));
}

/**
 * Returns a modal's React key: its id, and the number of modals with the same id behind it. So the modal keeps its
 * state when another one with this id opens in front.
 */
function getKey(modals: ModalRecord[], position: number) {
  const id = modals[position]?.id;
  return `${id} ${modals.slice(position + 1).filter((modal) => modal.id === id).length}`;
}
