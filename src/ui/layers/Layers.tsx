import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { ErrorCatcher } from '@/ui/feedback';
import { useHiddenBehindModalProps } from './focus';
import { LayerContext } from './LayerContext';
import { layerStack } from './layerStack';
import { layersContainer } from './measureInLayers';

/** Renders the children of all `Layer` components. Used once, inside the providers of all contexts that they need. */
export function Layers() {
  const layers = useSyncExternalStore(layerStack.subscribe, layerStack.get);
  const top = layers.findLast(({ isShown }) => isShown);
  // Undefined while no modal is open.
  const hiddenBehindModalProps = useHiddenBehindModalProps();
  if (!layers.length) return null;

  return (
    <View ref={layersContainer} style={stylesBase.layers} pointerEvents="box-none">
      {layers.map((layer) => (
        <LayerContext key={layer.key} value={{ isShown: layer.isShown, isTop: layer === top }}>
          <View
            {...(layer !== top && hiddenBehindModalProps)}
            style={[stylesBase.layer, !layer.isShown && stylesBase.hidden]}
            pointerEvents="box-none"
          >
            <ErrorCatcher onRenderError={layer.onRenderError}>{layer.content}</ErrorCatcher>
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
