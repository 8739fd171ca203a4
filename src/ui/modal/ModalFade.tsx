import { StyleSheet } from 'react-native';
import { GradientBlock, getGradientStyle } from '@/ui/gradient';

interface ModalFadeProps {
  edge: 'top' | 'bottom';
  /** Colour to fade into, as #RRGGBB. By default the modal's background. */
  color?: string;
}

/** Fades out an edge of scrollable content, to show that there is more. */
export function ModalFade({ edge, color }: ModalFadeProps) {
  const shade = color && getGradientStyle({ colors: [color, `${color}00`], angle: 0 });
  return <GradientBlock kind="gradient-11" style={[stylesBase.fade, stylesBase[edge], shade]} />;
}

const stylesBase = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, height: 32, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0, transform: [{ rotate: '180deg' }] },
});
