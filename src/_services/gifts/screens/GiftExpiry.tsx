/*
 * Renders a translated label with a centred countdown beneath it, or nothing for a gift whose
 * `time` is missing.
 */
import { StyleSheet, View } from 'react-native';
import { Countdown } from '@/ui/countdown';
import { Typography } from '@/ui/typography';
import { useGiftMessages } from '../messages';
import type { Gift } from '../types';

/** Countdown until the gift expires. */
export function GiftExpiry({ gift: { time } }: { gift: Gift }) {
  const { expires, d } = useGiftMessages();
  // A `time` of 0 counts as missing too, so the label doesn't stand over a finished countdown.
  if (!time) return null;
  return (
    <View style={stylesBase.box}>
      <Typography kind="primary-1-300">{`${expires}:`}</Typography>
      <Countdown isRow daysLabel={d} totalTime={time} />
    </View>
  );
}

const stylesBase = StyleSheet.create({ box: { alignItems: 'center' } });
