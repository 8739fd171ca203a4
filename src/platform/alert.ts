import { Alert } from 'react-native';

export interface BlockingAlert {
  title: string;
  message: string;
  button: string;
  onPress: () => void;
}

/** Shows an alert that can only be closed by its button. */
export function showBlockingAlert({ title, message, button, onPress }: BlockingAlert) {
  Alert.alert(title, message, [{ text: button, onPress }], { cancelable: false });
}
