// Registers the notifications of all features.
import '@/app/features';
import { StyleSheet, View } from 'react-native';
import { notificationSamples, type Sample } from '@/gallery/notificationSamples';
import { Section } from '@/gallery/Section';
import { NotificationFactory } from '@/system/notifications/NotificationFactory';
import { CustomNotifications } from '@/system/notifications/registry';
import { Typography } from '@/ui/typography';

/** Returns the registered notifications that aren't in `notificationSamples`. They need no settings. */
function getOtherSamples() {
  // A sample is a tuple that starts with the id. `flatMap` joins the ids of all groups into one
  // set.
  const sampleIds = new Set(Object.values(notificationSamples).flatMap((samples) => samples.map(([id]) => id)));
  // Reads the registry at the time of the call, so features must have registered before the page
  // renders.
  return [...CustomNotifications.keys()].filter((id) => !sampleIds.has(id)).map((id): Sample => [id]);
}

/**
 * Spread first, so `Others` comes last and would replace a group of the same name.
 */
export function NotificationsPage() {
  // One id can occur several times with different settings, so the key joins both. The status
  // isn't part of it: samples in a group must differ in id or settings.
  return Object.entries({ ...notificationSamples, Others: getOtherSamples() }).map(([title, samples]) => (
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
