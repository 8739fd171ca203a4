import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { type Theme, useStylesTheme, useTheme } from '@/ui/theme';
import { Loader } from './Loader';
import { ThemePictureView } from './ThemePictureView';

export interface PreloaderProps {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

/** Placeholder for a block whose content is loading. */
export function Preloader({ ref, style }: PreloaderProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const themed = useStylesTheme(getStylesTheme);
  return (
    <View
      ref={ref}
      role="progressbar"
      aria-label={t('Loading')}
      style={[stylesBase.preloader, themed.preloader, style]}
    >
      <View style={themed.picture}>
        <ThemePictureView picture={theme.preloader} style={stylesBase.fill} />
      </View>
      {theme.tokens.preloader_loader && <Loader theme={theme} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({
  preloader: { width: '100%', minHeight: 148, alignItems: 'center', justifyContent: 'center' },
  fill: { width: '100%', height: '100%' },
});

const getStylesTheme = ({ colors, tokens }: Theme) => ({
  preloader: { backgroundColor: colors['secondary-4'] },
  picture: { width: tokens.preloader_width, height: tokens.preloader_height, marginVertical: 16 },
});
