/*
 * Draws an error screen that fills its parent, with one button. The device's back button runs the
 * same `goBack`, so both ways out clear the failure and navigate.
 */
import { StyleSheet, View } from 'react-native';
import { history } from '@/core/routing/history';
import { Button } from '@/ui/button';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { useBackHandler } from '@/ui/useBackHandler';

/** Not translated, since the translations may be what failed. */
const texts = {
  title: 'Oops!',
  message: 'Something went wrong. Please try again later.',
  back: 'Go Back',
};

/** The error screen. */
export function ErrorIndicator({ onClose }: { onClose?: () => void }) {
  // In `ErrorBoundary`, `onClose` is the catcher's `retry`, so the children are tried again even
  // if the location stays the same. Without `onClose`, this only navigates.
  const goBack = () => {
    onClose?.();
    history.goBack();
  };
  useBackHandler(goBack);

  return (
    <View role="alert" style={stylesBase.indicator}>
      <Icon name="error-boundary-icon" color="brand-color-3-400" size={55} />
      <Typography kind="brand-color-3-400" size="2xl" strong>
        {texts.title}
      </Typography>
      <Typography kind="brand-color-3-400" size="lg" align="center">
        {texts.message}
      </Typography>
      <Button size="s" text={texts.back} onPress={goBack} style={stylesBase.button} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  indicator: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  button: { marginTop: 12 },
});
