import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Guard } from '@/ui/feedback';
import { useCovered } from './focus';
import { LayerContext } from './LayerContext';
import { layerStack } from './layerStack';
import { layersRoom } from './measureInLayers';

/** Draws all that floats above the screens. The app has it once, beneath all that the layers need to know. */
export function Layers() {
  const layers = useSyncExternalStore(layerStack.listen, layerStack.get);
  const top = layers.findLast(({ isShown }) => isShown);
  const covered = useCovered();
  if (!layers.length) return null;

  return (
    <View ref={layersRoom} style={stylesBase.layers} pointerEvents="box-none">
      {layers.map((layer) => (
        <LayerContext key={layer.key} value={{ isShown: layer.isShown, isTop: layer === top }}>
          <View
            {...(layer !== top && covered)}
            style={[stylesBase.layer, !layer.isShown && stylesBase.hidden]}
            pointerEvents="box-none"
          >
            <Guard onFailure={layer.onFailure}>{layer.content}</Guard>
          </View>
        </LayerContext>
      ))}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  layers: { ...StyleSheet.absoluteFill, zIndex: 10 },
  layer: StyleSheet.absoluteFill,
  hidden: { display: 'none' },
});
