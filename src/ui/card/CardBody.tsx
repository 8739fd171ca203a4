import { StyleSheet, View, type ViewProps } from 'react-native';

/** The middle of a card. */
export function CardBody({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[stylesBase.body, style]} />;
}

const stylesBase = StyleSheet.create({ body: { flex: 1 } });
