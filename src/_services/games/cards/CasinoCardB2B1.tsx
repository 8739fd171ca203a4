import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { playGame } from '@/_services/game/actions';
import type { CasinoGame } from '@/_services/games/types';
import { Card, CardBody, CardMedia, CardMediaOverlay } from '@/ui/card';
import { Chip } from '@/ui/chip';
import { ImageLazyLoader, SvgUri } from '@/ui/image';
import type { ColorToken } from '@/ui/theme';

export interface CasinoCardProps {
  game: CasinoGame;
  style?: StyleProp<ViewStyle>;
}

/** The tile of a casino game; a press starts it. */
export function CasinoCardB2B1({ game, style }: CasinoCardProps) {
  const dispatch = useDispatch();

  return (
    <Card style={[stylesBase.card, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={game.name}
        style={({ pressed }) => [stylesBase.press, pressed && stylesBase.pressed]}
        onPress={() => dispatch(playGame(game))}
      >
        <CardBody>
          <CardMedia
            hasOwnShadow
            image={
              <ImageLazyLoader
                src={{ uri: game.thumbs_vertical_url.original }}
                fullSize
                imgStyle={stylesBase.picture}
              />
            }
          >
            <CardMediaOverlay
              left={game.operatorIcon && <SvgUri uri={game.operatorIcon} height={18} />}
              right={game.tags.map(
                ({ label, background }) =>
                  label && <Chip key={label} kind="success" text={label} backgroundColor={background as ColorToken} />,
              )}
            />
          </CardMedia>
        </CardBody>
      </Pressable>
    </Card>
  );
}

const stylesBase = StyleSheet.create({
  card: { height: '100%' },
  press: { flex: 1 },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', aspectRatio: 0.86 },
});
