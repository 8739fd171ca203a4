import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';

interface NextButtonProps {
  text: string;
  /** Whether the form can be sent. */
  isReady: boolean;
  /** The form is on its way. */
  isBusy: boolean;
  onPress: () => void;
}

/** Muted while something is missing; a press then shows what that is. */
export function NextButton({ text, isReady, isBusy, onPress }: NextButtonProps) {
  return (
    <View>
      <Button size="l" text={text} busy={isBusy} disabled={!isReady} onPress={onPress} />
      {!isReady && !isBusy && <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
