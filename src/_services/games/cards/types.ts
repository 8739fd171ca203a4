import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CasinoGame, LiveDealersGame, LiveDealersPromoGame } from '../types';

export interface GameCardProps<Game> {
  game: Game;
  /** Called after a press has opened the game. */
  onClickCallback?: () => void;
  /** Called instead of opening the game. */
  onclickToReplace?: () => void;
  disabled?: boolean;
  /** Read by screen readers after the game's name. */
  description?: string;
  cardMediaInfo?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export type CasinoCardProps = GameCardProps<CasinoGame>;

export interface LiveDealersCardProps extends GameCardProps<LiveDealersGame | LiveDealersPromoGame> {
  /** Large card that plays the table's video. */
  isBig?: boolean;
}
