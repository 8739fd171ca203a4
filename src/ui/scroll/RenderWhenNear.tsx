import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWhenNear } from './useWhenNear';

/** Distance below the visible area at which content is rendered, so that fast scrolling shows no gaps. */
const RENDER_DISTANCE = 600;

/** Renders its content once it is scrolled near the visible area, and a placeholder until then. */
export function RenderWhenNear({ placeholder, children }: { placeholder?: ReactNode; children: ReactNode }) {
  const [isNear, setNear] = useState(false);
  const boxRef = useWhenNear(isNear ? undefined : () => setNear(true), RENDER_DISTANCE);
  return (
    <View ref={boxRef} style={stylesBase.box}>
      {isNear ? children : placeholder}
    </View>
  );
}

const stylesBase = StyleSheet.create({ box: { flexGrow: 1 } });
