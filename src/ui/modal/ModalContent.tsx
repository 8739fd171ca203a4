import { createRef, type ReactNode, type Ref, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageScroll, PageScrollContext } from '@/ui/scroll/PageScroll';
import { type ColorToken, useTheme } from '@/ui/theme';
import { ModalFade } from './ModalFade';
import { useShowModalShadow } from './useShowModalShadow';

export interface ModalContentProps {
  ref?: Ref<ScrollView>;
  /** Set to false for modals without a header. */
  withHeader?: boolean;
  fullWidth?: boolean;
  /** Background colour of the modal, if it isn't the default one. The content fades out into it. */
  background?: ColorToken;
  style?: StyleProp<ViewStyle>;
  /** Style of the view around the children, inside the scroll view. */
  styleContentWrap?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The modal's content. If it doesn't fit, it scrolls and fades out at its edges. */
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
  // Tells long lists what is near the visible area. It never scrolls the modal: the ref for that stays empty.
  const [scroll] = useState(() => new PageScroll(createRef(), visibleArea));
  return (
    <View ref={visibleArea} style={[stylesBase.box, withHeader && stylesBase.withHeader, style]}>
      <ScrollView
        ref={ref}
        nestedScrollEnabled
        style={stylesBase.scroll}
        contentContainerStyle={[!fullWidth && stylesBase.content, shadowActive && stylesBase.clearOfFades]}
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
  clearOfFades: { paddingVertical: 20 },
});
