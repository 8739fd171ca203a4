import { StyleSheet } from 'react-native';

/** Styles shared by the limit pages. */
export const stylesLimits = StyleSheet.create({
  page: { gap: 16, paddingVertical: 16 },
  choices: { gap: 12 },
  button: { alignSelf: 'center', minWidth: 160 },
});
