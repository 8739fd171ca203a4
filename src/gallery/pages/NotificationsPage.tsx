import '@/app/notificationRegistrations';
import { StyleSheet, View } from 'react-native';
import { notificationSamples } from '@/gallery/notificationSamples';
import { Section } from '@/gallery/Section';
import { NotificationFactory } from '@/system/notifications/NotificationFactory';
import { Typography } from '@/ui/typography';

export function NotificationsPage() {
  return Object.entries(notificationSamples).map(([title, samples]) => (
    <Section key={title} title={title}>
      {samples.map(([id, status, settings]) => (
        <View key={id + JSON.stringify(settings)} style={stylesBase.sample}>
          <Typography size="xs" kind="primary-1-300">
            {id}
          </Typography>
          <NotificationFactory id={id} status={status} settings={settings} />
        </View>
      ))}
    </Section>
  ));
}

const stylesBase = StyleSheet.create({ sample: { gap: 4, marginHorizontal: -8 } });
