import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardBodyProps extends ViewProps {
  /** Adds horizontal padding. */
  indent?: boolean;
  /** Takes the height of its content instead of filling the card. */
  flat?: boolean;
}

/** The main area of a card. */
export function CardBody({ indent, flat, style, ...rest }: CardBodyProps) {
  return <View {...rest} style={[!flat && stylesBase.fills, indent && stylesBase.indent, style]} />;
}

const stylesBase = StyleSheet.create({ fills: { flex: 1 }, indent: { paddingHorizontal: 8 } });
