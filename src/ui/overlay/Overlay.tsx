import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { useReducedMotion } from '@/ui/motion';

interface OverlayProps {
  visible?: boolean;
  /** A press anywhere but on the content, or the back button. */
  onClose: () => void;
  backdropStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Holds what lies over the whole screen, as the app does, so that both count from the same corner. */
export function Overlay({ visible = true, onClose, backdropStyle, children }: OverlayProps) {
  const isStill = useReducedMotion();
  const back = useEffectEvent(() => {
    onClose();
    return true;
  });
  // A phone tells the overlay itself, a browser only the app.
  useEffect(() => (visible ? onBackPress(() => back()) : undefined), [visible]);

  return (
    <Modal
      visible={visible}
      transparent
      animationType={isStill ? 'none' : 'fade'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={onClose} style={[StyleSheet.absoluteFill, backdropStyle]} />
      {children}
    </Modal>
  );
}
