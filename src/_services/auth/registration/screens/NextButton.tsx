import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';

interface NextButtonProps {
  text: string;
  /** Whether the form can be sent. */
  isReady: boolean;
  onPress: () => void;
}

/** Muted while something is missing; a press then shows what that is. */
export function NextButton({ text, isReady, onPress }: NextButtonProps) {
  return (
    <View>
      <Button size="l" text={text} disabled={!isReady} onPress={onPress} />
      {!isReady && <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
