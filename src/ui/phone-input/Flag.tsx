/*
 * Looks up a country's flag as SVG text by its ISO code and draws it, with an icon as the
 * fallback.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { SvgText } from '@/ui/image/SvgText';
import { usePhoneData } from './usePhoneData';

/** A country's flag, or a globe if it isn't loaded or doesn't exist. */
export function Flag({ iso2 = '' }: { iso2?: string }) {
  // While there is no data the lookup runs on an empty object, so the globe is shown until a later
  // render finds the flag.
  const flags: Record<string, string> = usePhoneData()?.flags ?? {};
  // The lookup uses upper case, so "de" and "DE" give the same flag.
  const svg = flags[iso2.toUpperCase()];
  if (svg) return <SvgText svg={svg} style={stylesBase.flag} />;
  return (
    <View style={stylesBase.none}>
      <Icon name="language" size={16} color="primary-1-300" />
    </View>
  );
}

/**
 * Both boxes are 24 by 16, so the text beside them doesn't move when a flag replaces the globe.
 */
const stylesBase = StyleSheet.create({
  flag: { width: 24, height: 16, borderRadius: 2, overflow: 'hidden' },
  none: { width: 24, height: 16, alignItems: 'center' },
});
