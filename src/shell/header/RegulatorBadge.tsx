/*
 * Draws the Ontario regulator's badge from SVG shapes and text, and opens the regulator's address
 * from the settings on a press; a failure is logged. Both visitor headers use it and place it
 * through `style`, which goes to the button and not to the drawing.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { logFailure } from '@/core/log';
import { settings } from '@/core/settings';
import { openUrl } from '@/platform/openUrl';
import { ButtonBox } from '@/ui/button';
import { Path, Rect, Svg, Text } from '@/ui/svg';

/** Links visitors from Ontario to the province's regulator. */
export function RegulatorBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <ButtonBox
      accessibilityRole="link"
      accessibilityLabel="Ontario"
      style={style}
      onPress={() => openUrl(settings.ontarioRegulator).catch(logFailure)}
    >
      <Ontario />
    </ButtonBox>
  );
}

function Ontario() {
  return (
    <Svg style={stylesBase.drawing} viewBox="0 0 99 28">
      <Rect width={99} height={28} rx={6} fill="#fff" />
      <Path
        d="M16 6c3 3 3 6 0 9c-3-3-3-6 0-9ZM16 15c4-1 6.5 1 7 5c-4 1-6.5-1-7-5ZM16 15c-4-1-6.5 1-7 5c4 1 6.5-1 7-5Z"
        fill="#2a6f43"
      />
      <Text x={29} y={12} fontSize={8} fontFamily="Arial" fill="#433e3d">
        Regulated in
      </Text>
      <Text x={29} y={22} fontSize={11} fontWeight="700" fontFamily="Arial" fill="#1f1b18">
        ONTARIO
      </Text>
    </Svg>
  );
}

/**
 * `maxWidth` lets the drawing follow a narrower button. In `HeaderV2`, which allows 84, it is 84
 * wide instead of 99, and the view box scales the shapes by about 0.85.
 */
const stylesBase = StyleSheet.create({ drawing: { width: 99, maxWidth: '100%', height: 28 } });
