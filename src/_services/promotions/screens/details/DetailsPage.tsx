import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

/** The column of a competition's page. */
export function DetailsPage({ style, ...rest }: ViewProps) {
  const { height } = useWindowDimensions();
  return <View {...rest} style={[stylesBase.page, { minHeight: height }, style]} />;
}

const stylesBase = StyleSheet.create({ page: { gap: 32, paddingTop: 8, paddingBottom: 32 } });
