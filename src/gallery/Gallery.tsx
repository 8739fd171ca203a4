import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/button';
import { useTheme } from '@/ui/theme';
import { Typography } from '@/ui/typography';
import * as pageList from './pages';

// A copy, since the linter forbids dynamic access to an imported namespace.
const pages = { ...pageList };

export type GalleryPage = keyof typeof pages;

const titles = (Object.keys(pages) as GalleryPage[]).sort();

export const isGalleryPage = (title: string): title is GalleryPage => title in pages;

interface GalleryProps {
  page: GalleryPage;
  onOpen: (page: GalleryPage) => void;
}

/** Shows the UI kit's components in their variants. */
export function Gallery({ page, onOpen }: GalleryProps) {
  const { colors } = useTheme();
  const Page = pages[page];
  return (
    <View style={[stylesBase.gallery, { backgroundColor: colors['secondary-4'] }]}>
      <ScrollView horizontal style={stylesBase.titles} contentContainerStyle={stylesBase.titlesRow}>
        {titles.map((title) => (
          <Button
            key={title}
            kind={title === page ? 'primary1' : 'secondary1'}
            size="s"
            text={title}
            onPress={() => onOpen(title)}
          />
        ))}
      </ScrollView>
      <ScrollView
        // Makes each page start at the top.
        key={page}
        style={stylesBase.scroller}
        contentContainerStyle={stylesBase.page}
        keyboardShouldPersistTaps="handled"
      >
        <Typography size="2xl" strong kind="secondary-17">
          {page}
        </Typography>
        <Page />
      </ScrollView>
    </View>
  );
}

const stylesBase = StyleSheet.create({
  gallery: { flex: 1 },
  titles: { flexGrow: 0, flexShrink: 0 },
  titlesRow: { gap: 8, padding: 12 },
  // In a browser, scroll views have a transform, which would make fixed elements inside move with the view.
  scroller: { transform: 'none' },
  page: { padding: 16, paddingBottom: 96, gap: 32 },
});
