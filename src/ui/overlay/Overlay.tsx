import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Layer, useFullScreenStyle, useTopLayer } from '@/ui/layers';
import { Motion } from '@/ui/motion';

interface OverlayProps {
  visible?: boolean;
  /** Called by a press outside the content and by the back button. */
  onClose: () => void;
  /** Label for screen readers. Default: the heading, or else the first text. */
  label?: string;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A modal layer that closes when the player presses outside its content. */
export function Overlay({ visible = true, ...rest }: OverlayProps) {
  return (
    visible && (
      <Layer onRenderError={rest.onClose}>
        <Content {...rest} />
      </Layer>
    )
  );
}

function Content({ onClose, label, backdropStyle, children }: OverlayProps) {
  const box = useRef<View>(null);
  const overSystemBars = useFullScreenStyle();
  useTopLayer(box, onClose, label);
  return (
    <Motion from={{ opacity: 0 }} to={{ opacity: 1 }} duration={150} style={StyleSheet.absoluteFill}>
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={[overSystemBars, backdropStyle]} />
      <View ref={box} role="dialog" aria-modal tabIndex={-1} style={stylesBase.content}>
        {children}
      </View>
    </Motion>
  );
}

const stylesBase = StyleSheet.create({ content: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } });
