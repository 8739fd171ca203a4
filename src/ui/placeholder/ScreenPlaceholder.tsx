/*
 * Fills a screen with the theme's placeholder picture, the screen's title and a note that the
 * feature is coming soon, all centred.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/i18n/useTranslation';
import { useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';

/** What a screen shows whose feature is still to come. */
export function ScreenPlaceholder({ title }: { title: string }) {
  // `title` is passed through `t`, so callers give the untranslated text.
  const { t } = useTranslation();
  const { Placeholder } = useTheme();
  return (
    <View style={stylesBase.screen}>
      <Placeholder width={96} height={96} />
      <Typography size="2xl" strong kind="secondary-13" align="center">
        {t(title)}
      </Typography>
      <Typography kind="primary-1-300" align="center">
        {t('Coming soon')}
      </Typography>
    </View>
  );
}

/**
 * The minimum height keeps the content from collapsing where the parent has no height to share
 * out.
 */
const stylesBase = StyleSheet.create({
  screen: { flex: 1, minHeight: 360, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
