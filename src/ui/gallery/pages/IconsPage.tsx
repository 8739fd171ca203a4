import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon';
import { drawings } from '@/ui/icon/drawings';
import { Typography } from '@/ui/typography';
import { Section } from '../Section';

const names = (Object.keys(drawings) as IconName[]).sort();

export function IconsPage() {
  return (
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
  );
}

const stylesBase = StyleSheet.create({
  icon: { width: 64, minHeight: 64, alignSelf: 'flex-start', alignItems: 'center', gap: 4 },
});
