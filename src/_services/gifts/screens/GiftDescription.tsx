import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ServerHtml } from '@/ui/html';
import { Typography, type TypographyProps } from '@/ui/typography';
import type { Gift } from '../types';

interface GiftDescriptionProps {
  gift: Gift;
  /** Font of a text without HTML, or of the first line of HTML. The terms that may follow keep the normal font. */
  headline?: Pick<TypographyProps, 'kind' | 'size' | 'strong'>;
}

/** The server's description of a gift, either plain text or HTML. */
export function GiftDescription({ gift, headline }: GiftDescriptionProps) {
  const text = unescapeHtml(gift.long_description.description.description);
  if (text === '') return null;
  const font = { kind: 'primary-1-300', align: 'center' } as const;
  if (/<\w/.test(text)) {
    // The headline may end with a line break instead of its paragraph.
    const html = headline ? text.replace(/<br\b/i, '<p') : text;
    return <ServerHtml html={html} headline={headline} {...font} />;
  }
  return (
    <Typography {...font} {...headline}>
      {text}
    </Typography>
  );
}
