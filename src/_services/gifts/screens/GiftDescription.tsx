import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ServerHtml } from '@/ui/html';
import { Typography, type TypographyProps } from '@/ui/typography';
import type { Gift } from '../types';

/** The server's description of a gift, either plain text or HTML. */
export function GiftDescription({ gift, ...font }: Pick<TypographyProps, 'kind' | 'size' | 'strong'> & { gift: Gift }) {
  const text = unescapeHtml(gift.long_description.description.description);
  if (text === '') return null;
  if (/<\w/.test(text)) return <ServerHtml html={text} align="center" {...font} />;
  return (
    <Typography align="center" {...font}>
      {text}
    </Typography>
  );
}
