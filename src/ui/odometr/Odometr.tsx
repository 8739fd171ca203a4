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
}

/** A running figure. */
export function Odometr({ value, center, typographyStyles = {}, animationSpeed = 300 }: OdometrProps) {
  const characters = [...value.replace(/\s/g, '\u00a0')];
  return (
    <View accessible role="img" accessibilityLabel={value} style={[stylesBase.row, center && stylesBase.center]}>
      {characters.map((character, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: counted from the end, so that a new digit in front moves no other
        <Digit key={characters.length - index} character={character} look={typographyStyles} speed={animationSpeed} />
      ))}
    </View>
  );
}

/** Drawn again only when it changes itself: a figure may run ten times a second. */
const Digit = memo(function Digit({ character, look, speed }: { character: string; look: Look; speed: number }) {
  const isStill = useReducedMotion();
  const [{ now, before }, setPair] = useState({ now: character, before: character });
  if (now !== character) setPair({ now: character, before: now });

  const draw = (text: string) => (
    <Typography {...look} style={stylesBase.digit}>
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
