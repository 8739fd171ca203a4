import { StyleSheet, View, type ViewProps } from 'react-native';

/** The modal's buttons, side by side if they fit. */
export function ModalFooter({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[stylesBase.modalFooter, style]} />;
}

/** Wraps one of the buttons. */
export function ModalFooterItem({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[stylesBase.modalFooterItem, style]} />;
}

const stylesBase = StyleSheet.create({
  modalFooter: {
    width: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
  },
  modalFooterItem: { flexGrow: 1, minWidth: 132, maxWidth: '100%' },
});
