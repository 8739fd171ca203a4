import { useDispatch, useSelector } from 'react-redux';
import { Layer } from '@/ui/layers';
import { hideModal } from './actions';
import { ModalFactory } from './ModalFactory';
import { modalMap } from './modalMap';
import { getModals } from './selectors';
import type { ModalRecord } from './types';

/**
 * Draws the listed modals above the screens. The first one shows; the others wait hidden, as they were left. One that
 * nobody has registered, such as a name that the server made up, is passed over.
 */
export function ModalList() {
  const dispatch = useDispatch();
  const modals = useSelector(getModals).filter(({ id }) => modalMap.get(id));

  return modals.map(({ id, settings }, position) => (
    <Layer key={getKey(modals, position)} isShown={position === 0} onFailure={() => dispatch(hideModal(id))}>
      <ModalFactory id={id} settings={settings} />
    </Layer>
  ));
}

/** A child of the same id comes in front; the one behind it keeps its key, and with it its state. */
function getKey(modals: ModalRecord[], position: number) {
  const id = modals[position]?.id;
  return `${id} ${modals.slice(position + 1).filter((modal) => modal.id === id).length}`;
}
