import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useBackHandler } from '@/shell/useBackHandler';
import { Motion } from '@/ui/motion';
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
  const [isGone, setGone] = useState(!show);
  if (show && isGone) setGone(false);
  if (isGone) return null;

  const slide = { duration: SLIDE_TIME, forward: show };
  return (
    <Motion
      {...slide}
      from={{ translateY: 500 }}
      to={{ translateY: 0 }}
      style={stylesBase.panel}
      pointerEvents={show ? 'auto' : 'none'}
      onEnd={() => setGone(!show)}
    >
      {show && <BackPress onPress={setSubmenu} />}
      <Motion {...slide} from={{ opacity: 0 }} to={{ opacity: 1 }} style={stylesBase.overlay}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Close')}
          style={stylesBase.fill}
          onPress={setSubmenu}
        />
      </Motion>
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
    </Motion>
  );
}

function BackPress({ onPress }: { onPress: () => void }) {
  useBackHandler(onPress);
  return null;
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
