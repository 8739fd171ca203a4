import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { Spinner } from '@/ui/feedback';

interface SubmitButtonProps {
  text: string;
  isPending: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** A form's main button, and in its place a spinner while the answer is awaited. */
export function SubmitButton({ text, isPending, disabled, onPress }: SubmitButtonProps) {
  return (
    <View style={stylesBase.place}>
      {isPending ? <Spinner /> : <Button size="l" text={text} disabled={disabled} onPress={onPress} />}
    </View>
  );
}

const stylesBase = StyleSheet.create({ place: { minHeight: 48, justifyContent: 'center' } });
