import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CasinoGame, LiveDealersGame, LiveDealersPromoGame } from '@/_services/games/types';

export interface GameCardProps<Game> {
  game: Game;
  /** Told after the game has been asked for. */
  onClickCallback?: () => void;
  /** Takes the place of starting the game. */
  onclickToReplace?: () => void;
  disabled?: boolean;
  /** Drawn over the picture. */
  cardMediaInfo?: ReactNode;
  /** Laid over the card's own: sizes, as a rule. */
  style?: StyleProp<ViewStyle>;
}

export type CasinoCardProps = GameCardProps<CasinoGame>;

export interface LiveDealersCardProps extends GameCardProps<LiveDealersGame | LiveDealersPromoGame> {
  /** The large form, which plays the table's film. */
  isBig?: boolean;
}
