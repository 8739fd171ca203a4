/*
 * Shows lists, tables, icon boxes and chips with sample data. The variants of boxes and chips are
 * arrays of prop values that the page maps to elements, so a new variant needs just an entry. Both
 * tables are built from the same `columns` and `players` through `Row`, which turns an array of
 * texts into cells.
 */
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { Chip, type ChipProps } from '@/ui/chip';
import { Icon } from '@/ui/icon';
import { IconBox, type IconBoxProps } from '@/ui/icon-box';
import { List, ListItem, ListItemText } from '@/ui/list';
import { HorizontalScroll } from '@/ui/scroll/HorizontalScroll';
import { TableCell, TableComponent, TableRow } from '@/ui/table';
import { Typography } from '@/ui/typography';

/**
 * A kind is also its row's key and label, so it may occur only once. The row shows it in three
 * states: normal, pressed and disabled.
 */
const boxKinds: IconBoxProps['kind'][] = [
  'primary',
  'primary_dark',
  'dark_primary',
  'dark_icon_light',
  'light',
  'error',
  'info',
];
const boxSizes: IconBoxProps['size'][] = ['xs', 's', 'm', 'l'];
/**
 * The type comes from the component's props and may include undefined, hence the `kind ?? ''` for
 * the chip's text. The entries here are all set, so the fallback isn't reached.
 */
const chipKinds: ChipProps['kind'][] = ['default', 'primary', 'fancy', 'success'];

const texts = {
  choose: 'Open the promotions page and choose a tournament that suits you',
  play: 'Play any of its games',
  gifts: 'Gifts',
};

/**
 * The order has to match the cells in `players` and in the footer, because cells are placed by
 * position.
 */
const columns = ['Place', 'Player', 'Prize'];
/**
 * The first cell, the place, is the key of the row and must be unique.
 */
const players = [
  ['1', 'LuckyLena', '€ 5,000.00'],
  ['2', 'night_owl', '€ 2,500.00'],
  ['3', 'Maximilian', '€ 1,000.00'],
];

/**
 * The list item with an icon gets an empty `onPress` so that it shows as a pressable item. The
 * second table is the first without its footer, widened to 900 inside a horizontal scroll.
 */
export function ListsPage() {
  return (
    <>
      <Section title="Lists">
        <List>
          <ListItem withMarker>{texts.choose}</ListItem>
          <ListItem withMarker>{texts.play}</ListItem>
          <ListItem onPress={() => {}}>
            <Icon name="gift" size={20} />
            <Typography>{texts.gifts}</Typography>
          </ListItem>
        </List>
        <List isRow align="center" style={stylesBase.statistics}>
          <ListItemText firstElement="Players:" secondElement="1,204" />
          <ListItemText firstElement="Max. win:" secondElement="x5000" secondElementKind="success-500" />
        </List>
      </Section>
      <Section title="Table">
        <TableComponent>
          <Row is="header" texts={columns} />
          {players.map((cells) => (
            <Row key={cells[0]} texts={cells} />
          ))}
          <Row is="footer" texts={['17', 'You', '€ 25.00']} />
        </TableComponent>
      </Section>
      <Section title="Table wider than the screen">
        <HorizontalScroll>
          <TableComponent style={stylesBase.wideTable}>
            <Row is="header" texts={columns} />
            {players.map((cells) => (
              <Row key={cells[0]} texts={cells} />
            ))}
          </TableComponent>
        </HorizontalScroll>
      </Section>
      <Section title="Icon boxes">
        {boxKinds.map((kind) => (
          <View key={kind} style={stylesBase.row}>
            <IconBox icon="plus" kind={kind} />
            <IconBox icon="plus" kind={kind} pressed />
            <IconBox icon="plus" kind={kind} disabled />
            <Typography size="sm">{kind}</Typography>
          </View>
        ))}
        <View style={stylesBase.row}>
          {boxSizes.map((size) => (
            <IconBox key={size} icon="information" kind="info" size={size} radial />
          ))}
        </View>
      </Section>
      <Section title="Chips" row>
        {chipKinds.map((kind) => (
          <Chip key={kind} kind={kind} text={kind ?? ''} />
        ))}
        <Chip kind="primary" size="m" round text="Velmora" upperCase={false} />
        <Chip backgroundColor="status-color-7" text="Megaways" />
      </Section>
    </>
  );
}

/**
 * Renders one table row, with a body row when `is` is omitted. The text serves as the cell's key,
 * so texts within a row must differ. `column` is 0 for the first cell, which is falsy and selects
 * the narrow style, while the later ones get the wide one. Only the header has the paler text
 * kind, so footer and body look alike in that respect.
 */
function Row({ is, texts }: { is?: 'header' | 'footer'; texts: string[] }) {
  return (
    <TableRow is={is}>
      {texts.map((text, column) => (
        <TableCell key={text} style={column ? stylesBase.wide : stylesBase.cell}>
          <Typography size="sm" kind={is === 'header' ? 'primary-1-300' : 'primary-1-600'}>
            {text}
          </Typography>
        </TableCell>
      ))}
    </TableRow>
  );
}

/**
 * `cell` and `wide` share the width as 1 to 2. In the table of 900 the three columns get 180, 360
 * and 360.
 */
const stylesBase = StyleSheet.create({
  statistics: { gap: 24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wideTable: { width: 900 },
  cell: { flex: 1, paddingHorizontal: 8 },
  wide: { flex: 2, paddingHorizontal: 8 },
});
