/*
 * Shows the text styles: one line per size, two promotional looks, and a paragraph with nested
 * text and a link. The sizes come from the keys of typeScale, so a size added there appears here
 * without a change.
 */
import { Section } from '@/gallery/Section';
import { Link, type TypeSize, Typography, typeScale } from '@/ui/typography';

/**
 * The spaces at the ends of the paragraph's parts matter: JSX drops the line breaks between them,
 * so without the spaces "with" and "strong" would run together.
 */
const texts = {
  line: 'The quick brown fox',
  card: 'Card title 250%',
  banner: 'Banner title 250%',
  start: 'A paragraph with ',
  strong: 'strong words',
  and: ', and ',
  link: 'a link',
  end: ' that flow on in its size, over as many lines as it needs.',
};

export function TypographyPage() {
  return (
    <>
      <Section title="Sizes">
        {(Object.keys(typeScale) as TypeSize[]).map((size) => (
          <Typography key={size} size={size} numberOfLines={1}>
            {texts.line}
          </Typography>
        ))}
      </Section>
      <Section title="Promotions">
        <Typography size="2xl" promo="card" kind="secondary-13" transforms="uppercase">
          {texts.card}
        </Typography>
        <Typography size="2xl" promo="banner" kind="secondary-17">
          {texts.banner}
        </Typography>
      </Section>
      <Section title="Nested text">
        <Typography>
          {texts.start}
          <Typography strong kind="brand-color-1-500">
            {texts.strong}
          </Typography>
          {texts.and}
          <Link to="/casino">{texts.link}</Link>
          {texts.end}
        </Typography>
      </Section>
    </>
  );
}
