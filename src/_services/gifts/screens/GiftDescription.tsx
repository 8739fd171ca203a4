import { StyleSheet, View } from 'react-native';
import { unescapeHtml } from '@/core/media/unescapeHtml';
import { ServerHtml } from '@/ui/html';
import { Typography, type TypographyProps } from '@/ui/typography';
import type { Gift } from '../types';

interface GiftDescriptionProps {
  gift: Gift;
  /** Font of a text without HTML, or of the first line of HTML. The terms that may follow keep the normal font. */
  headline?: Pick<TypographyProps, 'kind' | 'size' | 'strong'>;
}

/** The start of HTML up to the end of its first line with text. Lists and tables contain terms, never the headline. */
const FIRST_LINE = /^(?:<(?!ul|ol|table)[^>]*>|&nbsp;|\s)*.*?(?=<(?:br|ul|ol|table|\/?(?:p|div|h\d))\b|$)/is;

/** The server's description of a gift, either plain text or HTML. */
export function GiftDescription({ gift, headline }: GiftDescriptionProps) {
  const text = unescapeHtml(gift.long_description.description.description);
  if (text === '') return null;
  const font = { kind: 'primary-1-300', align: 'center' } as const;
  if (/<\w/.test(text)) {
    const firstLine = (headline && FIRST_LINE.exec(text)?.[0]) ?? '';
    return (
      <View style={stylesBase.html}>
        <ServerHtml html={firstLine} {...font} {...headline} />
        <ServerHtml html={text.slice(firstLine.length)} {...font} />
      </View>
    );
  }
  return (
    <Typography {...font} {...headline}>
      {text}
    </Typography>
  );
}

const stylesBase = StyleSheet.create({ html: { maxWidth: '100%', gap: 12 } });
