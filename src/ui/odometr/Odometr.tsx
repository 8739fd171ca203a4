import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Motion, useReducedMotion } from '@/ui/motion';
import { Typography, type TypographyProps, typeScale } from '@/ui/typography';

type Look = Pick<TypographyProps, 'kind' | 'size' | 'strong' | 'promo'>;

export interface OdometrProps {
  /** The whole formatted text: signs and separators stand still, changed digits roll. */
  value: string;
  center?: boolean;
  typographyStyles?: Look;
  /** How long a digit rolls, in milliseconds. */
  animationSpeed?: number;
  /** It changes every second: its digits jump, which spares the battery. */
  isFast?: boolean;
}

/** A running figure. */
export function Odometr({ value, center, typographyStyles = {}, animationSpeed = 300, isFast = false }: OdometrProps) {
  const [{ now, before }, setValues] = useState({ now: value, before: value });
  if (now !== value) setValues({ now: value, before: now });

  const characters = split(now);
  const last = split(isFast ? now : before);
  return (
    <View accessible role="img" accessibilityLabel={value} style={[stylesBase.row, center && stylesBase.center]}>
      {characters.map((character, index) => {
        // Counted from the end, so that a new digit in front moves no other.
        const place = index - characters.length;
        return (
          <Digit
            key={place}
            now={character}
            before={last.at(place) ?? character}
            look={typographyStyles}
            speed={animationSpeed}
          />
        );
      })}
    </View>
  );
}

const split = (value: string) => [...value.replace(/\s/g, '\u00a0')];

interface DigitProps {
  now: string;
  before: string;
  look: Look;
  speed: number;
}

/** Drawn again only when it changes itself. */
const Digit = memo(function Digit({ now, before, look, speed }: DigitProps) {
  const isStill = useReducedMotion();
  const draw = (text: string) => (
    // It rolls by exactly its height, which the phone's own size of texts would change.
    <Typography {...look} allowFontScaling={false} style={stylesBase.digit}>
      {text}
    </Typography>
  );
  if (before === now || isStill) return draw(now);

  const { lineHeight } = typeScale[look.size ?? 'm'];
  return (
    <View style={[stylesBase.window, { height: lineHeight }]}>
      <Motion key={before + now} from={{ translateY: 0 }} to={{ translateY: -lineHeight }} duration={speed}>
        {draw(before)}
        {draw(now)}
      </Motion>
    </View>
  );
});

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row' },
  center: { justifyContent: 'center' },
  window: { overflow: 'hidden' },
  digit: { fontVariant: ['tabular-nums'] },
});
