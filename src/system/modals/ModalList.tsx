import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { FrontWindowContext } from '@/ui/modal/FrontWindowContext';
import { ModalFactory } from './ModalFactory';
import { getModals } from './selectors';
import type { ModalRecord } from './types';

/** Draws the listed modals above the screens. The first one shows; the others wait hidden, as they were left. */
export function ModalList() {
  const modals = useSelector(getModals);
  if (!modals.length) return null;

  return (
    <View style={stylesBase.layer} pointerEvents="box-none">
      {modals.map(({ id, settings }, position) => {
        const isFront = position === 0;
        return (
          <FrontWindowContext key={getKey(modals, position)} value={isFront}>
            <View style={isFront ? stylesBase.front : stylesBase.waiting} pointerEvents="box-none">
              <ModalFactory id={id} settings={settings} />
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
