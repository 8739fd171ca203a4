import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/shell/useBackHandler';
import { type Theme, useStylesTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import { TabBarSubitem } from './TabBarSubitem';
import type { SubmenuEntry } from './types';

const SLIDE_TIME = 150;

interface TabBarSubmenuProps {
  show: boolean;
  subtitle: string;
  submenu: SubmenuEntry[];
  setSubmenu: () => void;
}

/** Slides out from behind the bar, over a darkened page. */
export function TabBarSubmenu({ show, subtitle, submenu, setSubmenu }: TabBarSubmenuProps) {
  const { t } = useTranslation();
  const themed = useStylesTheme(getStylesTheme);
  const { progress, isGone } = useSlide(show);
  if (isGone) return null;

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [500, 0] });
  return (
    <Animated.View style={[stylesBase.panel, { transform: [{ translateY }] }]} pointerEvents={show ? 'auto' : 'none'}>
      {show && <BackPress onPress={setSubmenu} />}
      <Animated.View style={[stylesBase.overlay, { opacity: progress }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Close')}
          style={stylesBase.fill}
          onPress={setSubmenu}
        />
      </Animated.View>
      <View style={[stylesBase.content, themed.content]}>
        <Typography size="xl" kind="secondary-9" strong style={stylesBase.subtitle}>
          {subtitle}
        </Typography>
        <View style={stylesBase.tiles}>
          {submenu.map(({ onClick, ...entry }) => (
            <TabBarSubitem
              key={`${entry.title} ${entry.href}`}
              {...entry}
              onClick={() => {
                setSubmenu();
                onClick?.();
              }}
            />
          ))}
        </View>
      </View>
    </Animated.View>
  );
}

function BackPress({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
}

/** Runs from 0, hidden, to 1 and back. */
function useSlide(show: boolean) {
  const progress = useRef(new Animated.Value(0)).current;
  const [isGone, setGone] = useState(false);
  if (show && isGone) setGone(false);

  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: show ? 1 : 0,
      duration: SLIDE_TIME,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start(({ finished }) => {
      if (finished && !show) setGone(true);
    });
    return () => slide.stop();
  }, [show, progress]);

  return { progress, isGone };
}

const fill = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const;

const stylesBase = StyleSheet.create({
  panel: { width: '100%' },
  overlay: { ...fill, top: -5000, backgroundColor: 'rgba(32, 32, 33, 0.9)' },
  fill: { ...fill, top: 0 },
  content: { width: '100%' },
  subtitle: { minHeight: 72, padding: 24 },
  // The bar's round items reach into the panel.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingBottom: 40 },
});

const getStylesTheme = ({ colors, shadows }: Theme) => ({
  content: { backgroundColor: colors['secondary-8'], ...shadows['shadow-3'] },
});
