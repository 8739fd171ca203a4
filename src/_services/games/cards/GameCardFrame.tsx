import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { Card } from '@/ui/card';
import { playGame } from '../play';
import type { CasinoGame, LiveDealersGame } from '../types';
import type { GameCardProps } from './types';

type GameCardFrameProps = Omit<GameCardProps<CasinoGame | LiveDealersGame>, 'cardMediaInfo'> & { children: ReactNode };

/** Base of all game cards. A press opens the game, or calls `onclickToReplace`. */
export function GameCardFrame({
  game,
  disabled,
  description,
  onClickCallback,
  onclickToReplace,
  style,
  children,
}: GameCardFrameProps) {
  const dispatch = useDispatch();

  const openGame = () => {
    dispatch(playGame(game));
    onClickCallback?.();
  };
  return (
    <Card style={[stylesBase.card, style]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={[game.name, ...game.tags.map(({ label }) => label), description].filter(Boolean).join(' ')}
        disabled={disabled}
        style={({ pressed }) => [stylesBase.press, pressed && stylesBase.pressed]}
        onPress={onclickToReplace ? () => onclickToReplace() : openGame}
      >
        {children}
      </Pressable>
    </Card>
  );
}

const stylesBase = StyleSheet.create({
  card: { height: '100%' },
  press: { flex: 1 },
  pressed: { opacity: 0.8, transform: [{ scale: 0.97 }] },
});
