import { Alert } from 'react-native';

export interface FinalAlert {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
}

/** Shows an alert that can only be closed by its button. */
export function showFinalAlert({ title, message, button, onPress }: FinalAlert) {
  Alert.alert(title, message, [{ text: button, onPress }], { cancelable: false });
}
