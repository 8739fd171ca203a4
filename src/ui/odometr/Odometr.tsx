import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Motion, useReducedMotion } from '@/ui/motion';
import { Typography, type TypographyProps, typeScale } from '@/ui/typography';

type TextStyleProps = Pick<TypographyProps, 'kind' | 'size' | 'strong' | 'promo'>;

export interface OdometrProps {
  value: string;
  center?: boolean;
  typographyStyles?: TextStyleProps;
  /** Duration of the animation, in ms. */
  animationSpeed?: number;
  /** Switch it off for values that change every second, to save battery. */
  isAnimated?: boolean;
}

/** A number whose digits roll when it changes. */
export function Odometr({
  value,
  center,
  typographyStyles = {},
  animationSpeed = 300,
  isAnimated = true,
}: OdometrProps) {
  const [{ current, previous }, setValues] = useState({ current: value, previous: value });
  if (current !== value) setValues({ current: value, previous: current });

  const characters = split(current);
  const previousCharacters = split(isAnimated ? previous : current);
  return (
    <View accessible role="img" accessibilityLabel={value} style={[stylesBase.row, center && stylesBase.center]}>
      {characters.map((character, index) => {
        // Counted from the end (-1 is the last character), so that a new digit in front doesn't change the other keys.
        const place = index - characters.length;
        return (
          <Digit
            key={place}
            current={character}
            previous={previousCharacters.at(place) ?? character}
            textProps={typographyStyles}
            duration={animationSpeed}
          />
        );
      })}
    </View>
  );
}

/** Spaces become non-breaking, since single spaces would have no width. */
const split = (value: string) => [...value.replace(/\s/g, '\u00a0')];

interface DigitProps {
  current: string;
  previous: string;
  textProps: TextStyleProps;
  duration: number;
}

const Digit = memo(function Digit({ current, previous, textProps, duration }: DigitProps) {
  const isMotionReduced = useReducedMotion();
  const renderText = (text: string) => (
    // Without the phone's text scale, since the animation moves the digit by its unscaled line height.
    <Typography {...textProps} allowFontScaling={false} style={stylesBase.digit}>
      {text}
    </Typography>
  );
  if (previous === current || isMotionReduced) return renderText(current);

  const { lineHeight } = typeScale[textProps.size ?? 'm'];
  return (
    <View style={[stylesBase.clip, { height: lineHeight }]}>
      <Motion
        // Starts a new animation for each change.
        key={previous + current}
        from={{ translateY: 0 }}
        to={{ translateY: -lineHeight }}
        duration={duration}
      >
        {renderText(previous)}
        {renderText(current)}
      </Motion>
    </View>
  );
});

const stylesBase = StyleSheet.create({
  row: { flexDirection: 'row' },
  center: { justifyContent: 'center' },
  clip: { overflow: 'hidden' },
  digit: { fontVariant: ['tabular-nums'] },
});
