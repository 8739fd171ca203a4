import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { historyInstance } from '@/core/routing/history';
import { onBackPress } from '@/platform/backButton';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';

/** Shown where something failed to draw. Its texts need no translations, which may be what failed. */
export function ErrorIndicator({ onClose }: { onClose?: () => void }) {
  const goBack = () => {
    onClose?.();
    historyInstance.instance.goBack();
  };
  const onBack = useEffectEvent(goBack);

  useEffect(
    () =>
      onBackPress(() => {
        onBack();
        return true;
      }),
    [],
  );

  return (
    <View role="alert" style={stylesBase.indicator}>
      <Icon name="error-boundary-icon" color="brand-color-3-400" size={55} />
      <Typography kind="brand-color-3-400" size="2xl" strong>
        {'Oops!'}
      </Typography>
      <Typography kind="brand-color-3-400" size="lg" align="center">
        {'Something went wrong. Please try again later.'}
      </Typography>
      <Button size="s" text="Go Back" onPress={goBack} style={stylesBase.button} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  indicator: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  button: { marginTop: 12 },
});
