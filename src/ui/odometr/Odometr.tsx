import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Motion, useReducedMotion } from '@/ui/motion';
import { Typography, type TypographyProps, typeScale } from '@/ui/typography';

type Look = Pick<TypographyProps, 'kind' | 'size' | 'strong' | 'promo'>;

export interface OdometrProps {
  /** The formatted text. Changed characters roll. */
  value: string;
  center?: boolean;
  typographyStyles?: Look;
  /** Duration of the animation, in ms. */
  animationSpeed?: number;
  /** For values that change every second: they change without an animation, to save battery. */
  isFast?: boolean;
}

/** A number whose digits roll when it changes. */
export function Odometr({ value, center, typographyStyles = {}, animationSpeed = 300, isFast = false }: OdometrProps) {
  const [{ current, previous }, setValues] = useState({ current: value, previous: value });
  if (current !== value) setValues({ current: value, previous: current });

  const characters = split(current);
  const last = split(isFast ? current : previous);
  return (
    <View accessible role="img" accessibilityLabel={value} style={[stylesBase.row, center && stylesBase.center]}>
      {characters.map((character, index) => {
        // Keys are counted from the end, so that a new digit in front doesn't change the others.
        const place = index - characters.length;
        return (
          <Digit
            key={place}
            current={character}
            previous={last.at(place) ?? character}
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
  current: string;
  previous: string;
  look: Look;
  speed: number;
}

/** Memoized, so that only changed digits render. */
const Digit = memo(function Digit({ current, previous, look, speed }: DigitProps) {
  const isStill = useReducedMotion();
  const draw = (text: string) => (
    // Not scaled: the animation moves the digit by its line height.
    <Typography {...look} allowFontScaling={false} style={stylesBase.digit}>
      {text}
    </Typography>
  );
  if (previous === current || isStill) return draw(current);

  const { lineHeight } = typeScale[look.size ?? 'm'];
  return (
    <View style={[stylesBase.window, { height: lineHeight }]}>
      <Motion key={previous + current} from={{ translateY: 0 }} to={{ translateY: -lineHeight }} duration={speed}>
        {draw(previous)}
        {draw(current)}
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
