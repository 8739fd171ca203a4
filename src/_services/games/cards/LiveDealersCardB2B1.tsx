import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { CardBody, CardHeader, CardLiveDealers, CardMedia, CardMediaOverlay } from '@/ui/card';
import { Chip } from '@/ui/chip';
import type { ColorToken } from '@/ui/theme';
import { Typography, Untranslated } from '@/ui/typography';
import { GameCardFrame } from './GameCardFrame';
import { LangPanelIcon, useLangSettings } from './LangPanelIcon';
import { LiveTableMedia } from './LiveTableMedia';
import { ProviderIcon } from './ProviderIcon';
import type { LiveDealersCardProps } from './types';
import { useTableLimits } from './useTableLimits';

type Game = LiveDealersCardProps['game'];

export function LiveDealersCardB2B1({ isBig = false, cardMediaInfo, ...frame }: LiveDealersCardProps) {
  const { game } = frame;
  // `results` is null if the table has live data but no results.
  const hasLiveData = game.results !== undefined;
  return (
    <GameCardFrame {...frame}>
      {isBig && (
        <CardHeader
          kind="dark"
          left={
            <Typography kind="secondary-17" strong numberOfLines={1}>
              <Untranslated>{game.name}</Untranslated>
            </Typography>
          }
        />
      )}
      <CardBody>
        <CardMedia hasOwnShadow image={<LiveTableMedia game={game} isBig={isBig} />}>
          <CardMediaOverlay
            left={<LeftLdBadges game={game} withLang={!cardMediaInfo} />}
            right={<RightLdBadges game={game} withOnline={!cardMediaInfo} />}
          />
          {!cardMediaInfo && hasLiveData && <TableDetails game={game} />}
          {cardMediaInfo}
        </CardMedia>
      </CardBody>
    </GameCardFrame>
  );
}

export function LeftLdBadges({ game, withLang = true }: { game: Game; withLang?: boolean }) {
  const icon = useLangSettings(game.table_lang)?.icon;
  return (
    <View style={stylesBase.left}>
      {game.operatorIcon && <ProviderIcon uri={game.operatorIcon} />}
      {withLang && icon && <LangPanelIcon icon={icon} />}
    </View>
  );
}

export function RightLdBadges({ game, withOnline }: { game: Game; withOnline?: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={stylesBase.right}>
      {game.tags.map(({ label, background }) => (
        <Chip key={label} kind="fancy" text={label} backgroundColor={background as ColorToken} />
      ))}
      {withOnline && game.online && <Chip kind="success" text={t('ONLINE')} />}
    </View>
  );
}

function TableDetails({ game }: { game: Game }) {
  const { results, betLimits, dealer, freeSeats, players } = game;
  const { t } = useTranslation();
  const limitsValue = useTableLimits(betLimits);
  const hasCounts = Number(freeSeats) > 0 || Number(players) > 0;
  if (!limitsValue && !dealer && !Array.isArray(results) && !hasCounts) return null;

  return (
    <CardLiveDealers
      livedealersResults={results ?? undefined}
      // Title and value are one text, so the titles end with spaces ("Seats" with only one).
      limitsTitle={`${t('Limits')}:  `}
      limitsValue={limitsValue}
      dealerTitle={`${t('Dealer')}:  `}
      dealerValue={dealer ?? undefined}
      seatsTitle={`${t('Seats')}: `}
      freeSeatsValue={freeSeats}
      playersTitle={`${t('Players')}:  `}
      playersValue={players}
    />
  );
}

const stylesBase = StyleSheet.create({
  left: { alignItems: 'flex-start', gap: 4 },
  right: { alignItems: 'flex-end', gap: 8 },
});
