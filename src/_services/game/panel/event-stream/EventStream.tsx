import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { getEventStream } from '@/_services/event-stream/selectors';
import { TabCard } from '../tabs/TabCard';
import { EventStreamItem } from './events';

/** Events of all players, newest first. Events that arrive while it is open slide in. */
export function EventStream() {
  const items = useSelector(getEventStream);
  const [initialIds] = useState(() => new Set(items.map(({ customId }) => customId)));
  return (
    <TabCard style={stylesBase.list}>
      {items.map((item) => (
        <EventStreamItem key={item.customId} notification={item} isInserted={!initialIds.has(item.customId)} />
      ))}
    </TabCard>
  );
}

const stylesBase = StyleSheet.create({ list: { gap: 0 } });
