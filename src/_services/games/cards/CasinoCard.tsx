import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { getJackpotsSelector } from '@/_services/jackpots/selectors';
import type { RootState } from '@/app/state';
import { getLayoutVersionSelector } from '@/core/system-layout/selectors';
import { ELayoutVersion } from '@/core/system-layout/types';
import { CARD_MEDIA_INFO_HEIGHT, CardMedia, CardMediaOverlay } from '@/ui/card';
import { Chip } from '@/ui/chip';
import { ImageLazyLoader } from '@/ui/image';
import type { ColorToken } from '@/ui/theme';
import { CasinoCardJackpot } from './CasinoCardJackpot';
import { GameCardFrame } from './GameCardFrame';
import { ProviderIcon } from './ProviderIcon';
import type { CasinoCardProps } from './types';

export function CasinoCard(props: CasinoCardProps) {
  const version = useSelector(getLayoutVersionSelector);
  return version === ELayoutVersion.B2B2 ? <CasinoCardB2B2 {...props} /> : <CasinoCardB2B1 {...props} />;
}

export function CasinoCardB2B1({ cardMediaInfo, ...frame }: CasinoCardProps) {
  const { name, thumbs_vertical_url, operatorIcon, tags, jackpotID } = frame.game;
  return (
    <GameCardFrame {...frame}>
      <CardMedia
        hasOwnShadow
        image={
          <ImageLazyLoader
            src={{ uri: thumbs_vertical_url.original }}
            name={name}
            fullSize
            imgStyle={stylesBase.picture}
            style={cardMediaInfo ? stylesBase.pictureAboveInfo : undefined}
          />
        }
      >
        <CardMediaOverlay
          // Beside a provider's long logo, there may be no space for the chips.
          style={stylesBase.badges}
          left={operatorIcon && <ProviderIcon uri={operatorIcon} />}
          right={tags.map(
            ({ label, background, kind = 'success', uppercase }) =>
              label && (
                <Chip
                  key={label}
                  kind={kind}
                  text={label}
                  upperCase={uppercase}
                  backgroundColor={background as ColorToken}
                />
              ),
          )}
        />
        {jackpotID && <GameJackpot id={jackpotID} style={cardMediaInfo ? stylesBase.jackpotAboveInfo : undefined} />}
        {cardMediaInfo}
      </CardMedia>
      {frame.disabled && <View style={stylesBase.disabled} />}
    </GameCardFrame>
  );
}

/** Update period if the server sends none, in ms. */
const DEFAULT_UPDATE_PERIOD = 100;

function GameJackpot({ id, style }: { id: string; style?: ViewStyle }) {
  const jackpot = useSelector((state: RootState) => getJackpotsSelector(state)?.[id]);
  if (!jackpot || jackpot.jackpotCValue <= 0) return null;
  return (
    <CasinoCardJackpot
      jackpot={jackpot.jackpotCValue}
      difference={jackpot.value_dif}
      currency={jackpot.currency}
      updatePeriod={jackpot.updatePeriod || DEFAULT_UPDATE_PERIOD}
      style={style}
    />
  );
}

export function CasinoCardB2B2({ style, ...props }: CasinoCardProps) {
  return <CasinoCardB2B1 {...props} style={[stylesBase.square, style]} />;
}

const stylesBase = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  square: { aspectRatio: 1 },
  badges: { flexWrap: 'wrap' },
  jackpotAboveInfo: { bottom: CARD_MEDIA_INFO_HEIGHT },
  // Ends above `cardMediaInfo`, so that the game's name in the picture isn't covered.
  pictureAboveInfo: { position: 'absolute', top: 0, bottom: CARD_MEDIA_INFO_HEIGHT, height: 'auto' },
  disabled: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(196, 196, 196, 0.5)' },
});
