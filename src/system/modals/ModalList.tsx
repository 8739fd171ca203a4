import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Guard } from '@/ui/feedback';
import { FrontWindowContext } from '@/ui/modal/FrontWindowContext';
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
  const modals = useSelector(getModals).filter(({ id }) => modalMap.has(id));
  if (!modals.length) return null;

  return (
    <View style={stylesBase.layer} pointerEvents="box-none">
      {modals.map(({ id, settings }, position) => {
        const isFront = position === 0;
        return (
          <FrontWindowContext key={getKey(modals, position)} value={isFront}>
            <View style={isFront ? stylesBase.front : stylesBase.waiting} pointerEvents="box-none">
              <Guard onFailure={() => dispatch(hideModal(id))}>
                <ModalFactory id={id} settings={settings} />
              </Guard>
            </View>
          </FrontWindowContext>
        );
      })}
    </View>
  );
}

/** A child of the same id comes in front; the one behind it keeps its key, and with it its state. */
function getKey(modals: ModalRecord[], position: number) {
  const id = modals[position]?.id;
  return `${id} ${modals.slice(position + 1).filter((modal) => modal.id === id).length}`;
}

const stylesBase = StyleSheet.create({
  layer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 10 },
  front: { flex: 1 },
  waiting: { display: 'none' },
});
