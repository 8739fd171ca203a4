import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/core/language/useTranslation';
import { CardBody, CardLiveDealersV2, CardMedia } from '@/ui/card';
import { Chip } from '@/ui/chip';
import type { ColorToken } from '@/ui/theme';
import { GameCardFrame } from './GameCardFrame';
import { LangPanelIcon, useLangSettings } from './LangPanelIcon';
import { LiveTableMedia } from './LiveTableMedia';
import { ProviderIcon } from './ProviderIcon';
import type { LiveDealersCardProps } from './types';
import { useTableLimits } from './useTableLimits';

type Game = LiveDealersCardProps['game'];

export function LiveDealersCardB2B2({ isBig = false, cardMediaInfo, style, ...frame }: LiveDealersCardProps) {
  const { game } = frame;
  // `results` is null if the table has live data but no results.
  const hasLiveData = game.results !== undefined;
  return (
    <GameCardFrame {...frame} style={[stylesBase.square, style]}>
      <CardBody>
        <CardMedia hasOwnShadow image={<LiveTableMedia game={game} isBig={isBig} />}>
          <View style={stylesBase.overlay}>
            <LeftLdBadges game={game} />
            <RightLdBadges game={game} withLang={!cardMediaInfo} />
          </View>
          {cardMediaInfo}
        </CardMedia>
      </CardBody>
      {!cardMediaInfo && hasLiveData && <TableStrip game={game} isBig={isBig} />}
    </GameCardFrame>
  );
}

export function LeftLdBadges({ game }: { game: Game }) {
  return <View>{game.operatorIcon && <ProviderIcon uri={game.operatorIcon} />}</View>;
}

export function RightLdBadges({ game, withLang }: { game: Game; withLang?: boolean }) {
  const icon = useLangSettings(game.table_lang)?.icon;
  const [tag] = game.tags;
  return (
    <View style={stylesBase.right}>
      <View>{tag && <Chip kind="fancy" text={tag.label} backgroundColor={tag.background as ColorToken} />}</View>
      {withLang && icon && <LangPanelIcon icon={icon} size={18} />}
    </View>
  );
}

function TableStrip({ game, isBig }: { game: Game; isBig: boolean }) {
  const { t } = useTranslation();
  const limits = useTableLimits(game.betLimits, { isCompact: true });
  return <CardLiveDealersV2 limits={limits} limitsTitle={t('Limits')} players={game.players} isBig={isBig} />;
}

const stylesBase = StyleSheet.create({
  square: { aspectRatio: 1 },
  overlay: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', padding: 8 },
  right: { alignItems: 'flex-end', justifyContent: 'space-between' },
});
