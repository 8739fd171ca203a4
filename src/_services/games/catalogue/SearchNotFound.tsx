/*
 * Draws a centred notice that nothing was found: a large icon, a bold heading and a sentence that
 * quotes what was searched for. The texts come from the translation messages, while `search` is
 * put between the quotation marks exactly as the caller passes it.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { Typography } from '@/ui/typography';
import { useGamesTranslationMessages } from '../messages';

interface SearchNotFoundProps {
  /** The search word, or "Filters" if there is none. */
  search: string;
}

export function SearchNotFound({ search }: SearchNotFoundProps) {
  const { notFound, nothingFound } = useGamesTranslationMessages();
  return (
    <View role="status" style={stylesBase.notice}>
      <Icon name="search-big" size={110} color="brand-color-3-500" />
      <Typography strong align="center" style={stylesBase.title}>
        {notFound}
      </Typography>
      <Typography align="center">{`${nothingFound} "${search}"`}</Typography>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  notice: { alignItems: 'center', marginTop: 32, marginBottom: 40, marginHorizontal: 16 },
  title: { marginTop: 32, marginBottom: 16 },
});
