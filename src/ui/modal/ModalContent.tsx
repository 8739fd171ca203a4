import type { ReactNode, Ref } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type ColorToken, useTheme } from '@/ui/theme';
import { ModalFade } from './ModalFade';
import { useShowModalShadow } from './useShowModalShadow';

export interface ModalContentProps {
  ref?: Ref<ScrollView>;
  /** False where no header stands above. */
  withHeader?: boolean;
  fullWidth?: boolean;
  /** The window's colour, where it isn't the usual one: the content fades out into it. */
  ground?: ColorToken;
  style?: StyleProp<ViewStyle>;
  /** Of what holds the children, inside the scrolled area. */
  styleContentWrap?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What a window says. It scrolls when it doesn't fit, and then fades out at its edges. */
export function ModalContent({
  ref,
  withHeader = true,
  fullWidth = false,
  ground,
  style,
  styleContentWrap,
  children,
}: ModalContentProps) {
  const { colors } = useTheme();
  const { shadowActive, handleScrollLayout, handleChildLayout } = useShowModalShadow();
  return (
    <View style={[stylesBase.box, withHeader && stylesBase.withHeader, style]}>
      <ScrollView
        ref={ref}
        nestedScrollEnabled
        style={stylesBase.scroll}
        contentContainerStyle={[!fullWidth && stylesBase.content, shadowActive && stylesBase.clearOfFades]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        onLayout={handleScrollLayout}
      >
        <View style={styleContentWrap} onLayout={handleChildLayout}>
          {children}
        </View>
      </ScrollView>
      {shadowActive && (
        <>
          <ModalFade edge="top" ground={ground && colors[ground]} />
          <ModalFade edge="bottom" ground={ground && colors[ground]} />
        </>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { flexShrink: 1, width: '100%', marginVertical: 16 },
  withHeader: { marginVertical: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  // Not around the scrolled area, which would cut off the reach of what stands at the edge.
  content: { paddingHorizontal: 16 },
  clearOfFades: { paddingVertical: 20 },
});
