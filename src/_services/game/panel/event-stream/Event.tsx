/*
 * Draws one row of the event stream as a button, with a picture beside a text. `Event` only adds
 * the optional entrance and passes everything else on to `EventItem`.
 */
import type { ReactNode } from 'react';
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageLazyLoader } from '@/ui/image';
import { Motion } from '@/ui/motion';
import { Typography } from '@/ui/typography';
import { EventItemMask } from './EventItemMask';

interface EventItemProps extends Omit<PressableProps, 'style' | 'children'> {
  uri?: string;
  content: ReactNode;
  hasMask?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function Event({ withAnim, ...row }: EventItemProps & { withAnim?: boolean }) {
  // Without the animation there is no wrapper, and the row appears in its place at once.
  if (!withAnim) return <EventItem {...row} />;
  return (
    <Motion from={{ opacity: 0, translateX: -40 }} to={{ opacity: 1, translateX: 0 }} duration={400}>
      <EventItem {...row} />
    </Motion>
  );
}

export function EventItem({ uri, content, hasMask, style, ...rest }: EventItemProps) {
  // Without a `uri` this is false, but the box of 72 by 72 around it still takes its space, so the
  // texts of all rows line up.
  const picture = Boolean(uri) && <ImageLazyLoader src={{ uri }} imgStyle={stylesBase.picture} />;
  return (
    <Pressable
      accessibilityRole="button"
      {...rest}
      style={({ pressed }) => [stylesBase.row, pressed && stylesBase.pressed, style]}
    >
      <View style={stylesBase.picture}>{hasMask && picture ? <EventItemMask>{picture}</EventItemMask> : picture}</View>
      <Typography kind="primary-1-300" style={stylesBase.text}>
        {content}
      </Typography>
    </Pressable>
  );
}

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 24, marginBottom: 8 },
  pressed: { opacity: 0.6 },
  picture: { width: 72, height: 72 },
  text: { flexShrink: 1 },
});
