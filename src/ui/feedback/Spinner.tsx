import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { useTheme } from '@/ui/theme';
import { ThemePictureView } from './ThemePictureView';

export interface SpinnerProps {
  ref?: Ref<View>;
  size?: 's' | 'm';
  style?: StyleProp<ViewStyle>;
}

/** A spinner over the middle of its parent. */
export function Spinner({ ref, size = 's', style }: SpinnerProps) {
  const { t } = useTranslation();
  const { spinner } = useTheme();
  return (
    <View ref={ref} role="progressbar" aria-label={t('Loading')} style={[stylesBase.spinner, style]}>
      <ThemePictureView picture={spinner} style={stylesBase[`spinner_size_${size}`]} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  // Centres the small spinner. The larger one extends further down.
  spinner: { position: 'absolute', top: '50%', left: 0, right: 0, marginTop: -20, pointerEvents: 'none' },
  spinner_size_s: { width: '100%', height: 40 },
  spinner_size_m: { width: '100%', height: 80 },
});
