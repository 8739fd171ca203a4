import { StyleSheet } from 'react-native';
import { GradientBlock, gradientStyle } from '@/ui/gradient';

interface ModalFadeProps {
  edge: 'top' | 'bottom';
  /** The colour behind the content, where it isn't the usual one of a window. */
  ground?: string;
}

/** Says at an edge of a scrolled content that there is more of it. */
export function ModalFade({ edge, ground }: ModalFadeProps) {
  const shade = ground && gradientStyle({ colors: [ground, `${ground}00`], angle: 0 });
  return <GradientBlock kind="gradient-11" style={[stylesBase.fade, stylesBase[edge], shade]} />;
}

const stylesBase = StyleSheet.create({
  fade: { position: 'absolute', left: 0, right: 0, height: 32, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { bottom: 0, transform: [{ rotate: '180deg' }] },
});
