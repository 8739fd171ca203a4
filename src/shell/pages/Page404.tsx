/*
 * Tells the player, in two translated lines above a drawing, that a path leads nowhere. It takes
 * no props and doesn't read the path, so it is the same for `/casino/constructor`, which
 * `matchRoute` sends here, as for other paths.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { Typography } from '@/ui/typography';
import { NotFoundDrawing } from './NotFoundDrawing';

export function Page404() {
  const { t } = useTranslation();
  return (
    <View style={stylesBase.page}>
      <Typography size="2xl" align="center" style={stylesBase.title}>
        {t('OOOPS! Page not found or does not exist')}
      </Typography>
      <Typography size="xl" align="center" style={stylesBase.text}>
        {t('Please use our navigation menu')}
      </Typography>
      <NotFoundDrawing />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 32, paddingBottom: 84, paddingHorizontal: 14 },
  title: { marginBottom: 32 },
  text: { marginBottom: 26 },
});
