/*
 * Shows a centred message about the missing connection, a drawing and a button. It keeps no state
 * and doesn't look at the network: the parent decides through its props what a press does and in
 * which language the texts appear.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';
import { SatelliteDrawing } from './SatelliteDrawing';

interface OfflineScreenProps {
  /** Translates the texts. Without it they are in English. */
  t?: (text: string) => string;
  onRefresh: () => void;
}

/**
 * The default `t` returns its argument, so the English texts are also the translation keys.
 * Rewording one here changes the key that is looked up.
 */
export function OfflineScreen({ t = (text) => text, onRefresh }: OfflineScreenProps) {
  return (
    <View style={stylesBase.screen}>
      <Typography size="2xl" kind="brand-color-2-500" align="center" style={stylesBase.title}>
        {t('Offline')}
      </Typography>
      <Typography size="xl" kind="primary-1-600" align="center" style={stylesBase.text}>
        {t('To display this page, an internet connection is required.')}
      </Typography>
      <SatelliteDrawing />
      <Button text={t('Press to refresh')} onPress={onRefresh} style={stylesBase.button} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 32 },
  title: { marginBottom: 16 },
  text: { maxWidth: 320, marginBottom: 30 },
  button: { marginTop: 30 },
});
