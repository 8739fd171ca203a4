import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { useTranslation } from '@/core/language/useTranslation';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { Card } from '@/ui/card';
import { Typography, type TypographyProps } from '@/ui/typography';
import type { CasinoGame, LiveDealersGame } from '../types';
import { CasinoCardB2B1, CasinoCardB2B2 } from './CasinoCard';
import { isLiveTable } from './GameCard';
import { LiveDealersCardB2B1 } from './LiveDealersCardB2B1';
import { LiveDealersCardB2B2 } from './LiveDealersCardB2B2';
import type { CasinoCardProps, LiveDealersCardProps } from './types';

interface GameOfMonthCardProps {
  games: (CasinoGame | LiveDealersGame)[];
  style?: StyleProp<ViewStyle>;
}

interface CardLayout {
  card: ViewStyle;
  heading: {
    size: TypographyProps['size'];
    /** Whether the title is "GAMES OF MONTH" if there are several games. */
    hasPlural: boolean;
    style?: ViewStyle;
  };
  row: ViewStyle;
  CasinoCard: ComponentType<CasinoCardProps>;
  casino: ViewStyle;
  LiveCard: ComponentType<LiveDealersCardProps>;
  live: ViewStyle;
}

const layouts: Record<ELayoutVersion, CardLayout> = {
  [ELayoutVersion.B2B1]: {
    card: { width: 360 },
    heading: { size: '3xl', hasPlural: false },
    row: { alignItems: 'flex-end', marginTop: 'auto' },
    CasinoCard: CasinoCardB2B1,
    casino: { aspectRatio: 0.86, maxWidth: 155, maxHeight: 181 },
    LiveCard: LiveDealersCardB2B1,
    live: { aspectRatio: 1.14, maxWidth: 207, maxHeight: 181 },
  },
  [ELayoutVersion.B2B2]: {
    card: { width: 360 },
    heading: { size: '2xl', hasPlural: true, style: { marginTop: 8, marginBottom: 16 } },
    row: {},
    CasinoCard: CasinoCardB2B2,
    casino: { aspectRatio: 1, maxWidth: 148, maxHeight: 148 },
    LiveCard: LiveDealersCardB2B2,
    live: { aspectRatio: 1, maxWidth: 148, maxHeight: 148 },
  },
  [ELayoutVersion.B2C1]: {
    card: { width: 384, maxWidth: '100%' },
    heading: { size: '2xl', hasPlural: true, style: { marginTop: 8, marginBottom: 16 } },
    row: { flex: 1 },
    CasinoCard: CasinoCardB2B1,
    casino: { maxWidth: 145, maxHeight: 181 },
    LiveCard: LiveDealersCardB2B1,
    live: { aspectRatio: 1, maxWidth: 181, maxHeight: 181 },
  },
};

/** Number of characters above which a title gets a smaller font. */
const MAX_TITLE_LENGTH = 14;

export function GameOfMonthCard(props: GameOfMonthCardProps) {
  const version = useSelector(getLayoutVersionSelector);
  return <GamesOfMonth {...props} layout={layouts[version]} />;
}

function GamesOfMonth({ games, style, layout }: GameOfMonthCardProps & { layout: CardLayout }) {
  const { t } = useTranslation();
  const { heading, CasinoCard, LiveCard } = layout;
  const title = heading.hasPlural && games.length > 1 ? t('GAMES OF MONTH') : t('GAME OF MONTH');
  return (
    <Card hasShadow style={[stylesBase.card, layout.card, style]} styleInner={stylesBase.inner}>
      <Typography
        kind="primary-1-600"
        promo="card"
        align="center"
        transforms="uppercase"
        // Chosen by length, because `adjustsFontSizeToFit` has no effect in browsers.
        size={title.length > MAX_TITLE_LENGTH ? '2xl' : heading.size}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={heading.style}
      >
        {title}
      </Typography>
      <View style={[stylesBase.row, layout.row]}>
        {games.map((game) =>
          isLiveTable(game) ? (
            <LiveCard key={game.gid} game={game} style={layout.live} />
          ) : (
            <CasinoCard key={game.gid} game={game} style={layout.casino} />
          ),
        )}
      </View>
    </Card>
  );
}

const stylesBase = StyleSheet.create({
  card: { flexGrow: 0, height: 256 },
  inner: { padding: 8 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
});
