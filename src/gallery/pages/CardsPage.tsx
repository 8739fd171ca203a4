/*
 * Renders the card components with sample data in four titled sections: promotions, games, a live
 * table, and a card with a title and text. The data is constant, apart from one countdown whose
 * end is computed during rendering. `CardsPage` composes the sections and leaves the repeated
 * frame of a game to `Game`, which puts its children into the same `CardMedia` as a `Picture`.
 * `Statistic` pairs a label with a value for the promotion's footer. The page keeps no state and
 * has no handlers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '@/gallery/Section';
import { ButtonBox } from '@/ui/button';
import {
  Card,
  CardBadge,
  CardBody,
  CardContent,
  CardFooter,
  CardHeader,
  CardLiveDealers,
  CardLiveDealersV2,
  CardMedia,
  CardMediaInfo,
  CardMediaInfoColumn,
  CardMediaOverlay,
  CardMediaPrize,
} from '@/ui/card';
import { Chip } from '@/ui/chip';
import { Countdown } from '@/ui/countdown';
import { Icon } from '@/ui/icon';
import { IconBox } from '@/ui/icon-box';
import { ImageLazyLoader } from '@/ui/image';
import { List, ListItemText } from '@/ui/list';
import { Typography } from '@/ui/typography';

/**
 * `race` is shown with `numberOfLines={1}`, so it must stay longer than the badge is wide if the
 * cut-off is to be seen. `rebate` and `jackpot` are used in two places each, so a change of their
 * length affects several cards.
 */
const texts = {
  race: 'Autumn race with a very long name that needs its room',
  prize: '€1,000',
  jackpot: '€ 1,204,330.12',
  rebate: 'Rebate 12%',
  wagering: 'Wagering 100%',
};

/**
 * Wraps each value in an array of its own, because a result is a list of coloured numbers, here
 * with one entry. The test for '0' comes first. Otherwise '0', at index 1, would get the dark
 * colour of odd indexes. So '17' (index 0) is red, '0' green, '32' (index 2) red and '5' (index 3)
 * dark. The colour follows the position and not the number.
 */
const results = ['17', '0', '32', '5', '26', '9', '14'].map((value, index) => [
  { value, color: value === '0' ? '#2E7D4F' : index % 2 ? '#1F1B18' : '#B3362C' },
]);

/**
 * `name` is a file name without folder or extension: 'arcade-aces' gives
 * `/media/m_thumbs/arcade-aces.webp`.
 */
const Picture = ({ name }: { name: string }) => (
  <ImageLazyLoader src={{ uri: `/media/m_thumbs/${name}.webp` }} fullSize />
);

/**
 * `value` ends up inside a `Typography`, so a string is enough and callers need no text element of
 * their own.
 */
const Statistic = ({ title, value }: { title: string; value: ReactNode }) => (
  <List align="center">
    <ListItemText>{title}</ListItemText>
    <Typography kind="secondary-17" strong>
      {value}
    </Typography>
  </List>
);

/**
 * The promotion's countdown ends 90,000,000 ms, which is 25 hours, after the moment of rendering.
 * The two chips at the right of its overlay are passed as an array and therefore need keys.
 */
export function CardsPage() {
  // `as const` on the places keeps `place` typed as 1, 2 or 3 instead of `number`, so the icon
  // name can be checked as one of `place-1`, `place-2` and `place-3`.
  return (
    <>
      <Section title="Promotion">
        <Card hasShadow style={stylesBase.promotion}>
          <CardHeader
            left={
              <CardBadge left={<Icon name="tournament" size={32} />}>
                <Typography numberOfLines={1}>{texts.race}</Typography>
              </CardBadge>
            }
            right={<Chip text="Active" kind="success" />}
          />
          <CardBody indent>
            <CardMedia background="gradient-3" image={<Icon name="tournament" size={96} />}>
              <CardMediaOverlay
                left={<Chip text="Min bet €0.50" />}
                right={[<Chip key="1" text="x2" kind="fancy" />, <Chip key="2" text="Daily max" kind="primary" />]}
              />
              <CardMediaPrize
                title="Prize pool"
                subtitle="€250,000"
                count={<Countdown totalTime={Date.now() + 90_000_000} isRow />}
              />
            </CardMedia>
          </CardBody>
          <CardFooter center>
            <Statistic title="Players" value="1,204" />
            <ButtonBox accessibilityLabel="Information">
              <IconBox icon="information" size="s" kind="info" radial />
            </ButtonBox>
            <Statistic title="Your place" value="17" />
          </CardFooter>
        </Card>
        <Card>
          <CardHeader
            kind="dark"
            left={
              <CardBadge inversed left={<Icon name="sport" size={24} />}>
                <Typography>{texts.rebate}</Typography>
              </CardBadge>
            }
          />
          <CardFooter>
            {([1, 2, 3] as const).map((place) => (
              <CardBadge key={place} left={<Icon name={`place-${place}`} size={24} color="brand-color-3-500" />}>
                <Typography>{texts.prize}</Typography>
              </CardBadge>
            ))}
          </CardFooter>
        </Card>
      </Section>

      <Section title="Games" row>
        <Game picture="arcade-aces">
          <CardMediaInfo size="s">
            <Typography kind="secondary-17">{texts.jackpot}</Typography>
          </CardMediaInfo>
        </Game>
        <Game picture="berliner-roulette">
          <CardMediaInfo size="m" isColumn>
            <CardMediaInfoColumn>
              <Typography size="xs">{texts.rebate}</Typography>
            </CardMediaInfoColumn>
            <CardMediaInfoColumn>
              <Typography size="xs">{texts.wagering}</Typography>
            </CardMediaInfoColumn>
          </CardMediaInfo>
        </Game>
        <Game picture="berliner-roulette">
          <CardMediaInfo>
            <Typography kind="secondary-17">{texts.jackpot}</Typography>
          </CardMediaInfo>
        </Game>
        <Game picture="berliner-roulette">
          <CardLiveDealersV2 limitsTitle="Limits" limits="€5 - €2K" players={12} />
        </Game>
      </Section>

      <Section title="Live table">
        <View style={stylesBase.table}>
          <Card>
            <CardBody>
              <CardMedia hasOwnShadow image={<Picture name="berliner-roulette" />}>
                <CardMediaOverlay left={<Chip text="Live" kind="fancy" />} />
                <CardLiveDealers
                  livedealersResults={results}
                  limitsTitle="Limits:  "
                  limitsValue="€5 - €2,000"
                  dealerTitle="Dealer:  "
                  dealerValue="Anastasia"
                  seatsTitle="Seats: "
                  freeSeatsValue={0}
                  playersTitle="Players:  "
                  playersValue={118}
                />
              </CardMedia>
            </CardBody>
          </Card>
        </View>
        <CardLiveDealersV2 isBig limitsTitle="Limits" limits="€5 - €2K" players={12} />
      </Section>

      <Section title="Title and text">
        <Card>
          <CardContent title="Free spins" text="Every Friday, for each deposit of 20 or more." />
        </Card>
      </Section>
    </>
  );
}

/**
 * Gives a game's card a fixed frame and the "New" chip, and renders `children` after the overlay
 * in the same `CardMedia`. The caller thus chooses only the picture and the information that goes
 * with it.
 */
function Game({ picture, children }: { picture: string; children: ReactNode }) {
  return (
    <View style={stylesBase.game}>
      <Card>
        <CardBody>
          <CardMedia hasOwnShadow image={<Picture name={picture} />}>
            <CardMediaOverlay right={<Chip text="New" kind="success" />} />
            {children}
          </CardMedia>
        </CardBody>
      </Card>
    </View>
  );
}

/**
 * `promotion` sets a minimum, so that card can grow with its content, whereas `game` and `table`
 * fix the height and their content has to fit. The constant stands below the components that use
 * it, which works because they read it only when they render.
 */
const stylesBase = StyleSheet.create({
  promotion: { minHeight: 320 },
  game: { width: 160, height: 190 },
  table: { height: 260 },
});
