import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NotificationFactory } from './NotificationFactory';
import { getNotifications } from './selectors';

/** Draws the first notification above everything else; the others wait for their turn. */
export function NotificationList() {
  const [first] = useSelector(getNotifications);
  if (!first) return null;

  const { id, status, settings } = first;
  return (
    <View style={stylesBase.layer} pointerEvents="box-none">
      <NotificationFactory id={id} status={status} settings={settings} />
    </View>
  );
}

const stylesBase = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, padding: 8, paddingBottom: 0, zIndex: 11 },
});
