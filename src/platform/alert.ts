import { Alert } from 'react-native';

export interface FinalAlert {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
}

/** An alert that only its button closes. */
export function showFinalAlert({ title, message, button, onPress }: FinalAlert) {
  Alert.alert(title, message, [{ text: button, onPress }], { cancelable: false });
}
