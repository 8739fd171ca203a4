import { type ReactNode, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/language/useTranslation';
import { usePanelFocus } from '@/ui/layers';
import { Motion } from '@/ui/motion';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { BackHandler } from '@/ui/useBackHandler';
import { HintsHiddenContext } from './HintsHiddenContext';

/** In ms. */
const SLIDE_TIME = 150;
/** Height that the panel leaves free: the tab bar and some space at the top. */
const RESERVED_HEIGHT = 88;

interface SubmenuPanelProps {
  show: boolean;
  accessibilityLabel: string;
  onClose: () => void;
  children?: ReactNode;
}

export function SubmenuPanel({ show, accessibilityLabel, onClose, children }: SubmenuPanelProps) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [isClosed, setClosed] = useState(!show);
  if (show && isClosed) setClosed(false);
  const panel = useRef<View>(null);
  usePanelFocus(panel, show);
  if (isClosed) return null;

  const slide = { duration: SLIDE_TIME, forward: show };
  return (
    <Motion
      {...slide}
      from={{ translateY: 500 }}
      to={{ translateY: 0 }}
      style={stylesBase.panel}
      pointerEvents={show ? 'auto' : 'none'}
      onEnd={() => setClosed(!show)}
    >
      {show && <BackHandler onPress={onClose} />}
      <View ref={panel} role="navigation" aria-label={accessibilityLabel} tabIndex={-1}>
        <Motion {...slide} from={{ opacity: 0 }} to={{ opacity: 1 }} style={stylesBase.overlay}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('Close')}
            style={stylesBase.fill}
            onPress={onClose}
          />
        </Motion>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={[stylesBase.panel, themed.content, { maxHeight: height - top - bottom - RESERVED_HEIGHT }]}
        >
          {/* The onboarding hints of the panel's items would cover it. */}
          <HintsHiddenContext value>{children}</HintsHiddenContext>
        </ScrollView>
      </View>
    </Motion>
  );
}

const fill = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const;

const stylesBase = StyleSheet.create({
  panel: { width: '100%' },
  // Extends far above the panel, to dim the whole page.
  overlay: { ...fill, top: -5000, backgroundColor: 'rgba(32, 32, 33, 0.9)' },
  fill: { ...fill, top: 0 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  content: { backgroundColor: colors['secondary-8'], ...shadows['shadow-3'] },
});
