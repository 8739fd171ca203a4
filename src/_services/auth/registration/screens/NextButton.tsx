import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';

interface NextButtonProps {
  text: string;
  /** Whether the form is valid. */
  isReady: boolean;
  /** The form is being submitted. */
  isBusy: boolean;
  onPress: () => void;
}

/** Looks disabled while the form is invalid. A press then shows the errors. */
export function NextButton({ text, isReady, isBusy, onPress }: NextButtonProps) {
  return (
    <View>
      <Button size="l" text={text} busy={isBusy} disabled={!isReady} onPress={onPress} />
      {!isReady && !isBusy && <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />}
    </View>
  );
}
