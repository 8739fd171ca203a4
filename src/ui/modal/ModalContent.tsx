import { createRef, type ReactNode, type Ref, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useEffectOn } from '@/core/useEffectOn';
import { revealField } from '@/platform/keyboard';
import { PageScroll, PageScrollContext } from '@/ui/scroll/PageScroll';
import { type ColorToken, useTheme } from '@/ui/theme';
import { ModalFade } from './ModalFade';
import { useShowModalShadow } from './useShowModalShadow';

export interface ModalContentProps {
  ref?: Ref<ScrollView>;
  withHeader?: boolean;
  fullWidth?: boolean;
  /** The modal's background colour, into which the content fades out. */
  background?: ColorToken;
  style?: StyleProp<ViewStyle>;
  styleContentWrap?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ModalContent({
  ref,
  withHeader = true,
  fullWidth = false,
  background,
  style,
  styleContentWrap,
  children,
}: ModalContentProps) {
  const { colors } = useTheme();
  const { shadowActive, handleScrollLayout, handleChildLayout } = useShowModalShadow();
  const visibleArea = useRef<View>(null);
  // While a browser's keyboard is open, the whole modal may scroll instead of the content, which loses its position.
  useEffectOn(() => revealField(visibleArea.current), shadowActive);
  // This `PageScroll` only tells long lists what is near the visible area, so its ref for scrolling stays empty.
  const [scroll] = useState(() => new PageScroll(createRef(), visibleArea));
  return (
    <View ref={visibleArea} style={[stylesBase.box, withHeader && stylesBase.withHeader, style]}>
      <ScrollView
        ref={ref}
        nestedScrollEnabled
        style={stylesBase.scroll}
        contentContainerStyle={[!fullWidth && stylesBase.content, shadowActive && stylesBase.fadePadding]}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        scrollEventThrottle={16}
        onScroll={scroll.notify}
        onContentSizeChange={scroll.notify}
        onLayout={handleScrollLayout}
      >
        <View style={styleContentWrap} onLayout={handleChildLayout}>
          <PageScrollContext value={scroll}>{children}</PageScrollContext>
        </View>
      </ScrollView>
      {shadowActive && (
        <>
          <ModalFade edge="top" color={background && colors[background]} />
          <ModalFade edge="bottom" color={background && colors[background]} />
        </>
      )}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  box: { flexShrink: 1, width: '100%', marginVertical: 16 },
  withHeader: { marginVertical: 8 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  // Padding of the content, since a narrower scroll view would clip touch areas and shadows.
  content: { paddingHorizontal: 16 },
  fadePadding: { paddingVertical: 20 },
});
