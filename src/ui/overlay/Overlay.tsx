import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Layer, useTopLayer, useWholeScreen } from '@/ui/layers';
import { Motion } from '@/ui/motion';

interface OverlayProps {
  visible?: boolean;
  /** A press anywhere but on the content, or the back button. */
  onClose: () => void;
  /** For screen readers, where its first text doesn't say what it is. */
  name?: string;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds what lies over the whole screen until the player has chosen, or presses beside it. */
export function Overlay({ visible = true, ...rest }: OverlayProps) {
  return (
    visible && (
      <Layer onFailure={rest.onClose}>
        <Content {...rest} />
      </Layer>
    )
  );
}

function Content({ onClose, name, backdropStyle, children }: OverlayProps) {
  const box = useRef<View>(null);
  const wholeScreen = useWholeScreen();
  useTopLayer(box, onClose, name);
  return (
    <Motion from={{ opacity: 0 }} to={{ opacity: 1 }} duration={150} style={StyleSheet.absoluteFill}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={[wholeScreen, backdropStyle]} />
      <View ref={box} role="dialog" aria-modal tabIndex={-1} style={stylesBase.content}>
        {children}
      </View>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({ content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
