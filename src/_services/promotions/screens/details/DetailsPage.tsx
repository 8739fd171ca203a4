import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

/** Layout of a competition's page: a column at least as high as the screen. */
export function DetailsPage({ style, ...rest }: ViewProps) {
  const { height } = useWindowDimensions();
  return <View {...rest} style={[stylesBase.page, { minHeight: height }, style]} />;
}

const stylesBase = StyleSheet.create({ page: { gap: 32, paddingTop: 8, paddingBottom: 32 } });
