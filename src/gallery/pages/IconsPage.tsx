/*
 * Shows counter badges, alone and attached to an icon, and then the whole icon set with names. The
 * set is read from `drawings`, so a new drawing appears here and in the section's count by itself.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { Badge } from '@/ui/badge';
import { Icon, type IconName } from '@/ui/icon';
import { drawings } from '@/ui/icon/drawings';
import { Typography } from '@/ui/typography';

/**
 * Sorted once, when the module loads. `sort` works in place, but on the new array from
 * `Object.keys`, so `drawings` is unchanged.
 */
const names = (Object.keys(drawings) as IconName[]).sort();

export function IconsPage() {
  return (
    <>
      <Section title="Counters" row>
        <Badge count={3} />
        <Badge count={120} small />
        <Badge count={3} offset style={stylesBase.withBadge}>
          <Icon name="gift" size={32} />
        </Badge>
        <Badge count={12} small offset style={stylesBase.withBadge}>
          <Icon name="gift" size={32} />
        </Badge>
      </Section>
      <Section title={`${names.length} icons`} row>
        {names.map((name) => (
          <View key={name} style={stylesBase.icon}>
            <Icon name={name} size={32} />
            <Typography size="xxs" kind="primary-1-300" align="center">
              {name}
            </Typography>
          </View>
        ))}
      </Section>
    </>
  );
}

/**
 * `minHeight` lets an entry grow when a long name wraps.
 */
const stylesBase = StyleSheet.create({
  withBadge: { marginLeft: 16 },
  icon: { width: 64, minHeight: 64, alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
});
