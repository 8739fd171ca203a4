/*
 * Shows a translated message and a retry button. It keeps no state: a press only calls `onRetry`,
 * and the parent has to replace the notice once loading starts again.
 */
import { StyleSheet, View } from 'react-native';
import { useGamesTranslationMessages } from '@/_services/games/messages';
import { Button } from '@/ui/button';
import { Typography } from '@/ui/typography';

/** Stands where the games would, and lets the player ask for them again. */
export function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const { loadingFailed, tryAgain } = useGamesTranslationMessages();
  return (
    <View style={stylesBase.notice}>
      <Typography align="center">{loadingFailed}</Typography>
      <Button kind="primary1" text={tryAgain} onPress={onRetry} />
    </View>
  );
}

/**
 * The minimum height equals that of a row of games.
 */
const stylesBase = StyleSheet.create({
  notice: { minHeight: 216, alignItems: 'center', justifyContent: 'center', gap: 16, marginBottom: 16 },
});
