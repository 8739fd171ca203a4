import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWhenNear } from './useWhenNear';

/** What is drawn below the window's edge, so that a finger doesn't outrun it. */
const AHEAD = 600;

/** Draws its content once the player comes near it, and until then what holds its place. */
export function NearWindow({ place, children }: { place?: ReactNode; children: ReactNode }) {
  const [isNear, setNear] = useState(false);
  const box = useWhenNear(isNear ? undefined : () => setNear(true), AHEAD);
  return (
    <View ref={box} style={stylesBase.box}>
      {isNear ? children : place}
    </View>
  );
}

const stylesBase = StyleSheet.create({ box: { flexGrow: 1 } });
