import { StyleSheet, View, type ViewProps } from 'react-native';

export interface CardBodyProps extends ViewProps {
  /** Keeps the content off the card's sides. */
  indent?: boolean;
  /** Keeps its own height instead of filling the card. */
  flat?: boolean;
}

/** The middle of a card. */
export function CardBody({ indent, flat, style, ...rest }: CardBodyProps) {
  return <View {...rest} style={[!flat && stylesBase.fills, indent && stylesBase.indent, style]} />;
}

const stylesBase = StyleSheet.create({ fills: { flex: 1 }, indent: { paddingHorizontal: 8 } });
